namespace Tessaroon.Art;

public partial class Pen
{
    /// <summary>The one soft highlight of a picture.</summary>
    public void Shine(float x, float y, float radiusX, float radiusY, float degrees = -35) =>
        Fill(Shapes.Oval(x, y, radiusX, radiusY).Turn(degrees, x, y), SKColors.White.WithAlpha(200));

    /// <summary>A four-pointed glint.</summary>
    public void Twinkle(float x, float y, float size, SKColor? colour = null) => Place(x, y, () =>
        Fill("M0 -10C1.5 -3 3 -1.5 10 0C3 1.5 1.5 3 0 10C-1.5 3 -3 1.5 -10 0C-3 -1.5 -1.5 -3 0 -10Z", colour ?? SKColors.White), size / 10);

    /// <summary>Broad light that fades out, as around treasures.</summary>
    /// <param name="fullness">How much of the strength is left a little before half the radius.</param>
    public void Glow(float x, float y, float radius, SKColor colour, byte strength = 200, float fullness = 0.55f) =>
        Fill(Shapes.Oval(x, y, radius), Radial(new(x, y), radius, colour, strength, 0.45f, (byte)(strength * fullness)));

    /// <summary>The closer light of lamps, windows and the sun.</summary>
    public void Gleam(SKPoint at, float radius, SKColor colour, byte strength) => Glow(at.X, at.Y, radius, colour, strength, 0.35f);

    /// <summary>Broad rays around a point, as behind everything that deserves a stage.</summary>
    public void Rays(float x, float y, float radius, int count, SKColor colour, float turn = 0)
    {
        var half = radius * MathF.Tan(MathF.PI / count / 2);
        var ray = Shapes.Polygon(new(0, 0), new(-half, -radius), new(half, -radius));
        for (var i = 0; i < count; i++) Place(x, y, () => Fill(ray, colour), degrees: turn + 360f * i / count);
    }

    /// <summary>Fills all that is not clipped with a colour and lighter rays from a point.</summary>
    public void Sunburst(float x, float y, SKColor colour)
    {
        Canvas.DrawColor(colour, SKBlendMode.SrcOver);
        Rays(x, y, 1400, 12, Palette.Light(colour, 0.2f), 15.5f);
    }

    /// <summary>The contact shadow.</summary>
    public void Ground(float x, float y, float radiusX, float radiusY) =>
        Fill(Shapes.Oval(x, y, radiusX, radiusY), Palette.Plum.WithAlpha(64));

    public void SoftShadow(SKPath path, float blur, byte alpha = 64) => FillSoft(path, Palette.Plum.WithAlpha(alpha), blur);

    private static SKShader Radial(SKPoint middle, float radius, SKColor colour, byte inMiddle, float share, byte atShare) =>
        SKShader.CreateRadialGradient(
            middle, radius, [colour.WithAlpha(inMiddle), colour.WithAlpha(atShare), colour.WithAlpha(0)],
            [0, share, 1], SKShaderTileMode.Clamp);
}
