namespace Tessaroon.Art;

/// <summary>The common pen: every picture of the game is drawn through it, so that all keep one hand.</summary>
public sealed class Ink(SKCanvas canvas)
{
    public static readonly SKColor Plum = SKColor.Parse("#2B1A30"), WarmWhite = SKColor.Parse("#FFF3D6");

    public SKCanvas Canvas => canvas;

    public static SKColor Mix(SKColor a, SKColor b, float t) => new(
        (byte)(a.Red + (b.Red - a.Red) * t), (byte)(a.Green + (b.Green - a.Green) * t),
        (byte)(a.Blue + (b.Blue - a.Blue) * t), a.Alpha);

    public static SKColor Light(SKColor c, float t = 0.18f) => Mix(c, WarmWhite, t);
    public static SKColor Shade(SKColor c, float t = 0.30f) => Mix(c, Plum, t);

    public void Fill(SKPath path, SKColor colour)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = colour };
        canvas.DrawPath(path, paint);
    }

    /// <summary>Fills from light to shade along the given direction, upper left to lower right by default.</summary>
    public void FillShaded(SKPath path, SKColor colour, SKPoint? from = null, SKPoint? to = null)
    {
        var box = path.Bounds;
        using var shader = SKShader.CreateLinearGradient(from ?? new(box.Left, box.Top), to ?? new(box.Right, box.Bottom),
            [Light(colour), colour, Shade(colour, 0.16f)], [0f, 0.45f, 1f], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        canvas.DrawPath(path, paint);
    }

    public void Line(SKPath path, float width = 5, SKColor? colour = null)
    {
        using var paint = new SKPaint
        {
            IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = width, Color = colour ?? Plum,
            StrokeJoin = SKStrokeJoin.Round, StrokeCap = SKStrokeCap.Round,
        };
        canvas.DrawPath(path, paint);
    }

    /// <summary>The usual solid: shaded fill, then outline.</summary>
    public void Solid(SKPath path, SKColor colour, float outline = 5)
    {
        FillShaded(path, colour);
        Line(path, outline);
    }

    public void SoftShadow(SKPath path, float blur = 6, byte alpha = 64)
    {
        using var paint = new SKPaint
        {
            IsAntialias = true, Color = Plum.WithAlpha(alpha), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur),
        };
        canvas.DrawPath(path, paint);
    }

    public static SKPath Polygon(params SKPoint[] points)
    {
        var path = new SKPath();
        path.AddPoly(points);
        return path;
    }
}
