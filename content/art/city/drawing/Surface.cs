namespace Tessaroon.Art;

/// <summary>
/// One side of a solid as a flat sheet: u runs to the right, v up, both in ground units. What is drawn flat on it
/// comes out right in the picture, also on round towers and bent roofs.
/// </summary>
/// <param name="shade">How far colours go towards plum here; negative towards the light.</param>
/// <param name="step">Length after which straight lines are bent; 0 for flat sides.</param>
public sealed class Surface(Pen pen, float width, float height, Func<float, float, SKPoint> at, float shade = 0, float step = 0)
{
    public Pen Pen => pen;
    public float Width => width;
    public float Height => height;

    public SKPoint At(float u, float v) => at(u, v);

    public SKColor Tone(SKColor colour) => shade < 0 ? Palette.Light(colour, -shade) : Palette.Shade(colour, shade);

    public SKPath Map(SKPath flat) => Shapes.Drawn(bent =>
    {
        using var parts = flat.CreateIterator(false);
        var p = new SKPoint[4];
        for (var verb = parts.Next(p); verb != SKPathVerb.Done; verb = parts.Next(p))
        {
            switch (verb)
            {
                case SKPathVerb.Move: bent.MoveTo(At(p[0])); break;
                case SKPathVerb.Line: LineTo(bent, p[0], p[1]); break;
                case SKPathVerb.Quad: bent.QuadTo(At(p[1]), At(p[2])); break;
                case SKPathVerb.Conic: bent.ConicTo(At(p[1]), At(p[2]), parts.ConicWeight()); break;
                case SKPathVerb.Cubic: bent.CubicTo(At(p[1]), At(p[2]), At(p[3])); break;
                case SKPathVerb.Close: bent.Close(); break;
            }
        }
    });

    public void Fill(SKPath flat, SKColor colour) => pen.Fill(Map(flat), Tone(colour));

    public void Line(SKPath flat, float thick = 3, SKColor? colour = null) => pen.Line(Map(flat), thick, colour);

    /// <summary>Shaded fill, then outline.</summary>
    public void Solid(SKPath flat, SKColor colour, float outline = 3) => pen.Shaded(Map(flat), Tone(colour), outline);

    /// <summary>What is drawn stays within the shape.</summary>
    public void Clipped(SKPath flat, Action draw) => pen.Inside(Map(flat), draw);

    private SKPoint At(SKPoint p) => at(p.X, p.Y);

    private void LineTo(SKPathBuilder bent, SKPoint from, SKPoint to)
    {
        var pieces = step == 0 ? 1 : 1 + (int)(SKPoint.Distance(from, to) / step);
        for (var i = 1; i <= pieces; i++)
            bent.LineTo(At(new SKPoint(from.X + (to.X - from.X) * i / pieces, from.Y + (to.Y - from.Y) * i / pieces)));
    }
}
