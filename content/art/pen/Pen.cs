namespace Tessaroon.Art;

/// <summary>The pen: every picture of the game is drawn through it, so that all keep one hand.</summary>
/// <param name="thickness">Widens or thins the outlines of bodies and their seams.</param>
public partial class Pen(SKCanvas canvas, float thickness = 1)
{
    public SKCanvas Canvas => canvas;

    /// <summary>The shape that a path text means to this pen.</summary>
    public virtual SKPath Shape(string data) => Shapes.Svg(data);

    public void Fill(SKPath path, SKColor colour)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = colour };
        canvas.DrawPath(path, paint);
    }

    public void Fill(string data, SKColor colour) => Fill(Shape(data), colour);

    /// <summary>Fills with a gradient, and disposes it.</summary>
    public void Fill(SKPath path, SKShader gradient)
    {
        using var paint = new SKPaint { IsAntialias = true, Shader = gradient };
        using (gradient) canvas.DrawPath(path, paint);
    }

    /// <summary>Fills from light to shade along the given direction, upper left to lower right by default.</summary>
    public void FillShaded(SKPath path, SKColor colour, SKPoint? from = null, SKPoint? to = null)
    {
        var box = path.Bounds;
        Fill(path, SKShader.CreateLinearGradient(from ?? new(box.Left, box.Top), to ?? new(box.Right, box.Bottom),
            [Palette.Light(colour), colour, Palette.Shade(colour, 0.16f)], [0f, 0.45f, 1f], SKShaderTileMode.Clamp));
    }

    /// <summary>Fills with an edge that fades out: haze, beams of light, shadows.</summary>
    public void FillSoft(SKPath path, SKColor colour, float blur)
    {
        using var softness = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
        using var paint = new SKPaint { IsAntialias = true, Color = colour, MaskFilter = softness };
        canvas.DrawPath(path, paint);
    }

    public void Dot(float x, float y, float radius, SKColor? colour = null) => Fill(Shapes.Oval(x, y, radius), colour ?? Palette.Plum);

    public void Line(SKPath path, float width = 5, SKColor? colour = null)
    {
        using var paint = Nib(width);
        paint.Color = colour ?? Palette.Plum;
        canvas.DrawPath(path, paint);
    }

    public void Line(string data, float width, SKColor? colour = null) => Line(Shape(data), width, colour);

    /// <summary>A thin line inside a body: folds, planks, joints.</summary>
    public void Seam(string data, float width = 3) => Line(data, width * thickness);

    /// <summary>The solid of the city: shaded fill, then outline.</summary>
    public void Shaded(SKPath path, SKColor colour, float outline = 5)
    {
        FillShaded(path, colour);
        Line(path, outline);
    }

    /// <summary>A round solid of the city with a highlight: fruit, knobs, lanterns.</summary>
    public void Ball(SKPoint at, float radius, SKColor colour)
    {
        Shaded(Shapes.Oval(at.X, at.Y, radius), colour, 3);
        Fill(Shapes.Oval(at.X - radius * 0.3f, at.Y - radius * 0.35f, radius * 0.24f), Palette.Light(colour, 0.65f));
    }

    /// <summary>The solid of icons: lit on its upper left edge, shaded on its lower right one. What inside draws stays within it.</summary>
    public void Body(SKPath path, SKColor colour, Action? inside = null, float outline = 5, float depth = 7)
    {
        Inside(path, () =>
        {
            Fill(path, colour);
            inside?.Invoke();
            Edge(path, Palette.WarmWhite.WithAlpha(120), depth * 0.55f, depth * 0.7f);
            Edge(path, Palette.Plum.WithAlpha(70), -depth * 0.7f, -depth);
        });
        if (outline > 0) Line(path, outline * thickness);
    }

    public void Body(string data, SKColor colour, Action? inside = null, float outline = 5, float depth = 7) =>
        Body(Shape(data), colour, inside, outline, depth);

    /// <summary>Fills all but the shape, moved a little: inside the shape, that leaves a crescent along one edge.</summary>
    public void Edge(SKPath path, SKColor colour, float x, float y)
    {
        using var rest = new SKPath(path) { FillType = SKPathFillType.InverseWinding };
        rest.Offset(x, y);
        Fill(rest, colour);
    }

    /// <summary>The thickness below a flat shape: copies of it from some way down up to its place.</summary>
    /// <param name="outline">Makes the copies wider than the shape.</param>
    public void Sink(SKPath shape, float depth, SKColor colour, float outline = 0, float step = 2)
    {
        for (var down = depth; down >= 0; down -= step)
        {
            using var layer = new SKPath(shape);
            layer.Offset(0, down);
            if (outline > 0) Line(layer, outline, colour);
            Fill(layer, colour);
        }
    }

    /// <summary>Poles, beams and pipes: a thick line with an outline and a lit edge.</summary>
    public void Rod(SKPath path, SKColor colour, float thick = 7, float outline = 2.6f)
    {
        Line(path, thick + 2 * outline);
        Line(path, thick, colour);
        using var lit = new SKPath(path);
        lit.Offset(-thick * 0.14f, -thick * 0.18f);
        Line(lit, thick * 0.34f, Palette.Light(colour, 0.4f));
    }

    public void Rod(SKPoint from, SKPoint to, SKColor colour, float thick = 7, float outline = 2.6f) =>
        Rod(Shapes.Lines(from, to), colour, thick, outline);

    internal static SKPaint Nib(float width) => new()
    {
        IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = width,
        StrokeJoin = SKStrokeJoin.Round, StrokeCap = SKStrokeCap.Round,
    };
}
