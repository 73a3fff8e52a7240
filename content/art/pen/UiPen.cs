namespace Tessaroon.Art;

/// <summary>The pen for icons and theme pieces: bodies in three tones, thick outside, thin inside.</summary>
public sealed class UiPen(SKCanvas canvas, float thickness = 1)
{
    public Ink Ink { get; } = new(canvas);

    public SKCanvas Canvas => canvas;

    /// <summary>A solid, light on its upper left edge, shaded on its lower right one. What inside draws stays within it.</summary>
    public void Body(SKPath path, SKColor colour, Action? inside = null, float outline = 5, float depth = 7)
    {
        canvas.Save();
        canvas.ClipPath(path, antialias: true);
        Ink.Fill(path, colour);
        inside?.Invoke();
        Edge(path, Ink.WarmWhite.WithAlpha(120), depth * 0.55f, depth * 0.7f);
        Edge(path, Ink.Plum.WithAlpha(70), -depth * 0.7f, -depth);
        canvas.Restore();
        if (outline > 0) Ink.Line(path, outline * thickness);
    }

    public void Body(string data, SKColor colour, Action? inside = null, float outline = 5, float depth = 7) =>
        Body(UiShape.Svg(data), colour, inside, outline, depth);

    /// <summary>A flat patch without outline, for what lies on a body.</summary>
    public void Patch(string data, SKColor colour) => Ink.Fill(UiShape.Svg(data), colour);

    /// <summary>A thin plum line inside a body: folds, planks, joints.</summary>
    public void Seam(string data, float width = 3) => Ink.Line(UiShape.Svg(data), width * thickness);

    /// <summary>A stroke that is itself part of the picture.</summary>
    public void Stroke(string data, float width, SKColor? colour = null) => Ink.Line(UiShape.Svg(data), width, colour);

    public void Dot(float x, float y, float radius, SKColor? colour = null) =>
        Ink.Fill(UiShape.Oval(x, y, radius), colour ?? Ink.Plum);

    /// <summary>The one soft highlight of a picture.</summary>
    public void Shine(float x, float y, float radiusX, float radiusY, float degrees = -35) =>
        Ink.Fill(UiShape.Oval(x, y, radiusX, radiusY).Turn(degrees, x, y), SKColors.White.WithAlpha(200));

    /// <summary>Draws with the given point as origin, scaled and turned around it.</summary>
    public void Place(float x, float y, Action draw, float scale = 1, float degrees = 0)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees(degrees);
        canvas.Scale(scale);
        draw();
        canvas.Restore();
    }

    private void Edge(SKPath path, SKColor colour, float x, float y)
    {
        var rest = new SKPath(path) { FillType = SKPathFillType.InverseWinding };
        rest.Transform(SKMatrix.CreateTranslation(x, y));
        Ink.Fill(rest, colour);
    }
}
