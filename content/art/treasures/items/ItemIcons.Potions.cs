/*
 * Draws the potion and dart icons. An array entry is a callback that paints one picture; Family
 * turns it into an icon named after the field and its place, such as Potions1, so reordering
 * entries renames pictures. Bottle and Dart paint the layers the entries share, and the entries
 * add colours and trim. Later calls cover earlier ones, so their order matters.
 */
namespace Tessaroon.Art;

public static partial class ItemIcons
{
    public static readonly Icon[] Potions = Family([
        pen => Bottle(pen, "M36 28H64V38C76 42 78 50 78 58V84C78 91 74 94 67 94H33C26 94 22 91 22 84V58C22 50 24 42 36 38Z",
            SKColor.Parse("#B08A5A"), 56, () =>
            pen.Body(Shapes.Rect(18, 60, 64, 22, 2), Palette.Cream, () =>
                pen.Fill("M46 62H54V67H59V75H54V80H46V75H41V67H46Z", Palette.Red), outline: 3, depth: 0)),
        pen => Bottle(pen, "M38 26H62V42C82 48 92 60 92 72C92 86 80 95 50 95S8 86 8 72C8 60 18 48 38 42Z", Palette.Red, 58),
        pen => Bottle(pen, "M38 26H62V38L88 84C92 92 86 95 78 95H22C14 95 8 92 12 84L38 38Z", Palette.Violet, 56, () =>
            pen.Fill("M56 62C46 60 38 68 40 78C42 88 54 90 62 82C52 84 48 72 56 62Z", SKColors.White)),
        pen =>
        {
            // Halo paints nothing below 4, which is this potion's place in the family. It goes
            // first so that the glow stays behind the glass.
            Halo(pen, 4);
            Bottle(pen, "M40 26H60V38C84 30 98 46 92 64C86 80 68 88 50 97C32 88 14 80 8 64C2 46 16 30 40 38Z", Palette.Pink, 48);
            pen.Body(Shapes.Rect(32, 34, 36, 12, 5), Palette.Gold, outline: 4, depth: 3);
        },
        pen =>
        {
            Halo(pen, 5);
            pen.Twice(50, () => pen.Body("M28 54C34 38 43 36 47 40C47 47 47 51 43 54C47 58 45 64 40 66C40 72 35 76 28 72Z",
                Palette.Cream, outline: 4, depth: 4));
            Bottle(pen, "M40 26H60V38C78 42 86 54 86 66C86 84 70 95 50 95S14 84 14 66C14 54 22 42 40 38Z", Palette.Orange, 50, () =>
            {
                pen.Fill("M8 84C30 70 70 70 92 84V100H8Z", Palette.Red);
                pen.Rays(50, 76, 40, 9, Palette.Gold.WithAlpha(140));
                pen.Dot(50, 76, 13, Palette.Gold);
                // Sinks the sun: this edge runs at about y 75.5 in the middle, just above the
                // dot's centre at 76, so roughly the upper half stays in sight.
                pen.Fill("M8 80C30 74 70 74 92 80V100H8Z", Palette.Red);
            });
            pen.Body(Shapes.Rect(32, 33, 36, 12, 5), Palette.Gold, outline: 4, depth: 3);
        },
    ]);

    /// <summary>The sleeping darts of the Hunter Lodge, which are thrown at titans.</summary>
    public static readonly Icon[] Darts = Family(
    [
        pen => Dart(pen, Palette.Wood, Palette.Water),
        pen => Dart(pen, Palette.Red, Palette.Violet),
        pen =>
        {
            Dart(pen, Palette.Gold, Palette.Dusk);
            pen.Twinkle(53, 48, 9, Palette.Gold);
            pen.Twinkle(24, 26, 13);
            pen.Twinkle(78, 72, 10);
        },
    ]);

    private static void Dart(Pen pen, SKColor feathers, SKColor draught)
    {
        pen.Body(Shapes.Soft(3, "M4 80L26 58L42 74L20 96L20 80Z"), feathers, depth: 5);
        pen.Body(Shapes.Rope(13, "M34 66L48 52"), Palette.Wood, depth: 4);
        // The rectangle is turned, not the pen, so the inner path keeps the picture's coordinates:
        // full draught from about x 59 rightwards, a lighter mix to the left.
        pen.Body(Shapes.Rect(30, 34, 48, 27, 12).Turn(-45, 54, 47), Palette.Light(draught, 0.25f), () =>
            pen.Fill("M60 0L100 0L100 60L58 44Z", draught), depth: 7);
        pen.Body(Shapes.Soft(2, "M70 20L96 4L80 30Z"), Palette.Light(Palette.Stone, 0.4f), depth: 3);
    }

    /// <summary>
    /// A larger level means less liquid, as y grows downwards. The label comes after liquid and
    /// bubbles, so it covers them, but lies under the shine and the cork.
    /// </summary>
    private static void Bottle(Pen pen, string shape, SKColor liquid, float level, Action? label = null)
    {
        pen.Body(Shapes.Soft(5, shape), Palette.Glass, () =>
        {
            // A decimal comma from the current culture would break the path, so the numbers are
            // written invariantly. A level of 56 gives M0 56C30 50 60 62 100 54V100H0Z, a slight
            // wave.
            pen.Fill(FormattableString.Invariant($"M0 {level}C30 {level - 6} 60 {level + 6} 100 {level - 2}V100H0Z"), liquid);
            pen.Dot(36, level + 22, 4, Palette.Light(liquid, 0.6f));
            pen.Dot(62, level + 14, 3, Palette.Light(liquid, 0.6f));
            pen.Dot(66, level + 27, 5, Palette.Light(liquid, 0.6f));
            label?.Invoke();
        }, depth: 6);
        pen.Shine(28, 60, 4, 11, 14);
        pen.Body(Shapes.Rect(33, 6, 34, 24, 7), Palette.Wood, () => pen.Seam("M42 16H50"), depth: 5);
    }
}
