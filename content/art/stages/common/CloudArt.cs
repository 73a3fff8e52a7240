/*
 * Builds clouds by merging a few ovals into one path and then paints that path in one of two ways.
 * Soft lays fades over it for a sky, while Bank outlines a whole group as one mass for a map. Both
 * get their light by drawing the same silhouette again, shifted and clipped to the cloud, so the
 * kind must stay the same for all the layers of one cloud.
 */
namespace Tessaroon.Art;

/// <summary>Fat friendly clouds. The base point is the middle of the flat underside.</summary>
public static class CloudArt
{
    private static readonly (float X, float Y, float R)[][] Kinds =
    [
        [(-74, -22, 30), (-36, -46, 42), (14, -58, 52), (60, -34, 38), (92, -18, 24), (-100, -12, 18)],
        [(-58, -20, 28), (-16, -44, 44), (34, -30, 36), (70, -14, 20)],
        [(-96, -18, 26), (-56, -40, 38), (-8, -34, 34), (36, -56, 46), (82, -28, 34), (114, -12, 18)],
    ];

    public static SKPath Shape(float x, float y, float size, int kind = 0, float flat = 1)
    {
        using var union = new SKPath.OpBuilder();
        // The remainder lets a running number serve as the kind: 3 gives the first shape again. A
        // negative kind would throw. Only heights are multiplied by flat, so a cloud gets lower
        // but not narrower.
        foreach (var (dx, dy, r) in Kinds[kind % Kinds.Length])
            union.Add(Shapes.Oval(new(x + dx * size, y + dy * size * flat), r * size, r * size * flat), SKPathOp.Union);
        var path = new SKPath();
        union.Resolve(path);
        return path;
    }

    /// <summary>Without an outline, for skies: a lit upper edge and a tinted belly.</summary>
    public static void Soft(Pen pen, float x, float y, float size, SKColor colour, SKColor belly, int kind = 0)
    {
        using var cloud = Shape(x, y, size, kind, 0.8f);
        pen.Distant(cloud, colour, belly, cloud.Bounds.Height);
        pen.Inside(cloud, () =>
        {
            // Moved right and down, the second fade leaves a strip of the first one bare along the
            // upper left edge, which is the lit rim.
            using var inner = Shape(x + 10 * size, y + 16 * size, size, kind, 0.8f);
            pen.Distant(inner, Palette.Mix(colour, belly, 0.35f), belly, inner.Bounds.Height * 0.8f);
        });
    }

    /// <summary>A bank of clouds with one common outline, for maps: it covers something.</summary>
    public static void Bank(Pen pen, SKColor colour, params (float X, float Y, float Size)[] clouds)
    {
        var shapes = clouds.Select((c, i) => (Cloud: c, Kind: i, Path: Shape(c.X, c.Y, c.Size, i))).ToArray();
        foreach (var shape in shapes)
        {
            using var shadow = new SKPath(shape.Path);
            shadow.Offset(10, 34);
            pen.Fill(shadow, Palette.Plum.WithAlpha(26));
        }
        // Both wide lines go round all clouds before any cloud is filled, so the fills cover the
        // parts between neighbours and one outline remains. The lines reach 27 and 18 beyond the
        // edge, which leaves 9 of plum showing.
        foreach (var (wider, tone) in ((float, SKColor)[])[(54, Palette.Plum), (36, Palette.Shade(colour, 0.13f))])
        {
            foreach (var shape in shapes)
                pen.Line(shape.Path, wider, tone);
        }
        foreach (var ((x, y, size), kind, path) in shapes)
        {
            pen.Line(path, 5, Palette.Shade(colour, 0.2f));
            pen.Fill(path, Palette.Shade(colour, 0.13f));
            pen.Inside(path, () =>
            {
                // At size 1 this copy sits 14 higher, so the shaded fill stays visible as a strip
                // along the underside.
                using var lit = Shape(x - 4 * size, y - 14 * size, size, kind);
                pen.Fill(lit, colour);
                using var bright = Shape(x - 14 * size, y - 30 * size, size * 0.86f, kind);
                pen.Fill(bright, Palette.Light(colour, 0.8f));
            });
        }
    }
}
