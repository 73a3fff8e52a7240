namespace Tessaroon.Art;

/// <summary>
/// The colours and plants of a land. The same pieces drawn in another mood make the map of another season.
/// </summary>
/// <param name="Lands">The tone of each region, from the first to the last.</param>
/// <param name="Grow">Puts one plant or stone on the base point; the number picks which.</param>
public sealed record Mood(string Name, SKColor Sea, SKColor Shallow, SKColor Bank, SKColor Road, SKColor Cloud, SKColor[] Lands,
    Action<Site, int> Grow)
{
    /// <summary>All that grows here, by the number of its kind.</summary>
    public CityPiece[] Plants() => [.. Enumerable.Range(0, 10).Select(kind => CityPiece.Of(site => Grow(site, kind)))];
}
