namespace Tessaroon.Config;

/// <summary>The column <c>type</c> of <see cref="ConfItem"/>: what the bag does with an item.</summary>
public static class ItemTypes
{
    public const int Handbook = 1;
    public const int Rune = 2;
    public const int Potion = 3;
    public const int Drink = 5;
    public const int Ticket = 6;
    public const int Supply = 9;
    public const int Dart = 10;
    public const int Material = 11;
}
