namespace Tessaroon.Engine;

/// <summary>A gradient over a rectangle, given by its corners.</summary>
public readonly record struct CornerColours(Colour TopLeft, Colour TopRight, Colour BottomLeft, Colour BottomRight);
