namespace Tessaroon.Engine;

/// <summary>Four colours that blend across each line of a text and multiply the colour of its letters.</summary>
public sealed record TextGradient(Colour TopLeft, Colour TopRight, Colour BottomLeft, Colour BottomRight)
{
    public static TextGradient Downwards(Colour top, Colour bottom) => new(top, top, bottom, bottom);

    /// <summary>Two colours, top and bottom, or one for each corner.</summary>
    /// <exception cref="FormatException">Any other number of colours, or a word that is none.</exception>
    public static TextGradient Parse(string text) =>
        Array.ConvertAll(text.Split(' ', StringSplitOptions.RemoveEmptyEntries), Colour.Parse) switch
        {
            [var top, var bottom] => Downwards(top, bottom),
            [var topLeft, var topRight, var bottomLeft, var bottomRight] => new(topLeft, topRight, bottomLeft, bottomRight),
            _ => throw new FormatException($"'{text}' should be two or four colours"),
        };
}
