namespace Tessaroon.Art;

/// <summary>An old oak with a house in its crown.</summary>
public static class TreePlace
{
    static readonly SKColor Oak = SKColor.Parse("#4F9444");

    public static void Draw(Site site)
    {
        site.Shadow(Solids.Circle(0, 0, 40), 90, 40);
        var (ink, foot) = (site.Body, Iso.At(0, 0));
        Crown(ink, foot, (-78, -142, 40), (74, -146, 42), (0, -196, 50), (-46, -186, 40), (46, -188, 42));
        using var trunk = SKPath.ParseSvgPathData(
            "M-54,22 C-30,6 -26,-40 -30,-112 L30,-112 C26,-40 34,4 60,18 C40,20 30,14 20,12 L8,30 L-8,14 C-22,18 -38,26 -54,22Z");
        ink.Solid(trunk, CityColours.Wood, 3);
        ink.Line(SKPath.ParseSvgPathData("M-8,0 C-4,-30 -8,-60 -10,-84 M12,-6 C12,-30 16,-50 14,-80"), 4, Ink.Shade(CityColours.Wood));

        var hut = new Block(0, 0, 44, 40, 30, 64);
        site.Box(new Block(0, 0, 62, 58, 6, 58), WallFinish.Planks(CityColours.Plank));
        var (left, right) = site.Walls(hut, WallFinish.Planks(CityColours.Plank));
        left.Door(15, 14, 22, CityColours.Blue);
        left.Window(33, 9, 10, 12);
        right.Window(20, 9, 12, 14);
        site.Gable(hut, 30, RoofFinish.Shingles(CityColours.Red, 11), CityColours.Cream, WallFinish.Planks(CityColours.Plank));
        Crown(ink, foot, (-96, -98, 34), (100, -96, 32), (-62, -78, 22), (70, -74, 22));
        Ladder(ink, Iso.At(-10, 34), Iso.At(-10, 30, 60));
    }

    static void Crown(Ink ink, SKPoint foot, params (float X, float Y, float R)[] balls) => ink.Foliage(foot, Oak, 1, balls);

    static void Ladder(Ink ink, SKPoint foot, SKPoint top)
    {
        for (var i = 1; i < 7; i++)
        {
            var p = new SKPoint(foot.X + (top.X - foot.X) * i / 7, foot.Y + (top.Y - foot.Y) * i / 7);
            ink.Rod(new SKPoint(p.X - 10, p.Y), new(p.X + 10, p.Y), CityColours.Cream, 4);
        }
        foreach (var side in (float[])[-11, 11])
            ink.Rod(new SKPoint(foot.X + side, foot.Y), new(top.X + side, top.Y), CityColours.Plank, 5);
    }
}
