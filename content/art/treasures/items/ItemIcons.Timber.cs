/*
 * Draws five kinds of timber, and a family that lays a question mark over them. Log paints one log
 * for the second and fifth entries; the other entries draw their pieces themselves. Place gives a
 * piece its own origin, so many paths are written around 0,0 and then moved, turned or scaled.
 * AnyMaterial picks Timber icons by level, so Timber needs at least five entries.
 */
namespace Tessaroon.Art;

public static partial class ItemIcons
{
    private static readonly SKColor FreshCut = SKColor.Parse("#F3CD8E"), RedWood = SKColor.Parse("#B5483A");

    /// <summary>Twigs, logs, planks, iron-bound beams, and magic wood.</summary>
    public static readonly Icon[] Timber = Family([
        pen =>
        {
            // Listed from back to front, not from top to bottom: the dark twigs at y 26 and 75
            // come first, so the lighter ones at 42 and 60 overlap them.
            foreach (var (x, y, degrees, colour) in new[]
                { (50f, 26f, -8f, Palette.DarkWood), (49f, 75f, -20f, Palette.DarkWood),
                    (54f, 42f, -18f, Palette.Wood), (48f, 60f, -12f, Palette.Light(Palette.Wood)) })
            {
                pen.Place(x, y, () =>
                {
                    pen.Body(Shapes.Rect(-45, -8, 90, 16, 7), colour, () => pen.Seam("M14 0H28"), depth: 4);
                    pen.Body(Shapes.Oval(-39, 0, 6, 8), FreshCut, outline: 4, depth: 0);
                }, degrees: degrees);
            }
            pen.Body(Shapes.Rope(13, "M54 16C64 36 66 60 62 84"), Palette.Red, () => pen.Seam("M48 36H74M50 60H76"), outline: 4, depth: 4);
            pen.Body("M76 24C76 10 88 6 96 8C98 20 90 28 76 24Z", Palette.Green, outline: 4, depth: 3);
        },
        pen =>
        {
            Log(pen, 52, 28, Palette.Wood, FreshCut);
            Log(pen, 42, 64, Palette.Wood, FreshCut, 0.86f);
            Log(pen, 60, 75, Palette.Shade(Palette.Wood, 0.15f), FreshCut, 0.86f);
        },
        pen =>
        {
            // The lowest plank comes first, so that the ones above rest on it.
            foreach (var (x, y, degrees) in new[] { (50, 76, 3f), (50, 55, -4f), (49, 34, 5f) })
            {
                pen.Place(x, y, () => pen.Body(Shapes.Soft(4, "M-44 -6L-34 -14H46L38 12H-44Z"), FreshCut, () =>
                {
                    // Darkens everything below y -3, which splits the flat outline into a top face
                    // and a front edge.
                    pen.Fill("M-50 -3H60V20H-50Z", Palette.Mix(FreshCut, Palette.Wood, 0.55f));
                    pen.Seam("M-24 4H4M14 6H28");
                }, depth: 3), degrees: degrees);
            }
        },
        pen =>
        {
            foreach (var (x, y) in new[] { (50, 68), (50, 36) })
            {
                pen.Place(x, y, () =>
                {
                    pen.Body(Shapes.Rect(-44, -15, 88, 31, 6), RedWood, () => pen.Seam("M-20 -5H14M-8 6H24"), depth: 6);
                    foreach (var band in new[] { -38, 20 })
                    {
                        pen.Body(Shapes.Rect(band, -18, 17, 37, 5), SKColor.Parse("#A9B8CA"), outline: 4, depth: 4);
                        // A band is 17 wide, so 8.5 finds its middle: the band at -38 gets its
                        // rivets at -29.5.
                        pen.Dot(band + 8.5f, -8, 2.6f);
                        pen.Dot(band + 8.5f, 8, 2.6f);
                    }
                }, degrees: -12);
            }
        },
        pen =>
        {
            Halo(pen, 5);
            pen.Body(Shapes.Rope(6, "M62 34C64 22 66 16 72 10"), Palette.Green, outline: 4, depth: 2);
            pen.Body("M70 16C70 4 86 3 95 7C94 18 82 24 70 16Z", Palette.Light(Palette.Green), outline: 4, depth: 4);
            pen.Body("M66 22C52 24 46 14 46 5C57 2 68 10 66 22Z", Palette.Green, outline: 4, depth: 4);
            // Comes after the sprout, so that the bark hides the foot of the stem.
            Log(pen, 50, 58, Palette.Light(Palette.Cream, 0.4f), Palette.Gold, 1.08f, Palette.Red);
            pen.Twinkle(84, 74, 11);
            pen.Twinkle(14, 30, 9);
        },
    ]);

    /// <summary>For a material that is still to be drawn.</summary>
    public static readonly Icon[] AnyMaterial = Family((pen, level) =>
    {
        // At 0.76 the picture is 76 high, and the shift of 24 sets it on the bottom edge, since 24
        // + 76 = 100.
        Timber[level - 1].Place(pen, 0, 24, 0.76f);
        // The wide dark pass must come first: the narrow one then leaves a rim of (25 - 12) / 2 =
        // 6.5 on either side of the stroke.
        foreach (var (width, colour) in new[] { (25f, Palette.Plum), (12f, Palette.WarmWhite) })
        {
            pen.Line("M52 20C54 0 88 0 87 22C86 36 70 36 70 50", width, colour);
            pen.Dot(70, 72, width * 0.56f, colour);
        }
    });

    /// <summary>
    /// The cut face sits at the left end, and the whole log is tilted by -14 degrees. A colour
    /// cannot be a default value in C#, so null stands for wood-coloured rings.
    /// </summary>
    private static void Log(Pen pen, float x, float y, SKColor bark, SKColor cut, float scale = 1, SKColor? rings = null) =>
        pen.Place(x, y, () =>
    {
        pen.Body(Shapes.Rect(-44, -17, 88, 34, 15), bark, () => pen.Seam("M-8 -6H14M2 6H30M26 -7H34"), depth: 7);
        pen.Body(Shapes.Oval(-30, 0, 14, 17), cut, () =>
        {
            pen.Line(Shapes.Oval(-30, 0, 7, 9), 3, rings ?? Palette.Wood);
            pen.Dot(-30, 0, 2.2f, rings ?? Palette.Wood);
        }, outline: 4, depth: 3);
    }, scale, -14);
}
