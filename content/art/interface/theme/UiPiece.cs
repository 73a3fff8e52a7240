using System.Runtime.CompilerServices;

namespace Tessaroon.Art;

/// <summary>A theme picture that stretches by nine-slice: its margins keep their size, the middle grows.</summary>
public sealed class UiPiece(int width, int height, SKRectI margins, Action<UiPen> draw, [CallerMemberName] string name = "")
{
    /// <summary>Pictures are kept at twice the size of the canvas, so that they stay sharp on large screens.</summary>
    private const int Density = 2;

    private SKImage? image;

    public UiPiece(int width, int height, int margin, Action<UiPen> draw, [CallerMemberName] string name = "")
        : this(width, height, new SKRectI(margin, margin, margin, margin), draw, name) { }

    public string Name => name;
    public SKSizeI Size => new(width, height);
    public SKRectI Margins => margins;

    public void Draw(SKCanvas canvas, SKRect place)
    {
        image ??= Render();
        canvas.Save();
        canvas.Scale(1f / Density);
        var middle = new SKRectI(margins.Left, margins.Top, width - margins.Right, height - margins.Bottom);
        canvas.DrawImageNinePatch(image, Scaled(middle), Scaled(place));
        canvas.Restore();
    }

    private SKImage Render()
    {
        using var surface = SKSurface.Create(new SKImageInfo(width * Density, height * Density));
        surface.Canvas.Scale(Density);
        draw(new UiPen(surface.Canvas));
        return surface.Snapshot();
    }

    private static SKRectI Scaled(SKRectI box) => new(box.Left * Density, box.Top * Density, box.Right * Density, box.Bottom * Density);
    private static SKRect Scaled(SKRect box) => new(box.Left * Density, box.Top * Density, box.Right * Density, box.Bottom * Density);
}
