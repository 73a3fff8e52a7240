namespace Tessaroon.Art;

/// <summary>
/// Where the places of a world map stand, in canvas units from its middle, y upwards. The rows compile this file too, so the
/// painted road and the chapters that the game puts on it cannot drift apart.
/// </summary>
/// <param name="PerLand">How many places stand on one plate of land.</param>
internal sealed record MapLayout(int PerLand, (int X, int Y)[] Places)
{
    private const int ColumnWidth = 490, LandHeight = 464;

    /// <summary>By map, from the first.</summary>
    public static readonly MapLayout[] All =
    [
        new(PerLand: 3,
        [
            (-585, -741), (-103, -810), (396, -733), (619, -286), (146, -372), (-344, -268),
            (-619, 153), (-138, 76), (353, 162), (619, 592), (129, 514), (-378, 635),
        ]),
        Winding(perLand: 4, lands: 6),
        Winding(perLand: 5, lands: 6),
    ];

    /// <summary>From the lower left, to and fro, each place a little higher or lower than the one before.</summary>
    private static MapLayout Winding(int perLand, int lands) => new(perLand, [.. Enumerable.Range(0, perLand * lands).Select(index =>
    {
        var (land, step) = Math.DivRem(index, perLand);
        var way = land % 2 == 0 ? 1 : -1;
        var x = (way * (((2 * step) - perLand + 1) * ColumnWidth / 2)) - (way * 50);
        var y = (((2 * land) - lands + 1) * LandHeight / 2) + (step % 2 == 0 ? -10 : -80);
        return (x, y);
    })]);
}
