/*
 * Builds larger yard props from solids, rods and cards. A card is a flat sheet whose second
 * coordinate grows upwards from its foot, and its shapes are painted from back to front. Antlers
 * is a Finish to be run on a surface, not a prop placed on a site. Tent adds an opening to the
 * front that Gable returns. Campfire crosses two rods, lets Flame draw on site.Body and puts the
 * glow on site.Air.
 */
namespace Tessaroon.Art;

/// <summary>Tools of the trades, big enough to read: anvils, dummies, targets, antlers, tents.</summary>
public static class Yardwork
{
    public static void Anvil(this Site site, float x, float y, float size = 1)
    {
        site.Box(new Block(x, y, 11 * size, 11 * size, 7 * size), WallFinish.Planks(Palette.Wood, 5));
        // The card starts at 7 * size, which is also the height of the wooden block, so the two
        // must change together for the anvil to stay on its wood.
        var card = site.Card(x, y, 7 * size, 24 * size, 16 * size);
        // Corners are fractions of the 24 by 16 card. The -0.08 used below puts one tip 1.92 units
        // past the left edge at size 1.
        SKPoint At(float u, float v) => new(u * 24 * size, v * 16 * size);
        card.Solid(Shapes.Polygon(At(0.22f, 0), At(0.78f, 0), At(0.66f, 0.45f), At(0.9f, 0.6f), At(0.95f, 1), At(0.3f, 1),
            At(-0.08f, 0.9f), At(0.1f, 0.55f), At(0.34f, 0.45f)), Palette.Slate);
        var face = Shapes.Polygon(At(0, 0.88f), At(0.3f, 0.94f), At(0.9f, 0.94f), At(0.9f, 0.78f), At(0.1f, 0.76f));
        card.Fill(face, Palette.Light(Palette.Stone, 0.5f));
    }

    /// <summary>A straw dummy for drill.</summary>
    public static void Dummy(this Site site, float x, float y)
    {
        site.Shadow(Solids.Circle(x, y, 5), 26);
        site.Pole(x, y, 0, 16, Palette.DarkWood, 5);
        var card = site.Card(x, y, 9, 30, 30);
        // The arms go on before the straw body, which hides their middle. Everything is centred on
        // 15: the board runs from 2 to 28, and the eyes sit 2.4 to either side.
        card.Board(2, 11, 28, 11, Palette.Plank, 5);
        card.Solid(Shapes.Rect(8.5f, 1, 13, 15, 5), Palette.Straw);
        card.Solid(Shapes.Oval(15, 22, 6.6f), Palette.Parchment);
        card.Solid(Shapes.Rect(8, 24, 14, 6, 3), Palette.Red, 2.6f);
        card.Fill(Shapes.Oval(12.6f, 20.6f, 1.3f), Palette.Plum);
        card.Fill(Shapes.Oval(17.4f, 20.6f, 1.3f), Palette.Plum);
    }

    public static void Target(this Site site, float x, float y, float size = 24)
    {
        site.Shadow(Solids.Circle(x, y, 5), size);
        // The two legs start 6 to either side and meet at the full height, behind the disc that is
        // drawn after them.
        site.Body.Rod(Iso.At(x - 6, y + 6), Iso.At(x, y, size), Palette.Wood, 5);
        site.Body.Rod(Iso.At(x + 6, y - 6), Iso.At(x, y, size), Palette.Wood, 5);
        var card = site.Card(x, y, 7, size, size);
        // Rings are full discs from large to small, each covering the middle of the one before: at
        // size 24 the radii are 12, 8.64, 5.28 and 2.64.
        card.Solid(Shapes.Oval(size / 2, size / 2, size / 2), Palette.Cream);
        card.Fill(Shapes.Oval(size / 2, size / 2, size * 0.36f), Palette.Red);
        card.Fill(Shapes.Oval(size / 2, size / 2, size * 0.22f), Palette.Cream);
        card.Fill(Shapes.Oval(size / 2, size / 2, size * 0.11f), Palette.Red);
    }

    /// <summary>Antlers for a sheet of 20 by 20.</summary>
    public static readonly Finish Antlers = side =>
    {
        // The factor mirrors one horn about the middle at 10. The outer prongs end at -4.5 and
        // 24.5, so they stick out of the sheet.
        foreach (var way in (float[])[-1, 1])
        {
            var horn = Shapes.Drawn(path =>
            {
                path.MoveTo(10 + way * 2, 2);
                path.CubicTo(10 + way * 12, 3, 10 + way * 11, 12, 10 + way * 8.5f, 19);
                path.MoveTo(10 + way * 6.5f, 4.5f);
                path.LineTo(10 + way * 5, 13);
                path.MoveTo(10 + way * 10, 9);
                path.LineTo(10 + way * 14.5f, 15);
            });
            // Beam and prongs form one path, so the wide rim lies under all of them and no rim
            // line crosses where a prong branches off.
            side.Line(horn, 9);
            side.Line(horn, 4.6f, side.Tone(Palette.Cream));
        }
        // Comes last to cover the roots of both horns, at 8 and 12.
        side.Solid(Shapes.Oval(10, 2.5f, 3.4f), Palette.Wood, 2.4f);
    };

    /// <summary>Cloth over a ridge pole with a dark opening to the left.</summary>
    public static void Tent(this Site site, float x, float y, float w, float d, float rise, SKColor colour, SKColor stripe, SKColor trim)
    {
        var (_, front) = site.Gable(new Block(x, y, w, d, 2), rise, RoofFinish.Stripes(colour, stripe), trim, WallFinish.Plain(colour),
            alongX: false, over: 2, sag: 5);
        // The opening takes the middle 48 percent of the width and stops at 74 percent of the
        // rise: for a width of 40 and a rise of 30 it runs from 10.4 to 29.6 and peaks at 22.2.
        front.Solid(Shapes.Polygon(new(w * 0.26f, 0), new(w * 0.5f, rise * 0.74f), new(w * 0.74f, 0)),
            Palette.Mix(colour, Palette.Plum, 0.72f));
    }

    public static void Campfire(this Site site, float x, float y, float size = 1)
    {
        // Each log has one end on the ground and the other raised by 2. That height stays the same
        // at other sizes, as do those of flame and glow.
        site.Body.Rod(Iso.At(x - 7 * size, y), Iso.At(x + 7 * size, y, 2), Palette.Wood, 5.5f);
        site.Body.Rod(Iso.At(x, y + 7 * size), Iso.At(x, y - 7 * size, 2), Palette.Wood, 5.5f);
        site.Body.Flame(Iso.At(x, y, 2), size);
        site.Air.Gleam(Iso.At(x, y, 6), 48 * size, Palette.Orange, 130);
    }

    public static void Flame(this Pen pen, SKPoint at, float size)
    {
        // Tongues scale about their shared foot, so the smaller ones sit inside the larger: at
        // size 1 they are 30, 21 and 12.6 high. They must be painted from large to small.
        SKPath Tongue(float k)
        {
            var w = 11 * size * k;
            var h = 30 * size * k;
            return Shapes.Drawn(path =>
            {
                path.MoveTo(at.X, at.Y);
                path.CubicTo(at.X - w * 1.7f, at.Y - h * 0.1f, at.X - w * 0.7f, at.Y - h * 0.55f, at.X - w * 0.1f, at.Y - h);
                path.CubicTo(at.X + w * 0.2f, at.Y - h * 0.7f, at.X + w * 1.9f, at.Y - h * 0.2f, at.X, at.Y);
                path.Close();
            });
        }
        pen.Shaded(Tongue(1), Palette.Fire, 3);
        pen.Fill(Tongue(0.7f), Palette.Orange);
        pen.Fill(Tongue(0.42f), Palette.Light(Palette.Glow, 0.4f));
    }
}
