/*
 * Paints chest and gift icons from back to front, so a later shape hides the edges of those before
 * it. Chests come from a single drawing that switches parts on and off by level. Gifts are
 * separate drawings that build on Sack or Wrapped and then add their own emblem on top.
 * Coordinates lie roughly between 0 and 100.
 */
namespace Tessaroon.Art;

public static partial class ItemIcons
{
    /// <summary>A crate, two iron-bound trunks, one with wings, and the crown's own.</summary>
    [PictureSet("summon")]
    public static readonly Icon[] Chests = Family((pen, level) =>
    {
        // The body takes the accent of the level, and the lid is mixed from the same colour, so
        // both change together.
        var body = Accent(level);
        // The arms are tried in order, so 1 has to stand before < 4: level 1 gets parchment, 2 and
        // 3 pale metal, 4 and up gold.
        var trim = level switch { 1 => Palette.Parchment, < 4 => SKColor.Parse("#DCE8F4"), _ => Palette.Gold };
        Halo(pen, level);
        // Painted before the lid so that its base at y = 24 disappears behind the lid, whose top
        // is at y = 14 in the middle.
        if (level == 5) pen.Body(Shapes.Soft(3, "M28 24L24 8L38 14L50 2L62 14L76 8L72 24Z"), Palette.Red, outline: 4, depth: 4);
        pen.Body("M8 52V38C8 20 20 14 50 14S92 20 92 38V52Z", Palette.Light(body, 0.2f), () =>
            pen.Fill("M0 0H100V25C70 18 30 18 0 25Z", Palette.Light(body, 0.42f)), depth: 6);
        pen.Body(Shapes.Rect(8, 48, 84, 45, 8), body, () => pen.Seam("M0 70H100"), depth: 7);
        // Inside Twice, x reads as the distance from the axis: 44 lands at 94 and at 6, just
        // outside the box that spans 8 to 92.
        pen.Twice(50, () =>
        {
            pen.Body(Shapes.Soft(4, "M44 94H24V80L32 82L34 70H44Z"), trim, outline: 4, depth: 3);
            if (level > 1) pen.Body(Shapes.Soft(4, "M44 50V30C40 20 34 17 26 16L24 30L32 34V50Z"), trim, outline: 4, depth: 3);
        });
        // Covers y 43 to 56 and so hides both the lid's lower edge at 52 and the box's upper edge
        // at 48.
        pen.Body(Shapes.Rect(6, 43, 88, 13, 5), trim, outline: 4, depth: 4);
        if (level == 4)
        {
            pen.Twice(50, () => pen.Body("M10 46C18 28 36 28 42 34C42 40 38 42 36 43C37 49 32 50 29 50C28 56 18 58 10 56Z",
                SKColors.White, outline: 4, depth: 4));
        }
        // Plate shape and colour change at different levels: 1 is a grey rectangle, 2 a golden
        // rectangle, 3 and up the golden pointed shape. It follows the wings because it covers
        // their inner ends.
        pen.Body(level < 3 ? Shapes.Rect(38, 38, 24, 28, 7) : Shapes.Soft(5, "M50 32L66 44L62 62L50 70L38 62L34 44Z"),
            level == 1 ? SKColor.Parse("#B9C6D4") : Palette.Gold, depth: 5);
        if (level == 5)
        {
            pen.Body(Shapes.Soft(2, "M50 40L59 50L50 61L41 50Z"), Teal, outline: 3, depth: 3);
        }
        else
        {
            pen.Dot(50, 49, 4);
            pen.Line("M50 50V57", 4);
        }
        if (level > 2) pen.Twinkle(82, 24, 9);
    });

    /// <summary>Packed bags and boxes.</summary>
    public static readonly Icon[] Gifts = Family([
        pen =>
        {
            Sack(pen, SKColor.Parse("#D9A15E"), Palette.Red);
            pen.Body(Shapes.Star(50, 66, 15, 7.5f, softness: 3), Palette.Cream, outline: 3, depth: 3);
        },
        pen =>
        {
            Sack(pen, Palette.Red, Palette.Gold);
            pen.Body("M50 82C36 72 32 66 33 59C34 50 46 49 50 58C54 49 66 50 67 59C68 66 64 72 50 82Z",
                Palette.Cream, outline: 4, depth: 4);
        },
        pen => Wrapped(pen, Palette.Orange, Palette.Cream),
        pen =>
        {
            // These drawings receive no level, so the entry's place is written out by hand and
            // must change if the entry moves.
            Halo(pen, 4);
            Sack(pen, Teal, Palette.Gold);
            pen.Body(Shapes.Soft(3, "M36 56H64L74 68L50 88L26 68Z"), Palette.Pink, () =>
                pen.Fill("M36 50H64L58 68H42Z", Palette.Light(Palette.Pink, 0.6f)), outline: 4, depth: 3);
            pen.Twinkle(84, 32, 9);
        },
        pen =>
        {
            Halo(pen, 5);
            Wrapped(pen, Palette.Violet, Palette.Red);
            pen.Body(Shapes.Star(50, 28, 17, 8.5f, softness: 3), Palette.Gold, outline: 4, depth: 4);
            pen.Twinkle(86, 40, 10);
        },
    ]);

    /// <summary>
    /// The belly overlaps the neck from y = 32, and the ribbon's knot comes last to cover that join
    /// and the inner ends of both loops.
    /// </summary>
    private static void Sack(Pen pen, SKColor colour, SKColor ribbon)
    {
        pen.Body("M34 34C26 22 26 14 24 6C34 10 40 4 50 8C60 4 66 10 76 6C74 14 74 22 66 34Z", Palette.Light(colour, 0.2f), () =>
            pen.Seam("M42 16L44 30M58 16L56 30"), depth: 5);
        pen.Body("M36 32H64C84 44 94 62 92 78C91 90 82 95 50 95S9 90 8 78C6 62 16 44 36 32Z", colour, () =>
            pen.Seam("M38 40C32 46 28 52 27 58M62 40C68 46 72 52 73 58"), depth: 9);
        pen.Body("M52 36C66 26 80 34 78 42C76 50 62 46 52 40Z", ribbon, outline: 4, depth: 3);
        pen.Body("M48 36C34 26 20 34 22 42C24 50 38 46 48 40Z", ribbon, outline: 4, depth: 3);
        pen.Body(Shapes.Rect(30, 29, 40, 13, 6), ribbon, outline: 4, depth: 4);
    }

    private static void Wrapped(Pen pen, SKColor colour, SKColor ribbon)
    {
        // Box and lid share this one band, which keeps the ribbon at x 41 to 59 on both.
        void Band() => pen.Fill("M41 0H59V100H41Z", ribbon);
        pen.Body(Shapes.Rect(13, 46, 74, 48, 8), colour, () =>
        {
            // The dots stay clear of ribbon and lid: 32 + 4.5 is 36.5, left of 41, and 62 - 4.5 is
            // 57.5, below the lid's edge at 56.
            foreach (var (x, y) in new[] { (26, 64), (32, 82), (72, 62), (76, 82) }) pen.Dot(x, y, 4.5f, Palette.Light(colour, 0.5f));
            Band();
        });
        pen.Body(Shapes.Rect(6, 33, 88, 23, 7), Palette.Light(colour, 0.25f), Band, depth: 5);
        pen.Twice(50, () =>
            pen.Body("M2 33C30 34 40 22 32 11C22 1 6 12 2 33Z", ribbon, () => pen.Seam("M8 27C16 24 20 20 22 17"), depth: 5));
        pen.Body(Shapes.Oval(50, 31, 9), Palette.Light(ribbon, 0.2f), outline: 4, depth: 3);
    }
}
