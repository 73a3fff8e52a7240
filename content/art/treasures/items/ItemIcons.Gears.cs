/*
 * Composes gears from Cog, which unites a disc and its teeth into one shape and paints it with a
 * groove and a hub. Where wheels overlap, the one drawn last is in front, and extra parts go over
 * the finished wheel.
 */
namespace Tessaroon.Art;

public static partial class ItemIcons
{
    /// <summary>A wooden cog, iron, a brass pair, clockwork, and a magic wheel.</summary>
    public static readonly Icon[] Gears = Family([
        pen =>
        {
            Cog(pen, 50, 50, 44, 8, Palette.Wood, Palette.DarkWood);
            pen.Seam("M30 38L36 34M62 66L70 62M34 66L38 70");
        },
        pen =>
        {
            Cog(pen, 50, 50, 44, 8, SKColor.Parse("#93A3B8"), Palette.Slate);
            foreach (var degrees in new[] { 45, 135, 225, 315 }) pen.Place(50, 50, () => pen.Dot(0, -25, 3.4f), degrees: degrees);
        },
        pen =>
        {
            Cog(pen, 66, 66, 31, 7, Copper, Palette.DarkWood);
            Cog(pen, 38, 38, 34, 8, Palette.Brass, Palette.DarkWood);
        },
        pen =>
        {
            Cog(pen, 27, 70, 23, 6, Steel, Palette.Slate);
            Cog(pen, 75, 27, 22, 6, Copper, Palette.DarkWood);
            Cog(pen, 54, 54, 38, 9, Palette.Brass, Palette.Violet);
            pen.Body(Shapes.Oval(54, 54, 19), Palette.Violet, outline: 4, depth: 6);
            pen.Shine(48, 47, 6, 3.5f);
        },
        pen =>
        {
            Halo(pen, 5);
            Cog(pen, 50, 50, 45, 10, Teal, Palette.Night);
            // Covers the hub and the groove, whose outer edge is near 45 * 0.58 = 26, and leaves a
            // teal ring out to the disc's edge at 34.
            pen.Body(Shapes.Oval(50, 50, 26), Palette.Night, outline: 4, depth: 0);
            pen.Body(Shapes.Soft(3, "M56 28L36 54H48L44 74L66 46H53Z"), Palette.Gold, outline: 4, depth: 3);
            pen.Twinkle(84, 14, 11);
        },
    ]);

    /// <summary>
    /// Nearly all measures are shares of the radius, so a wheel keeps its proportions at any size.
    /// </summary>
    private static void Cog(Pen pen, float x, float y, float radius, int teeth, SKColor colour, SKColor hub)
    {
        var cog = Shapes.Oval(x, y, radius * 0.76f);
        for (var i = 0; i < teeth; i++)
        {
            // A tooth starts at the centre, so it surely overlaps the disc, and narrows towards
            // the full radius. Dividing 360f keeps the fraction: 7 teeth stand 51.43 degrees
            // apart.
            cog = cog.And(Shapes.Soft(radius * 0.08f, Shapes.Polygon(
                new(x - radius * 0.24f, y), new(x - radius * 0.17f, y - radius),
                new(x + radius * 0.17f, y - radius), new(x + radius * 0.24f, y))).Turn(360f / teeth * i, x, y));
        }
        pen.Body(cog, colour, () =>
            pen.Line(Shapes.Oval(x, y, radius * 0.53f), radius * 0.1f, Palette.Shade(colour, 0.25f)), depth: radius * 0.15f);
        pen.Body(Shapes.Oval(x, y, radius * 0.28f), hub, outline: 4, depth: 0);
    }
}
