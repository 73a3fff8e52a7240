namespace Tessaroon.Art;

/// <summary>Ground that the night still holds: grey and cracked, with something green in the puddles.</summary>
public static class Blight
{
    public static readonly SKColor Dead = SKColor.Parse("#85709A");

    private static readonly SKColor Slime = SKColor.Parse("#A6DB5A");

    public static void Spread(Pen pen, SKPath area)
    {
        pen.FillSoft(area, Dead.WithAlpha(150), 26);
        pen.FillSoft(area, Dead.WithAlpha(245), 9);
        var chance = new Random(4);
        var all = area.Bounds;
        var pale = Palette.Light(Dead, 0.16f);
        var dull = Palette.Shade(Dead, 0.14f);
        pen.Inside(area, () =>
        {
            for (var i = 0; i < 90; i++)
            {
                var at = new SKPoint(all.Left + all.Width * chance.NextSingle(), all.Top + all.Height * chance.NextSingle());
                var size = 14 + 40 * chance.NextSingle();
                if (i % 3 == 0)
                    Crack(pen, at, size);
                else if (i % 10 == 1)
                    Puddle(pen, at, size * 0.62f);
                else
                    pen.Fill(Shapes.Oval(at, size * 1.6f, size * 0.8f), (i % 2 == 0 ? pale : dull).WithAlpha(130));
            }
        });
    }

    public static void Crack(Pen pen, SKPoint at, float size) => pen.Line(Shapes.Lines(at, new(at.X + size * 0.5f, at.Y + size * 0.2f),
        new(at.X + size * 0.7f, at.Y + size * 0.55f), new(at.X + size * 1.2f, at.Y + size * 0.6f)), 3, Palette.Shade(Dead, 0.35f));

    public static void Puddle(Pen pen, SKPoint at, float size)
    {
        pen.Fill(Shapes.Oval(at, size + 4, size / 2 + 3), Palette.Shade(Dead, 0.35f));
        pen.Fill(Shapes.Oval(at, size, size / 2), Slime);
        pen.Fill(Shapes.Oval(new(at.X - size * 0.25f, at.Y - size * 0.14f), size * 0.4f, size * 0.16f), Palette.Light(Slime, 0.6f));
    }
}
