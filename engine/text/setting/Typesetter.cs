using System.Collections.Concurrent;
using System.Globalization;
using SkiaSharp;
using Topten.RichTextKit;

namespace Tessaroon.Engine;

/// <summary>Lays texts out, paragraph by paragraph, and remembers the layouts asked for last. Any thread may ask.</summary>
internal sealed class Typesetter
{
    /// <summary>A layout counts as its characters and some more for being there.</summary>
    private const int CharactersInGeneration = 100_000, CharactersOfEmptyLayout = 32;

    /// <summary>Breaking a paragraph into lines takes the square of its length, so one that has no end is given some.</summary>
    private const int LongestParagraph = 4000;

    /// <summary>Holds the place of an inline picture: exactly as wide as its size, and a line may break on both sides.</summary>
    private const string Spacer = "\u2014";

    private static ConcurrentDictionary<TextOrder, TextLayout> recent = [], older = [];
    private static int recentCharacters;

    [ThreadStatic] private static TextBlock? threadBlock;

    private readonly TextBlock block = threadBlock ??= new() { FontMapper = new ChosenFont.Mapper(), Alignment = TextAlignment.Left };
    private readonly List<TextLine> lines = [];
    private readonly List<GlyphRun> runs = [];
    private readonly (float Lead, float Trail)[] edges;
    private readonly TextOrder order;
    private readonly MarkedText text;
    private float top;

    private Typesetter(TextOrder order)
    {
        this.order = order;
        text = MarkupReader.Read(order.Source, order.ReadsTags, new(order.Size, order.Weight, order.OutlineShare), order.Styles);
        edges = new (float, float)[text.Shown.Length];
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

    private TextLayout Set()
    {
        var shown = text.Shown;
        for (var start = 0; start <= shown.Length && (order.CutAfter == 0 || lines.Count < order.CutAfter);)
        {
            var (end, next) = ParagraphFrom(start);
            SetParagraph(start, end, isLast: next > shown.Length);
            if (next > end) top += order.ParagraphSpacing / 100 * order.Size * order.Scale;
            start = next;
        }

        var width = lines.Max(line => line.Width);
        TextLine[] placed = [.. lines.Select(line => line with { Left = (width - line.Width) * order.Side })];
        return new(order, text, placed, [.. runs], edges, new(width, placed[^1].Bottom));
    }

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

    private void SetParagraph(int start, int end, bool isLast)
    {
        block.Clear();
        block.MaxWidth = float.IsFinite(order.Width) ? order.Width : null;
        block.MaxLines = order.CutAfter > 0 ? order.CutAfter - lines.Count : null;
        var at = start;
        for (var stretch = text.StretchAt(start); at < end; stretch++)
        {
            var (stretchEnd, lettering) = text.Stretches[stretch];
            Feed(text.Shown.AsSpan(at..Math.Min(stretchEnd, end)), lettering with { Size = lettering.Size * order.Scale });
            at = stretchEnd;
        }

        if (start == end || block.LineCount == 0)
        {
            AddLine(start, start, 0, text.Stretches[text.StretchAt(start)].Lettering.Size * order.Scale);
            return;
        }

        // The block ends in an ellipsis when it is too long itself, but knows nothing of the paragraphs that are dropped after it.
        if (!isLast && block.LineCount == block.MaxLines && block.Lines[^1].Runs.All(run => run.RunKind != FontRunKind.Ellipsis))
            Feed("\u2026", ((ChosenFont)block.StyleRuns[^1].Style).Lettering with { Picture = null });
        var characters = CharactersOfCodePoints(start, end);
        foreach (var line in block.Lines) Take(line, characters);
    }

    /// <summary>Chooses the fonts here: left to itself the block asks the system anew for every character, and tears emoji apart.</summary>
    private void Feed(ReadOnlySpan<char> characters, Lettering lettering)
    {
        var font = Fonts.Own(lettering.Weight);
        if (lettering.Picture is not null)
        {
            var spacer = new ChosenFont(font, lettering) { FontSize = lettering.Size * TextLayout.PictureShare };
            foreach (var _ in characters) block.AddText(Spacer, spacer);
            return;
        }

        var start = 0;
        for (var at = characters.ContainsAnyExceptInRange(' ', '~') ? 0 : characters.Length; at < characters.Length;)
        {
            var cluster = characters.Slice(at, StringInfo.GetNextTextElementLength(characters[at..]));
            var isBlank = char.IsControl(cluster[0]) || cluster[0] is '\u2028' or '\u2029';
            var wanted = isBlank ? font : Fonts.For(cluster, lettering.Weight, order.Language);
            if (wanted != font || isBlank)
            {
                if (at > start) block.AddText(characters[start..at], new ChosenFont(font, lettering));
                font = wanted;
                start = isBlank ? at + 1 : at;
            }
            if (isBlank) block.AddText(" ", new ChosenFont(Fonts.Own(lettering.Weight), lettering));
            at += cluster.Length;
        }
        if (start < characters.Length) block.AddText(characters[start..], new ChosenFont(font, lettering));
    }

    private int[] CharactersOfCodePoints(int start, int end)
    {
        var characters = new int[block.Length + 1];
        var at = start;
        for (var point = 0; point < characters.Length; point++)
        {
            characters[point] = Math.Min(at, end);
            at += at < end && char.IsSurrogatePair(text.Shown, at) ? 2 : 1;
        }
        return characters;
    }

    private void Take(Topten.RichTextKit.TextLine line, int[] characters)
    {
        var inked = line.Runs.Where(run => run.RunKind != FontRunKind.TrailingWhitespace).ToList();
        var left = inked.Count > 0 ? inked.Min(run => run.XCoord) : 0;
        var start = characters[line.Start];
        var end = characters[line.Start];
        var width = 0f;
        var size = 0f;
        foreach (var run in line.Runs)
        {
            var chosen = (ChosenFont)run.Style;
            size = Math.Max(size, chosen.Lettering.Size);
            for (var point = run.Start; point < run.End && run.RunKind != FontRunKind.Ellipsis; point++)
            {
                var sides = (run.GetXCoordOfCodePointIndex(point) - left, run.GetXCoordOfCodePointIndex(point + 1) - left);
                edges.AsSpan(characters[point]..characters[point + 1]).Fill(sides);
                end = Math.Max(end, characters[point + 1]);
            }
        }

        foreach (var run in inked)
        {
            var chosen = (ChosenFont)run.Style;
            var isEllipsis = run.RunKind == FontRunKind.Ellipsis;
            var places = new SKPoint[run.Glyphs.Length];
            var owners = new int[places.Length];
            for (var glyph = 0; glyph < places.Length; glyph++)
            {
                places[glyph] = run.GlyphPositions[glyph] - new SKPoint(left, line.YCoord + line.BaseLine);
                owners[glyph] = isEllipsis ? end : characters[run.Clusters[glyph]];
            }

            var font = run.Typeface == chosen.Font.Typeface ? chosen.Font : new Font(run.Typeface);
            var lettering = isEllipsis ? chosen.Lettering with { Picture = null } : chosen.Lettering;
            var x = run.XCoord - left;
            runs.Add(new(lines.Count, font, lettering, run.Glyphs.ToArray(), places, owners, x, x + run.Width));
            width = Math.Max(width, runs[^1].Right);
        }
        AddLine(start, end, width, size);
    }

    private void AddLine(int start, int end, float width, float size)
    {
        lines.Add(new(start, end, 0, width, top, size));
        top += size * (Fonts.LineHeight + order.LineSpacing / 100);
    }
}
