namespace Tessaroon.Art;

/// <summary>Green things around the people of the title picture.</summary>
public static class TitleGarden
{
    private static readonly SKColor Shadow = SKColor.Parse("#33235C"), Leaf = SKColor.Parse("#3C8A4C");

    /// <summary>Tufts, flowers and pebbles on the meadow.</summary>
    public static void Near(Pen pen)
    {
        var chance = new Random(21);
        for (var i = 0; i < 46; i++)
        {
            var (x, y) = (1080 * chance.NextSingle(), 1300 + 620 * chance.NextSingle());
            var size = 0.6f + (y - 1300) / 700;
            var road = MathF.Abs(x - 540) < 110 + (y - 1262) * 0.52f;
            if (road)
            {
                pen.Fill(Shapes.Oval(new(x, y), 11 * size, 6 * size), SKColor.Parse("#B98A5C").WithAlpha(150));
            }
            else if (i % 3 > 0)
            {
                pen.Line(Shapes.Lines(new(x - 15 * size, y - 13 * size), new(x - 4 * size, y), new(x, y - 20 * size), new(x + 5 * size, y),
                    new(x + 16 * size, y - 12 * size)), 7 * size, SKColor.Parse("#5F8F3C"));
            }
            else
            {
                Flower(pen, x, y, size, i % 2 == 0 ? Palette.Cream : SKColor.Parse("#F79AB0"));
            }
        }
    }

    /// <summary>Dusk and bushes that frame the place for bar and button.</summary>
    public static void Front(Pen pen)
    {
        pen.Fade(new(0, 1880, 1080, 2376), Shadow.WithAlpha(0), Shadow.WithAlpha(120), Shadow.WithAlpha(190));
        pen.Canvas.Save();
        pen.Canvas.Scale(2.4f);
        foreach (var (x, y, size) in ((float, float, float)[])[(12, 872, 1.9f), (438, 876, 2),
            (-8, 942, 2.5f), (458, 946, 2.5f), (38, 1000, 2.1f), (412, 1000, 2.1f)])
        {
            pen.Foliage(new(x, y), Palette.Mix(Leaf, Shadow, (y - 840) / 300),
                size, (0, -18, 13), (-14, -8, 11), (14, -8, 11), (0, -4, 12));
        }
        pen.Canvas.Restore();
    }

    private static void Flower(Pen pen, float x, float y, float size, SKColor colour)
    {
        for (var i = 0; i < 5; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 5);
            pen.Fill(Shapes.Oval(x + sin * 8 * size, y - cos * 7 * size, 6.4f * size), colour);
        }
        pen.Fill(Shapes.Oval(x, y, 5 * size), Palette.Gold);
    }
}
