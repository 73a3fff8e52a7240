namespace Tessaroon.Client;

/// <summary>What is collected from a building. The server's <c>currencyId</c> uses the same numbers.</summary>
public enum eHarvestType : byte
{
    None = 0,
    Food = 2,
    Iron = 3,
    Gem = 4,
    MineToken = 5,
    People = 6,
    Gas = 7,
    ExpItem = 8,
    All = 100,
}
