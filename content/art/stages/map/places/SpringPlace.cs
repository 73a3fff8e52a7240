namespace Tessaroon.Art;

/// <summary>The bath house at the warm springs.</summary>
public static class SpringPlace
{
    private static readonly SKColor Warm = SKColor.Parse("#6FD6D0"), Roof = SKColor.Parse("#E8628A");

    public static void Draw(Site site)
    {
        var hall = new Block(-12, -28, 66, 36, 34);
        var (left, right) = site.Walls(hall, WallFinish.Timber(Palette.Cream, Palette.Wood, 3));
        left.Door(33, 18, 26, Palette.Blue);
        right.Window(18, 10, 12, 15);
        site.Hip(hall, 26, RoofFinish.Tiles(Roof, 11), Palette.Gold, 9, 26);
        var loft = new Block(-12, -28, 30, 20, 14, 54);
        site.Walls(loft, WallFinish.Plain(Palette.Cream));
        site.Hip(loft, 20, RoofFinish.Tiles(Roof, 9), Palette.Gold, 7, 12);
        site.Round(6, 26, 0, 36, 9, WallFinish.Stones(Palette.Stone, 7), 0, 0, WallFinish.Plain(Palette.Stone));
        site.Body.Shaded(Iso.Lay(Shapes.Oval(6, 26, 29), 8), Warm, 3);
        site.Body.Line(Iso.Lay(Shapes.Oval(-2, 20, 9), 8), 3.4f, SKColors.White.WithAlpha(170));
        Shamblers.Face(site.Body, Iso.At(12, 28, 16), 17);
        site.Body.Line(Iso.Lay(Shapes.Oval(12, 28, 11), 8), 4, SKColors.White.WithAlpha(200));
        site.Smoke(Iso.At(-6, 30, 18), 0.9f);
        site.Smoke(Iso.At(32, 10, 18), 0.8f);
        site.Rock(50, 0, 12);
    }
}
