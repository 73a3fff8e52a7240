namespace Tessaroon.Engine;

/// <summary>One of the few ways in which the interface writes; the theme gives them their names.</summary>
public sealed record TextStyle
{
    public const int SemiBold = 600, Bold = 700;

    public static TextStyle Default { get; } = new();

    /// <summary>In canvas units.</summary>
    public float Size { get; init; } = 40;

    /// <summary>From 100, thin, over 400, regular, to 700, bold.</summary>
    public int Weight { get; init; } = Bold;

    public Colour Colour { get; init; } = Colour.White;

    /// <summary>The width of the stroke around the letters, half of which is seen. It grows and shrinks with the size.</summary>
    public float Outline { get; init; }

    public Colour OutlineColour { get; init; } = Colour.Parse("#2B1A30");
}
