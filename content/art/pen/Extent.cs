using System.Runtime.InteropServices;

namespace Tessaroon.Art;

/// <summary>Measures the box that a painting really fills, by painting it.</summary>
public static class Extent
{
    /// <summary>Null when it leaves the room empty.</summary>
    public static SKRectI? Of(SKRect room, Action<Pen> paint, byte leastAlpha = 1)
    {
        using var bitmap = new SKBitmap(new SKImageInfo((int)room.Width, (int)room.Height));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        canvas.Translate(-room.Left, -room.Top);
        paint(new(canvas));

        // The alpha is the highest byte of a pixel, whatever its colours.
        var least = (uint)leastAlpha << 24;
        SKRectI? box = null;
        for (var y = 0; y < bitmap.Height; y++)
        {
            var row = MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan().Slice(y * bitmap.RowBytes, bitmap.RowBytes));
            if (row.IndexOfAnyInRange(least, uint.MaxValue) is not (>= 0 and var first)) continue;
            var last = row.LastIndexOfAnyInRange(least, uint.MaxValue);
            var line = SKRectI.Create(first + (int)room.Left, y + (int)room.Top, last + 1 - first, 1);
            box = SKRectI.Union(box ?? line, line);
        }

        return box;
    }
}
