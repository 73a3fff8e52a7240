using System.Diagnostics.CodeAnalysis;

namespace Tessaroon.Protocol;

/// <summary>Takes the size and style tags, and nothing else, out of a text that a player wrote, in linear time.</summary>
public static class SizeTagFilter
{
    /// <summary>The text without those tags and without white space at its ends.</summary>
    [return: NotNullIfNotNull(nameof(text))]
    public static string? Apply(string? text)
    {
        if (text is null || !text.Contains('<')) return text?.Trim();

        // Tags are looked for in what is kept, not in the input: taking the inner tag out of "<si<size=1>ze=99>" makes another.
        var kept = new char[text.Length];
        var length = 0;
        var openings = new Stack<int>();
        foreach (var letter in text)
        {
            if (letter == '<')
            {
                openings.Push(length);
            }
            else if (letter == '>' && openings.TryPop(out var start))
            {
                if (IsSizeOrStyle(kept.AsSpan((start + 1)..length)))
                {
                    length = start;
                    continue;
                }

                openings.Clear();
            }

            kept[length++] = letter;
        }

        return new string(kept.AsSpan(0, length).Trim());
    }

    private static bool IsSizeOrStyle(ReadOnlySpan<char> tag)
    {
        var name = tag is ['/', .. var closed] ? closed : tag;
        return IsNamed(name, "size") || IsNamed(name, "style");
    }

    private static bool IsNamed(ReadOnlySpan<char> tag, string name) =>
        tag.StartsWith(name, StringComparison.OrdinalIgnoreCase) && tag[name.Length..] is [] or ['=', ..];
}
