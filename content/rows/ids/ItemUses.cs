namespace Tessaroon.Rows;

/// <summary>The column <c>useType</c> of <see cref="ConfItem"/>: what using an item gives, <c>addNum</c> of it.</summary>
public static class ItemUses
{
    public const int Energy = 3;
    public const int RaidFlags = 4;
    public const int TitanHorns = 5;
    public const int Bread = 8;
    public const int Iron = 9;
    public const int SecondsOfDoubleProduction = 10;
    public const int SecondsOfBread = 17;
    public const int SecondsOfIron = 18;
    public const int TowerKeys = 19;
}
