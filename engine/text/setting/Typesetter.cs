using System.Collections.Concurrent;
using System.Globalization;
using SkiaSharp;

namespace Tessaroon.Engine;

/// <summary>Lays texts out, paragraph by paragraph, and remembers the layouts asked for last. Any thread may ask.</summary>
internal sealed class Typesetter
{
    /// <summary>A layout counts as its characters and some more for being there.</summary>
    private const int CharactersInGeneration = 100_000, CharactersOfEmptyLayout = 32;

    /// <summary>Breaking a paragraph into lines takes the square of its length, so one that has no end is given some.</summary>
    private const int LongestParagraph = 4000;

    private const float Centre = 0.5f;

    private const string Ellipsis = "\u2026";

    private static ConcurrentDictionary<TextOrder, TextLayout> recent = [], older = [];
    private static int recentCharacters;

    private readonly List<TextLine> lines = [];
    private readonly List<GlyphRun> runs = [];
    private readonly List<GlyphStretch> parts = [];
    private readonly (float Lead, float Trail)[] edges;

    private readonly TextOrder order;
    private readonly MarkedText text;

    /// <summary>The shown characters, with blanks in place of control characters.</summary>
    private readonly string characters;

    private float top;

    private Typesetter(TextOrder order)
    {
        this.order = order;
        text = MarkupReader.Read(order.Source, order.ReadsTags, new(order.Size, order.Weight, order.OutlineShare), order.Styles);
        characters = WithoutControls(text.Shown);
        edges = new (float, float)[characters.Length];
    }

    public static TextLayout Lay(TextOrder order)
    {
        if (recent.TryGetValue(order, out var layout)) return layout;
        if (!older.TryGetValue(order, out layout)) layout = new Typesetter(order).Set();
        if (Interlocked.Add(ref recentCharacters, order.Source.Length + CharactersOfEmptyLayout) > CharactersInGeneration)
        {
            recentCharacters = 0;
            older = recent;
            recent = [];
        }
        return recent.GetOrAdd(order, layout);
    }

    private static string WithoutControls(string shown) => !shown.AsSpan().ContainsAnyExceptInRange(' ', '~') ? shown
        : string.Create(shown.Length, shown, static (plain, shown) =>
        {
            for (var i = 0; i < plain.Length; i++)
                plain[i] = char.IsControl(shown[i]) || shown[i] is '\u2028' or '\u2029' ? ' ' : shown[i];
        });

    private TextLayout Set()
    {
        var shown = text.Shown;
        var endOfInk = LineBreaks.EndOfInk(characters, 0, characters.Length);
        for (var start = 0; start <= shown.Length && (order.CutAfter == 0 || lines.Count < order.CutAfter);)
        {
            var (end, next) = ParagraphFrom(start);
            SetParagraph(start, end, isLast: next >= endOfInk);
            if (next > end) top += order.ParagraphSpacing / 100 * order.Size * order.Scale;
            start = next;
        }

        var width = lines.Max(line => line.Width);
        TextLine[] placed = [.. lines.Select(line => line with { Left = (width - line.Width) * SideOf(line) })];
        return new(order, text, placed, [.. runs], edges, new(width, placed[^1].Bottom));
    }

    /// <summary>Lines that begin at the left do so at the right when that is where they are read from.</summary>
    private float SideOf(TextLine line) => line.IsRightToLeft && order.Side == 0 ? 1 : order.Side;

    private (int End, int Next) ParagraphFrom(int start)
    {
        var rest = text.Shown.AsSpan(start, Math.Min(text.Shown.Length - start, LongestParagraph));
        if (rest.IndexOf('\n') is >= 0 and var length) return (start + length, start + length + 1);
        if (start + rest.Length == text.Shown.Length) return (text.Shown.Length, text.Shown.Length + 1);

        // Too long for one piece: it breaks behind a space, or else between two characters.
        var end = start + rest.Length;
        if (rest.LastIndexOf(' ') is > 0 and var space) end = start + space + 1;
        else if (char.IsHighSurrogate(rest[^1])) end--;
        return (end, end);
    }

    /// <param name="isLast">Whether nothing but blanks follows it, so that a cut behind it needs no ellipsis.</param>
    private void SetParagraph(int start, int end, bool isLast)
    {
        // An empty line has no glyphs, unless the text is cut there: then it holds the ellipsis.
        if (start == end && (isLast || lines.Count + 1 != order.CutAfter))
        {
            AddLine(start, start, 0, LetteringAt(start).Size);
            return;
        }

        var paragraph = new Paragraph(characters, start, end, LetteringsOf(start, end), order);
        do
        {
            var next = paragraph.NextLine(start, order.Width);
            if (order.Side == Centre) next = paragraph.NextLineInCompany(start, next, order.Width);
            if (lines.Count + 1 == order.CutAfter && !(isLast && next == end))
            {
                SetCutLine(paragraph, start);
                return;
            }

            // Blanks at the end of a line hang over its side. At the end of a paragraph, where a caret moves with them, they count as far as
            // there is room.
            var inked = LineBreaks.EndOfInk(characters, start, next);
            parts.AddRange(paragraph.Between(start, inked));
            if (inked < next) parts.AddRange(paragraph.Between(inked, next).Select(part => part with { Level = paragraph.Level, Hangs = true }));
            var room = next == end ? order.Width - paragraph.WidthOf(start, inked) : 0;
            SetLine(start, next, paragraph.Level, Math.Clamp(room, 0, paragraph.WidthOf(inked, next)));
            start = next;
        } while (start < end);
    }

    /// <summary>The last line of a text that goes on: as much as leaves room for the ellipsis, which looks like the letters before it.</summary>
    private void SetCutLine(Paragraph paragraph, int start)
    {
        var lettering = LetteringAt(Math.Max(paragraph.LastWithin(start, order.Width) - 1, start)) with { Picture = null };
        var font = Fonts.Own(lettering.Weight);
        var ellipsis = font.Shape(Ellipsis, 0, Ellipsis.Length, lettering.Size, isRightToLeft: false);
        var end = paragraph.LastWithin(start, order.Width - ellipsis.Sum(glyph => glyph.Advance));
        parts.AddRange(paragraph.Between(start, end));
        parts.Add(new(end, end, paragraph.LevelOfCut(end), font, lettering, Array.ConvertAll(ellipsis, glyph => glyph with { Character = end })));
        SetLine(start, end, paragraph.Level);
    }

    private IEnumerable<(int End, Lettering Lettering)> LetteringsOf(int start, int end)
    {
        while (start < end)
        {
            var lettering = LetteringAt(start);
            start = Math.Min(text.Stretches[text.StretchAt(start)].End, end);
            yield return (start, lettering);
        }
    }

    private Lettering LetteringAt(int index)
    {
        var lettering = text.Stretches[text.StretchAt(index)].Lettering;
        return lettering with { Size = lettering.Size * order.Scale };
    }

    /// <summary>Gives the parts of a line their places, from left to right.</summary>
    /// <param name="blank">The width that counts of the blanks at its end.</param>
    private void SetLine(int start, int end, int level, float blank = 0)
    {
        var size = parts.Max(part => part.Lettering.Size);
        ReadingOrder.Arrange(parts);
        var x = parts[0] is { Hangs: true, Level: 1 } ? blank - parts.TakeWhile(part => part.Hangs).Sum(part => part.Width) : 0;
        var width = 0f;
        foreach (var part in parts)
        {
            var run = Place(part, x);
            SetEdges(part, x);
            x = run.Right;
            if (part.Hangs) continue;
            runs.Add(run);
            width = x;
        }
        parts.Clear();
        AddLine(start, end, level == 0 ? width + blank : width, size, level);
    }

    private GlyphRun Place(GlyphStretch part, float left)
    {
        var glyphs = new ushort[part.Glyphs.Count];
        var places = new SKPoint[glyphs.Length];
        var owners = new int[glyphs.Length];
        var x = left;
        for (var i = 0; i < glyphs.Length; i++)
        {
            var glyph = part.Glyphs[i];
            glyphs[i] = glyph.Id;
            places[i] = glyph.Offset + new SKPoint(x, 0);
            owners[i] = glyph.Character;
            x += glyph.Advance;
        }
        return new(lines.Count, part.Font, part.Lettering, glyphs, places, owners, left, x);
    }

    private void SetEdges(GlyphStretch part, float x)
    {
        if (part.Start == part.End) return;
        var sides = edges.AsSpan(part.Start..part.End);
        sides.Fill((float.NaN, float.NaN));
        var isRightToLeft = part.Level % 2 == 1;
        foreach (var glyph in part.Glyphs)
        {
            ref var side = ref sides[glyph.Character - part.Start];
            if (float.IsNaN(side.Lead)) side = (x, x);
            x += glyph.Advance;
            if (isRightToLeft) side.Lead = x;
            else side.Trail = x;
        }

        for (int first = 0, end; first < sides.Length; first = end)
        {
            for (end = first + 1; end < sides.Length && float.IsNaN(sides[end].Lead);) end++;
            if (end > first + 1) Share(sides[first..end], characters.AsSpan(part.Start + first, end - first));
        }
    }

    /// <summary>Letters that share a glyph share its width, so that a caret moves with each. A letter and its accents are one.</summary>
    private static void Share(Span<(float Lead, float Trail)> sides, ReadOnlySpan<char> letters)
    {
        var (lead, trail) = sides[0];
        var count = 0;
        for (var at = 0; at < letters.Length; at += StringInfo.GetNextTextElementLength(letters[at..])) count++;
        var width = (trail - lead) / count;
        for (var at = 0; at < letters.Length; lead += width)
        {
            var length = StringInfo.GetNextTextElementLength(letters[at..]);
            sides.Slice(at, length).Fill((lead, lead + width));
            at += length;
        }
    }

    private void AddLine(int start, int end, float width, float size, int level = 0)
    {
        lines.Add(new(start, end, 0, width, top, size) { IsRightToLeft = level == 1 });
        top += size * (Fonts.LineHeight + order.LineSpacing / 100);
    }
}
