/*
 * Paints the light from back to front, so that later layers cover earlier ones; quality picks the
 * colour, and the steps at 2, 3 and 4 add a ring, twinkles and rays.
 */
namespace Tessaroon.Art;

/// <summary>The light behind an artifact: more of it with every quality.</summary>
public static class Aura
{
    public static void Draw(Pen pen, int quality)
    {
        var colour = Palette.Quality(quality);
        var bright = Palette.Light(colour, 0.55f);
        if (quality >= 4) Rays(pen, quality == 5 ? 14 : 10, bright);
        // The strength has to fit a byte: quality 5 gives 240, while 6 would give 258, more than a
        // byte holds.
        pen.Glow(100, 100, quality >= 3 ? 98 : 86, colour, (byte)(150 + quality * 18));
        pen.Fill(Shapes.Oval(100, 100, 62), bright.WithAlpha(120));
        if (quality >= 2) pen.Line(Shapes.Oval(100, 100, 74), 4, bright.WithAlpha(210));
        if (quality >= 3)
        {
            for (var i = 0; i < quality * 2; i++)
            {
                // Quality 3 sets six twinkles 60 degrees apart; the even count keeps large and
                // small alternating all round.
                pen.Place(100, 100, () =>
                    pen.Twinkle(0, -84, i % 2 == 0 ? 11 : 7, Palette.Light(colour, 0.8f)), degrees: 20 + 360f / (quality * 2) * i);
            }
        }
        pen.Ground(102, 172, 50, 11);
    }

    private static void Rays(Pen pen, int count, SKColor colour) =>
        pen.FadingOut(100, 100, 99, 0.6f, () => pen.Rays(100, 100, 120, count, colour.WithAlpha(200), 6));
}
