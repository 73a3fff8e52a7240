namespace Tessaroon.Engine;

/// <summary>One line of a layout: its shown characters, without the break that ends it, and its place, with y downwards.</summary>
/// <param name="Size">That of its largest letters.</param>
internal readonly record struct TextLine(int Start, int End, float Left, float Width, float Top, float Size)
{
    /// <summary>Whether its paragraph reads from right to left.</summary>
    public bool IsRightToLeft { get; init; }

    public float Baseline => Top + Size * Fonts.Ascent;
    public float Bottom => Top + Size * Fonts.LineHeight;
}
