namespace Tessaroon.Art;

/// <summary>One part of a figure: its picture with the joint at the origin, and where that joint sits on the parent.</summary>
public sealed record Part(Bone Bone, Bone? Parent, SKPoint Joint, SKPicture Picture)
{
    /// <summary>The room that a part may take around its joint.</summary>
    public static readonly SKRect Room = new(-200, -200, 200, 200);

    /// <summary>The box that the picture really fills, for packing it into a texture.</summary>
    public SKRect Bounds()
    {
        using var bitmap = new SKBitmap(new SKImageInfo((int)Room.Width, (int)Room.Height, SKColorType.Alpha8));
        using var canvas = new SKCanvas(bitmap);
        canvas.DrawPicture(Picture, -Room.Left, -Room.Top);
        var pixels = bitmap.GetPixelSpan();
        var (left, top, right, bottom) = (bitmap.Width, bitmap.Height, 0, 0);
        for (var y = 0; y < bitmap.Height; y++)
        {
            var row = pixels.Slice(y * bitmap.RowBytes, bitmap.Width);
            if (row.IndexOfAnyExcept((byte)0) is >= 0 and var first)
            {
                (left, right) = (Math.Min(left, first), Math.Max(right, row.LastIndexOfAnyExcept((byte)0) + 1));
                (top, bottom) = (Math.Min(top, y), y + 1);
            }
        }
        return new(left + Room.Left, top + Room.Top, right + Room.Left, bottom + Room.Top);
    }
}
