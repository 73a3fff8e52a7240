namespace Tessaroon.Art;

/// <summary>Buildings and places of the city that do not stand on a plot.</summary>
public static class Landmarks
{
    public static void Gate(Site site)
    {
        site.Pole(-32, 0, 0, 56, Palette.DarkWood, 12);
        site.Palisade(-26, 0, 26, 0, 21);
        site.Body.Rod(Iso.At(-28, 1, 6), Iso.At(28, 1, 17), Palette.Plank, 7);
        site.Pole(32, 0, 0, 56, Palette.DarkWood, 12);
        site.Body.Rod(Iso.At(-40, 0, 48), Iso.At(40, 0, 48), Palette.Wood, 11);
        site.Flag(-32, 0, 56, 16, Palette.Orange);
        site.Flag(32, 0, 56, 16, Palette.Orange);
    }

    public static void Kiosk(Site site)
    {
        site.Yard(2, 66);
        var hut = new Block(-2, -4, 36, 32, 30);
        var (front, side) = site.Walls(hut, WallFinish.Planks(Palette.Cream));
        front.Window(18, 10, 22, 14);
        side.Door(16, colour: Palette.Blue);
        site.Hip(hut, 20, RoofFinish.Stripes(Palette.Blue, Palette.Milk), Palette.Wood);
        site.Sign(-24, 26, SignEmblems.Book, Palette.Blue);
    }

    public static void Bus(Site site, bool isBroken)
    {
        var paint = isBroken ? Palette.Mix(Palette.Gold, Palette.Slate, 0.5f) : Palette.Gold;
        var body = new Block(0, 0, 28, 74, 27, 6);
        var (front, side, _) = site.Box(body, WallFinish.Plain(paint), WallFinish.Plain(Palette.Light(paint, 0.5f)));
        var glass = isBroken ? Palette.Night : Palette.Frost;
        front.Solid(Shapes.Rect(4, 13, 20, 10, 2), glass);
        for (var i = 0; i < 4; i++) side.Solid(Shapes.Rect(5 + i * 17, 13, 13, 10, 2), glass);
        foreach (var u in (float[])[6, 22]) front.Solid(Shapes.Oval(u, 6, 3), Palette.Milk);
        foreach (var u in (float[])[15, 59])
        {
            side.Solid(Shapes.Oval(u, 0, 7), Palette.Night);
            side.Solid(Shapes.Oval(u, 0, 3), Palette.Steel);
        }

        if (isBroken) site.Bush(20, 14, 0.9f);
    }

    /// <summary>A cliff from which the river falls into its pool.</summary>
    public static void Falls(Site site)
    {
        site.Crag(-44, -34, 44, 1.25f);
        site.Crag(-30, -60, 40, 1);
        site.Crag(-12, -12, 42, 0.95f);
        var sheet = Shapes.Svg("M-17 -92 Q0 -100 17 -92 Q26 -40 29 14 Q0 26 -29 14 Q-26 -40 -17 -92 Z");
        site.Body.Shaded(sheet, Palette.Light(Palette.Water, 0.25f), 3);
        site.Body.Line("M-8 -86 L-12 -44 M7 -70 L10 -20 M-15 -26 L-17 4 M-1 -36 L-1 8", 4, Palette.Milk);
        site.Crag(-26, 30, 22, 0.9f);
        site.Crag(32, -24, 24, 0.8f);
    }

    public static void Harvest(Site site)
    {
        site.Field(new(-14, -12, 52, 52, 3), Palette.Leaf, fruit: Palette.Orange);
        site.Haystack(34, -8, 0.9f);
        site.Sack(-6, 30);
        site.Crate(22, 28);
    }

    public static void Stores(Site site)
    {
        site.Crate(-8, -8, 18);
        site.Barrel(16, -4);
        site.Crate(-2, 14);
    }

    public static void Camp(Site site)
    {
        site.Tent(-12, -14, 40, 44, 36, Palette.Cream, Palette.Red, Palette.Wood);
        site.Campfire(22, 26);
    }
}
