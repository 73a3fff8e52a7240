namespace Tessaroon.Art;

/// <summary>Sea and plates of land for maps: thick as biscuits, each region in its own tone.</summary>
public static class MapLand
{
    const float Thick = 34;

    public static void Sea(Ink ink, SKRect all, Mood mood, SKPath[] lands)
    {
        ink.Fade(all, Ink.Light(mood.Sea, 0.1f), mood.Sea, Ink.Shade(mood.Sea, 0.12f));
        var chance = new Random(3);
        for (var i = 0; i < 90; i++)
        {
            var (x, y, w) = (all.Width * chance.NextSingle(), all.Height * chance.NextSingle(), 22 + 22 * chance.NextSingle());
            using var wave = new SKPath();
            wave.MoveTo(x - w, y);
            wave.QuadTo(x - w / 2, y - 12, x, y);
            wave.QuadTo(x + w / 2, y + 12, x + w, y);
            ink.Line(wave, 7, Ink.Light(mood.Sea, 0.3f));
        }
        using var feet = new SKPath();
        foreach (var land in lands)
            feet.AddPath(land, 0, Thick);
        ink.Line(feet, 130, Ink.Mix(mood.Sea, mood.Shallow, 0.3f));
        ink.Line(feet, 84, Ink.Mix(mood.Sea, mood.Shallow, 0.65f));
        ink.Line(feet, 40, mood.Shallow);
        ink.Line(feet, 22, SKColors.White.WithAlpha(220));
    }

    public static void Plate(Ink ink, SKPath land, SKColor tone, SKColor bank, int seed)
    {
        foreach (var (depth, wider, colour) in ((float, float, SKColor)[])[
            (Thick, 12, Ink.Plum), (Thick - 4, 0, Ink.Shade(bank, 0.3f)), (Thick * 0.6f, 0, bank), (Thick * 0.25f, 0, Ink.Shade(tone, 0.3f))])
            for (var down = depth; down >= 0; down -= 4)
            {
                using var layer = new SKPath(land);
                layer.Offset(0, down);
                if (wider > 0) ink.Line(layer, wider, colour);
                ink.Fill(layer, colour);
            }
        ink.Line(land, 10);
        ink.Fill(land, tone);
        ink.Canvas.Save();
        ink.Canvas.ClipPath(land, antialias: true);
        Patches(ink, land.Bounds, tone, seed);
        ink.Line(land, 18, Ink.Light(tone, 0.45f));
        ink.Canvas.Restore();
    }

    public static void Pond(Ink ink, float x, float y, float half, Mood mood)
    {
        SKPath Shore(float size, float down = 0)
        {
            var r = half * size;
            return Flat.Smooth(new(x - r, y + down), new(x - r * 0.3f, y - r * 0.46f + down), new(x + r * 0.6f, y - r * 0.4f + down),
                new(x + r, y + r * 0.1f + down), new(x + r * 0.1f, y + r * 0.5f + down));
        }
        ink.Line(Shore(1), 16);
        ink.Fill(Shore(1.04f), mood.Bank);
        ink.Fill(Shore(0.98f, 7), mood.Shallow);
        ink.Fill(Shore(0.82f, 9), mood.Sea);
        ink.Line(Flat.Line(x - half * 0.3f, y + 2, x + half * 0.1f, y + 2), 7, Ink.Light(mood.Sea, 0.6f));
    }

    static void Patches(Ink ink, SKRect box, SKColor tone, int seed)
    {
        var chance = new Random(seed);
        SKPoint Anywhere() => new(box.Left + box.Width * chance.NextSingle(), box.Top + box.Height * chance.NextSingle());
        for (var i = 0; i < 26; i++)
        {
            var r = 70 + 130 * chance.NextSingle();
            ink.Fill(Flat.Oval(Anywhere(), r, r * 0.45f), (i % 2 == 0 ? Ink.Light(tone, 0.3f) : Ink.Shade(tone, 0.1f)).WithAlpha(120));
        }
        for (var i = 0; i < 60; i++)
        {
            var p = Anywhere();
            ink.Line(Flat.Lines(new(p.X - 12, p.Y - 9), new(p.X - 3, p.Y), new(p.X + 1, p.Y - 15), new(p.X + 4, p.Y), new(p.X + 13, p.Y - 8)),
                5, Ink.Shade(tone, 0.2f));
        }
    }
}
