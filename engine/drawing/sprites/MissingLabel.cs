/*
 * Draws a name in white on a dark, magenta-rimmed box, one line for each part between slashes.
 */
using SkiaSharp;

namespace Tessaroon.Engine;

/// <summary>The box with a name in it that stands for a missing picture while developing.</summary>
internal static class MissingLabel
{
    public const int Side = 192;

    private const int Margin = 10;

    public static PaddedPixels Draw(string name)
    {
        using var bitmap = new SKBitmap(PictureCodec.Format(Side, Side));
        using var canvas = new SKCanvas(bitmap);
        using var paint = new SKPaint { Color = new(0x40, 0x00, 0x40), IsAntialias = true };
        using var font = new SKFont(SKTypeface.Default, 30);
        canvas.Clear(SKColors.Magenta);
        canvas.DrawRect(4, 4, Side - 8, Side - 8, paint);

        paint.Color = SKColors.White;
        var lines = name.Split('/');
        // The widest line can only shrink the font: 344 pixels give 172 / 344, so 30 becomes 15.
        font.Size *= Math.Min((Side - 2 * Margin) / Math.Max(lines.Max(line => font.MeasureText(line)), 1), 1);
        // Two lines have their baselines 0.2 spacings above and 0.8 below the middle, which
        // centres the block.
        for (var i = 0; i < lines.Length; i++)
            canvas.DrawText(lines[i], Side / 2f, Side / 2f + (i + 0.8f - lines.Length / 2f) * font.Spacing, SKTextAlign.Center, font, paint);
        // This copies the pixels before the bitmap is disposed.
        return new(Side, Side, bitmap.GetPixelSpan());
    }
}
