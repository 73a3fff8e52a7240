namespace Tessaroon.Rows;

/// <summary>Keys of <see cref="ConfRelation"/>.</summary>
public static class ElementIds
{
    public const int Fire = 1;
    public const int Nature = 2;
    public const int Water = 3;
    public const int Dark = 4;
    public const int Light = 5;

    public static IReadOnlyList<int> All { get; } = [Fire, Nature, Water, Dark, Light];
}
