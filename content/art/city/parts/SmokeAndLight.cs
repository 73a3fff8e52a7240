/*
 * Paints soft effects straight on a Skia canvas. Glow works on any ink it is given, while Smoke
 * and Fog use site.Air.
 */
namespace Tessaroon.Art;

/// <summary>Light and smoke, which float above the outlines.</summary>
public static class SmokeAndLight
{
    public static void Glow(this Ink ink, SKPoint at, float radius, SKColor colour, byte strength)
    {
        // Fades in two stages, to 35 percent of the strength at 0.45 of the radius and to nothing
        // at the rim, so the circle shows no edge. A strength of 140 is about 49 there.
        using var shader = SKShader.CreateRadialGradient(at, radius,
            [colour.WithAlpha(strength), colour.WithAlpha((byte)(strength * 0.35f)), colour.WithAlpha(0)], [0, 0.45f, 1],
            SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        ink.Canvas.DrawCircle(at, radius, paint);
    }

    /// <summary>A plume of puffs that grow and thin out on their way up.</summary>
    public static void Smoke(this Site site, SKPoint from, float size = 1, SKColor? colour = null)
    {
        var puff = colour ?? Ink.WarmWhite;
        (float X, float Y, float R)[] puffs = [(25, -62, 15), (13, -47, 15), (15, -31, 12.5f), (4, -20, 10.5f), (3, -8, 7.5f)];
        using var plume = new SKPaint { Color = SKColors.Black.WithAlpha(225) };
        // The puffs are painted opaque into a layer, and Restore lays it down at alpha 225. The
        // plume is see-through as a whole, without darker spots where puffs overlap.
        site.Air.Canvas.SaveLayer(plume);
        // k shrinks a puff and shift moves it up and to the left, which leaves the shaded colour
        // showing at the lower right.
        SKPath Ball((float X, float Y, float R) p, float k, float shift) =>
            Flat.Round(from.X + (p.X - p.R * shift) * size, from.Y + (p.Y - p.R * shift) * size, p.R * k * size);
        // Each tone is finished for all puffs before the next begins, so they melt into one cloud
        // instead of showing a dark rim each.
        foreach (var p in puffs)
            site.Air.Fill(Ball(p, 1, 0), Ink.Shade(puff, 0.3f));
        foreach (var p in puffs)
            site.Air.Fill(Ball(p, 0.82f, 0.14f), puff);
        foreach (var p in puffs)
            site.Air.Fill(Ball(p, 0.5f, 0.34f), Ink.Light(puff, 0.6f));
        site.Air.Canvas.Restore();
    }

    /// <summary>A bank of fog without an edge.</summary>
    public static void Fog(this Site site, float width, SKColor colour)
    {
        using var veil = new SKPaint
        {
            IsAntialias = true, Color = colour.WithAlpha(150), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, width * 0.045f),
        };
        // Positions and radii are parts of width around the canvas origin. The three ovals overlap
        // and reach from -0.5 to 0.5 of the width before the blur softens them.
        foreach (var (x, y, r) in ((float, float, float)[])[(-0.3f, 0.02f, 0.2f), (0, -0.02f, 0.3f), (0.32f, 0.03f, 0.18f)])
            site.Air.Canvas.DrawOval(x * width, y * width, r * width, r * width * 0.32f, veil);
    }
}
