namespace Tessaroon.Engine;

/// <summary>While enabled, draws the outline of the graphic on its object in one flat colour behind it.</summary>
public sealed class Shadow : Component, IDrawScope
{
    public Colour Colour { get; set; } = Colour.Black.WithAlpha(0.5f);
    public Vector2 Offset { get; set; } = new(0, -4);
}
