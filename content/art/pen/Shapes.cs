namespace Tessaroon.Art;

/// <summary>Makes and joins flat shapes. They are small and drawn once, so nobody has to dispose them.</summary>
public static class Shapes
{
    public static SKPath Svg(string data) => SKPath.ParseSvgPathData(data) ?? throw new FormatException("Not a path: " + data);

    /// <summary>A shape drawn point by point.</summary>
    public static SKPath Drawn(Action<SKPathBuilder> draw)
    {
        using var path = new SKPathBuilder();
        draw(path);
        return path.Detach();
    }

    public static SKPath Rect(float x, float y, float width, float height, float radius = 0) =>
        Drawn(path => path.AddRoundRect(SKRect.Create(x, y, width, height), radius, radius));

    public static SKPath Oval(float x, float y, float radiusX, float? radiusY = null) => Oval(new(x, y), radiusX, radiusY ?? radiusX);

    public static SKPath Oval(SKPoint middle, float radiusX, float radiusY) =>
        Drawn(path => path.AddOval(new SKRect(middle.X - radiusX, middle.Y - radiusY, middle.X + radiusX, middle.Y + radiusY)));

    /// <summary>Round puffs that melt into one shape: curls, wool, leaves, smoke.</summary>
    public static SKPath Puffs(params (float X, float Y, float Radius)[] puffs) =>
        puffs.Select(puff => Oval(puff.X, puff.Y, puff.Radius)).Aggregate(And);

    public static SKPath Polygon(params SKPoint[] points) => Drawn(path => path.AddPoly(points, true));

    public static SKPath Lines(params SKPoint[] points) => Drawn(path => path.AddPoly(points, false));

    public static SKPath Line(float u1, float v1, float u2, float v2) => Lines(new(u1, v1), new(u2, v2));

    /// <summary>A doorway: straight below, round above.</summary>
    public static SKPath Arch(float u, float v, float w, float h, float bend = 0.5f) => Drawn(path =>
    {
        var spring = v + h - w * bend;
        path.MoveTo(u, v);
        path.LineTo(u, spring);
        path.CubicTo(u, v + h, u + w * 0.2f, v + h, u + w / 2, v + h);
        path.CubicTo(u + w * 0.8f, v + h, u + w, v + h, u + w, spring);
        path.LineTo(u + w, v);
        path.Close();
    });

    /// <summary>A soft closed line through all points.</summary>
    public static SKPath Smooth(params SKPoint[] points) => Drawn(path =>
    {
        var n = points.Length;
        path.MoveTo(points[0]);
        for (var i = 0; i < n; i++)
        {
            var (a, b, c, d) = (points[(i + n - 1) % n], points[i], points[(i + 1) % n], points[(i + 2) % n]);
            path.CubicTo(b.X + (c.X - a.X) / 6, b.Y + (c.Y - a.Y) / 6, c.X - (d.X - b.X) / 6, c.Y - (d.Y - b.Y) / 6, c.X, c.Y);
        }
        path.Close();
    });

    /// <summary>The area that a thick line with round ends covers.</summary>
    public static SKPath Thick(SKPath line, float width, float precision = 1)
    {
        using var nib = Pen.Nib(width);
        return nib.GetFillPath(line, precision);
    }

    /// <summary>A thick line as one body, fit for an outline: arrows, handles, scarves.</summary>
    public static SKPath Rope(float width, string data) => Thick(Svg(data), width, 8).Simplify();

    /// <summary>Straight edges with every corner rounded.</summary>
    public static SKPath Soft(float radius, string data) => Soft(radius, Svg(data));

    public static SKPath Soft(float radius, SKPath path)
    {
        using var corner = SKPathEffect.CreateCorner(radius);
        using var paint = new SKPaint { PathEffect = corner };
        return paint.GetFillPath(path);
    }

    public static SKPath Star(float x, float y, float outer, float inner, int points = 5, float softness = 4)
    {
        var corners = Enumerable.Range(0, points * 2).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(MathF.PI * (i / (float)points - 0.5f));
            var radius = i % 2 == 0 ? outer : inner;
            return new SKPoint(x + cos * radius, y + sin * radius);
        });
        return Soft(softness, Polygon([.. corners]));
    }

    /// <summary>Turns the path itself, and gives it back.</summary>
    public static SKPath Turn(this SKPath path, float degrees, float x = 50, float y = 50)
    {
        path.Transform(SKMatrix.CreateRotationDegrees(degrees, x, y));
        return path;
    }

    public static SKPath And(this SKPath path, SKPath other) => path.Op(other, SKPathOp.Union);

    public static SKPath Without(this SKPath path, SKPath other) => path.Op(other, SKPathOp.Difference);
}
