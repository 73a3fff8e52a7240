using SkiaSharp;
using Tessaroon.Art;

namespace Tessaroon.Builder;

/// <summary>All pictures of a set side by side with their names, to look at.</summary>
public static class Sheet
{
    private const int UsualWidth = 1800, Gap = 16, Caption = 26, Narrowest = 130;

    public static byte[] Of(DrawingSet set, RenderCache cache)
    {
        var pictures = Pictures.Render(set, cache);
        var width = Math.Max(UsualWidth, set.Drawings.Max(drawing => drawing.Width) + 2 * Gap);
        var places = Places(set.Drawings, width).ToArray();
        using var surface = SKSurface.Create(new SKImageInfo(width, (int)places.Max(place => place.Bottom) + Caption + Gap));
        var smooth = new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Nearest);
        using var lighter = new SKPaint { Color = SKColors.White.WithAlpha(40) };
        using var white = new SKPaint { Color = SKColors.White, IsAntialias = true };
        using var font = new SKFont(SKTypeface.Default, 15);
        surface.Canvas.Clear(new SKColor(0x77, 0x80, 0x96));
        foreach (var ((info, encoded), place) in pictures.Zip(places))
        {
            using var image = SKImage.FromEncodedData(encoded);
            surface.Canvas.DrawRect(place, lighter);
            surface.Canvas.DrawImage(image, place, smooth);
            surface.Canvas.DrawText(info.Name, place.Left, place.Bottom + font.Size + 2, SKTextAlign.Left, font, white);
        }

        using var sheet = surface.Snapshot();
        using var png = sheet.Encode();
        return png.ToArray();
    }

    private static IEnumerable<SKRect> Places(IEnumerable<Drawing> drawings, int width)
    {
        var x = Gap;
        var y = Gap;
        var bottom = 0;
        foreach (var drawing in drawings)
        {
            var room = Math.Max(drawing.Width, Narrowest) + Gap;
            if (x + room > width)
            {
                x = Gap;
                y = bottom + Caption + Gap;
            }
            yield return SKRect.Create(x, y, drawing.Width, drawing.Height);
            x += room;
            bottom = Math.Max(bottom, y + drawing.Height);
        }
    }
}
