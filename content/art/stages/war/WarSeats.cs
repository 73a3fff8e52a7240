namespace Tessaroon.Art;

/// <summary>
/// Where the camps of a war stand, from the middle of the table, y downwards: two times thirty, the first of each side nearest to
/// the river. The template of the war map puts its seats on the same points.
/// </summary>
internal static class WarSeats
{
    private const int Each = 30, Across = 5;
    private const float Column = 168, Row = 138, Stagger = 12, ToOurs = 190, ToTheirs = 150;

    public static IEnumerable<SKPoint> All =>
        Enumerable.Range(0, Each).SelectMany(seat => new[] { At(seat, home: true), At(seat, home: false) });

    /// <param name="home">Our side is the near one.</param>
    private static SKPoint At(int seat, bool home)
    {
        var (row, column) = Math.DivRem(seat, Across);
        var isEven = row % 2 == 0;
        var x = (column - Across / 2) * Column + (isEven == home ? -Stagger : Stagger);
        return new(x, home ? ToOurs + row * Row : -ToTheirs - row * Row);
    }
}
