namespace Tessaroon.Engine;

/// <summary>A corner of a triangle for a <see cref="Brush"/>.</summary>
/// <param name="Uv">Shares of the picture: (0, 0) is its lower left corner, (1, 1) its upper right.</param>
public readonly record struct BrushPoint(Vector2 Position, Vector2 Uv, Colour Colour)
{
    public BrushPoint(Vector2 position, Vector2 uv) : this(position, uv, Colour.White) { }
}
