/*
 * Puts small goods on a site: crates, barrels, sacks, ingots and heaps. Crates, barrels and ingots
 * are solids built through site.Box or site.Round with a wall finish, while sacks and heaps are
 * drawn on site.Body at points that Iso.At projects. Heap and Ore share Heaped, which casts the
 * shadow, works out five places and calls back to draw each lump. Things drawn later cover earlier
 * ones, so the order of calls matters throughout.
 */
namespace Tessaroon.Art;

/// <summary>Things that lie in yards and tell what a building is for.</summary>
public static class YardGoods
{
    public static void Crate(this Site site, float x, float y, float size = 14)
    {
        var wood = Palette.Plank;
        site.Box(new Block(x, y, size, size, size), side =>
        {
            side.Base(wood);
            // The brace comes before the frame, so that the frame covers its ends in the corners.
            side.Line(Shapes.Line(0, 0, side.Width, side.Height), 4, side.Tone(Palette.Shade(wood, 0.25f)));
            side.Line(side.Sheet(), 7, side.Tone(Palette.Shade(wood, 0.1f)));
        });
    }

    public static void Barrel(this Site site, float x, float y, float radius = 7, float height = 17, float z = 0)
    {
        var wood = Palette.Wood;
        var side = site.Round(x, y, z, radius, height, WallFinish.Planks(wood, 6), belly: 1.6f, lid: WallFinish.Plain(wood));
        // The hoops go on the surface that Round returns, at 4.08 and 12.92 for the usual height
        // of 17, evenly far from foot and rim.
        foreach (var v in (float[])[height * 0.24f, height * 0.76f])
            side.Line(Shapes.Line(0, v, side.Width, v), 3, Palette.Shade(Palette.Slate, 0.1f));
    }

    public static void Sack(this Site site, float x, float y, float size = 1)
    {
        // From here on the numbers are screen units around the projected foot, with y growing
        // downwards: at size 1 the sack runs from 4 below that point to 25 above it.
        var p = Iso.At(x, y);
        site.Shadow(Solids.Circle(x, y, 6 * size), 8 * size);
        using var sack = Shapes.Drawn(path =>
        {
            path.MoveTo(p.X - 4 * size, p.Y - 19 * size);
            path.CubicTo(p.X - 16 * size, p.Y - 12 * size, p.X - 15 * size, p.Y + 4 * size, p.X, p.Y + 4 * size);
            path.CubicTo(p.X + 15 * size, p.Y + 4 * size, p.X + 16 * size, p.Y - 12 * size, p.X + 4 * size, p.Y - 19 * size);
            // The cloth flares from 8 wide at the neck to 14 at the top, and the string drawn
            // below crosses just under the neck.
            path.LineTo(p.X + 7 * size, p.Y - 25 * size);
            path.LineTo(p.X - 7 * size, p.Y - 25 * size);
            path.Close();
        });
        site.Body.Shaded(sack, Palette.Parchment, 3);
        site.Body.Line(Shapes.Line(p.X - 5 * size, p.Y - 18 * size, p.X + 5 * size, p.Y - 18 * size), 3.4f, Palette.DarkWood);
    }

    /// <summary>A neat stack of bars, wide below.</summary>
    public static void Ingots(this Site site, float x, float y, int wide, SKColor colour)
    {
        for (var row = 0; row < wide; row++)
        {
            // Each row has one bar fewer and is centred on y. With wide at 3 the offsets are -9.5,
            // 0 and 9.5, then -4.75 and 4.75, then 0. Dividing by 2f keeps the half steps that
            // integer division would lose.
            for (var i = 0; i < wide - row; i++)
                site.Box(new Block(x, y + (i - (wide - row - 1) / 2f) * 9.5f, 18, 8.5f, 6, row * 6, 1.4f), WallFinish.Plain(colour));
        }
    }

    /// <summary>Heaped apples or pumpkins.</summary>
    public static void Heap(this Site site, float x, float y, float size, SKColor colour, float z = 0) =>
        site.Heaped(x, y, size, z, (at, _) => site.Body.Ball(at, size * 0.95f, colour));

    /// <summary>Heaped ore: every other lump is the precious kind.</summary>
    public static void Ore(this Site site, float x, float y, float size, SKColor rock, SKColor precious, float z = 0) =>
        site.Heaped(x, y, size, z, (at, i) => site.Body.Lump(at, size * 1.15f, i % 2 == 1 ? precious : rock));

    private static void Heaped(this Site site, float x, float y, float size, float z, Action<SKPoint, int> draw)
    {
        // The shadow comes first so that the lumps cover it.
        site.Shadow(Solids.Circle(x, y, size), z + size * 0.5f, z);
        (float X, float Y, float Z)[] places = [(-0.6f, -0.6f, 0), (0.6f, -0.6f, 0), (-0.6f, 0.6f, 0), (0, 0, 0.75f), (0.6f, 0.6f, 0)];
        // The list order is also the paint order, and Ore picks its colour by the index: places 1
        // and 3 are precious, and 3 is the raised one. At size 10 the lower lumps are centred 4
        // above z and the raised one 11.5.
        for (var i = 0; i < places.Length; i++)
            draw(Iso.At(x + places[i].X * size, y + places[i].Y * size, z + size * (0.4f + places[i].Z)), i);
    }

    private static void Lump(this Pen pen, SKPoint at, float r, SKColor colour)
    {
        // Corners are given in units of r around the centre, so outline and highlight scale
        // together.
        SKPoint At(float x, float y) => new(at.X + x * r, at.Y + y * r);
        var lump = Shapes.Polygon(At(-1, 0.25f), At(-0.6f, -0.7f), At(0.3f, -0.95f), At(1, -0.2f), At(0.7f, 0.7f), At(-0.4f, 0.85f));
        pen.Shaded(lump, colour, 3);
        pen.Fill(Shapes.Polygon(At(-0.75f, 0.1f), At(-0.5f, -0.55f), At(0.25f, -0.72f), At(0.1f, -0.05f)), Palette.Light(colour, 0.5f));
    }
}
