namespace Tessaroon.Rules;

/// <summary>What is collected from a building, also as a <c>currencyId</c>. People have another number than as a resource.</summary>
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
