namespace Tessaroon.Art;

/// <summary>Colours that people share, so that a crowd keeps one palette.</summary>
public static class Dye
{
    public static readonly SKColor
        // skin
        Rose = SKColor.Parse("#FBCFAE"), Peach = SKColor.Parse("#F3B98C"), Tan = SKColor.Parse("#DB9A68"),
        Copper = SKColor.Parse("#B9744A"), Umber = SKColor.Parse("#8A5238"), Pale = SKColor.Parse("#DCD3DC"),
        Mint = SKColor.Parse("#8CCBB0"), Grape = SKColor.Parse("#B3A2D6"), Frost = SKColor.Parse("#9CC4E4"),
        // hair
        Coal = SKColor.Parse("#453A52"), Chestnut = SKColor.Parse("#7A4630"), Ginger = SKColor.Parse("#E2672B"),
        Straw = SKColor.Parse("#F4C24E"), Snow = SKColor.Parse("#EFEAF0"), Ash = SKColor.Parse("#A9A3B5"),
        Plumhair = SKColor.Parse("#8E4FC4"), Pink = SKColor.Parse("#F2709C"),
        // cloth and things
        Cream = SKColor.Parse("#F7E8C9"), White = SKColor.Parse("#FFF8EA"), Leather = SKColor.Parse("#A5683A"), Bark = SKColor.Parse("#6B3F2A"),
        Red = SKColor.Parse("#E5523D"), Orange = SKColor.Parse("#FF9D2E"), Gold = SKColor.Parse("#FFC83A"), Leaf = SKColor.Parse("#5CB04A"),
        Pine = SKColor.Parse("#3E7D55"), Sea = SKColor.Parse("#4FB3D9"), Blue = SKColor.Parse("#3F7FDB"), Navy = SKColor.Parse("#3D4A86"),
        Violet = SKColor.Parse("#8A56D6"), Night = SKColor.Parse("#4A4470"), Slate = SKColor.Parse("#5C6378"), Steel = SKColor.Parse("#B6C3D2"),
        Stone = SKColor.Parse("#B9B4B0");
}
