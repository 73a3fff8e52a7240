/*
 * Builds most crystals from Shard, which draws one splinter around zero and lets Place move, scale
 * and turn it. Clusters paint the outer splinters first, then the middle ones, then Bed over their
 * lower ends. The last crystal is a body of its own, cut into facets.
 */
namespace Tessaroon.Art;

public static partial class ItemIcons
{
    /// <summary>
    /// The drawings of other icon groups read this colour too. They read it when they run, which
    /// matters because C# sets no order for static initialisers spread over several files of a
    /// class.
    /// </summary>
    private static readonly SKColor Teal = SKColor.Parse("#2FC9B0");

    /// <summary>From a single splinter to a heart-shaped crystal.</summary>
    public static readonly Icon[] Crystals = Family([
        pen => Shard(pen, 50, 52, Palette.Mix(Teal, Palette.Stone, 0.35f), 1, 18),
        pen =>
        {
            Shard(pen, 36, 52, Palette.Orange, 0.98f, -16);
            Shard(pen, 66, 62, Palette.Gold, 0.72f, 22);
        },
        pen =>
        {
            Shard(pen, 24, 58, Palette.Red, 0.72f, -34);
            Shard(pen, 76, 58, Palette.Red, 0.74f, 34);
            // The lower tip reaches 46 + 42 = 88, which the bed, from y 68 to 92, then buries.
            Shard(pen, 50, 46, Palette.Pink, 1);
            Bed(pen, Palette.Slate);
        },
        pen =>
        {
            Halo(pen, 4);
            Shard(pen, 24, 58, Palette.Green, 0.62f, -46);
            Shard(pen, 76, 58, Palette.Green, 0.62f, 46);
            Shard(pen, 32, 48, Teal, 0.9f, -20);
            Shard(pen, 68, 48, Teal, 0.9f, 20);
            Shard(pen, 50, 46, Palette.Light(Teal, 0.3f));
            Bed(pen, SKColor.Parse("#5B4A78"));
            pen.Twinkle(86, 18, 9);
        },
        pen =>
        {
            Halo(pen, 5);
            // One spike is turned to the four diagonals. The inner tips, 14 from the centre,
            // vanish behind the gem painted next.
            foreach (var degrees in new[] { 45, 135, 225, 315 })
            {
                pen.Place(50, 50, () =>
                    pen.Body(Shapes.Soft(2, "M0 -48L10 -30L0 -14L-10 -30Z"), Palette.Red, outline: 4, depth: 3), degrees: degrees);
            }
            pen.Body(Shapes.Soft(4, "M50 4L74 30V70L50 96L26 70V30Z"), Palette.Violet, () =>
            {
                // The four facets share corners such as 50,38, which three of them use; move a
                // corner in each one or a gap opens.
                pen.Fill("M50 0L26 30L50 38L74 30Z", Palette.Light(Palette.Violet, 0.75f));
                pen.Fill("M26 30L50 38V66L26 70Z", Palette.Light(Palette.Violet, 0.4f));
                pen.Fill("M74 30L50 38V66L74 70Z", Palette.Shade(Palette.Violet, 0.12f));
                pen.Fill("M26 70L50 66L74 70L50 100Z", Palette.Shade(Palette.Violet, 0.3f));
            }, depth: 2);
            pen.Twinkle(40, 26, 10);
            pen.Twinkle(88, 16, 9);
        },
    ]);

    /// <summary>A six-sided splinter, 84 high, around the given point.</summary>
    private static void Shard(Pen pen, float x, float y, SKColor colour, float scale = 1, float degrees = 0) => pen.Place(x, y, () =>
    {
        pen.Body(Shapes.Soft(4, "M2 -44L20 -22L17 30L4 42L-16 32L-19 -16Z"), colour, () =>
        {
            pen.Fill("M2 -50L-22 -16L-4 -10L22 -22Z", Palette.Light(colour, 0.6f));
            pen.Fill("M-24 -16L-4 -10L-2 50H-24Z", Palette.Light(colour, 0.28f));
            pen.Fill("M-4 -10L22 -22V50H-2Z", Palette.Shade(colour, 0.12f));
        }, depth: 2.5f);
        // Lies outside Body but inside Place, so the gleam still scales and turns with the
        // splinter.
        pen.Line("M-11 -4L-10 12", 4, SKColors.White.WithAlpha(190));
    }, scale, degrees);

    private static void Bed(Pen pen, SKColor colour) =>
        pen.Body(Shapes.Soft(8, "M8 92L14 74L32 70L48 76L66 68L86 74L93 92Z"), colour, () =>
            pen.Seam("M34 84L42 80M62 80L70 84"), depth: 5);
}
