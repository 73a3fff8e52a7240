/*
 * Draws zombies from simple shapes in screen units. Face paints only a head, at any point of any
 * pen; Shambler projects a ground position, builds the body around it and calls Face last, so the
 * head covers the shoulders.
 */
namespace Tessaroon.Art;

/// <summary>The zombies that look out of ruins and stand among them.</summary>
public static class Shamblers
{
    private static readonly SKColor Skin = SKColor.Parse("#9CD67A");

    /// <summary>One big eye, one small, a tuft and a crooked mouth.</summary>
    public static void Face(Pen pen, SKPoint at, float size)
    {
        // The tuft starts inside the head, at 0.9 of its radius, so the ball drawn next hides its
        // root.
        pen.Line(Shapes.Lines(new(at.X, at.Y - size * 0.9f), new(at.X + size * 0.3f, at.Y - size * 1.4f)), 4);
        pen.Ball(at, size, Skin);
        // Each pair is the eye's offset and radius as parts of size. At size 13 the big eye has
        // radius 4.4, a dark ring out to 5.7 and a pupil of 2.2.
        foreach (var (dx, r) in ((float, float)[])[(-0.38f, 0.34f), (0.42f, 0.25f)])
        {
            pen.Fill(Shapes.Oval(at.X + dx * size, at.Y - size * 0.05f, (r + 0.1f) * size), Palette.Plum);
            pen.Fill(Shapes.Oval(at.X + dx * size, at.Y - size * 0.05f, r * size), SKColors.White);
            pen.Fill(Shapes.Oval(at.X + (dx + 0.06f) * size, at.Y, r * 0.5f * size), Palette.Plum);
        }
        pen.Line(Shapes.Lines(new(at.X - size * 0.3f, at.Y + size * 0.5f), new(at.X, at.Y + size * 0.6f),
            new(at.X + size * 0.35f, at.Y + size * 0.48f)), 2.6f);
    }

    /// <summary>A whole zombie with its arms stretched out.</summary>
    public static void Shambler(this Site site, float x, float y, SKColor shirt, float size = 1, int way = -1)
    {
        site.Shadow(Solids.Circle(x, y, 5 * size), 22 * size);
        var pen = site.Body;
        var p = Iso.At(x, y);
        // way mirrors the body: -1 stretches the arms to the left, 1 to the right. The face is
        // only moved, not mirrored.
        SKPoint At(float dx, float up) => new(p.X + dx * way * size, p.Y - up * size);
        pen.Rod(At(-5, 12), At(-7, 1), Palette.Slate, 7 * size);
        pen.Rod(At(4, 12), At(7, 2), Palette.Slate, 7 * size);
        // This arm comes before the shirt and the other after it, so one lies behind the body and
        // one in front.
        pen.Rod(At(4, 24), At(21, 27), Skin, 6 * size);
        pen.Shaded(Shapes.Polygon(At(-9, 30), At(9, 30), At(10, 10), At(5, 13), At(1, 8), At(-4, 13), At(-10, 9)), shirt, 3);
        pen.Rod(At(2, 22), At(19, 20), Skin, 6 * size);
        Face(pen, At(2, 40), 13 * size);
    }
}
