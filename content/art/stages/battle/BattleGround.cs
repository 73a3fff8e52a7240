namespace Tessaroon.Art;

/// <summary>The ground of battles: a calm field, and the earth below it cut open like a cake.</summary>
public static class BattleGround
{
    const float Width = BattleStage.Width, Height = BattleStage.Height, Back = BattleStage.Back, Edge = BattleStage.Edge;

    public static void Field(Ink ink, SKColor land, SKColor lane, Action<Ink, SKColor>? floor)
    {
        using var field = Backdrops.Ridge(-40, Width + 40, Edge + 60, Back - 30, Back - 52, Back - 56, Back - 50, Back - 26);
        ink.Line(field, 12, Ink.Shade(land, 0.3f));
        ink.Distant(field, Ink.Light(land, 0.12f), Ink.Shade(land, 0.1f), Edge - Back);
        ink.Canvas.Save();
        ink.Canvas.ClipPath(field, antialias: true);
        var chance = new Random(2);
        for (var i = 0; i < 16; i++)
        {
            var (x, y, r) = (Width * chance.NextSingle(), Back + (Edge - Back) * chance.NextSingle(), 90 + 120 * chance.NextSingle());
            ink.Fill(Flat.Oval(new(x, y), r, r * 0.36f), (i % 2 == 0 ? Ink.Light(land, 0.22f) : Ink.Shade(land, 0.1f)).WithAlpha(90));
        }
        floor?.Invoke(ink, land);
        using var worn = new SKPaint { Color = lane.WithAlpha(190), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 26) };
        foreach (var (x, y, rx, ry) in ((float, float, float, float)[])[(540, 1140, 400, 110), (470, 1260, 430, 130), (600, 1380, 420, 110)])
            ink.Canvas.DrawOval(x, y, rx, ry, worn);
        ink.Canvas.Restore();
    }

    /// <summary>Turf that hangs over, then soil that darkens on its way down.</summary>
    public static void Cut(Ink ink, SKColor land, SKColor soil, Action<Ink>? buried)
    {
        ink.Fade(new(0, Edge, Width, Height), Ink.Shade(soil, 0.25f), Ink.Shade(soil, 0.5f), Ink.Shade(soil, 0.62f), Ink.Shade(soil, 0.72f));
        var chance = new Random(6);
        for (var i = 0; i < 46; i++)
        {
            var (x, y, r) = (Width * chance.NextSingle(), Edge + 90 + 700 * chance.NextSingle(), 10 + 22 * chance.NextSingle());
            var tone = Ink.Shade(soil, 0.42f + 0.3f * (y - Edge) / (Height - Edge));
            ink.Fill(Flat.Rect(x, y, r * 2, r * 1.2f, r * 0.55f), tone);
            ink.Fill(Flat.Rect(x, y, r * 1.7f, r * 0.8f, r * 0.4f), Ink.Light(tone, 0.07f));
        }
        buried?.Invoke(ink);
        ink.Fade(new(0, Edge, Width, Edge + 120), Ink.Plum.WithAlpha(150), Ink.Plum.WithAlpha(0));

        using var turf = new SKPath();
        turf.MoveTo(-20, Edge - 20);
        turf.LineTo(Width + 20, Edge - 20);
        turf.LineTo(Width + 20, Edge + 30);
        for (var x = Width; x > -30; x -= 60)
            turf.CubicTo(x + 4, Edge + 34 + (int)x * 7 % 5 * 8, x - 50, Edge + 40 + (int)x * 7 % 5 * 8, x - 60, Edge + 18);
        turf.Close();
        ink.Canvas.Save();
        ink.Canvas.ClipRect(new(0, Edge - 6, Width, Height));
        ink.Line(turf, 14);
        ink.Canvas.Restore();
        ink.Fill(turf, Ink.Shade(land, 0.2f));
        ink.Canvas.Save();
        ink.Canvas.ClipPath(turf, antialias: true);
        ink.Fill(Flat.Rect(-20, Edge - 40, Width + 40, 48), land);
        ink.Fill(Flat.Rect(-20, Edge - 14, Width + 40, 9), Ink.Light(land, 0.4f));
        ink.Canvas.Restore();
    }
}
