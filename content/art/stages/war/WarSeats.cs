namespace Tessaroon.Art;

/// <summary>Where the camps of a war stand: two times thirty, the first of each side nearest to the river.</summary>
public static class WarSeats
{
    public const int Each = 30;

    private const int Across = 5;
    private const float River = 1184, ToRiver = 158, Row = 152, Column = 184;

    /// <param name="home">Our side is the near one.</param>
    public static SKPoint At(int seat, bool home)
    {
        var (row, column) = (seat / Across, seat % Across);
        var x = 526 + (column - 2) * Column + (row % 2 == 0 ? -24 : 24) * (home ? 1 : -1);
        return new(x, home ? River + ToRiver + 36 + row * Row : River - ToRiver + 18 - row * Row);
    }
}
