/*
 * Holds a shared set of opaque colours, parsed from hex text once and then read-only, so that
 * drawings can use the same tones by name.
 */
namespace Tessaroon.Art;

/// <summary>The colours of the city, as the look names them, and the few tones between them.</summary>
public static class CityColours
{
    /// <summary>
    /// All are parsed in the static initialiser, so one malformed string would make the whole class
    /// fail on use, not just that colour.
    /// </summary>
    public static readonly SKColor
        Cream = SKColor.Parse("#F7E8C9"), Parchment = SKColor.Parse("#E9D2A3"), Wood = SKColor.Parse("#A5683A"),
        DarkWood = SKColor.Parse("#6B3F2A"), Stone = SKColor.Parse("#B9B4B0"), Slate = SKColor.Parse("#5C6378"),
        Night = SKColor.Parse("#2E3350"), Grass = SKColor.Parse("#8CBF4F"), Earth = SKColor.Parse("#C79A62"),
        Water = SKColor.Parse("#4FB3D9"), Orange = SKColor.Parse("#FF9D2E"), Green = SKColor.Parse("#5CC04A"),
        Blue = SKColor.Parse("#3F9BF0"), Red = SKColor.Parse("#E5523D"), Violet = SKColor.Parse("#9A5BE3"),
        Gold = SKColor.Parse("#FFC83A"), Fire = SKColor.Parse("#F2613F"),
        Plank = SKColor.Parse("#CF9250"), Brick = SKColor.Parse("#C8684A"), Straw = SKColor.Parse("#EDBE55"),
        Leaf = SKColor.Parse("#5E9E3E"), Glow = SKColor.Parse("#FFD766"), Copper = SKColor.Parse("#E0814A"),
        Mint = SKColor.Parse("#7FD6B0"), Crimson = SKColor.Parse("#C93A4B");
}
