namespace Tessaroon.Art;

/// <summary>An old oak with a house in its crown.</summary>
public static class TreePlace
{
    private static readonly SKColor Oak = SKColor.Parse("#4F9444");

    public static void Draw(Site site)
    {
        site.Shadow(Solids.Circle(0, 0, 40), 90, 40);
        var pen = site.Body;
        var foot = Iso.At(0, 0);
        Crown(pen, foot, (-78, -142, 40), (74, -146, 42), (0, -196, 50), (-46, -186, 40), (46, -188, 42));
        using var trunk = Shapes.Svg(
            "M-54,22 C-30,6 -26,-40 -30,-112 L30,-112 C26,-40 34,4 60,18 C40,20 30,14 20,12 L8,30 L-8,14 C-22,18 -38,26 -54,22Z");
        pen.Shaded(trunk, Palette.Wood, 3);
        pen.Line(Shapes.Svg("M-8,0 C-4,-30 -8,-60 -10,-84 M12,-6 C12,-30 16,-50 14,-80"), 4, Palette.Shade(Palette.Wood));

        var hut = new Block(0, 0, 44, 40, 30, 64);
        site.Box(new Block(0, 0, 62, 58, 6, 58), WallFinish.Planks(Palette.Plank));
        var (left, right) = site.Walls(hut, WallFinish.Planks(Palette.Plank));
        left.Door(15, 14, 22, Palette.Blue);
        left.Window(33, 9, 10, 12);
        right.Window(20, 9, 12, 14);
        site.Gable(hut, 30, RoofFinish.Shingles(Palette.Red, 11), Palette.Cream, WallFinish.Planks(Palette.Plank));
        Crown(pen, foot, (-96, -98, 34), (100, -96, 32), (-62, -78, 22), (70, -74, 22));
        Ladder(pen, Iso.At(-10, 34), Iso.At(-10, 30, 60));
    }

    private static void Crown(Pen pen, SKPoint foot, params (float X, float Y, float R)[] balls) => pen.Foliage(foot, Oak, 1, balls);

    private static void Ladder(Pen pen, SKPoint foot, SKPoint top)
    {
        for (var i = 1; i < 7; i++)
        {
            var p = new SKPoint(foot.X + (top.X - foot.X) * i / 7, foot.Y + (top.Y - foot.Y) * i / 7);
            pen.Rod(new SKPoint(p.X - 10, p.Y), new(p.X + 10, p.Y), Palette.Cream, 4);
        }
        foreach (var side in (float[])[-11, 11])
            pen.Rod(new SKPoint(foot.X + side, foot.Y), new(top.X + side, top.Y), Palette.Plank, 5);
    }
}
