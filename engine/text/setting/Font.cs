using System.Collections.Concurrent;
using HarfBuzzSharp;
using SkiaSharp;
using SkiaSharp.HarfBuzz;

namespace Tessaroon.Engine;

/// <summary>A typeface with the answers that are slow to get from it.</summary>
/// <param name="language">
/// Chooses among the forms that the typeface has for a character. A Chinese system, for example, gives its own typeface when a Japanese one is
/// wanted, but that one has both forms.
/// </param>
internal sealed class Font(SKTypeface typeface, string language = "en")
{
    private static readonly uint[] ColourTables = [0x43424454, 0x73626978, 0x434F4C52]; // CBDT, sbix, COLR

    [ThreadStatic] private static HarfBuzzSharp.Buffer? buffer;

    private readonly ConcurrentDictionary<int, bool> characters = [];
    private readonly Language forms = new(language);
    private readonly Lazy<HarfBuzzSharp.Font> shaper = new(() => OpenShaper(typeface));

    public SKTypeface Typeface { get; } = typeface;

    /// <summary>Its glyphs are small pictures, which take neither a colour nor an outline.</summary>
    public bool IsColoured { get; } = typeface.TryGetTableTags(out var tags) && tags.Intersect(ColourTables).Any();

    public bool Has(int character) => characters.GetOrAdd(character, static (character, typeface) =>
    {
        // A typeface asked directly shares one helper among all threads.
        using var font = new SKFont(typeface);
        return font.ContainsGlyph(character);
    }, Typeface);

    /// <summary>The glyphs for a part of a text, from left to right. The characters around it decide how Arabic letters join.</summary>
    public Glyph[] Shape(string text, int start, int end, float size, bool isRightToLeft)
    {
        buffer ??= new();
        buffer.ClearContents();
        buffer.AddUtf16(text, start, end - start);
        buffer.Direction = isRightToLeft ? Direction.RightToLeft : Direction.LeftToRight;
        buffer.Language = forms;
        buffer.GuessSegmentProperties();
        shaper.Value.Shape(buffer);

        shaper.Value.GetScale(out var unitsPerSize, out _);
        var unit = size / unitsPerSize;
        var infos = buffer.GetGlyphInfoSpan();
        var places = buffer.GetGlyphPositionSpan();
        var glyphs = new Glyph[infos.Length];
        for (var i = 0; i < glyphs.Length; i++)
        {
            var offset = new SKPoint(places[i].XOffset * unit, -places[i].YOffset * unit);
            glyphs[i] = new((ushort)infos[i].Codepoint, (int)infos[i].Cluster, places[i].XAdvance * unit, offset);
        }
        return glyphs;
    }

    private static HarfBuzzSharp.Font OpenShaper(SKTypeface typeface)
    {
        using var file = typeface.OpenStream(out var index).ToHarfBuzzBlob();
        using var face = new Face(file, index);
        return new(face);
    }
}
