namespace Tessaroon.Server;

/// <summary>What a player has researched. It holds in all workshops of its trade.</summary>
internal sealed class KnownFormulas : IPossession
{
    public SortedSet<int> Recipes { get; set; } = [];

    public SortedSet<int> Classes { get; set; } = [];
}
