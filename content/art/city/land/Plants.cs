/*
 * Paints plants onto a Site as extension methods. Tree, Pine and Bush cast a round shadow, turn
 * their ground spot into a picture point with Iso.At, and measure the rest from that foot, where a
 * smaller Y is higher. Tree, Bush and Field hand their leaves to Foliage, which works on a bare
 * Pen. Later strokes cover earlier ones, so trunks come before leaves, and flowers and fruit after
 * them.
 */
namespace Tessaroon.Art;

/// <summary>Trees, bushes, crops and hay.</summary>
public static class Plants
{
    public static void Tree(this Site site, float x, float y, float size = 1, SKColor? colour = null)
    {
        var leaf = colour ?? Palette.Leaf;
        site.Shadow(Solids.Circle(x, y, 11 * size), 30 * size);
        var p = Iso.At(x, y);
        // The trunk ends 24 above the foot, inside the lowest ball, which spans 18 to 54, so its
        // top stays hidden.
        site.Body.Rod(p, new(p.X, p.Y - 24 * size), Palette.Wood, 8 * size);
        site.Body.Foliage(p, leaf, size, (0, -62, 19), (-17, -42, 17), (18, -42, 17), (0, -36, 18));
    }

    public static void Pine(this Site site, float x, float y, float size = 1)
    {
        var leaf = Palette.Mix(Palette.Leaf, Palette.Slate, 0.25f);
        site.Shadow(Solids.Circle(x, y, 8 * size), 34 * size);
        var p = Iso.At(x, y);
        site.Body.Rod(p, new(p.X, p.Y - 14 * size), Palette.DarkWood, 7 * size);
        // Three skirts from the bottom up, each covering the tip of the one below. At size 1 the
        // first has its foot at 12 and its tip at 45, and the second starts at 31, so they overlap
        // by 14.
        for (var i = 0; i < 3; i++)
        {
            var foot = p.Y - (12 + i * 19) * size;
            var w = (25 - i * 5.5f) * size;
            var h = (33 - i * 2) * size;
            using var skirt = Shapes.Drawn(path =>
            {
                path.MoveTo(p.X, foot - h);
                path.QuadTo(p.X + w * 0.45f, foot - h * 0.3f, p.X + w, foot - 2 * size);
                path.QuadTo(p.X, foot + 9 * size, p.X - w, foot - 2 * size);
                path.QuadTo(p.X - w * 0.45f, foot - h * 0.3f, p.X, foot - h);
                path.Close();
            });
            site.Body.Shaded(skirt, Palette.Light(leaf, i * 0.07f), 3);
        }
    }

    public static void Bush(this Site site, float x, float y, float size = 1, SKColor? colour = null, SKColor? flowers = null)
    {
        site.Shadow(Solids.Circle(x, y, 10 * size), 7 * size);
        var p = Iso.At(x, y);
        site.Body.Foliage(p, colour ?? Palette.Leaf, size, (0, -14, 11), (-12, -7, 9), (12, -7, 9), (0, -5, 10));
        // Without a flower colour the bush stays plain; the offsets scale with size like the
        // balls, so blooms keep their place on the leaves.
        if (flowers is { } bloom)
        {
            foreach (var (dx, dy) in ((float, float)[])[(-11, -9), (1, -17), (11, -8), (-1, -5)])
                site.Body.Fill(Shapes.Oval(p.X + dx * size, p.Y + dy * size, 3.2f * size), bloom);
        }
    }

    /// <summary>Leaves as a cloud of balls with one common outline.</summary>
    public static void Foliage(this Pen pen, SKPoint at, SKColor colour, float size, params (float X, float Y, float R)[] balls)
    {
        // A positive shift moves the ball up and to the left by that part of its radius. With R
        // 10, the 0.86 and 0.12 pass gives radius 8.6 moved by 1.2 each way, which leaves a dark
        // rim at the lower right.
        SKPath Ball((float X, float Y, float R) b, float smaller = 1, float shift = 0) =>
            Shapes.Oval(at.X + (b.X - b.R * shift) * size, at.Y + (b.Y - b.R * shift) * size, b.R * smaller * size);
        // All outlines must be done before the first fill: the fills then hide the lines between
        // balls, and only the outer edge of the cloud remains. One loop for everything would draw
        // a ring around each ball.
        foreach (var ball in balls)
            pen.Line(Ball(ball), 6);
        foreach (var ball in balls)
            pen.Fill(Ball(ball), Palette.Shade(colour, 0.22f));
        foreach (var ball in balls)
            pen.Fill(Ball(ball, 0.86f, 0.12f), colour);
        foreach (var ball in balls)
            pen.Fill(Ball(ball, 0.42f, 0.36f), Palette.Light(colour, 0.26f));
    }

    /// <summary>A bed of earth with rows of something ripe.</summary>
    public static void Field(this Site site, Block bed, SKColor crop, int rows = 3, float size = 1, SKColor? fruit = null)
    {
        site.Box(bed, WallFinish.Plain(Palette.Shade(Palette.Earth, 0.35f)));
        for (var row = 0; row < rows; row++)
        {
            for (var i = 0; i < rows; i++)
            {
                // The same count runs along both sides, so rows 3 gives nine plants, each in the
                // middle of its cell. A width of 70 with 5 rows puts them at -28, -14, 0, 14 and
                // 28 from the centre.
                var p = Iso.At(bed.X + bed.W * ((row + 0.5f) / rows - 0.5f), bed.Y + bed.D * ((i + 0.5f) / rows - 0.5f), bed.Top);
                site.Body.Foliage(p, crop, size, (0, -9, 7), (-6, -4, 5.5f), (6, -4, 5.5f));
                if (fruit is { } ripe)
                    site.Body.Ball(new(p.X, p.Y - 4 * size), 5.5f * size, ripe);
            }
        }
    }

    public static void Haystack(this Site site, float x, float y, float size = 1) =>
        site.Dome(x, y, 0, 14 * size, 21 * size, Palette.Straw, Palette.Shade(Palette.Straw, 0.15f), 6);
}
