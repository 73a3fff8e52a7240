namespace Tessaroon.Engine;

/// <summary>One of the four corners of a rectangle.</summary>
public enum Corner
{
    TopLeft,
    TopRight,
    BottomLeft,
    BottomRight,
}
