namespace Tessaroon.Art;

/// <summary>The pen at work on one person: it knows who is drawn, and fits shapes to the build.</summary>
public sealed class PeoplePen(SKCanvas canvas, Person who) : Pen(canvas)
{
    public Person Who => who;

    /// <summary>Stretches shapes, but not their outlines, so that one drawing suits every build.</summary>
    public SKMatrix Fit { get; set; } = SKMatrix.Identity;

    public override SKPath Shape(string data) => Fitted(Shapes.Svg(data));

    public SKPath Round(float x, float y, float radiusX, float radiusY) => Fitted(Shapes.Oval(x, y, radiusX, radiusY));

    public void Dot(float x, float y, float radiusX, float radiusY, SKColor colour) => Fill(Round(x, y, radiusX, radiusY), colour);

    /// <summary>The solid of people: three flat tones, then outline.</summary>
    public void Solid(SKPath shape, SKColor colour, float outline = 4.5f, float depth = 6)
    {
        Tones(shape, colour, depth);
        Line(shape, outline);
    }

    public void Solid(string data, SKColor colour, float outline = 4.5f, float depth = 6) => Solid(Shape(data), colour, outline, depth);

    public void Oval(float x, float y, float radiusX, float radiusY, SKColor colour, float outline = 4.5f, float depth = 4) =>
        Solid(Round(x, y, radiusX, radiusY), colour, outline, depth);

    public void Puffs(SKColor colour, float outline, params (float X, float Y, float Radius)[] puffs) =>
        Solid(Fitted(Shapes.Puffs(puffs)), colour, outline);

    /// <summary>Base tone, a crescent of shade at the lower right, a thin one of light at the upper left.</summary>
    public void Tones(SKPath shape, SKColor colour, float depth = 6)
    {
        Fill(shape, colour);
        Inside(shape, () =>
        {
            Edge(shape, Palette.Shade(colour, 0.24f), -depth * 0.8f, -depth);
            Edge(shape, Palette.Light(colour, 0.34f), depth * 0.45f, depth * 0.55f);
        });
    }

    /// <summary>A line with an outline of its own: straps, strings, handles.</summary>
    public void Cord(string data, float width, SKColor colour)
    {
        Line(data, width + 7);
        Line(data, width, colour);
    }

    private SKPath Fitted(SKPath shape)
    {
        shape.Transform(Fit);
        return shape;
    }
}
