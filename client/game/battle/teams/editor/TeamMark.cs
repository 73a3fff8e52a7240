namespace Tessaroon.Client;

/// <summary>The place that the player has tapped in the editor, and for which the shelf lists what fits.</summary>
/// <param name="Position">From 1; for an item its place among the items.</param>
internal readonly record struct TeamMark(TeamMark.Kind Part, int Position)
{
    public enum Kind { None, Hero, Troop, Artifact, Item }
}
