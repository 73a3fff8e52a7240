/*
 * Supplies the building blocks of the effects. Tongue and DropShape only build paths, which the
 * caller fills or outlines; Merged, Leaflet and Cloud paint straight onto the pen. Cloud sends its
 * puffs through Merged, so that they read as one mass.
 */
namespace Tessaroon.Art;

/// <summary>What several effects are made of.</summary>
public static class EffectShapes
{
    public static readonly SKColor Smoke = SKColor.Parse("#8F86A0"), Hot = SKColor.Parse("#FFF3A8");

    /// <summary>Many shapes with one common outline.</summary>
    public static void Merged(this Pen pen, IReadOnlyList<SKPath> shapes, SKColor colour, float outline = 5)
    {
        // Half of a line lies inside its shape, hence the double width. The fills come after all
        // the lines and cover those inner halves, also where shapes overlap; a single loop would
        // leave seams.
        foreach (var shape in shapes) pen.Line(shape, outline * 2);
        foreach (var shape in shapes) pen.Fill(shape, colour);
    }

    /// <summary>A tongue of flame, its foot in the middle of the given point; the lean moves its tip.</summary>
    public static SKPath Tongue(float x, float y, float width, float height, float lean = 0)
    {
        var tongue = Shapes.Svg("M-10 0C-13 -45 -2 -50 0 -100C4 -66 14 -40 10 0C7 14 -7 14 -10 0Z");
        // Takes the tip from 0, -100 to x + lean, y - height: Tongue(-20, 36, 17, 62, -8) ends at
        // -28, -26. The foot reaches the given width to either side.
        tongue.Transform(new(width / 10, -lean / 100, x, 0, height / 100, y, 0, 0, 1));
        return tongue;
    }

    public static SKPath DropShape(float x, float y, float radius, float degrees = 0)
    {
        var drop = Shapes.Svg("M0 -19C4 -10 10 -6 10 0A10 10 0 0 1 -10 0C-10 -6 -4 -10 0 -19Z");
        // Scaling comes before the move, or the move would be scaled too. The round part gets the
        // radius around x and y, and the tip lies 1.9 radii above.
        drop.Transform(SKMatrix.CreateScale(radius / 10, radius / 10).PostConcat(SKMatrix.CreateTranslation(x, y)));
        return drop.Turn(degrees, x, y);
    }

    public static void Leaflet(Pen pen, float x, float y, float scale, float degrees, SKColor colour) => pen.Place(x, y, () =>
    {
        pen.Body("M-4 22C-28 8 -22 -22 6 -30C28 -18 26 12 -4 22Z", colour, () =>
            pen.Seam("M-4 22C0 6 4 -6 6 -16", 3), outline: 4, depth: 5);
    }, scale, degrees);

    /// <summary>Puffs that grow outwards and get smaller on the way.</summary>
    public static void Cloud(Pen pen, float time, float reach, float radius, SKColor colour, int count = 8)
    {
        var puffs = Enumerable.Range(0, count).Select(i =>
        {
            // Steps of 2.4 radians, near the golden angle, keep the puffs from lining up in
            // spokes.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var way = reach * (0.25f + 0.75f * time) * (i % 3 == 0 ? 0.55f : 1);
            return Shapes.Oval(cos * way, sin * way * 0.86f, radius * (i % 2 == 0 ? 1 : 0.76f) * (1 - 0.72f * time));
        }).ToArray();
        pen.Merged(puffs, Palette.Shade(colour, 0.2f), 3.5f);
        foreach (var puff in puffs)
        {
            // This shifts the paths themselves, so Merged has to paint the darker puffs before it;
            // what still shows of them is the shade.
            puff.Transform(SKMatrix.CreateTranslation(-radius * 0.08f, -radius * 0.12f));
            pen.Fill(puff, colour);
        }
    }
}
