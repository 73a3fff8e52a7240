namespace Tessaroon.Art;

/// <summary>Measures the box that a painting really fills, by painting it.</summary>
public static class Extent
{
    /// <summary>Null when it leaves the room empty.</summary>
    public static SKRectI? Of(SKRect room, Action<Pen> paint, byte leastAlpha = 1)
    {
        using var bitmap = new SKBitmap(new SKImageInfo((int)room.Width, (int)room.Height, SKColorType.Alpha8));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        canvas.Translate(-room.Left, -room.Top);
        paint(new(canvas));

        SKRectI? box = null;
        for (var y = 0; y < bitmap.Height; y++)
        {
            var row = bitmap.GetPixelSpan().Slice(y * bitmap.RowBytes, bitmap.Width);
            if (row.IndexOfAnyInRange(leastAlpha, byte.MaxValue) is not (>= 0 and var first)) continue;
            var last = row.LastIndexOfAnyInRange(leastAlpha, byte.MaxValue);
            var line = SKRectI.Create(first + (int)room.Left, y + (int)room.Top, last + 1 - first, 1);
            box = SKRectI.Union(box ?? line, line);
        }

        return box;
    }
}
