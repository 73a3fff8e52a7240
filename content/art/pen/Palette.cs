namespace Tessaroon.Art;

/// <summary>The colours of the look by name, and the one way to their lighter and darker tones.</summary>
public static class Palette
{
    // Outlines and shade, and light.
    public static readonly SKColor
        Plum = SKColor.Parse("#2B1A30"), WarmWhite = SKColor.Parse("#FFF3D6");

    // The main action, yes, information, no, rare, reward.
    public static readonly SKColor
        Orange = SKColor.Parse("#FF9D2E"), Green = SKColor.Parse("#5CC04A"), Blue = SKColor.Parse("#3F9BF0"),
        Red = SKColor.Parse("#E5523D"), Violet = SKColor.Parse("#9A5BE3"), Gold = SKColor.Parse("#FFC83A");

    // The elements.
    public static readonly SKColor
        Fire = SKColor.Parse("#F2613F"), Tide = SKColor.Parse("#3FA7F0"), Nature = SKColor.Parse("#6BBF3F"),
        Radiance = SKColor.Parse("#F7C63A"), Dark = SKColor.Parse("#8A56D6");

    // Land, sky and what is built.
    public static readonly SKColor
        Cream = SKColor.Parse("#F7E8C9"), Parchment = SKColor.Parse("#E9D2A3"), Wood = SKColor.Parse("#A5683A"),
        DarkWood = SKColor.Parse("#6B3F2A"), Plank = SKColor.Parse("#CF9250"), Brick = SKColor.Parse("#C8684A"),
        Stone = SKColor.Parse("#B9B4B0"), Slate = SKColor.Parse("#5C6378"), Steel = SKColor.Parse("#B6C3D2"),
        Night = SKColor.Parse("#2E3350"), Dusk = SKColor.Parse("#434C7E"), Glow = SKColor.Parse("#FFD766"),
        Grass = SKColor.Parse("#8CBF4F"), Leaf = SKColor.Parse("#5E9E3E"), Straw = SKColor.Parse("#EDBE55"),
        Earth = SKColor.Parse("#C79A62"), Water = SKColor.Parse("#4FB3D9"), Copper = SKColor.Parse("#E0814A"),
        Mint = SKColor.Parse("#7FD6B0"), Crimson = SKColor.Parse("#C93A4B"), Brass = SKColor.Parse("#E9A93C"),
        Glass = SKColor.Parse("#DDF3EE");

    // Skin, and the inside of mouths.
    public static readonly SKColor
        Skin = SKColor.Parse("#F6C29A"), Rose = SKColor.Parse("#FBCFAE"), Peach = SKColor.Parse("#F3B98C"),
        Tan = SKColor.Parse("#DB9A68"), Bronze = SKColor.Parse("#B9744A"), Umber = SKColor.Parse("#8A5238"),
        Pale = SKColor.Parse("#DCD3DC"), Sage = SKColor.Parse("#8CCBB0"), Grape = SKColor.Parse("#B3A2D6"),
        Frost = SKColor.Parse("#9CC4E4"), Throat = SKColor.Parse("#7A2438"), Tongue = SKColor.Parse("#F0707A");

    // Hair.
    public static readonly SKColor
        Coal = SKColor.Parse("#453A52"), Chestnut = SKColor.Parse("#7A4630"), Ginger = SKColor.Parse("#E2672B"),
        Blond = SKColor.Parse("#F4C24E"), Snow = SKColor.Parse("#EFEAF0"), Ash = SKColor.Parse("#A9A3B5"),
        Orchid = SKColor.Parse("#8E4FC4"), Pink = SKColor.Parse("#F2709C");

    // Cloth.
    public static readonly SKColor
        Milk = SKColor.Parse("#FFF8EA"), Clover = SKColor.Parse("#5CB04A"), Pine = SKColor.Parse("#3E7D55"),
        Denim = SKColor.Parse("#3F7FDB"), Navy = SKColor.Parse("#3D4A86"), Twilight = SKColor.Parse("#4A4470");

    /// <summary>The five qualities, from plain (1) to dreamlike (5).</summary>
    public static SKColor Quality(int quality) => SKColor.Parse(quality switch
    {
        1 => "#9FB0BC", 2 => "#62C05A", 3 => "#4B9DF0", 4 => "#A862E8", _ => "#FFAE2E",
    });

    public static SKColor Of(Element element) => element switch
    {
        Element.Fire => Fire,
        Element.Water => Tide,
        Element.Nature => Nature,
        Element.Light => Radiance,
        _ => Dark,
    };

    public static SKColor Mix(SKColor from, SKColor to, float share) => new(
        (byte)(from.Red + (to.Red - from.Red) * share),
        (byte)(from.Green + (to.Green - from.Green) * share),
        (byte)(from.Blue + (to.Blue - from.Blue) * share),
        from.Alpha);

    public static SKColor Light(SKColor colour, float share = 0.18f) => Mix(colour, WarmWhite, share);

    public static SKColor Shade(SKColor colour, float share = 0.30f) => Mix(colour, Plum, share);
}
