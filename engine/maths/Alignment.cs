namespace Tessaroon.Engine;

/// <summary>One of nine places in a rectangle, in reading order.</summary>
public enum Alignment
{
    TopLeft, Top, TopRight,
    Left, Centre, Right,
    BottomLeft, Bottom, BottomRight,
}
