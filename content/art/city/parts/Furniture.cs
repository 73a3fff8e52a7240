/*
 * Draws small street things as extension methods on Site: ground positions go through Iso.At, and
 * details such as lamp glass and flag cloth are then laid out in plain screen units around the
 * projected point. Solid parts are painted on site.Body, footprints are handed to site.Shadow, and
 * the lamp's light goes to site.Air. Later paint on Body covers earlier paint, so the order of
 * calls decides what hides what. Nothing is kept between calls.
 */
namespace Tessaroon.Art;

/// <summary>What stands around buildings: lamps, flags, fences, palisades, signs, awnings.</summary>
public static class Furniture
{
    public static void Pole(this Site site, float x, float y, float z1, float z2, SKColor colour, float thick = 5) =>
        site.Body.Rod(Iso.At(x, y, z1), Iso.At(x, y, z2), colour, thick);

    public static void Lamp(this Site site, float x, float y, float height = 26)
    {
        site.Shadow(Solids.Circle(x, y, 2), height);
        site.Pole(x, y, 0, height, Palette.DarkWood, 4.5f);
        var p = Iso.At(x, y, height);
        // Screen y grows downwards, so minus 13 is up: the glass is 10 wide at the pole and 14
        // wide at the top, where the slate cap takes over.
        var glass = Shapes.Polygon(new(p.X - 5, p.Y), new(p.X + 5, p.Y), new(p.X + 7, p.Y - 13), new(p.X - 7, p.Y - 13));
        site.Body.Shaded(glass, Palette.Glow, 3);
        site.Body.Shaded(Shapes.Polygon(new(p.X - 10, p.Y - 13), new(p.X + 10, p.Y - 13), new(p.X, p.Y - 21)), Palette.Slate, 3);
        site.Air.Gleam(new(p.X, p.Y - 6), 34, Palette.Glow, 140);
    }

    /// <summary>A waving flag on a pole that starts at the given height.</summary>
    public static void Flag(this Site site, float x, float y, float z, float height, SKColor colour, float size = 1)
    {
        site.Pole(x, y, z, z + height, Palette.Wood, 4);
        var p = Iso.At(x, y, z + height);
        // Only the cloth grows with size; the pole and the gold ball keep their thickness.
        var w = 36 * size;
        var h = 20 * size;
        using var cloth = Shapes.Drawn(path =>
        {
            path.MoveTo(p.X + 2, p.Y + 2);
            // The lower edge repeats these bends (7 up, then 9 down) one cloth height further
            // down, so both edges wave together. The point at 0.8 of the width cuts the notch in
            // the tail.
            path.CubicTo(p.X + w * 0.35f, p.Y - 7 * size, p.X + w * 0.6f, p.Y + 9 * size, p.X + w, p.Y + 1);
            path.LineTo(p.X + w * 0.8f, p.Y + h * 0.55f);
            path.LineTo(p.X + w, p.Y + h + 1);
            path.CubicTo(p.X + w * 0.6f, p.Y + h + 9 * size, p.X + w * 0.35f, p.Y + h - 7 * size, p.X + 2, p.Y + h + 2);
            path.Close();
        });
        site.Body.Shaded(cloth, colour, 3);
        site.Body.Ball(new(p.X, p.Y - 2), 4, Palette.Gold);
    }

    /// <summary>Posts with two rails.</summary>
    public static void Fence(this Site site, float x1, float y1, float x2, float y2)
    {
        var wood = Palette.Plank;
        var height = 11f;
        // Counts gaps, not posts, by whole-number division: a run of 60 gives 60 / 17 = 3 gaps and
        // so 4 posts. The minimum of 1 keeps At from dividing by zero on short runs.
        var posts = Math.Max(1, (int)(MathF.Abs(x2 - x1) + MathF.Abs(y2 - y1)) / 17);
        SKPoint At(float i, float z) => Iso.At(x1 + (x2 - x1) * i / posts, y1 + (y2 - y1) * i / posts, z);
        // Rails at 0.38 and 0.78 of the height come before the posts, so the posts cover them
        // where they cross.
        foreach (var v in (float[])[0.38f, 0.78f])
            site.Body.Rod(At(0, height * v), At(posts, height * v), wood, 3.4f);
        for (var i = 0; i <= posts; i++)
            site.Body.Rod(At(i, 0), At(i, height), wood, 5);
    }

    /// <summary>Pointed logs side by side.</summary>
    public static void Palisade(this Site site, float x1, float y1, float x2, float y2, float height = 24)
    {
        var wood = Palette.Wood;
        // One log for about 7.5 units of run, plus one to close the end: a run of 75 gives 10
        // steps and 11 logs.
        var logs = (int)((MathF.Abs(x2 - x1) + MathF.Abs(y2 - y1)) / 7.5f);
        for (var i = 0; i <= logs; i++)
        {
            var (x, y) = (x1 + (x2 - x1) * i / logs, y1 + (y2 - y1) * i / logs);
            var p = Iso.At(x, y);
            // The tops are uneven in a fixed pattern: i * 5 % 3 runs 0, 2, 1, which adds 0, 3 and
            // 1.5 to the height, so the same wall looks the same on each drawing.
            var top = Iso.At(x, y, height + (i * 5 % 3) * 1.5f);
            site.Body.Shaded(Shapes.Polygon(new(p.X - 5.5f, p.Y), new(top.X - 5.5f, top.Y + 6), new(top.X, top.Y - 3),
                new(top.X + 5.5f, top.Y + 6), new(p.X + 5.5f, p.Y)), i % 2 == 0 ? wood : Palette.Light(wood, 0.12f), 2.8f);
        }
        // The footprint is widened by 2 along both axes at once, which gives a run along x or
        // along y some breadth.
        site.Shadow([new(x1 - 2, y1 - 2), new(x2 - 2, y2 - 2), new(x2 + 2, y2 + 2), new(x1 + 2, y1 + 2)], height);
    }

    /// <summary>A round shield on a post that says what happens here.</summary>
    public static void Sign(this Site site, float x, float y, Finish emblem, SKColor colour, float height = 14, float size = 21)
    {
        site.Shadow(Solids.Circle(x, y, 3), height + size);
        site.Pole(x, y, 0, height + 2, Palette.DarkWood, 5);
        // The card is painted after the post and hides its upper end. At size 21 the plank disc
        // has radius 10.5 and the coloured one about 8.2, which leaves a wooden rim of about 2.3.
        var card = site.Card(x, y, height, size, size);
        card.Solid(Shapes.Oval(size / 2, size / 2, size / 2), Palette.Plank);
        card.Solid(Shapes.Oval(size / 2, size / 2, size * 0.39f), colour, 2.4f);
        card.Carry(emblem, size / 2, size / 2, size * 0.6f);
    }

    /// <summary>Striped cloth that leans out over a counter: from the wall at the back down to the front.</summary>
    public static void Awning(this Site site, Block b, SKColor colour, float drop)
    {
        const int stripes = 5;
        var (x, y) = (b.X - b.W / 2, b.Y + b.D / 2);
        // On this sheet v = 0 is the front edge and v = b.D the wall. The squared term makes the
        // cloth hang: with a drop of 8 it is 2 down half way and 8 down at the front.
        var cloth = new Surface(site.Body, b.W, b.D,
            (u, v) => Iso.At(x + u, y - v, b.Top - drop * (1 - v / b.D) * (1 - v / b.D)), -0.05f, 4);
        site.Shadow(b with { H = 2, Z = b.Top - 2 });
        var w = b.W / stripes;
        for (var i = 0; i < stripes; i++)
        {
            // With an odd number of stripes both outer ones get the main colour.
            var tone = i % 2 == 0 ? colour : Palette.Cream;
            cloth.Solid(Shapes.Rect(i * w, 0, w, b.D), tone, 2.6f);
            var (from, to) = (cloth.At(i * w, 0), cloth.At((i + 1) * w, 0));
            using var flap = Shapes.Drawn(path =>
            {
                path.MoveTo(from);
                // Both control points hang 13 below the front edge, so the flap reaches three
                // quarters of that, 9.75.
                path.CubicTo(from.X, from.Y + 13, to.X, to.Y + 13, to.X, to.Y);
                path.Close();
            });
            site.Body.Shaded(flap, cloth.Tone(Palette.Shade(tone, 0.1f)), 2.6f);
        }
    }
}
