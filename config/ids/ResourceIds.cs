/*
 * Names resource numbers as compile-time constants; the numbers have gaps, such as 5, 8 and 10, so
 * they cannot serve as positions in a list.
 */
namespace Tessaroon.Config;

/// <summary>Keys of <see cref="ConfGameResource"/>.</summary>
public static class ResourceIds
{
    public const int Gems = 1;
    public const int Bread = 2;
    public const int Iron = 3;
    public const int People = 4;
    public const int Ore = 6;
    public const int Zest = 7;
    public const int SunCoin = 9;
    public const int Energy = 11;
    public const int RaidFlags = 12;
    public const int TitanHorns = 13;
    public const int TowerKeys = 14;
    public const int Experience = 101;
}
