namespace Tessaroon.Art;

/// <summary>Soft light and shade over a finished surface.</summary>
public static class Washes
{
    /// <summary>A colour that fades from one height to another: dirt at the foot, shadow under a roof.</summary>
    public static void Wash(this Surface side, float strongAt, float goneAt, SKColor colour)
    {
        var from = side.At(0, strongAt);
        var to = side.At(0, goneAt);
        var along = side.At(side.Width, 0) - side.At(0, 0);
        var slip = ((to.X - from.X) * along.X + (to.Y - from.Y) * along.Y) / (along.X * along.X + along.Y * along.Y);
        Paint(side, from, new(to.X - slip * along.X, to.Y - slip * along.Y), [colour, colour.WithAlpha(0)], [0, 1]);
    }

    /// <summary>Makes a round body round: light on its left, shade on its right.</summary>
    public static void Across(this Surface side) =>
        Paint(side, new(side.At(0, 0).X, 0), new(side.At(side.Width, 0).X, 0),
            [Palette.Plum.WithAlpha(40), Palette.WarmWhite.WithAlpha(90), Palette.Plum.WithAlpha(0), Palette.Plum.WithAlpha(120)],
            [0, 0.22f, 0.48f, 1]);

    private static void Paint(Surface side, SKPoint from, SKPoint to, SKColor[] colours, float[] stops) =>
        side.Pen.Fill(side.Map(side.Sheet()), SKShader.CreateLinearGradient(from, to, colours, stops, SKShaderTileMode.Clamp));
}
