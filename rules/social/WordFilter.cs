namespace Tessaroon.Rules;

/// <summary>Finds the words of <see cref="ConfFilterWord"/> in what a player wrote, in any case and also inside longer words.</summary>
public static class WordFilter
{
    private const StringComparison AnyCase = StringComparison.OrdinalIgnoreCase;

    /// <summary>For a text that is refused as a whole, such as a name.</summary>
    public static bool Finds(string text, IEnumerable<ConfFilterWord> words) =>
        words.Any(row => row.word.Length > 0 && text.Contains(row.word, AnyCase));

    /// <summary>Each word becomes as many stars as it has letters.</summary>
    public static string Mask(string text, IEnumerable<ConfFilterWord> words)
    {
        foreach (var row in words)
        {
            if (row.word.Length > 0 && text.Contains(row.word, AnyCase))
            {
                text = text.Replace(row.word, new string('*', row.word.Length), AnyCase);
            }
        }

        return text;
    }
}
