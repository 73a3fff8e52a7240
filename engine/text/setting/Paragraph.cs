using System.Globalization;

namespace Tessaroon.Engine;

/// <summary>The glyphs of a paragraph, before it is broken into lines.</summary>
internal sealed class Paragraph
{
    private readonly string text;
    private readonly int start, end;
    private readonly byte[]? levels;
    private readonly List<GlyphStretch> stretches = [];

    /// <summary>For each character the width of the glyphs that begin with it; 0 for the rest of an accented letter or an emoji.</summary>
    private readonly float[] widths;

    /// <param name="letterings">In order, without gaps, each up to and without its end.</param>
    public Paragraph(string text, int start, int end, IEnumerable<(int End, Lettering Lettering)> letterings, TextOrder order)
    {
        (this.text, this.start, this.end) = (text, start, end);
        widths = new float[end - start];
        levels = ReadingOrder.LevelsOf(text.AsSpan(start..end), order.GoesByFirstLetter, out var level);
        Level = level;
        var at = start;
        foreach (var (next, lettering) in letterings)
        {
            if (lettering.Picture is null) Shape(at, next, lettering, order.Language);
            else AddPictures(at, next, lettering);
            at = next;
        }

        foreach (var stretch in stretches)
            foreach (var glyph in stretch.Glyphs) widths[glyph.Character - start] += glyph.Advance;
    }

    /// <summary>1 when it reads from right to left, otherwise 0.</summary>
    public int Level { get; }

    /// <summary>Where the next line begins when one that begins here may be so wide.</summary>
    public int NextLine(int from, float width)
    {
        if (!float.IsFinite(width)) return end;
        var best = from;
        for (var at = from; at < end; at++)
        {
            if (widths[at - start] == 0) continue;

            // A fence opens in the line of its words, or the blank before it would not be at the end of its own.
            if (at > from && LineBreaks.AllowedBefore(text, at)) best = text[at - 1] == Markup.FenceStart ? at - 1 : at;
            width -= widths[at - start];
            if (width < 0 && at > from && !LineBreaks.IsBlank(text[at])) return best > from ? best : LastSyllable(from, at);
        }
        return end;
    }

    /// <summary>
    /// A single word below centred lines looks forgotten, so it takes the word before it along, if both have room and two others stay.
    /// </summary>
    /// <param name="next">Where the next line would begin otherwise.</param>
    public int NextLineInCompany(int from, int next, float width)
    {
        if (next == end || WordsBetween(next, end).Any()) return next;
        return WordsBetween(from, next).ToList() is [_, .., var last] && WidthOf(last, end) <= width ? last : next;
    }

    public float WidthOf(int from, int to)
    {
        var width = 0f;
        for (var at = from; at < to; at++) width += widths[at - start];
        return width;
    }

    /// <summary>Where a line has to end that may be so wide, be it within a word.</summary>
    public int LastWithin(int from, float width)
    {
        var at = from;
        while (at < end)
        {
            width -= widths[at - start];
            if (width < 0) break;
            at++;
        }
        return at;
    }

    /// <summary>The level of the words that a cut goes through: those within a fence, or the paragraph's.</summary>
    public int LevelOfCut(int index)
    {
        var kept = text.AsSpan(start..index);
        var fence = kept.LastIndexOfAny(Markup.FenceStart, Markup.FenceEnd);
        if (levels is null || fence < 0 || kept[fence] == Markup.FenceEnd || fence + 1 == kept.Length) return Level;
        return levels[(fence + 1)..kept.Length].Min();
    }

    /// <summary>The glyphs between two characters, stretch by stretch in the order of the text.</summary>
    public IEnumerable<GlyphStretch> Between(int from, int to) =>
        stretches.Where(stretch => stretch.End > from && stretch.Start < to).Select(stretch => stretch.Between(from, to));

    /// <summary>Where the words of a line begin that stand behind a blank.</summary>
    private IEnumerable<int> WordsBetween(int from, int to)
    {
        for (var at = from + 1; at < to; at++)
            if (LineBreaks.IsBlank(text[at - 1]) && LineBreaks.AllowedBefore(text, at)) yield return at;
    }

    /// <summary>Where the last syllable begins that starts in a line and not behind its end.</summary>
    private int LastSyllable(int from, int limit)
    {
        var at = limit;
        while (at > from && (widths[at - start] == 0 || !LineBreaks.BeginsSyllable(text, at))) at--;
        return at > from ? at : limit;
    }

    /// <summary>Each part gets a font that has its characters.</summary>
    private void Shape(int from, int to, Lettering lettering, string language)
    {
        var font = Fonts.Own(lettering.Weight);
        var level = LevelAt(from);
        var isPlain = levels is null && !text.AsSpan(from..to).ContainsAnyExceptInRange(' ', '~');
        for (var at = isPlain ? to : from; at < to;)
        {
            var cluster = text.AsSpan(at, StringInfo.GetNextTextElementLength(text.AsSpan(at..to)));
            var wanted = IsInvisible(cluster[0]) ? font : Fonts.For(cluster, lettering.Weight, language);
            if (wanted != font || LevelAt(at) != level)
            {
                Add(from, at, level, font, lettering);
                (from, font, level) = (at, wanted, LevelAt(at));
            }
            at += cluster.Length;
        }
        Add(from, to, level, font, lettering);
    }

    private void Add(int from, int to, int level, Font font, Lettering lettering)
    {
        if (from < to) stretches.Add(new(from, to, level, font, lettering, font.Shape(text, from, to, lettering.Size, level % 2 == 1)));
    }

    private void AddPictures(int from, int to, Lettering lettering)
    {
        for (var at = from; at < to; at++)
        {
            Glyph space = new(0, at, lettering.Size * TextLayout.PictureShare, default);
            stretches.Add(new(at, at + 1, LevelAt(at), Fonts.Own(lettering.Weight), lettering, new[] { space }));
        }
    }

    private int LevelAt(int index) => levels?[index - start] ?? 0;

    /// <summary>Marks for joining and for directions. They need no font, and letters have to join across them.</summary>
    public static bool IsInvisible(char character) =>
        character is '\u061C' or >= '\u200B' and <= '\u200F' or >= '\u202A' and <= '\u202E' or >= '\u2060' and <= '\u206F';
}
