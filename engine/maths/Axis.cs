namespace Tessaroon.Engine;

/// <summary>One of the two directions; the values index a <see cref="Vector2"/>.</summary>
public enum Axis
{
    Horizontal,
    Vertical,
}
