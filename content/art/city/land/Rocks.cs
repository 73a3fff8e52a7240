/*
 * Builds stones from flat polygons that imitate light from the upper left. Rock, Crag and Crystal
 * each define a local At that turns fractions of the shape's width and height into picture points,
 * so one set of corner numbers serves different sizes. Each paints the whole body first, lays lit
 * or dark facets on it, and strokes the outline last, because the facets reach the edge and cover
 * its inner half.
 */
namespace Tessaroon.Art;

/// <summary>Boulders, hills and crystals.</summary>
public static class Rocks
{
    /// <summary>
    /// Used by Crag alone; Rock falls back on Palette.Stone.
    /// </summary>
    private static readonly SKColor Stone = SKColor.Parse("#9A8CA6");

    /// <summary>A boulder with a lit crown and a dark right side.</summary>
    public static void Rock(this Site site, float x, float y, float size = 12, SKColor? colour = null, float tall = 1)
    {
        var stone = colour ?? Palette.Stone;
        site.Shadow(Solids.Circle(x, y, size * 0.9f), size * tall);
        var p = Iso.At(x, y);
        var w = size * 1.7f;
        var h = size * 1.9f * tall;
        // Here dy below zero is up. With size 12 and tall 1, w is 20.4 and h is 22.8, so the crown
        // lies 22.8 above the spot and the lowest corner 6.8 below it. A larger tall stretches
        // both.
        SKPoint At(float dx, float dy) => new(p.X + dx * w, p.Y + dy * h);
        var body = Shapes.Polygon(At(-1, 0.05f), At(-0.82f, -0.55f), At(-0.3f, -1), At(0.36f, -0.9f),
            At(0.85f, -0.42f), At(1, 0.08f), At(0.45f, 0.3f), At(-0.5f, 0.28f));
        site.Body.Shaded(body, stone, 3);
        // The dark and lit facets repeat corners of the body and share the ridge from (0.36, -0.9)
        // to (0.2, -0.38). Change a corner in one polygon and the others must follow, or gaps
        // appear.
        var dark = Shapes.Polygon(At(0.36f, -0.9f), At(0.85f, -0.42f), At(1, 0.08f), At(0.45f, 0.3f), At(0.2f, -0.38f));
        var lit = Shapes.Polygon(At(-0.82f, -0.55f), At(-0.3f, -1), At(0.36f, -0.9f), At(0.2f, -0.38f), At(-0.5f, -0.34f));
        site.Body.Fill(dark, Palette.Shade(stone, 0.3f));
        site.Body.Fill(lit, Palette.Light(stone, 0.36f));
        site.Body.Line(body, 3);
    }

    /// <summary>A steep crag: lit on the left, dark behind its jagged ridge.</summary>
    public static void Crag(this Site site, float x, float y, float size, float tall)
    {
        site.Shadow(Solids.Circle(x, y, size), size * tall * 0.8f);
        var p = Iso.At(x, y);
        var w = size * 1.75f;
        var h = size * 2 * tall;
        // Here up runs from 0 at the foot to 1 at the peak. The foot lies 0.3 w below the spot
        // whatever tall is, and up 1 gives exactly h above it: size 10 and tall 1 span 5.25 below
        // to 20 above.
        SKPoint At(float dx, float up) => new(p.X + dx * w, p.Y + w * 0.3f - up * (h + w * 0.3f));
        var body = Shapes.Polygon(At(-1, 0.16f), At(-0.84f, 0.5f), At(-0.56f, 0.58f), At(-0.36f, 0.88f), At(0, 1), At(0.26f, 0.84f),
            At(0.5f, 0.8f), At(0.76f, 0.44f), At(1, 0.18f), At(0.6f, 0.02f), At(0.1f, -0.03f), At(-0.6f, 0.02f));
        var pen = site.Body;
        pen.Shaded(body, Palette.Light(Stone, 0.12f), 3);
        pen.Fill(
            Shapes.Polygon(At(0, 1), At(0.26f, 0.84f), At(0.5f, 0.8f), At(0.76f, 0.44f), At(1, 0.18f), At(0.6f, 0.02f), At(0.1f, -0.03f),
            At(0.22f, 0.2f), At(0.02f, 0.42f), At(0.16f, 0.7f)), Palette.Shade(Stone, 0.26f));
        // A still darker strip inside the dark side, so it must come after it.
        pen.Fill(Shapes.Polygon(At(0.5f, 0.8f), At(0.76f, 0.44f), At(1, 0.18f), At(0.6f, 0.02f), At(0.62f, 0.34f), At(0.42f, 0.52f)),
            Palette.Shade(Stone, 0.42f));
        pen.Fill(Shapes.Polygon(At(-0.36f, 0.88f), At(0, 1), At(0.16f, 0.7f), At(-0.2f, 0.62f)), Palette.Light(Stone, 0.6f));
        pen.Fill(Shapes.Polygon(At(-0.84f, 0.5f), At(-0.56f, 0.58f), At(-0.36f, 0.34f), At(-0.7f, 0.26f)), Palette.Light(Stone, 0.42f));
        pen.Line(body, 3);
    }

    public static void Crystal(this Site site, float x, float y, float z, float size, SKColor colour)
    {
        var p = Iso.At(x, y, z);
        // The two side shards come first, so the full-sized middle one stands in front.
        foreach (var (dx, lean, k) in ((float, float, float)[])[(-7, -7, 0.62f), (8, 8, 0.7f), (0, 0, 1)])
        {
            var h = size * k * 2.2f;
            var w = size * k * 0.55f;
            // Adds lean as the shard rises: at size 14 the left one has its foot 7 left of the
            // spot and its tip 14 left.
            SKPoint At(float side, float up) => new(p.X + (dx + lean * up) * size / 14 + side * w, p.Y - up * h);
            var body = Shapes.Polygon(At(-0.8f, 0), At(-1, 0.68f), At(0, 1), At(1, 0.62f), At(0.8f, 0));
            site.Body.Shaded(body, colour, 3);
            site.Body.Fill(Shapes.Polygon(At(-0.8f, 0), At(-1, 0.68f), At(0, 1), At(-0.1f, 0.55f), At(-0.1f, 0)),
                Palette.Light(colour, 0.5f));
            site.Body.Line(body, 3);
        }
        site.Air.Gleam(new(p.X, p.Y - size), size * 2.2f, colour, 80);
    }
}
