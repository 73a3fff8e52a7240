namespace Tessaroon.Engine;

/// <summary>Characters of one font, lettering and direction, with their glyphs from left to right.</summary>
/// <param name="Level">Odd where they read from right to left; see <see cref="ReadingOrder"/>.</param>
internal sealed record GlyphStretch(int Start, int End, int Level, Font Font, Lettering Lettering, ArraySegment<Glyph> Glyphs)
{
    /// <summary>Blanks at the end of a line, which may hang over its side.</summary>
    public bool Hangs { get; init; }

    public float Width
    {
        get
        {
            var width = 0f;
            foreach (var glyph in Glyphs) width += glyph.Advance;
            return width;
        }
    }

    /// <summary>The part between two characters, which may be empty.</summary>
    public GlyphStretch Between(int start, int end)
    {
        if (start <= Start && end >= End) return this;
        var first = 0;
        while (first < Glyphs.Count && !IsWithin(Glyphs[first])) first++;
        var count = 0;
        while (first + count < Glyphs.Count && IsWithin(Glyphs[first + count])) count++;
        return this with { Start = Math.Max(start, Start), End = Math.Min(end, End), Glyphs = Glyphs.Slice(first, count) };

        bool IsWithin(Glyph glyph) => glyph.Character >= start && glyph.Character < end;
    }
}
