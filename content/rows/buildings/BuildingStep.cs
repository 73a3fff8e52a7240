namespace Tessaroon.Rows;

/// <summary>The curve that all buildings follow: the way from one level to the next, and the yield of that level.</summary>
internal sealed record BuildingStep(int Seconds, int Price, int HallPrice, int PerHour, int Store)
{
    public const int TopLevel = 20;

    public static IReadOnlyList<BuildingStep> ByLevel { get; } =
    [
        new(5, 20, 0, 0, 0),
        new(20, 60, 150, 60, 1000),
        new(60, 150, 500, 75, 1350),
        new(240, 400, 1200, 95, 1800),
        new(900, 1000, 2800, 120, 2500),
        new(2400, 2200, 5500, 150, 3300),
        new(5400, 4000, 7500, 185, 4500),
        new(10_800, 6500, 10_000, 230, 6100),
        new(14_400, 9500, 13_000, 285, 8200),
        new(18_000, 13_000, 17_000, 360, 11_000),
        new(21_600, 16_000, 22_000, 450, 15_000),
        new(25_200, 21_000, 28_000, 560, 19_000),
        new(28_800, 26_000, 35_000, 700, 24_000),
        new(32_400, 33_000, 44_000, 870, 30_000),
        new(36_000, 41_000, 55_000, 1100, 38_000),
        new(39_600, 52_000, 70_000, 1350, 48_000),
        new(43_200, 66_000, 88_000, 1700, 60_000),
        new(43_200, 83_000, 110_000, 2150, 76_000),
        new(43_200, 104_000, 140_000, 2650, 95_000),
        new(43_200, 131_000, 175_000, 3300, 120_000),
        new(0, 0, 0, 4150, 150_000),
    ];

    /// <summary>One gem for each started 3 minutes of the first hour, then 8 for each started hour.</summary>
    public static int GemsToSkip(int seconds) => seconds <= 3600 ? (seconds + 179) / 180 : 20 + (8 * ((seconds - 1) / 3600));
}
