namespace Tessaroon.Art;

/// <summary>The ground of the world: water, land with a bank, meadows and earth paths.</summary>
public static class Land
{
    public static readonly SKColor Bank = SKColor.Parse("#A87445");

    private static readonly SKColor Deep = SKColor.Parse("#2F8FC0");

    public static void Water(Pen pen, SKRect all)
    {
        using var shader = SKShader.CreateLinearGradient(new(all.Left, all.Top), new(all.Left, all.Bottom),
            [Palette.Water, Palette.Water, Deep], [0, 0.72f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        pen.Canvas.DrawRect(all, paint);
        var chance = new Random(9);
        for (var i = 0; i < 26; i++)
        {
            var (x, y) = (all.Left + all.Width * chance.NextSingle(), all.Bottom - 330 + 310 * chance.NextSingle());
            var w = 16 + 26 * chance.NextSingle();
            using var wave = Shapes.Drawn(path =>
            {
                path.MoveTo(x - w, y);
                path.QuadTo(x - w / 2, y - 7, x, y);
                path.QuadTo(x + w / 2, y + 7, x + w, y);
            });
            pen.Line(wave, 4, Palette.Light(Palette.Water, 0.35f).WithAlpha(110));
        }
    }

    /// <summary>Grass on an earth bank, with a wet edge and foam where it meets the water.</summary>
    public static void Shore(Pen pen, SKPath land)
    {
        using var foot = new SKPath(land);
        foot.Offset(0, 22);
        pen.Line(foot, 74, Palette.Light(Palette.Water, 0.2f));
        pen.Line(foot, 40, Palette.Light(Palette.Water, 0.42f));
        pen.Line(foot, 16, SKColors.White.WithAlpha(230));
        pen.Line(foot, 9);
        pen.Sink(land, 22, Palette.Shade(Bank, 0.35f));
        pen.Sink(land, 15, Bank);
        pen.Sink(land, 7, Palette.Shade(Palette.Grass, 0.32f));
        pen.Line(land, 7);
        pen.Fill(land, Palette.Grass);
        pen.Line(land, 4, Palette.Light(Palette.Grass, 0.45f));
    }

    /// <summary>Big soft patches, tufts and a few flowers, at places of chance that are the same in every build.</summary>
    public static void Meadow(Pen pen, SKPath land, SKRect all)
    {
        var chance = new Random(5);
        var sunny = Palette.Light(Palette.Grass, 0.2f);
        var dull = Palette.Shade(Palette.Grass, 0.1f);
        SKPoint Anywhere() => new(all.Left + all.Width * chance.NextSingle(), all.Top + all.Height * chance.NextSingle());
        pen.Inside(land, () =>
        {
            for (var i = 0; i < 46; i++)
            {
                var r = 50 + 90 * chance.NextSingle();
                pen.Fill(Shapes.Oval(Anywhere(), r, r / 2), (i % 2 == 0 ? sunny : dull).WithAlpha(105));
            }
            for (var i = 0; i < 150; i++)
            {
                var p = Anywhere();
                pen.Line(
                    Shapes.Lines(new(p.X - 6, p.Y - 5), new(p.X - 1, p.Y), new(p.X + 1, p.Y - 8), new(p.X + 2, p.Y), new(p.X + 7, p.Y - 4)),
                    2.8f, Palette.Shade(Palette.Grass, 0.24f));
            }
            SKColor[] blooms = [Palette.Cream, Palette.Gold, SKColor.Parse("#F49AB0")];
            for (var i = 0; i < 46; i++)
            {
                var p = Anywhere();
                foreach (var (dx, dy) in ((float, float)[])[(0, 0), (9, 4), (-6, 6)])
                    pen.Fill(Shapes.Oval(new(p.X + dx, p.Y + dy), 3.6f, 3), blooms[i % 3]);
            }
        });
    }

    /// <summary>Trodden earth along lines on the ground.</summary>
    public static void Paths(Pen pen, SKPath lines)
    {
        const float width = 26;
        void Band(float w, SKColor colour) => pen.Fill(Iso.Lay(Shapes.Thick(lines, w)), colour);
        Band(width + 7, Palette.Shade(Palette.Grass, 0.24f));
        Band(width + 2, Palette.Shade(Palette.Earth, 0.16f));
        Band(width - 3, Palette.Light(Palette.Earth, 0.16f));
        Band(width * 0.4f, Palette.Light(Palette.Earth, 0.34f));
        using var measure = new SKPathMeasure(lines);
        var chance = new Random(3);
        do
        {
            for (var at = 8f; at < measure.Length; at += 13 + 22 * chance.NextSingle())
            {
                measure.GetPositionAndTangent(at, out var p, out var t);
                var side = (chance.NextSingle() - 0.5f) * width * 0.8f;
                var pebble = Shapes.Oval(Iso.At(p.X - t.Y * side, p.Y + t.X * side), 4 + 3 * chance.NextSingle(), 3);
                pen.Fill(pebble, Palette.Shade(Palette.Earth, 0.14f));
            }
        }
        while (measure.NextContour());
    }
}
