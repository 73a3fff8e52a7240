namespace Tessaroon.Client;

/// <summary>Takes one of the buttons that have a fixed place and look on the main interface.</summary>
public sealed class PlacedButtonAttribute(MainPlace place) : DoorAttribute
{
    public MainPlace Place => place;
}
