namespace Tessaroon.Art;

/// <summary>Shapes and features that titans share.</summary>
public static class TitanShapes
{
    /// <summary>The shape on the left as it stands, or mirrored to the right (side 1), so that both are lit from the same side.</summary>
    public static SKPath Side(int side, string data) => Side(side, UiShape.Svg(data));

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
        return UiShape.Soft(softness, Ink.Polygon([.. corners]));
    }

    /// <summary>Round puffs that melt into one shape.</summary>
    public static SKPath Puffs(params (float X, float Y, float Radius)[] puffs) =>
        puffs.Select(puff => UiShape.Oval(puff.X, puff.Y, puff.Radius)).Aggregate((all, next) => all.And(next));

    /// <summary>An eye with a heavy lid; the slant of the lid is the mood.</summary>
    public static void Eye(UiPen pen, float x, float y, float radius, SKColor iris, SKColor skin, float lid, float slant)
    {
        pen.Ink.Fill(UiShape.Oval(x, y + radius * 0.15f, radius * 1.3f), Ink.Mix(skin, UiColour.Dark, 0.5f));
        pen.Body(UiShape.Oval(x, y, radius), Ink.Light(SKColors.White, 0.3f), () =>
        {
            pen.Dot(x, y + radius * 0.2f, radius * 0.55f, iris);
            pen.Dot(x, y + radius * 0.2f, radius * 0.3f);
            pen.Dot(x - radius * 0.2f, y, radius * 0.16f, SKColors.White);
            pen.Place(x, y - radius + 2 * radius * lid, () =>
            {
                var cover = UiShape.Round(-radius * 2, -radius * 3, radius * 4, radius * 3, 0);
                pen.Ink.Fill(cover, Ink.Shade(skin, 0.14f));
                pen.Ink.Line(cover, 7);
            }, degrees: slant);
        }, depth: 0);
    }

    /// <summary>Fast asleep.</summary>
    public static void Shut(UiPen pen, float x, float y, float radius, SKColor skin)
    {
        pen.Ink.Fill(UiShape.Oval(x, y + radius * 0.1f, radius * 1.3f), Ink.Mix(skin, UiColour.Dark, 0.5f));
        pen.Place(x, y, () => pen.Stroke("M-10 -1C-7 6 7 6 10 -1", 2.6f), radius / 10);
    }

    public static void Teeth(UiPen pen, string data) => pen.Body(UiShape.Soft(4, data), SKColor.Parse("#FFF3D6"), outline: 4, depth: 4);
}
