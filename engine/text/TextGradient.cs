namespace Tessaroon.Engine;

/// <summary>Four colours that blend across each line of a text and multiply the colour of its letters.</summary>
public sealed record TextGradient(Colour TopLeft, Colour TopRight, Colour BottomLeft, Colour BottomRight)
{
    public static TextGradient Downwards(Colour top, Colour bottom) => new(top, top, bottom, bottom);
}
