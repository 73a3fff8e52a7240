namespace Tessaroon.Art;

/// <summary>Makes the shapes of icons and theme pieces. They are small and drawn once, so nobody disposes them.</summary>
public static class UiShape
{
    public static SKPath Svg(string data) => SKPath.ParseSvgPathData(data);

    public static SKPath Round(float x, float y, float width, float height, float radius)
    {
        var path = new SKPath();
        path.AddRoundRect(SKRect.Create(x, y, width, height), radius, radius);
        return path;
    }

    public static SKPath Oval(float x, float y, float radiusX, float? radiusY = null)
    {
        var path = new SKPath();
        path.AddOval(SKRect.Create(x - radiusX, y - (radiusY ?? radiusX), 2 * radiusX, 2 * (radiusY ?? radiusX)));
        return path;
    }

    /// <summary>Straight edges with every corner rounded.</summary>
    public static SKPath Soft(float radius, string data) => Soft(radius, Svg(data));

    public static SKPath Soft(float radius, SKPath path)
    {
        using var corner = SKPathEffect.CreateCorner(radius);
        using var paint = new SKPaint { PathEffect = corner };
        return paint.GetFillPath(path);
    }

    /// <summary>The body of a thick line with round ends: arrows, handles, scarves.</summary>
    public static SKPath Rope(float width, string data)
    {
        using var paint = new SKPaint
        {
            Style = SKPaintStyle.Stroke, StrokeWidth = width, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round,
        };
        return paint.GetFillPath(Svg(data), 8).Simplify();
    }

    public static SKPath Star(float x, float y, float outer, float inner, int points = 5, float softness = 4)
    {
        var corners = Enumerable.Range(0, points * 2).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(MathF.PI * (i / (float)points - 0.5f));
            var radius = i % 2 == 0 ? outer : inner;
            return new SKPoint(x + cos * radius, y + sin * radius);
        });
        return Soft(softness, Ink.Polygon([.. corners]));
    }

    public static SKPath Turn(this SKPath path, float degrees, float x = 50, float y = 50)
    {
        path.Transform(SKMatrix.CreateRotationDegrees(degrees, x, y));
        return path;
    }

    public static SKPath And(this SKPath path, SKPath other) => path.Op(other, SKPathOp.Union);

    public static SKPath Without(this SKPath path, SKPath other) => path.Op(other, SKPathOp.Difference);
}
