using System.Globalization;
using System.Text;

namespace Tessaroon.Rules;

/// <summary>A chat line as it travels: the player's words, between which only line breaks and the tags of emoji mean anything.</summary>
public static class ChatText
{
    public const string LineBreak = "<br>";

    /// <summary>Further line breaks become blanks, so that one line cannot fill the screen.</summary>
    public const int MostBreaks = 4;

    /// <summary>More marks on one letter than any script needs would reach into the lines around it.</summary>
    private const int MostMarks = 3;

    private const int Joiner = 0x200D, NonJoiner = 0x200C;

    /// <summary>The line in its parts, without control signs. All that looks like another tag counts as words.</summary>
    public static IEnumerable<(string Text, bool IsTag)> Split(string line, IReadOnlyList<ConfEmoji> emoji)
    {
        var text = Printable(line);
        var wordsStart = 0;
        var breaks = 0;
        for (var place = text.IndexOf('<'); place >= 0; place = text.IndexOf('<', place + 1))
        {
            if (TagAt(text.AsSpan(place), emoji) is not { } tag) continue;

            yield return (text[wordsStart..place], false);
            yield return tag == LineBreak && ++breaks > MostBreaks ? (" ", false) : (tag, true);
            wordsStart = place + tag.Length;
        }

        yield return (text[wordsStart..], false);
    }

    /// <summary>Changes the words and leaves the tags whole.</summary>
    public static string Rewrite(string line, IReadOnlyList<ConfEmoji> emoji, Func<string, string> change) =>
        string.Concat(Split(line, emoji).Select(part => part.IsTag ? part.Text : change(part.Text)));

    /// <summary>A line break and an emoji are one sign each.</summary>
    public static int CountSigns(string line, IReadOnlyList<ConfEmoji> emoji) =>
        Split(line, emoji).Sum(part => part.IsTag ? 1 : part.Text.Length);

    /// <summary>The text without control signs and without marks that would reach into the lines around it.</summary>
    public static string Printable(string line)
    {
        var kept = new StringBuilder(line.Length);
        var marks = 0;
        foreach (var sign in line.EnumerateRunes())
        {
            var kind = Rune.GetUnicodeCategory(sign);
            var isJoiner = sign.Value is Joiner or NonJoiner;
            if (kind is UnicodeCategory.Control or UnicodeCategory.Format && !isJoiner && !Rune.IsWhiteSpace(sign)) continue;

            marks = isJoiner || kind is UnicodeCategory.NonSpacingMark or UnicodeCategory.EnclosingMark ? marks + 1 : 0;
            if (marks <= MostMarks) kept.Append(Rune.IsWhiteSpace(sign) ? new Rune(' ') : sign);
        }

        return kept.ToString();
    }

    private static string? TagAt(ReadOnlySpan<char> text, IReadOnlyList<ConfEmoji> emoji)
    {
        if (text.StartsWith(LineBreak, StringComparison.OrdinalIgnoreCase)) return LineBreak;

        foreach (var row in emoji)
        {
            if (row.spriteCode.Length > 0 && text.StartsWith(row.spriteCode)) return row.spriteCode;
        }

        return null;
    }
}
