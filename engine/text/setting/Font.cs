using System.Collections.Concurrent;
using SkiaSharp;

namespace Tessaroon.Engine;

/// <summary>A typeface with the answers that are slow to get from it.</summary>
internal sealed class Font(SKTypeface typeface)
{
    private static readonly uint[] ColourTables = [0x43424454, 0x73626978, 0x434F4C52]; // CBDT, sbix, COLR

    private readonly ConcurrentDictionary<int, bool> characters = [];

    public SKTypeface Typeface { get; } = typeface;

    /// <summary>Its glyphs are small pictures, which take neither a colour nor an outline.</summary>
    public bool IsColoured { get; } = typeface.TryGetTableTags(out var tags) && tags.Intersect(ColourTables).Any();

    public bool Has(int character) => characters.GetOrAdd(character, static (character, typeface) =>
    {
        // A typeface asked directly shares one helper among all threads.
        using var font = new SKFont(typeface);
        return font.ContainsGlyph(character);
    }, Typeface);
}
