namespace Tessaroon.Art;

public partial class Pen
{
    /// <summary>Draws with the given point as origin, scaled and turned around it.</summary>
    public void Place(float x, float y, Action draw, float scale = 1, float degrees = 0)
    {
        Canvas.Save();
        Canvas.Translate(x, y);
        Canvas.RotateDegrees(degrees);
        Canvas.Scale(scale);
        draw();
        Canvas.Restore();
    }

    public void Place(SKPoint at, Action draw, float scale = 1) => Place(at.X, at.Y, draw, scale);

    /// <summary>Draws once to the right of x and once mirrored to the left.</summary>
    public void Twice(float x, Action draw)
    {
        Place(x, 0, draw);
        Place(x, 0, () =>
        {
            Canvas.Scale(-1, 1);
            draw();
        });
    }

    /// <summary>What is drawn stays within the shape.</summary>
    public void Inside(SKPath shape, Action draw)
    {
        Canvas.Save();
        Canvas.ClipPath(shape, antialias: true);
        draw();
        Canvas.Restore();
    }

    /// <summary>What is drawn shows through as a whole, not shape by shape.</summary>
    /// <param name="strength">From 0 to 1.</param>
    public void Faded(float strength, Action draw)
    {
        using var paint = new SKPaint { Color = SKColors.White.WithAlpha((byte)(Math.Clamp(strength, 0, 1) * 255)) };
        Canvas.SaveLayer(paint);
        draw();
        Canvas.Restore();
    }

    /// <summary>What is drawn keeps the given alpha up to a share of the radius, and is gone at the radius.</summary>
    public void FadingOut(float x, float y, float radius, float share, Action draw, byte alpha = 255)
    {
        using var fading = Radial(new(x, y), radius, SKColors.White, 255, share, alpha);
        using var paint = new SKPaint { Shader = fading, BlendMode = SKBlendMode.DstIn };
        Canvas.SaveLayer();
        draw();
        Canvas.DrawPaint(paint);
        Canvas.Restore();
    }
}
