namespace Tessaroon.Art;

/// <summary>What treasures need beside solids: light, sparkle and a ground to stand on.</summary>
public static class TreasurePen
{
    /// <summary>Light that fades out.</summary>
    public static void Glow(this UiPen pen, float x, float y, float radius, SKColor colour, byte strength = 200)
    {
        using var shader = SKShader.CreateRadialGradient(new(x, y), radius,
            [colour.WithAlpha(strength), colour.WithAlpha((byte)(strength * 0.55f)), colour.WithAlpha(0)], [0, 0.45f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        pen.Canvas.DrawCircle(x, y, radius, paint);
    }

    /// <summary>A four-pointed glint.</summary>
    public static void Twinkle(this UiPen pen, float x, float y, float size, SKColor? colour = null) => pen.Place(x, y, () =>
        pen.Patch("M0 -10C1.5 -3 3 -1.5 10 0C3 1.5 1.5 3 0 10C-1.5 3 -3 1.5 -10 0C-3 -1.5 -1.5 -3 0 -10Z", colour ?? SKColors.White), size / 10);

    /// <summary>Broad rays around a point, as behind everything that deserves a stage.</summary>
    public static void Rays(this UiPen pen, float x, float y, float radius, int count, SKColor colour, float turn = 0)
    {
        var half = radius * MathF.Tan(MathF.PI / count / 2);
        var ray = Ink.Polygon(new(0, 0), new(-half, -radius), new(half, -radius));
        for (var i = 0; i < count; i++) pen.Place(x, y, () => pen.Ink.Fill(ray, colour), degrees: turn + 360f * i / count);
    }

    /// <summary>The contact shadow.</summary>
    public static void Ground(this UiPen pen, float x, float y, float radiusX, float? radiusY = null) =>
        pen.Ink.Fill(UiShape.Oval(x, y, radiusX, radiusY ?? radiusX * 0.26f), Ink.Plum.WithAlpha(64));

    /// <summary>Draws once to the right of x = 0 and once mirrored to the left.</summary>
    public static void Twice(this UiPen pen, float x, Action draw)
    {
        foreach (var side in new[] { 1, -1 })
        {
            pen.Canvas.Save();
            pen.Canvas.Translate(x, 0);
            pen.Canvas.Scale(side, 1);
            draw();
            pen.Canvas.Restore();
        }
    }

    /// <summary>Fills all that is not clipped with a colour and lighter rays from a point.</summary>
    public static void Sunburst(this UiPen pen, float x, float y, SKColor colour)
    {
        pen.Canvas.DrawColor(colour, SKBlendMode.SrcOver);
        for (var degrees = 8; degrees < 360; degrees += 30)
            pen.Place(x, y, () => pen.Patch("M0 0L1400 0L1400 378Z", Ink.Light(colour, 0.2f)), degrees: degrees);
    }
}
