namespace Tessaroon.Rows;

/// <summary>Keys of <see cref="ConfClass"/>.</summary>
public static class ClassIds
{
    public const int Guard = 1;
    public const int Craft = 2;
    public const int Scout = 3;
    public const int Care = 4;
    public const int Lore = 5;
}
