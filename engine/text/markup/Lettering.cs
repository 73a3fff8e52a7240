namespace Tessaroon.Engine;

/// <summary>How a stretch of characters is written. A colour that is null is the text's own, so one layout serves all colours.</summary>
internal readonly record struct Lettering(float Size, int Weight, float OutlineShare)
{
    public const float LargestSize = 512;

    public Colour? Colour { get; init; }
    public Colour? OutlineColour { get; init; }
    public bool Underlined { get; init; }
    public string? Link { get; init; }
    public string? Picture { get; init; }

    public float Outline => Size * OutlineShare;

    public static Lettering Of(TextStyle style) => new(Limit(style.Size), style.Weight, style.Outline / Limit(style.Size));

    public static float Limit(float size) => size >= 1 ? Math.Min(size, LargestSize) : 1;
}
