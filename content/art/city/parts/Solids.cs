/*
 * Builds the basic bodies that houses and furniture are made of. Each is a Surface, a flat sheet
 * with u across and v upwards, whose map gives the screen point; a finish paints on the sheet and
 * needn't know the shape. Box builds on Walls, and walls and round sides are painted through Face.
 * The Surfaces are returned so that callers can add doors, windows or signs on top.
 */
namespace Tessaroon.Art;

/// <summary>Boxes and round bodies, furnished by the caller.</summary>
public static class Solids
{
    /// <summary>
    /// Only the right wall gets this shade, so the two walls differ under the same finish.
    /// </summary>
    private const float RightShade = 0.24f;

    /// <summary>The two visible walls of a block.</summary>
    public static (Surface Left, Surface Right) Walls(this Site site, Block b, Finish finish)
    {
        site.Shadow(b);
        var x1 = b.X - b.W / 2;
        var x2 = b.X + b.W / 2;
        var y2 = b.Y + b.D / 2;
        // How far the wall has moved in at height v: nothing at the foot and the whole lean at the
        // top. With lean 4 and height 40 it is 1 at v = 10.
        float In(float v) => b.Lean * v / b.H;
        // The factor runs from 1 at the left edge to -1 at the right, so both edges move inwards
        // and the middle stays.
        var left = new Surface(site.Body, b.W, b.H,
            (u, v) => Iso.At(x1 + u + In(v) * (1 - 2 * u / b.W), y2 - In(v), b.Z + v));
        var right = new Surface(site.Body, b.D, b.H,
            (u, v) => Iso.At(x2 - In(v), y2 - u - In(v) * (1 - 2 * u / b.D), b.Z + v), RightShade);
        Face(left, finish);
        Face(right, finish);
        // A light line along the near corner, left out on low slabs.
        if (b.H > 10)
            left.Line(Shapes.Line(b.W - 2, 3, b.W - 2, b.H - 2), 2.2f, Palette.WarmWhite.WithAlpha(110));
        return (left, right);
    }

    /// <summary>Walls with a lid to stand on.</summary>
    public static (Surface Left, Surface Right, Surface Top) Box(this Site site, Block b, Finish finish, Finish? lid = null)
    {
        var (left, right) = site.Walls(b, finish);
        // The lid shrinks by the lean on each side, so that it meets the tops of the walls.
        var w = b.W - 2 * b.Lean;
        var d = b.D - 2 * b.Lean;
        var top = new Surface(site.Body, w, d, (u, v) => Iso.At(b.X - w / 2 + u, b.Y + d / 2 - v, b.Top), -0.16f);
        var sheet = top.Sheet();
        top.Clipped(sheet, () => (lid ?? finish)(top));
        top.Line(sheet);
        return (left, right, top);
    }

    /// <summary>A tower, drum or barrel; its sheet runs around the visible half.</summary>
    /// <param name="belly">How much wider it is half way up.</param>
    public static Surface Round(this Site site, float x, float y, float z, float radius, float height, Finish finish,
        float lean = 0, float belly = 0, Finish? lid = null)
    {
        site.Shadow(Circle(x, y, radius), z + height, z);
        var side = new Surface(site.Body, MathF.PI * radius, height, (u, v) =>
        {
            // Half a turn, from 135 down to -45 degrees, centred on the side that faces the
            // player.
            var angle = MathF.PI * 0.75f - u / radius;
            var k = v / height;
            // The belly term is 0 at both ends and full half way up, where 4 * 0.5 * 0.5 = 1. A
            // negative lean widens the top.
            var r = radius - lean * k + belly * 4 * k * (1 - k);
            return Iso.At(x + r * MathF.Cos(angle), y + r * MathF.Sin(angle), z + v);
        }, 0.04f, 4);
        Face(side, finish);
        side.Across();
        if (lid != null)
        {
            var r = radius - lean;
            var top = new Surface(site.Body, 2 * r, 2 * r, (u, v) => Iso.At(x - r + u, y + r - v, z + height), -0.14f);
            var disc = Shapes.Oval(r, r, r);
            top.Clipped(disc, () => lid(top));
            top.Line(disc);
        }
        return side;
    }

    /// <summary>A board that looks at the player: signs, emblems, sails.</summary>
    public static Surface Card(this Site site, float x, float y, float z, float w, float h) =>
        new(site.Body, w, h, (u, v) =>
        {
            // Only the foot is projected; the board is then laid flat on the screen around it, so
            // pictures aren't skewed.
            var foot = Iso.At(x, y, z);
            return new(foot.X + (u - w / 2) * Iso.Up, foot.Y - v * Iso.Up);
        });

    public static SKPath Sheet(this Surface side) => Shapes.Rect(0, 0, side.Width, side.Height);

    /// <summary>
    /// Gives 24 points, 15 degrees apart, without repeating the first; used as a footprint for
    /// shadows.
    /// </summary>
    public static SKPoint[] Circle(float x, float y, float radius) => [.. Enumerable.Range(0, 24).Select(i =>
        new SKPoint(x + radius * MathF.Cos(i * MathF.PI / 12), y + radius * MathF.Sin(i * MathF.PI / 12)))];

    /// <summary>
    /// The outline is drawn after the clip has ended, or its outer half would be cut off. The dark
    /// wash near the ground is kept for sides higher than 10.
    /// </summary>
    private static void Face(Surface side, Finish finish)
    {
        var sheet = side.Sheet();
        side.Clipped(sheet, () =>
        {
            finish(side);
            if (side.Height > 10)
                side.Wash(0, side.Height * 0.4f, Palette.Plum.WithAlpha(60));
        });
        side.Line(sheet);
    }
}
