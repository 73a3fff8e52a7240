using SkiaSharp;

namespace Tessaroon.Engine;

/// <summary>The pixels of a layout that get a picture: all of a usual text, and of a very long one those around the screen.</summary>
/// <param name="Centre">The middle of the screen in the space of the text's rectangle.</param>
/// <param name="Screen">In real pixels.</param>
internal readonly record struct TextWindow(Rect Rect, Alignment Alignment, Vector2 Centre, Vector2 Screen)
{
    private const int LargestWhole = 1536, Step = 512, LargestReach = 2048;

    public static bool IsWhole(TextLayout layout, float density) => Math.Max(layout.Size.X, layout.Size.Y) * density <= LargestWhole;

    /// <summary>The upper left corner of a layout that is aligned in a rectangle.</summary>
    public static Vector2 CornerOf(TextLayout layout, Rect rect, Alignment alignment) =>
        rect.Min + (rect.Size - layout.Size) * alignment.ToShares() + new Vector2(0, layout.Size.Y);

    public SKRectI Over(TextLayout layout, float density)
    {
        var centre = (Centre - CornerOf(layout, Rect, Alignment)) * density;
        var (left, right) = Along(layout.Size.X * density, centre.X, Screen.X);
        var (top, bottom) = Along(layout.Size.Y * density, -centre.Y, Screen.Y);
        return new(left, top, right, bottom);
    }

    private static (int From, int To) Along(float length, float centre, float screen)
    {
        if (length <= LargestWhole) return (-LargestReach, LargestWhole + LargestReach);
        var middle = (int)Math.Clamp(MathF.Round(centre / Step) * Step, -1e9f, 1e9f);
        var reach = Math.Min((int)screen / 2 + Step, LargestReach);
        return (middle - reach, middle + reach);
    }
}
