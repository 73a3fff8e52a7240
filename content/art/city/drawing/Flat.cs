namespace Tessaroon.Art;

/// <summary>Flat outlines to draw on surfaces.</summary>
public static class Flat
{
    public static SKPath Rect(float u, float v, float w, float h, float round = 0)
    {
        var path = new SKPath();
        path.AddRoundRect(new SKRect(u, v, u + w, v + h), round, round);
        return path;
    }

    public static SKPath Round(float u, float v, float radius)
    {
        var path = new SKPath();
        path.AddCircle(u, v, radius);
        return path;
    }

    public static SKPath Oval(SKPoint middle, float rx, float ry)
    {
        var path = new SKPath();
        path.AddOval(new SKRect(middle.X - rx, middle.Y - ry, middle.X + rx, middle.Y + ry));
        return path;
    }

    /// <summary>A doorway: straight below, round above.</summary>
    public static SKPath Arch(float u, float v, float w, float h, float bend = 0.5f)
    {
        var path = new SKPath();
        var spring = v + h - w * bend;
        path.MoveTo(u, v);
        path.LineTo(u, spring);
        path.CubicTo(u, v + h, u + w * 0.2f, v + h, u + w / 2, v + h);
        path.CubicTo(u + w * 0.8f, v + h, u + w, v + h, u + w, spring);
        path.LineTo(u + w, v);
        path.Close();
        return path;
    }

    public static SKPath Lines(params SKPoint[] points)
    {
        var path = new SKPath();
        path.AddPoly(points, false);
        return path;
    }

    public static SKPath Line(float u1, float v1, float u2, float v2) => Lines(new(u1, v1), new(u2, v2));

    /// <summary>A soft closed line through all points.</summary>
    public static SKPath Smooth(params SKPoint[] points)
    {
        var path = new SKPath();
        var n = points.Length;
        path.MoveTo(points[0]);
        for (var i = 0; i < n; i++)
        {
            var (a, b, c, d) = (points[(i + n - 1) % n], points[i], points[(i + 1) % n], points[(i + 2) % n]);
            path.CubicTo(b.X + (c.X - a.X) / 6, b.Y + (c.Y - a.Y) / 6, c.X - (d.X - b.X) / 6, c.Y - (d.Y - b.Y) / 6, c.X, c.Y);
        }
        path.Close();
        return path;
    }

    /// <summary>The area that a thick line covers.</summary>
    public static SKPath Thick(SKPath line, float width)
    {
        using var pen = new SKPaint
        {
            Style = SKPaintStyle.Stroke, StrokeWidth = width, StrokeJoin = SKStrokeJoin.Round, StrokeCap = SKStrokeCap.Round,
        };
        return pen.GetFillPath(line);
    }
}
