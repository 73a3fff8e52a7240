/*
 * Draws rails and carts. Rails walks along a flat ground path and projects each point itself, so
 * the path must not have been through Iso.Lay.
 */
namespace Tessaroon.Art;

/// <summary>Rails and what rolls on them.</summary>
public static class Tracks
{
    /// <summary>Sleepers and two rails along a line on the ground.</summary>
    public static void Rails(this Pen pen, SKPath line)
    {
        using var measure = new SKPathMeasure(line);
        SKPoint Beside(float along, float side)
        {
            // Steps sideways at right angles to the tangent: on a line along +x, side 9 adds 9 to
            // y.
            measure.GetPositionAndTangent(along, out var p, out var t);
            return Iso.At(p.X - t.Y * side, p.Y + t.X * side);
        }
        for (var at = 3f; at < measure.Length; at += 9)
            pen.Rod(Beside(at, -9), Beside(at, 9), Palette.DarkWood, 5.5f);
        foreach (var side in (float[])[-5.5f, 5.5f])
        {
            // Points come every 4 units plus the exact end, so a length of 10 gives 0, 4, 8 and
            // 10.
            pen.Rod(Shapes.Lines([.. Enumerable.Range(0, 1 + (int)(measure.Length / 4)).Select(i => Beside(i * 4, side)),
                Beside(measure.Length, side)]), Palette.Light(Palette.Slate, 0.35f), 3, 2);
        }
    }

    /// <summary>A cart that rolls along y, or along x.</summary>
    public static void Cart(this Site site, float x, float y, SKColor rock, SKColor precious, bool alongX = false)
    {
        var body = alongX ? new Block(x, y, 24, 17, 12, 5, -2) : new Block(x, y, 17, 24, 12, 5, -2);
        var (left, right, _) = site.Box(body, WallFinish.Metal(Palette.Slate, 30), WallFinish.Plain(Palette.Night));
        // Wheels go on the long side of 24, evenly about its middle at 12.
        foreach (var u in (float[])[5, 19])
            (alongX ? left : right).Solid(Shapes.Oval(u, -1, 4), Palette.Light(Palette.Slate, 0.3f));
        site.Ore(x, y, 7, rock, precious, 15);
    }
}
