namespace Tessaroon.Client;

/// <summary>Pans and zooms the content of a map screen.</summary>
public sealed class ScreenMoveCtl
{
    public float CurrentScale { get; set; }
}
