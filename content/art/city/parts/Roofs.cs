/*
 * Builds roofs as Surfaces whose maps bend a flat sheet into shape, and paints them on site.Body
 * over walls that are already there. Gable and Hip first darken the walls through UnderEaves;
 * Gable, Hip and Cone lay their finish through Cover, while Dome paints a plain colour with ribs.
 * Trim rods come after the slopes and hide their seams. The profile functions give the height of a
 * slope, and Steep also shapes the hip and the cone.
 */
namespace Tessaroon.Art;

/// <summary>Roofs that sit on a block of walls.</summary>
public static class Roofs
{
    /// <summary>Height over half the breadth: 0 is the ridge, 1 the eaves.</summary>
    public static float Steep(float t) => 1 - t - 0.3f * t * (1 - t);
    /// <summary>
    /// Two straight pieces that meet at 0.65 when t is 0.5, with the steeper one towards the eaves.
    /// </summary>
    public static float Barn(float t) => t < 0.5f ? 1 - 0.7f * t : 1.3f * (1 - t);
    /// <summary>
    /// A quarter circle; Max keeps the root real when rounding takes t a little past 1.
    /// </summary>
    public static float Vault(float t) => MathF.Sqrt(MathF.Max(0, 1 - t * t));

    /// <summary>Two slopes and a gable. The visible slope and the gable are returned, for patches and windows.</summary>
    /// <param name="alongX">Whether the ridge runs to the lower right; then the gable looks right.</param>
    /// <param name="sag">How far the ridge hangs through.</param>
    public static (Surface Slope, Surface End) Gable(this Site site, Block b, float rise, Finish finish, SKColor trim, Finish gable,
        bool alongX = true, float over = 4.5f, float sag = 3, Func<float, float>? profile = null)
    {
        profile ??= Steep;
        // Lean is taken off because leaning walls are narrower at the top. half ends at the gable
        // wall, while length and breadth also hold the overhang.
        var half = (alongX ? b.W : b.D) / 2 - b.Lean;
        var length = half + over;
        var breadth = (alongX ? b.D : b.W) / 2 - b.Lean + over;
        var eaves = b.Top - 2;
        SKPoint At(float a, float t) // t runs from the front eaves (1) over the ridge (0) to the back (-1)
        {
            // The sag is full in the middle of the ridge and fades to nothing at both ends and at
            // the eaves. With sag 3, the ridge hangs 3 at its middle and 2.25 half way to an end.
            var z = eaves + (rise + 3) * profile(MathF.Abs(t)) - sag * (1 - a * a / length / length) * (1 - MathF.Abs(t));
            return alongX ? Iso.At(b.X + a, b.Y + t * breadth, z) : Iso.At(b.X + t * breadth, b.Y + a, z);
        }
        // Sixteen short pieces, since a single straight line would leave the curve made by profile
        // and sag.
        SKPath Edge(float a1, float t1, float a2, float t2) => Shapes.Lines([.. Enumerable.Range(0, 17)
            .Select(i => At(a1 + (a2 - a1) * i / 16f, t1 + (t2 - t1) * i / 16f))]);

        var pen = site.Body;
        site.UnderEaves(b);
        // The far slope is painted first, then the gable wall, then the near slope, so that each
        // covers what it stands in front of.
        var back = new Surface(pen, 2 * length, breadth, (u, v) => At(u - length, v / breadth - 1), alongX ? 0.2f : 0, 8);
        back.Cover(finish);

        var end = new Surface(pen, (alongX ? b.D : b.W) - 2 * b.Lean, rise, alongX
            ? (u, v) => Iso.At(b.X + half, b.Y + b.D / 2 - b.Lean - u, b.Top + v)
            : (u, v) => Iso.At(b.X - b.W / 2 + b.Lean + u, b.Y + half, b.Top + v), alongX ? 0.24f : 0);
        // The wall's top follows the roof profile, but only as far out as the wall goes: a wall 40
        // broad with an overhang of 4.5 reaches t = 20 / 24.5. The -3 keeps it 1 under the roof,
        // whose eaves lie at b.Top - 2, sag aside.
        var wall = Shapes.Polygon([new(0, -0.5f), .. Enumerable.Range(0, 17).Select(i => new SKPoint(
            end.Width * i / 16f, (rise + 3) * profile(MathF.Abs(i / 8f - 1) * (end.Width / 2 / breadth)) - 3)), new(end.Width, -0.5f)]);
        end.Clipped(wall, () => gable(end));

        // A nominal sheet height that sets how many rows the finish lays; the map divides by it
        // again, so the roof's shape doesn't depend on it.
        var slope = breadth * 0.5f + rise;
        var light = alongX ? -0.06f : 0.14f;
        // Turning u round when the ridge runs along y keeps the sheet reading from left to right
        // on screen.
        var front = new Surface(pen, 2 * length, slope, (u, v) => At(alongX ? u - length : length - u, 1 - v / slope), light, 6);
        front.Cover(finish);
        pen.Rod(Edge(-length, 1, length, 1), front.Tone(Palette.Shade(trim, 0.1f)), 5);
        pen.Rod(Edge(length, 1, length, 0), front.Tone(trim), 5);
        pen.Rod(Edge(length, -1, length, 0), end.Tone(trim), 5);
        // The ridge goes on last and covers the upper ends of both gable trims.
        pen.Rod(Edge(-length, 0, length, 0), Palette.Light(trim, 0.1f), 6);
        return (front, end);
    }

    /// <summary>Slopes on all sides that meet in a point or a short ridge.</summary>
    public static void Hip(this Site site, Block b, float rise, Finish finish, SKColor trim, float over = 5, float ridge = 0)
    {
        site.UnderEaves(b);
        var w = b.W / 2 - b.Lean + over;
        var d = b.D / 2 - b.Lean + over;
        var eaves = b.Top - 3;
        // The ridge lies along the longer side. With ridge 0 both values are 0 and the slopes meet
        // in a point.
        var (rx, ry) = w > d ? (ridge / 2, 0f) : (0f, ridge / 2);
        // x and y pick a side or corner from -1 to 1, and k draws it in from the eaves to the
        // ridge. Steep takes 1 - k because it counts from the ridge.
        SKPoint At(float x, float y, float k) => Iso.At( // k runs from the eaves to the ridge
            b.X + x * (w + (rx - w) * k), b.Y + y * (d + (ry - d) * k), eaves + (rise + 3) * Steep(1 - k));
        var left = new Surface(site.Body, 2 * w, d * 0.5f + rise, (u, v) => At(u / w - 1, 1, v / (d * 0.5f + rise)), -0.06f, 6);
        var right = new Surface(site.Body, 2 * d, w * 0.5f + rise, (u, v) => At(1, 1 - u / d, v / (w * 0.5f + rise)), 0.2f, 6);
        left.Cover(finish);
        right.Cover(finish);
        // Climbs from the eaves to k on the way: with k = 0 it follows the eaves, and with both
        // ends at one corner and k = 1 it runs up the hip.
        SKPath Edge(float x1, float y1, float x2, float y2, float k) => Shapes.Lines([.. Enumerable.Range(0, 13)
            .Select(i => At(x1 + (x2 - x1) * i / 12f, y1 + (y2 - y1) * i / 12f, k * i / 12f))]);
        site.Body.Rod(Edge(-1, 1, 1, 1, 0), left.Tone(trim), 4.5f);
        site.Body.Rod(Edge(1, 1, 1, -1, 0), right.Tone(trim), 4.5f);
        site.Body.Rod(Edge(1, 1, 1, 1, 1), trim, 4.5f);
        if (ridge > 0)
            site.Body.Rod(At(-1, -1, 1), At(1, 1, 1), Palette.Light(trim, 0.1f), 5);
    }

    /// <summary>A witch's hat for round towers.</summary>
    public static void Cone(this Site site, float x, float y, float z, float radius, float rise, Finish finish, SKColor trim)
    {
        // Seen from above, a cone shows more than half of its side, and a flat one more than a
        // steep one. This is the extra angle at each edge; the cap of 0.9 keeps Asin in range and
        // the angle under about 65 degrees.
        var hidden = MathF.Asin(Math.Min(0.9f, radius * Iso.Down * 1.414f / (rise * Iso.Up)));
        var slope = MathF.Sqrt(radius * radius + rise * rise);
        var round = MathF.PI + 2 * hidden;
        var side = new Surface(site.Body, round * radius, slope, (u, v) =>
        {
            // Runs from 135 degrees plus hidden down to -45 degrees minus hidden, so the middle of
            // the sheet faces the player at 45 degrees.
            var angle = MathF.PI * 0.75f + hidden - u / radius;
            var k = v / slope;
            var r = radius * Steep(k);
            return Iso.At(x + r * MathF.Cos(angle), y + r * MathF.Sin(angle), z + rise * k);
        }, 0, 4);
        site.Shadow(Solids.Circle(x, y, radius * 0.6f), z + rise * 0.6f, z);
        side.Cover(finish);
        side.Across();
        side.Line(side.Sheet());
        site.Body.Rod(side.Map(Shapes.Line(0, 0, side.Width, 0)), trim, 4.5f);
        site.Body.Ball(Iso.At(x, y, z + rise), 4.5f, trim);
    }

    /// <summary>A round cap with ribs.</summary>
    public static void Dome(this Site site, float x, float y, float z, float radius, float rise, SKColor colour, SKColor trim, int ribs = 4)
    {
        // The sheet is 90 high because v is the angle above the rim in degrees: r shrinks to 0 at
        // v = 90, where the height reaches z + rise.
        var side = new Surface(site.Body, MathF.PI * radius, 90, (u, v) =>
        {
            var angle = MathF.PI * 0.75f - u / radius;
            var up = v * MathF.PI / 180;
            var r = radius * MathF.Cos(up);
            return Iso.At(x + r * MathF.Cos(angle), y + r * MathF.Sin(angle), z + rise * MathF.Sin(up));
        }, 0, 4);
        site.Shadow(Solids.Circle(x, y, radius * 0.8f), z + rise * 0.7f, z);
        var cap = side.Map(side.Sheet());
        site.Body.Shaded(cap, colour, 3);
        // Draws ribs - 1 lines; 4 gives them at a quarter, half and three quarters of the width.
        for (var i = 1; i < ribs; i++)
            side.Line(Shapes.Line(side.Width * i / ribs, 0, side.Width * i / ribs, 90), 2.4f, Palette.Shade(colour, 0.35f));
        side.Across();
        side.Line(Shapes.Line(side.Width * 0.2f, 24, side.Width * 0.26f, 62), 5, Palette.WarmWhite.WithAlpha(190));
        side.Line(side.Sheet());
        site.Body.Rod(side.Map(Shapes.Line(0, 0, side.Width, 0)), trim, 4.5f);
    }

    /// <summary>
    /// Runs the finish and a warm wash near the ridge inside the clip, then draws the outline
    /// outside it, so that the line keeps its full width.
    /// </summary>
    private static void Cover(this Surface slope, Finish finish)
    {
        var sheet = slope.Sheet();
        slope.Clipped(sheet, () =>
        {
            finish(slope);
            slope.Wash(slope.Height, slope.Height * 0.3f, Palette.WarmWhite.WithAlpha(60));
        });
        slope.Line(sheet);
    }

    /// <summary>The shadow that a roof throws on its walls.</summary>
    private static void UnderEaves(this Site site, Block b)
    {
        // The near top corner of the walls, moved in by the lean. The strip runs from it along
        // both visible walls and reaches 8 down.
        var (x, y, z) = (b.X + b.W / 2 - b.Lean, b.Y + b.D / 2 - b.Lean, b.Top);
        site.Body.Fill(Shapes.Polygon(Iso.At(x - b.W + 2 * b.Lean, y, z), Iso.At(x, y, z), Iso.At(x, y - b.D + 2 * b.Lean, z),
            Iso.At(x, y - b.D + 2 * b.Lean, z - 8), Iso.At(x, y, z - 8), Iso.At(x - b.W + 2 * b.Lean, y, z - 8)),
            Palette.Plum.WithAlpha(70));
    }
}
