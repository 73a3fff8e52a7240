namespace Tessaroon.Rows;

/// <summary>Keys of <see cref="ConfAllianceBoss"/>.</summary>
public static class TitanIds
{
    public const int MostStars = 10;

    public static int Of(int element, int stars) => (element * 100) + stars;

    /// <summary>The fight against a titan, a key of <see cref="ConfLevelData"/>.</summary>
    public static int Fight(int titan) => 90_000 + titan;
}
