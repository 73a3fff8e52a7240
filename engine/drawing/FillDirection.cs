namespace Tessaroon.Engine;

/// <summary>The way in which an image appears as its fill amount grows.</summary>
public enum FillDirection
{
    FromLeft,
    FromRight,
    FromBottom,
    FromTop,
    Clockwise,
    Anticlockwise,
}
