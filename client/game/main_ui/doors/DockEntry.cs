namespace Tessaroon.Client;

/// <summary>One button of the dock.</summary>
public sealed record DockEntry(string Icon, string Label, Door Door)
{
    /// <summary>One for each <see cref="DockButtonAttribute"/> in the game.</summary>
    public static IReadOnlyList<DockEntry> OfFeatures { get; } =
    [
        .. from each in Door.Marked<DockButtonAttribute>()
           orderby each.Mark.Rank
           select new DockEntry(each.Mark.Icon, each.Mark.Label, Door.Of(each.Class, each.Mark)),
    ];
}
