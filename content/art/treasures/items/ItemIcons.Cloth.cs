/*
 * Draws five pieces of cloth, each with its own outline and with its pattern painted in the detail
 * callback of Body. The two rolls paint the hanging end first and then call Roll, which covers
 * that end's upper edge.
 */
namespace Tessaroon.Art;

public static partial class ItemIcons
{
    /// <summary>A patch, folded linen, a striped roll, velvet, and a piece of the night sky.</summary>
    public static readonly Icon[] Cloth = Family([
        pen =>
        {
            pen.Body(Shapes.Soft(4, "M14 20L30 14L40 20L56 12L70 18L86 14L88 40L82 54L90 72L84 88L62 84L48 90L30 84L12 88L16 62L10 46Z"),
                Palette.Parchment, () =>
                    pen.Line("M0 36H100M0 64H100M34 0V100M66 0V100", 7, Palette.Mix(Palette.Parchment, Palette.Red, 0.35f)), depth: 5);
            pen.Seam("M22 26L28 32M30 24L36 30M70 72L76 78M62 74L68 80", 4);
        },
        pen =>
        {
            // Goes from the bottom piece to the top one. Each is 27 high but only 22 apart, so it
            // covers 5 units of the piece below. Keep y a whole number: a fraction would be
            // formatted by the current culture and could put a comma into the path.
            foreach (var (y, colour) in new[] { (62, Palette.Water), (40, Palette.Cream), (18, SKColor.Parse("#7CC98B")) })
                pen.Body(Shapes.Rect(8, y, 84, 27, 12), colour, () => pen.Seam($"M100 {y + 14}H30"), depth: 6);
        },
        pen =>
        {
            pen.Body("M34 40H88C92 58 86 72 94 88C74 94 50 84 34 90Z", Palette.Red, () =>
                pen.Line("M30 54H100M30 74H100", 8, Palette.Cream), depth: 6);
            Roll(pen, Palette.Red, Palette.Cream);
        },
        pen =>
        {
            pen.Body("M28 40H90C96 60 84 70 92 88C70 96 54 82 28 92Z", Teal, () =>
            {
                // The folds come before the golden hem so that the hem runs across them unbroken.
                pen.Fill("M44 30C42 60 52 76 48 100H60C66 80 52 60 56 30ZM74 30C72 56 78 80 74 100H84C88 76 80 56 84 30Z",
                    Palette.Shade(Teal, 0.2f));
                pen.Line("M20 86C54 76 70 90 100 82", 6, Palette.Gold);
            }, depth: 6);
            Roll(pen, Teal, Palette.Gold);
            pen.Twinkle(86, 14, 10);
        },
        pen =>
        {
            Halo(pen, 5);
            pen.Body("M10 24C30 8 70 8 90 24C84 46 96 66 90 88C76 96 66 82 50 92C34 82 24 96 10 88C4 66 16 46 10 24Z", Palette.Dusk, () =>
            {
                pen.Fill("M30 0C24 40 34 70 28 100H42C46 70 36 40 44 0ZM68 0C62 40 74 70 66 100H80C84 70 74 40 82 0Z", Palette.Night);
                foreach (var (x, y, size) in new[] { (24, 44, 9), (54, 64, 12), (60, 34, 8), (82, 58, 8), (34, 72, 6) })
                    pen.Twinkle(x, y, size, Palette.Gold);
            }, depth: 5);
            // The trim hides the cloth's upper edge, which is at y = 12 in the middle where the
            // trim spans 11 to 24; the clasp then sits on it.
            pen.Body("M7 26C30 6 70 6 93 26L89 36C68 20 32 20 11 36Z", Palette.Gold, outline: 4, depth: 3);
            pen.Body(Shapes.Oval(50, 17, 9), Palette.Red, outline: 4, depth: 3);
        },
    ]);

    /// <summary>
    /// The end disc matches the roll's height: centre 31 and radius 17 give y 14 to 48, the same as
    /// the rectangle. Change both together.
    /// </summary>
    private static void Roll(Pen pen, SKColor colour, SKColor trim)
    {
        pen.Body(Shapes.Rect(6, 14, 88, 34, 16), Palette.Light(colour, 0.12f), () => pen.Line("M70 10V50M84 10V50", 6, trim), depth: 7);
        pen.Body(Shapes.Oval(20, 31, 13, 17), Palette.Light(colour, 0.5f), () =>
            pen.Seam("M20 31C24 24 12 24 13 33C14 42 28 40 28 30", 3), outline: 4, depth: 3);
    }
}
