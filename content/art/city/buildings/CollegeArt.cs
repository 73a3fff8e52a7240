/*
 * Draws the College in one of three forms. Draw lays the yard and hands the site to School,
 * Rotunda or Observatory, and a level other than 1 or 2 leads to the Observatory. The two larger
 * forms share Columns, which works on flat and curved walls alike, and the Observatory adds a
 * Telescope after its main dome. Each building is a stack of solids with hand-written heights, so
 * the lower parts fix where the upper ones start.
 */
namespace Tessaroon.Art;

/// <summary>The College: a school, a rotunda, an observatory.</summary>
public static class CollegeArt
{
    public static void Draw(Site site, int level)
    {
        site.Yard(level);
        if (level == 1)
            School(site);
        else if (level == 2)
            Rotunda(site);
        else
            Observatory(site);
    }

    private static void School(Site site)
    {
        var plaster = WallFinish.Plaster(Palette.Cream, Palette.Brick);
        var house = new Block(-4, -8, 46, 40, 25);
        var (front, side) = site.Walls(house, plaster);
        front.Door(23, colour: Palette.Violet);
        side.Window(20, 9);
        var (roof, _) = site.Gable(house, 27, RoofFinish.Shingles(Palette.Violet), Palette.Wood, plaster, sag: 5);
        roof.Cloth(6, 10, 17, 17, Palette.Parchment);
        // The ridge lies at 25 + 27 = 52, while the belfry starts at 44. Those 8 units sink it
        // into the roof, so it has to be drawn after the gable.
        var belfry = new Block(-14, -8, 13, 13, 16, 44);
        site.Walls(belfry, WallFinish.Plain(Palette.Cream)).Left.Mouth(6.5f, 7, 10, Palette.Gold, Palette.Plank);
        site.Hip(belfry, 15, RoofFinish.Shingles(Palette.Violet), Palette.Wood, 3);
        site.Sign(34, 20, SignEmblems.Book, Palette.Violet);
    }

    private static void Rotunda(Site site)
    {
        site.Round(-2, -2, 0, 40, 5, WallFinish.Stones(Palette.Stone, 5), lid: WallFinish.Plain(Palette.Light(Palette.Stone, 0.3f)));
        var hall = site.Round(-2, -2, 5, 31, 34, WallFinish.Plain(Palette.Parchment));
        hall.Door(hall.Width * 0.42f, 16, 24, Palette.Violet);
        hall.Window(hall.Width * 0.17f, 11);
        hall.Window(hall.Width * 0.74f, 11);
        // The places frame the openings: the window at 0.17 lies midway between 0.05 and 0.29, the
        // door at 0.42 between 0.29 and 0.55, and the window at 0.74 between 0.62 and 0.86. Move
        // an opening and its columns together.
        Columns(hall, 0.05f, 0.29f, 0.55f, 0.62f, 0.86f, 0.95f);
        site.Round(-2, -2, 39, 34, 5, WallFinish.Plain(Palette.Cream), lid: WallFinish.Plain(Palette.Cream));
        site.Dome(-2, -2, 44, 29, 28, Palette.Violet, Palette.Gold, 6);
        site.Flag(-2, -2, 72, 18, Palette.Gold, 0.9f);
        site.Sign(42, 26, SignEmblems.Book, Palette.Violet);
    }

    private static void Observatory(Site site)
    {
        var stone = WallFinish.Plain(Palette.Parchment);
        site.Box(new Block(0, 0, 90, 84, 6), WallFinish.Stones(Palette.Stone, 6));
        var hall = new Block(0, -2, 74, 62, 34, 6);
        var (front, side) = site.Walls(hall, stone);
        front.Door(37, 18, 26, Palette.Violet);
        foreach (var u in (float[])[15, 59])
            front.Window(u, 10, 11, 17);
        foreach (var u in (float[])[16, 46])
            side.Window(u, 10, 11, 17);
        Columns(front, 0.04f, 0.35f, 0.65f, 0.96f);
        Columns(side, 0.04f, 0.5f, 0.96f);
        // This slab covers 40 to 46, from the hall's top to the foot of the drum and the small
        // towers. The drum then reaches 72, where the main dome begins.
        site.Box(new Block(0, -2, 82, 70, 6, 40), WallFinish.Plain(Palette.Cream));
        foreach (var (x, y) in ((float, float)[])[(-28, 22), (30, -26)])
        {
            site.Round(x, y, 46, 10, 10, stone);
            site.Dome(x, y, 56, 12, 13, Palette.Violet, Palette.Gold, 3);
        }
        var drum = site.Round(-2, -4, 46, 25, 26, stone);
        foreach (var k in (float[])[0.2f, 0.5f, 0.8f])
            drum.Window(drum.Width * k, 7, 10, 15);
        site.Dome(-2, -4, 72, 29, 30, Palette.Violet, Palette.Gold, 5);
        Telescope(site, 8, 4, 84);
        site.Steps(0, 42, 28, 6, 2);
    }

    private static void Telescope(Site site, float x, float y, float z)
    {
        var c = MathF.Cos(0.75f);
        var s = MathF.Sin(0.75f);
        var sky = site.Card(x, y, z, 40, 40);
        // Turns a point given along and across the tube by 0.75 radians around (20, 0) on the
        // card. At(20, 0) gives about (34.6, 13.6), so the tube can be described as if it lay
        // flat.
        SKPoint At(float along, float aside) => new(20 + c * along - s * aside, s * along + c * aside);
        sky.Solid(Shapes.Polygon(At(-4, 6), At(-4, -6), At(20, -7), At(20, 7)), Palette.Gold);
        // The copper part starts at 18 and the gold one ends at 20, so the overlap hides the
        // joint.
        sky.Solid(Shapes.Polygon(At(18, 9), At(18, -9), At(29, -10), At(29, 10)), Palette.Copper);
        // Twenty points in steps of a tenth of pi close a full ellipse around the tube's end at
        // 29. Its half width of 10 matches the copper end, and the 4 along the tube makes it look
        // tilted.
        var lens = Shapes.Polygon([.. Enumerable.Range(0, 20).Select(i =>
            At(29 + 4 * MathF.Cos(i * MathF.PI / 10), 10 * MathF.Sin(i * MathF.PI / 10)))]);
        sky.Solid(lens, Palette.Light(Palette.Water, 0.4f));
    }

    private static void Columns(Surface wall, params float[] places)
    {
        foreach (var k in places)
            wall.Board(wall.Width * k, 1, wall.Width * k, wall.Height - 1, Palette.Cream, 7);
    }
}
