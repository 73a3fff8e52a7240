namespace Tessaroon.Client;

/// <summary>One button of the dock.</summary>
/// <param name="OpensAt">The player's level from which on it has no lock.</param>
public sealed record DockEntry(string Icon, string Label, Door Door, Func<int>? OpensAt = null)
{
    /// <summary>One for each <see cref="DockButtonAttribute"/> in the game.</summary>
    public static IReadOnlyList<DockEntry> OfFeatures { get; } =
    [
        .. from each in Door.Marked<DockButtonAttribute>()
           orderby each.Mark.Rank
           let opensAt = Door.Member<Func<int>>(each.Class, each.Mark.OpensAt)
           select new DockEntry(each.Mark.Icon, each.Mark.Label, Door.Of(each.Class, each.Mark), opensAt),
    ];
}
