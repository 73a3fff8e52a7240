namespace Tessaroon.Art;

/// <summary>What lies behind everything: graded skies, suns, hills without an outline.</summary>
public static class Backdrops
{
    /// <summary>A fade from the top of a box to its bottom, the colours evenly spread.</summary>
    public static void Fade(this Pen pen, SKRect box, params SKColor[] colours)
    {
        using var shader = SKShader.CreateLinearGradient(
            new(box.Left, box.Top), new(box.Left, box.Bottom), colours, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        pen.Canvas.DrawRect(box, paint);
    }

    /// <summary>Broad soft beams around a point.</summary>
    public static void Beams(this Pen pen, SKPoint from, float reach, SKColor colour, int count = 14)
    {
        using var shader = SKShader.CreateRadialGradient(from, reach, [colour, colour.WithAlpha(0)], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        for (var i = 0; i < count; i++)
        {
            var angle = MathF.Tau * (i + 0.3f) / count;
            var half = MathF.PI / count * (i % 2 == 0 ? 0.55f : 0.35f);
            SKPoint Far(float turn) => new(from.X + reach * MathF.Cos(angle + turn), from.Y + reach * MathF.Sin(angle + turn));
            using var beam = Shapes.Polygon(from, Far(-half), Far(half));
            pen.Canvas.DrawPath(beam, paint);
        }
    }

    /// <summary>Rolling land: given the heights of its ridge from left to right, filled down to the bottom.</summary>
    public static SKPath Ridge(float left, float right, float bottom, params float[] heights) => Shapes.Drawn(path =>
    {
        var step = (right - left) / (heights.Length - 1);
        path.MoveTo(left, heights[0]);
        for (var i = 1; i < heights.Length; i++)
        {
            var x = left + step * i;
            var before = heights[i - 1];
            var here = heights[i];
            path.CubicTo(x - step / 2, before, x - step / 2, here, x, here);
        }
        path.LineTo(right, bottom);
        path.LineTo(left, bottom);
        path.Close();
    });

    /// <summary>A ridge that fades towards its foot, as distant land does.</summary>
    public static void Distant(this Pen pen, SKPath ridge, SKColor top, SKColor foot, float depth)
    {
        var high = ridge.Bounds.Top;
        pen.Fill(ridge, SKShader.CreateLinearGradient(new(0, high), new(0, high + depth), [top, foot], SKShaderTileMode.Clamp));
    }
}
