namespace Tessaroon.Art;

/// <summary>
/// The pen of the people kit: shapes are path texts in the units of the picture, drawn in three tones with an outline.
/// </summary>
public sealed class PeoplePen(SKCanvas canvas, Person who)
{
    private readonly Ink ink = new(canvas);

    public SKCanvas Canvas => canvas;
    public Person Who => who;

    /// <summary>Stretches shapes, but not their outlines, so that one drawing suits every build.</summary>
    public SKMatrix Fit { get; set; } = SKMatrix.Identity;

    /// <summary>A path text with numbers put in, written the same in every language.</summary>
    public static string Path(FormattableString path) => FormattableString.Invariant(path);

    public SKPath Shape(string path)
    {
        var shape = SKPath.ParseSvgPathData(path) ?? throw new FormatException("Not a path: " + path);
        shape.Transform(Fit);
        return shape;
    }

    public SKPath Round(float x, float y, float rx, float ry)
    {
        var shape = new SKPath();
        shape.AddOval(new(x - rx, y - ry, x + rx, y + ry));
        shape.Transform(Fit);
        return shape;
    }

    public void Solid(string path, SKColor colour, float outline = 4.5f, float depth = 6) => Solid(Shape(path), colour, outline, depth);

    public void Oval(float x, float y, float rx, float ry, SKColor colour, float outline = 4.5f, float depth = 4) =>
        Solid(Round(x, y, rx, ry), colour, outline, depth);

    /// <summary>Base tone, a crescent of shade at the lower right, a thin one of light at the upper left, outline.</summary>
    public void Solid(SKPath shape, SKColor colour, float outline = 4.5f, float depth = 6)
    {
        Tones(shape, colour, depth);
        ink.Line(shape, outline);
    }

    public void Tones(SKPath shape, SKColor colour, float depth = 6)
    {
        ink.Fill(shape, colour);
        Inside(shape, () =>
        {
            ink.Fill(Outside(shape, -depth * 0.8f, -depth), Ink.Shade(colour, 0.24f));
            ink.Fill(Outside(shape, depth * 0.45f, depth * 0.55f), Ink.Light(colour, 0.34f));
        });
    }

    /// <summary>Round puffs that melt into one shape: curls, wool, fur, smoke.</summary>
    public void Puffs(SKColor colour, float outline, params (float X, float Y, float R)[] puffs)
    {
        var all = new SKPath();
        foreach (var (x, y, r) in puffs)
        {
            all = all.Op(Round(x, y, r, r), SKPathOp.Union);
        }
        Solid(all, colour, outline);
    }

    public void Flat(string path, SKColor colour) => ink.Fill(Shape(path), colour);
    public void Dot(float x, float y, float rx, float ry, SKColor colour) => ink.Fill(Round(x, y, rx, ry), colour);
    public void Line(string path, float width = 3, SKColor? colour = null) => ink.Line(Shape(path), width, colour);
    public void Line(SKPath path, float width = 3, SKColor? colour = null) => ink.Line(path, width, colour);

    /// <summary>A line with an outline of its own: straps, strings, handles.</summary>
    public void Rod(string path, float width, SKColor colour)
    {
        var shape = Shape(path);
        ink.Line(shape, width + 7);
        ink.Line(shape, width, colour);
    }

    /// <summary>Light that fades out: lamps, flames, magic.</summary>
    public void Glow(float x, float y, float radius, SKColor colour)
    {
        using var shader = SKShader.CreateRadialGradient(new(x, y), radius, [colour.WithAlpha(190), colour.WithAlpha(0)], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        canvas.DrawCircle(x, y, radius, paint);
    }

    public void Inside(SKPath shape, Action draw)
    {
        canvas.Save();
        canvas.ClipPath(shape, SKClipOperation.Intersect, true);
        draw();
        canvas.Restore();
    }

    public void At(float x, float y, float turn, float size, Action draw)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees(turn);
        canvas.Scale(size);
        draw();
        canvas.Restore();
    }

    private static SKPath Outside(SKPath shape, float dx, float dy)
    {
        var moved = new SKPath(shape) { FillType = SKPathFillType.InverseWinding };
        moved.Offset(dx, dy);
        return moved;
    }
}
