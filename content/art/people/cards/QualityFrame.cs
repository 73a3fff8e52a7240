namespace Tessaroon.Art;

/// <summary>The frame of a hero card: a colour for each quality, and more to show off with every step.</summary>
public static class QualityFrame
{
    public static readonly SKRect Outer = new(10, 28, 190, 258), Window = new(21, 39, 179, 216);

    public static SKPath Opening => Shapes.Rect(Window.Left, Window.Top, Window.Width, Window.Height, 14);

    public static void Draw(PeoplePen p, int quality)
    {
        var colour = Palette.Quality(quality);
        var bright = Palette.Light(colour, 0.5f);
        var band = Shapes.Drawn(path =>
        {
            path.FillType = SKPathFillType.EvenOdd;
            path.AddRoundRect(Outer, 24, 24);
            path.AddRoundRect(Window, 14, 14);
        });
        p.Solid(band, colour, 5, 5);
        if (quality == 2) p.Twice(100, () => p.Oval(80, 38, 9, 9, bright, 4.5f, 3));
        if (quality >= 3)
        {
            p.Twice(100, () =>
                p.Solid("M40,36 L48,26 L66,26 C81,26 91,36 91,51 L91,71 L81,80 L71,71 L71,57 C71,50 67,46 60,46 L48,46Z", bright, 4.5f, 4));
        }
        if (quality == 5)
        {
            p.Twice(100, () =>
            {
                foreach (var (y, turn) in new[] { (200f, 12f), (180f, 6f), (160f, 0f) })
                {
                    p.Place(78, y, () => p.Solid("M-7,2 C-10,-10 -5,-22 5,-30 C13,-20 13,-8 8,2Z", bright, 4.5f, 3), degrees: turn);
                }
            });
        }
        if (quality >= 4) p.Twice(100, () => p.Solid("M75,108 L88,127 L75,146 L62,127Z", bright, 4.5f, 4));
    }

    /// <summary>Stars in a dark groove, so that they shine on every frame.</summary>
    public static void Stars(PeoplePen p, int quality)
    {
        var groove = Shapes.Rect(21, 222, 158, 28, 14);
        p.Tones(groove, Palette.Shade(Palette.Quality(quality), 0.5f), 0);
        for (var i = 0; i < quality; i++)
        {
            p.Place(100 + (i - (quality - 1) / 2f) * 30, 236, () => p.Solid(
                "M0,-18 L5.5,-6.5 L18,-5 L9,4 L11,16 L0,10.5 L-11,16 L-9,4 L-18,-5 L-5.5,-6.5Z", Palette.Gold, 4.5f, 3));
        }
    }
}
