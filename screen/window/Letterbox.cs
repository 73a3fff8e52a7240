using System.Numerics;
using Microsoft.Xna.Framework.Graphics;
using Tessaroon.Engine;

namespace Tessaroon.Screen;

/// <summary>Where the game's screen lies in a window of any shape: as large as it fits, in the middle, between bars.</summary>
/// <param name="Width">Of the whole window, in real pixels.</param>
public readonly record struct Letterbox(int Width, int Height)
{
    public float PixelsPerUnit => Math.Min(Width / Display.Size.X, Height / Display.Size.Y);

    public Viewport Viewport
    {
        get
        {
            var size = Vector2.Max(Vector2.Round(Display.Size * PixelsPerUnit), Vector2.One);
            return new((Width - (int)size.X) / 2, (Height - (int)size.Y) / 2, (int)size.X, (int)size.Y);
        }
    }

    /// <summary>From pixels of the window, y down, to pixels of the game's screen, y up.</summary>
    public Vector2 ToScreen(Vector2 pixel) => new Vector2(pixel.X - Viewport.X, Viewport.Bounds.Bottom - pixel.Y) / PixelsPerUnit;

    public Vector2 ToWindow(Vector2 point) => new(Viewport.X + point.X * PixelsPerUnit, Viewport.Bounds.Bottom - point.Y * PixelsPerUnit);
}
