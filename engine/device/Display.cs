namespace Tessaroon.Engine;

/// <summary>The phone that the game sees, whatever the real window measures. One of its pixels is one canvas unit.</summary>
public static class Display
{
    public const float Dpi = 400;

    private const float Widest = 3 / 4f, Tallest = 1 / 2.2f;

    /// <summary>
    /// 1080 wide and as high as the window's shape gives, up to 1:2.2. A shape wider than the design, up to 3:4,
    /// keeps the height of 1920 and grows sideways instead, so that no window is ever cut off.
    /// </summary>
    public static Vector2 Size { get; private set; } = new(Units.DesignWidth, Units.DesignHeight);

    public static int Width => (int)Size.X;
    public static int Height => (int)Size.Y;

    /// <summary>Real pixels of the window to one canvas unit: what pictures and texts are made sharp for.</summary>
    public static float PixelsPerUnit { get; set; } = 1;

    public static Vector2 ScreenToCanvas(Vector2 point) => point - Size / 2;

    public static Vector2 CanvasToScreen(Vector2 point) => point + Size / 2;

    public static Vector2 ScreenToWorld(Vector2 point) => ScreenToCanvas(point) / Units.PerWorldUnit;

    public static Vector2 WorldToScreen(Vector2 point) => CanvasToScreen(point * Units.PerWorldUnit);

    internal static void Reset(Vector2 shape)
    {
        var ratio = Math.Clamp(shape.X / shape.Y, Tallest, Widest);
        var design = new Vector2(Units.DesignWidth, Units.DesignHeight);
        Size = Vector2.Round(Vector2.Max(design, new(design.Y * ratio, design.X / ratio)));
        PixelsPerUnit = 1;
    }
}
