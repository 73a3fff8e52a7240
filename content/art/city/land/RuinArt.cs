/*
 * Composes ruins from three parts: Broken for walls, DeadTree and Grave. House, Tower and Yard
 * only choose places and sizes, and paint what stands behind before what stands in front. Broken
 * does the main work: it builds four wall surfaces from a Block, cuts their upper edges, and calls
 * Watcher for the windows. None of them lays ground, so the caller does that first, as
 * PlotArt.Held does.
 */
namespace Tessaroon.Art;

/// <summary>Ruined houses in the areas that zombies still hold.</summary>
public static class RuinArt
{
    private static readonly SKColor Wall = SKColor.Parse("#8D84A0"), Murk = SKColor.Parse("#7A5BB0"), Eyes = SKColor.Parse("#C8F35A");

    /// <summary>A house without its roof.</summary>
    public static void House(Site site)
    {
        // Stands behind the house, so it has to be painted before the walls.
        DeadTree(site, -34, -30, 1.1f);
        var house = new Block(0, -6, 58, 48, 34);
        Broken(site, house, 0.75f);
        site.Rock(38, 24, 8, Wall);
        site.Rock(-30, 36, 9, Wall);
    }

    /// <summary>A tower snapped in the middle.</summary>
    public static void Tower(Site site)
    {
        Broken(site, new Block(-6, -8, 38, 38, 72), 0.8f);
        DeadTree(site, 36, 0, 1);
        Grave(site, -30, 34);
        Grave(site, 6, 40);
    }

    /// <summary>Old stones and a tree.</summary>
    public static void Yard(Site site)
    {
        DeadTree(site, -6, -16, 1.7f);
        Grave(site, -32, 8);
        Grave(site, 30, -12);
        Grave(site, 14, 30);
    }

    /// <summary>Walls with a bitten upper edge, boards and a pair of eyes.</summary>
    private static void Broken(Site site, Block b, float bite)
    {
        site.Shadow(b);
        var x1 = b.X - b.W / 2;
        var x2 = b.X + b.W / 2;
        var y1 = b.Y - b.D / 2;
        var y2 = b.Y + b.D / 2;
        var pen = site.Body;
        Finish stones = WallFinish.Stones(Wall, 9);
        // The two rear walls come first and the two front ones last, so the front covers the rear
        // and the rear shows above the bitten edges. In each mapping u runs along the wall and v
        // is the height.
        Surface[] sides =
        [
            new(pen, b.D, b.H, (u, v) => Iso.At(x1, y2 - u, v), 0.45f),
            new(pen, b.W, b.H, (u, v) => Iso.At(x1 + u, y1, v), 0.5f),
            new(pen, b.W, b.H, (u, v) => Iso.At(x1 + u, y2, v)),
            new(pen, b.D, b.H, (u, v) => Iso.At(x2, y2 - u, v), 0.26f),
        ];
        // Four edge heights per wall, in the order of u. Walls that meet share the value at their
        // corner: the first ends with 1 where the second starts with 1, and both front walls have
        // 0.35 at the nearest corner. Keep these pairs equal, or the corners no longer join.
        float[][] tops = [[0.55f, 0.9f, 0.7f, 1], [1, 0.8f, 1.1f, 0.75f], [0.55f, 0.85f, 0.6f, 0.35f], [0.35f, 0.75f, 0.5f, 0.75f]];
        for (var i = 0; i < 4; i++)
        {
            var side = sides[i];
            var top = tops[i];
            var w = side.Width;
            // For the house this is 34 * 0.75 * 1.2 = 30.6, so a value of 0.55 leaves about 16.8
            // of wall.
            var h = side.Height * bite * 1.2f;
            // Four level stretches joined by short slopes, for instance level up to 18% of the
            // width and again from 24% to 46%.
            var wall = Shapes.Polygon(new(0, 0), new(0, h * top[0]), new(w * 0.18f, h * top[0]), new(w * 0.24f, h * top[1]),
                new(w * 0.46f, h * top[1]),
                new(w * 0.54f, h * top[2]), new(w * 0.78f, h * top[2]), new(w * 0.84f, h * top[3]), new(w, h * top[3]), new(w, 0));
            side.Clipped(wall, () => stones(side));
            side.Line(wall);
            // Only the front walls, at index 2 and 3, get a window.
            if (i > 1)
                Watcher(side, w * (i == 2 ? 0.32f : 0.66f), b.H * 0.14f);
        }
        sides[2].Patch(b.W * 0.58f, b.H * 0.18f, 17);
    }

    /// <summary>A dark window with two eyes of different size.</summary>
    private static void Watcher(Surface wall, float u, float v)
    {
        wall.Solid(Shapes.Arch(u - 7, v, 14, 16), Palette.Shade(Murk, 0.8f));
        // The eyes go straight to the pen, so they keep their full colour without the wall's Tone.
        // Radii 2.8 and 2 with centres 5.8 apart leave a gap of 1.
        wall.Pen.Fill(wall.Map(Shapes.Oval(u - 2.6f, v + 8, 2.8f)), Eyes);
        wall.Pen.Fill(wall.Map(Shapes.Oval(u + 3.2f, v + 8, 2)), Eyes);
    }

    public static void Grave(Site site, float x, float y)
    {
        site.Shadow(Solids.Circle(x, y, 6), 14);
        // The card is an upright surface of 16 by 19, and the stone and its crack use its own
        // coordinates from the lower left.
        var stone = site.Card(x, y, 0, 16, 19);
        stone.Solid(Shapes.Arch(0, 0, 16, 19), Wall);
        stone.Line(Shapes.Lines(new(8, 19), new(6, 14), new(9.5f, 11), new(8, 7)), 2.8f);
    }

    public static void DeadTree(Site site, float x, float y, float size)
    {
        site.Shadow(Solids.Circle(x, y, 5), 40 * size);
        var p = Iso.At(x, y);
        SKPoint At(float dx, float up) => new(p.X + dx * size, p.Y - up * size);
        var wood = SKColor.Parse("#6E5A72");
        (float X, float Up)[] outline = [(-9, 0), (-5, 22), (-14, 36), (-25, 42), (-27, 56), (-17, 46), (-7, 42), (-8, 56),
            (-14, 70), (0, 58), (6, 72), (7, 48), (18, 56), (30, 54), (20, 46), (8, 32), (6, 20), (10, 0), (2, 3)];
        using var tree = Shapes.Polygon([.. outline.Select(o => At(o.X, o.Up))]);
        site.Body.Shaded(tree, wood, 3);
    }
}
