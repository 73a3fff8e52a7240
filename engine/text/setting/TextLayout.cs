namespace Tessaroon.Engine;

/// <summary>Where the letters of a text stand, from its upper left corner with y down. It never changes: threads share it.</summary>
internal sealed class TextLayout(
    TextOrder order, MarkedText text, TextLine[] lines, GlyphRun[] runs, (float Lead, float Trail)[] edges, Vector2 size)
{
    /// <summary>The side of an inline picture as a share of the size of the letters.</summary>
    public const float PictureShare = 1.2f;

    public TextOrder Order => order;
    public MarkedText Text => text;

    /// <summary>At least one.</summary>
    public TextLine[] Lines => lines;

    public GlyphRun[] Runs => runs;
    public Vector2 Size => size;

    /// <summary>Whether a word is so long that it goes on in the next line.</summary>
    public bool BreaksWord
    {
        get
        {
            for (var line = 1; line < lines.Length; line++)
            {
                var start = lines[line].Start;
                if (start > 0 && start < text.Shown.Length && LineBreaks.TearsWord(text.Shown, start)) return true;
            }
            return false;
        }
    }

    /// <summary>The line of a caret that stands before this character.</summary>
    public int LineOf(int index)
    {
        var line = lines.Length - 1;
        while (line > 0 && lines[line].Start > index) line--;
        return line;
    }

    /// <summary>The line at this height, or the nearest.</summary>
    public int LineAt(float y)
    {
        var line = 0;
        while (line < lines.Length - 1 && y >= lines[line].Bottom) line++;
        return line;
    }

    /// <summary>The left and right side of a character.</summary>
    public (float Left, float Right) SidesOf(int index, in TextLine line) =>
        (line.Left + Math.Min(edges[index].Lead, edges[index].Trail), line.Left + Math.Max(edges[index].Lead, edges[index].Trail));

    /// <summary>Where in a line a caret stands that is before this character.</summary>
    public float CaretX(int index, in TextLine line)
    {
        if (index < line.End) return line.Left + edges[index].Lead;
        return line.End > line.Start ? line.Left + edges[line.End - 1].Trail : line.Left;
    }

    public string? LinkAt(Vector2 point)
    {
        var line = lines[LineAt(point.Y)];
        if (point.Y < line.Top || point.Y >= line.Bottom) return null;
        for (var index = line.Start; index < line.End; index++)
        {
            var (left, right) = SidesOf(index, line);
            if (point.X >= left && point.X < right) return text.Stretches[text.StretchAt(index)].Lettering.Link;
        }
        return null;
    }
}
