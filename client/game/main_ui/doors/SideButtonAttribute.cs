namespace Tessaroon.Client;

/// <summary>Gives a feature a round button in the right column of the main interface.</summary>
/// <param name="icon">Its name in the set "icons".</param>
/// <param name="rank">The lowest stands at the top.</param>
public sealed class SideButtonAttribute(string icon, int rank) : DoorAttribute
{
    public string Icon => icon;
    public int Rank => rank;

    /// <summary>A property or method that gives a long: the seconds that a label counts down. At 0 or less there is no label.</summary>
    public string? SecondsLeft { get; set; }

    /// <summary>The step of the forced tutorial from which the button shows. Without one it waits for the tutorial's end.</summary>
    public int FromGuideStep { get; set; } = int.MaxValue;
}
