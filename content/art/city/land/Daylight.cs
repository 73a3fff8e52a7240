namespace Tessaroon.Art;

/// <summary>Light over a finished picture.</summary>
public static class Daylight
{
    private static readonly SKColor Sun = SKColor.Parse("#FFB65C"), Dusk = SKColor.Parse("#5A3F8C");

    /// <summary>A low warm sun from the upper left, haze above, dusk on the right.</summary>
    public static void Evening(SKCanvas canvas, SKRect all)
    {
        Wash(canvas, all, new(all.Left, all.Top), new(all.Right, all.Bottom * 0.75f), SKBlendMode.SoftLight,
            Sun.WithAlpha(150), Sun.WithAlpha(50), Dusk.WithAlpha(110));
        Wash(canvas, all, new(all.Left, all.Top), new(all.Width * 0.75f, all.Height * 0.45f), SKBlendMode.Overlay,
            Sun.WithAlpha(95), Sun.WithAlpha(45), Sun.WithAlpha(0));
        Wash(canvas, all, new(all.Left, all.Top), new(all.Left, all.Height * 0.19f), SKBlendMode.SrcOver,
            Palette.Light(Sun, 0.55f).WithAlpha(235), Palette.Light(Sun, 0.4f).WithAlpha(110), Sun.WithAlpha(0));
        Rays(canvas, all);
    }

    private static void Rays(SKCanvas canvas, SKRect all)
    {
        using var soft = new SKPaint
        {
            Color = Palette.Light(Sun, 0.5f).WithAlpha(30), BlendMode = SKBlendMode.Screen,
            MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 16),
        };
        foreach (var (from, width) in ((float, float)[])[(0.02f, 0.07f), (0.16f, 0.13f), (0.4f, 0.06f)])
        {
            using var ray = Shapes.Polygon(new(all.Width * (from - 0.3f), -60), new(all.Width * (from - 0.3f + width / 2), -60),
                new(all.Width * (from + width * 2 + 0.35f), all.Height * 0.75f), new(all.Width * (from + 0.2f), all.Height * 0.75f));
            canvas.DrawPath(ray, soft);
        }
    }

    private static void Wash(SKCanvas canvas, SKRect all, SKPoint from, SKPoint to, SKBlendMode mode, params SKColor[] colours)
    {
        using var shader = SKShader.CreateLinearGradient(from, to, colours, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, BlendMode = mode };
        canvas.DrawRect(all, paint);
    }
}
