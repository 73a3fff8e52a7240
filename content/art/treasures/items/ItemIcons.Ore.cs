/*
 * Draws rubble, ingots and ore-bearing rocks. Boulder gives the rock at a fixed place, and Nugget,
 * Shard or a star is set on it afterwards; Ingot is stacked on its own. The helpers other than
 * Boulder draw around zero and leave the position to Place.
 */
namespace Tessaroon.Art;

public static partial class ItemIcons
{
    /// <summary>
    /// Gears use Copper and Steel, and a key uses Copper, so a new tint here changes those icons
    /// too.
    /// </summary>
    private static readonly SKColor Copper = SKColor.Parse("#E07F45"), Steel = SKColor.Parse("#A9BCD3"), Cobalt = SKColor.Parse("#3C6FE0");

    /// <summary>Rubble, copper, steel, cobalt, and a piece of a fallen star.</summary>
    public static readonly Icon[] Ore = Family([
        pen =>
        {
            // The rear stone comes first, since the two in front overlap its foot.
            pen.Body(Shapes.Soft(8, "M30 54L38 22L62 14L78 34L74 60Z"), Palette.Light(Palette.Stone), () =>
                pen.Fill("M62 10L54 36L80 62H100V0Z", Palette.Stone));
            pen.Body(Shapes.Soft(8, "M6 84L12 58L32 48L52 62L50 88H14Z"), Palette.Stone, () => pen.Seam("M22 66L32 62"));
            pen.Body(Shapes.Soft(8, "M44 90L52 62L72 50L92 62L94 88Z"), SKColor.Parse("#A29CA0"), () => pen.Seam("M64 74L74 80L82 74"));
        },
        pen =>
        {
            Boulder(pen, SKColor.Parse("#9C7A6B"));
            foreach (var (x, y, size) in new[] { (34, 42, 13), (62, 32, 10), (64, 62, 15), (33, 72, 9) }) Nugget(pen, x, y, size, Copper);
        },
        pen =>
        {
            Ingot(pen, 35, 70, Steel);
            Ingot(pen, 65, 66, Steel);
            // Last, because it rests on the others: it reaches down to 36 + 18 = 54, past their
            // tops at 52 and 48.
            Ingot(pen, 50, 36, Palette.Light(Steel));
            pen.Twinkle(76, 20, 10);
        },
        pen =>
        {
            Boulder(pen, SKColor.Parse("#5C5A7C"));
            // Listed from back to front, with the largest and almost upright splinter last. The
            // numbers are floats because they go to Shard as scale and angle.
            foreach (var (x, y, size, degrees) in new[] { (24f, 50f, 0.62f, -34f), (72f, 42f, 0.7f, 24f), (48f, 46f, 0.9f, -4f) })
                Shard(pen, x, y, Cobalt, size, degrees);
            pen.Twinkle(84, 20, 9);
        },
        pen =>
        {
            const string cracks = "M14 58L34 54M66 50L88 40M44 70L34 86M60 68L70 84M50 30L56 14";
            Halo(pen, 5);
            Boulder(pen, SKColor.Parse("#6B4A8E"));
            // The same cracks are stroked twice, wide and then narrow, which leaves 1.75 units of
            // orange on either side of the gold. Swapped, the orange would bury the gold.
            pen.Line(cracks, 6, Palette.Orange);
            pen.Line(cracks, 2.5f, Palette.Gold);
            pen.Body(Shapes.Star(50, 52, 25, 13, softness: 4), Palette.Gold, outline: 4, depth: 5);
            pen.Shine(44, 46, 5, 3);
            pen.Twinkle(88, 18, 11);
        },
    ]);

    private static void Boulder(Pen pen, SKColor colour) =>
        pen.Body(Shapes.Soft(12, "M6 70L14 34L40 12L74 14L94 44L90 78L64 92L24 90Z"), colour, () =>
        {
            pen.Fill("M0 0H80L54 34L18 44L0 70Z", Palette.Light(colour, 0.2f));
            pen.Fill("M100 40L80 62L66 100H100Z", Palette.Shade(colour, 0.2f));
        }, depth: 7);

    /// <summary>
    /// The shape is drawn with a reach of 10, so size / 10 makes size its reach: 15 gives scale
    /// 1.5, and the white dot grows from 2 to 3.
    /// </summary>
    private static void Nugget(Pen pen, float x, float y, float size, SKColor colour) => pen.Place(x, y, () =>
    {
        pen.Body(Shapes.Soft(3, "M-10 2L-6 -8L4 -10L10 -2L7 8L-4 10Z"), colour, outline: 4, depth: 3);
        pen.Dot(-3, -4, 2, SKColors.White);
    }, size / 10);

    private static void Ingot(Pen pen, float x, float y, SKColor colour) => pen.Place(x, y, () =>
    {
        pen.Body(Shapes.Soft(4, "M-31 18L-23 -6L-12 -18H24L31 14Z"), colour, () =>
        {
            // The light top and the dark side share the edge from 20,-5 to 26,-20; move it in both
            // paths.
            pen.Fill("M-24 -5L-12 -20H26L20 -5Z", Palette.Light(colour, 0.65f));
            pen.Fill("M20 -5L26 -20H40V30H27Z", Palette.Shade(colour, 0.25f));
        }, depth: 3);
    });
}
