namespace Tessaroon.Config;

/// <summary>The column <c>type</c> of <see cref="ConfLevelInfo"/>.</summary>
public static class LevelTypes
{
    public const int Normal = 1;
    public const int Elite = 2;
    public const int Boss = 3;
    public const int Lookout = 4;
}
