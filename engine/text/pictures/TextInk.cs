namespace Tessaroon.Engine;

/// <summary>Everything beside the layout that decides the pixels of a text. Its alpha is not among it: fading costs nothing.</summary>
/// <param name="Density">Pixels to one unit of the text's own space.</param>
/// <param name="Visible">How many of the shown characters are drawn.</param>
internal readonly record struct TextInk(Colour Colour, Colour OutlineColour, TextGradient? Gradient, float Density, int Visible);
