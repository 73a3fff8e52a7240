/*
 * Draws books, clocks and drinks. Books and clocks each have one drawing that adds parts or
 * changes measures with the level, while every drink is drawn on its own and marked with
 * Lightning. Can and Steam serve the drinks as well, and shapes meant to be moved or turned are
 * drawn around zero inside Place.
 */
namespace Tessaroon.Art;

public static partial class ItemIcons
{
    /// <summary>Books that give experience.</summary>
    public static readonly Icon[] Books = Family((pen, level) =>
    {
        var cover = Accent(level);
        var trim = level < 4 ? Palette.Cream : Palette.Gold;
        Halo(pen, level);
        pen.Place(50, 50, () =>
        {
            // Back cover, pages and front cover are stacked in this order. The front ends at y =
            // 29, the pages at 41 and the back at 49, which is what makes the book look thick.
            pen.Body(Shapes.Rect(-38, -40, 78, 89, 8), Palette.Shade(cover, 0.3f));
            pen.Body(Shapes.Rect(-32, -36, 65, 77, 4), Palette.Light(Palette.Cream, 0.5f), outline: 4, depth: 4);
            pen.Body(Shapes.Rect(-38, -47, 70, 76, 8), cover, () =>
            {
                // The darker spine ends at x = -26, exactly where the seam runs, so the two move
                // together.
                pen.Fill("M-50 -50H-26V50H-50Z", Palette.Shade(cover, 0.25f));
                pen.Seam("M-26 -50V50");
                if (level > 1) pen.Fill("M40 -50V-22L14 -50ZM40 34V4L10 34Z", trim);
            });
            // Centred on x = 3, the middle of the free cover between the spine at -26 and the edge
            // at 32.
            pen.Body(Shapes.Soft(3, "M3 -33L23 -12H13V10H-7V-12H-17Z"), trim, outline: 4, depth: 3);
            // Starts at the cover's lower edge, y = 29, so the bookmark seems to hang out from
            // between the pages.
            if (level > 2) pen.Body("M10 29H24V53L17 46L10 53Z", Palette.Red, outline: 4, depth: 2);
            if (level == 5) pen.Body(Shapes.Rect(24, -18, 18, 16, 4), Palette.Gold, outline: 4, depth: 3);
        }, 0.9f, -8);
        // Stands outside Place, so the twinkle is neither shrunk nor tilted with the book.
        if (level > 3) pen.Twinkle(88, 16, 10);
    });

    /// <summary>Clocks that shorten waiting times, from some minutes up.</summary>
    public static readonly Icon[] Clocks = Family((pen, level) =>
    {
        var rim = Accent(level);
        Halo(pen, level);
        // Feet and bells lie 44 plus or minus their x, so the bells sit at 69 and 19. They precede
        // the case, which covers their inner parts.
        pen.Twice(44, () =>
        {
            pen.Body(Shapes.Rope(9, "M24 84L30 92"), Palette.DarkWood, outline: 4, depth: 2);
            if (level > 1) pen.Body(Shapes.Oval(25, 20, 13, 12), Palette.Shade(rim, 0.12f), outline: 4, depth: 4);
        });
        pen.Body(Shapes.Rect(38, 5, 12, 14, 4), Palette.Stone, outline: 4, depth: 3);
        pen.Body(Shapes.Oval(44, 54, 39), rim, depth: 7);
        // The angle in radians, growing by 61.2 degrees a level: level 1 gives 0.64 pi or 115.2
        // degrees, level 3 gives 237.6, and level 5 the full 360.
        var share = MathF.PI * (0.3f + 0.34f * level);
        pen.Body(Shapes.Oval(44, 54, 28), Palette.Light(Palette.Cream, 0.6f), () =>
        {
            var slice = Shapes.Drawn(path =>
            {
                path.MoveTo(44, 54);
                // The arc starts at the top and has radius 40, well past the dial's 28, so the
                // slice fills the dial to its edge. Skia takes the sweep modulo 360, so a full
                // turn would leave no slice at level 5; 359 keeps it.
                path.ArcTo(SKRect.Create(4, 14, 80, 80), -90, MathF.Min(share * 180 / MathF.PI, 359), false);
                path.Close();
            });
            pen.Fill(slice, Palette.Light(rim, 0.35f));
        }, outline: 4, depth: 4);
        pen.Line("M44 54V36", 6);
        // Turns by the same angle as the slice but without the cap, so the two hands border the
        // slice, and at level 5 both point straight up.
        pen.Place(44, 54, () => pen.Line("M0 0V-14", 6, Palette.Red), degrees: share * 180 / MathF.PI);
        pen.Dot(44, 54, 4.5f);
        pen.Body(Shapes.Soft(4, "M58 66L76 79L58 93Z").And(Shapes.Soft(4, "M75 66L95 79L75 93Z")), Palette.Orange, depth: 4);
    });

    /// <summary>Drinks that refill energy: tea, juice, a can, a thermos, a golden cup.</summary>
    public static readonly Icon[] Drinks = Family([
        pen =>
        {
            Steam(pen, 40, 24);
            Steam(pen, 58, 20);
            // The handle comes before the cup, whose side hides both of its ends.
            pen.Body(Shapes.Rope(9, "M76 50C96 46 94 74 74 72"), Palette.Cream, outline: 4, depth: 3);
            pen.Body("M12 38H82C82 72 74 90 62 92H32C20 90 12 72 12 38Z", Palette.Cream, () =>
                pen.Fill("M0 38H100V50H0Z", Palette.Red), depth: 8);
            // Spans x 12 to 82, the exact width of the cup's mouth, and covers the straight upper
            // edge at y = 38.
            pen.Body(Shapes.Oval(47, 38, 35, 8), SKColor.Parse("#A8552E"), outline: 4, depth: 2);
            Lightning(pen, 46, 70, 0.62f, Palette.Gold);
        },
        pen =>
        {
            // The straw ends at y = 42, under the juice that begins at 38, so the glass must be
            // painted after it.
            pen.Body(Shapes.Rope(7, "M54 42L66 12L82 9"), Palette.Red, outline: 4, depth: 2);
            pen.Body(Shapes.Soft(4, "M18 26H82L74 94H26Z"), Palette.Glass, () => pen.Fill("M0 38H100V100H0Z", Palette.Orange), depth: 6);
            pen.Body(Shapes.Oval(26, 28, 18), Palette.Orange, () =>
            {
                pen.Line(Shapes.Oval(26, 28, 15), 4, Palette.Cream);
                pen.Line("M26 14V42M12 28H40M16 18L36 38M36 18L16 38", 2.5f, Palette.Cream);
            }, outline: 4, depth: 2);
            Lightning(pen, 52, 66, 0.68f, Palette.Gold);
        },
        pen => Can(pen, Palette.Red),
        pen =>
        {
            Halo(pen, 4);
            pen.Body(Shapes.Rope(9, "M72 42C96 42 96 78 72 76"), Palette.Gold, outline: 4, depth: 3);
            pen.Body(Shapes.Rect(18, 30, 60, 65, 12), Teal, () =>
            {
                // The bands end at y = 42 and 84, where the seams below are drawn; shift them
                // together.
                pen.Fill("M0 30H100V42H0Z", Palette.Gold);
                pen.Fill("M0 84H100V100H0Z", Palette.Gold);
                pen.Seam("M0 42H100M0 84H100");
            }, depth: 8);
            pen.Body(Shapes.Rect(26, 6, 44, 27, 8), Palette.Light(Palette.Cream, 0.4f), () =>
                pen.Seam("M36 14V24M48 14V24M60 14V24"), depth: 5);
            Lightning(pen, 48, 63, 0.78f, Palette.Gold);
            pen.Twinkle(88, 20, 10);
        },
        pen =>
        {
            Halo(pen, 5);
            pen.Body(Shapes.Soft(4, "M40 70H60L64 92H36Z"), Palette.Gold, outline: 4, depth: 3);
            pen.Body(Shapes.Rect(22, 86, 56, 11, 5), Palette.Gold, depth: 3);
            pen.Body("M12 22H88C90 58 76 76 50 76S10 58 12 22Z", Palette.Gold, () =>
            {
                pen.Fill("M0 0H100V36C70 46 30 26 0 38Z", Palette.Light(Palette.Gold, 0.4f));
                pen.Fill("M10 24C14 12 30 14 34 20C40 8 62 8 66 20C74 12 90 16 90 28C80 38 20 38 10 24Z", SKColors.White);
            }, depth: 6);
            Lightning(pen, 52, 52, 0.8f, Palette.Red);
            // The rim comes late to cover the bowl's upper edge at y = 22, together with the top
            // of the white shine.
            pen.Body(Shapes.Rect(8, 14, 84, 12, 6), Palette.Gold, outline: 4, depth: 3);
            pen.Twinkle(90, 70, 10);
        },
    ]);

    /// <summary>
    /// The metal ends begin at y = 20 and 82, the corners of the outline, and the seams repeat
    /// these values. The slanted stripe stays between them.
    /// </summary>
    private static void Can(Pen pen, SKColor colour)
    {
        pen.Body(Shapes.Soft(6, "M26 8H74L82 20V82L74 94H26L18 82V20Z"), colour, () =>
        {
            pen.Fill("M0 0H100V20H0Z", SKColor.Parse("#D5DFEA"));
            pen.Fill("M0 82H100V100H0Z", SKColor.Parse("#A9B8CA"));
            pen.Fill("M0 66L100 30V50L0 86Z", Palette.Light(colour, 0.35f));
            pen.Seam("M0 20H100M0 82H100");
        }, depth: 8);
        pen.Body(Shapes.Oval(52, 10, 13, 5), Palette.Slate, outline: 3, depth: 0);
        Lightning(pen, 51, 51, 0.92f, Palette.Gold);
    }

    /// <summary>
    /// The bolt is 56 high at scale 1, from -28 to 28, so 0.62 makes it about 35 high.
    /// </summary>
    private static void Lightning(Pen pen, float x, float y, float scale, SKColor colour) => pen.Place(x, y, () =>
        pen.Body(Shapes.Soft(3, "M8 -28L-18 4H-3L-8 28L18 -6H3Z"), colour, depth: 4), scale);

    private static void Steam(Pen pen, float x, float y) =>
        pen.Place(x, y, () => pen.Body(Shapes.Rope(7, "M0 8C-8 0 8 -6 0 -14"), SKColors.White, outline: 3, depth: 2));
}
