namespace Tessaroon.Art;

/// <summary>Shapes and features that titans share.</summary>
public static class TitanShapes
{
    /// <summary>The shape on the left as it stands, or mirrored to the right (side 1), so that both are lit from the same side.</summary>
    public static SKPath Side(int side, string data) => Side(side, Shapes.Svg(data));

    public static SKPath Side(int side, SKPath path)
    {
        if (side > 0) path.Transform(SKMatrix.CreateScale(-1, 1, 250, 0));
        return path;
    }

    /// <summary>An oval with tufts all around: fur, moss, feathers.</summary>
    public static SKPath Shaggy(float x, float y, float radiusX, float radiusY, int tufts, float length, float softness = 4)
    {
        var corners = Enumerable.Range(0, tufts * 2).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * (i + (i % 2 == 0 ? 0.45f : 0)) / (tufts * 2) - MathF.PI / 2);
            var grow = i % 2 == 0 ? length : 0;
            return new SKPoint(x + cos * (radiusX + grow), y + sin * (radiusY + grow));
        });
        return Shapes.Soft(softness, Shapes.Polygon([.. corners]));
    }

    /// <summary>An eye with a heavy lid; the slant of the lid is the mood.</summary>
    public static void Eye(Pen pen, float x, float y, float radius, SKColor iris, SKColor skin, float lid, float slant, bool isAsleep)
    {
        if (isAsleep)
        {
            Shut(pen, x, y, radius * 0.8f, skin);
            return;
        }

        pen.Fill(Shapes.Oval(x, y + radius * 0.15f, radius * 1.3f), Palette.Mix(skin, Palette.Dark, 0.5f));
        pen.Body(Shapes.Oval(x, y, radius), Palette.Light(SKColors.White, 0.3f), () =>
        {
            pen.Dot(x, y + radius * 0.2f, radius * 0.55f, iris);
            pen.Dot(x, y + radius * 0.2f, radius * 0.3f);
            pen.Dot(x - radius * 0.2f, y, radius * 0.16f, SKColors.White);
            pen.Place(x, y - radius + 2 * radius * lid, () =>
            {
                var cover = Shapes.Rect(-radius * 2, -radius * 3, radius * 4, radius * 3, 0);
                pen.Fill(cover, Palette.Shade(skin, 0.14f));
                pen.Line(cover, 7);
            }, degrees: slant);
        }, depth: 0);
    }

    /// <summary>Fast asleep.</summary>
    public static void Shut(Pen pen, float x, float y, float radius, SKColor skin)
    {
        pen.Fill(Shapes.Oval(x, y + radius * 0.1f, radius * 1.3f), Palette.Mix(skin, Palette.Dark, 0.5f));
        pen.Place(x, y, () => pen.Line("M-10 -1C-7 6 7 6 10 -1", 2.6f), radius / 10);
    }

    public static void Teeth(Pen pen, string data) => pen.Body(Shapes.Soft(4, data), Palette.WarmWhite, outline: 4, depth: 4);
}
