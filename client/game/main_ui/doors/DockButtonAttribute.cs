namespace Tessaroon.Client;

/// <summary>Gives a feature a button in the dock of the main interface.</summary>
/// <param name="icon">Its name in the set "icons".</param>
/// <param name="label">A text key.</param>
/// <param name="rank">The lowest stands on the left.</param>
public sealed class DockButtonAttribute(string icon, string label, int rank) : DoorAttribute
{
    public string Icon => icon;
    public string Label => label;
    public int Rank => rank;

    /// <summary>A static member that gives an int: the player's level at which the feature opens. Until then there is a lock.</summary>
    public string? OpensAt { get; set; }
}
