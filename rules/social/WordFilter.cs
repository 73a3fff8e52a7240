namespace Tessaroon.Rules;

/// <summary>Finds the words of <see cref="ConfFilterWord"/> in a text, letter for letter and also inside longer words.</summary>
public static class WordFilter
{
    /// <summary>For a text that is refused as a whole, such as a name.</summary>
    public static bool Finds(string text, IEnumerable<ConfFilterWord> words) =>
        words.Any(row => row.word.Length > 0 && text.Contains(row.word, StringComparison.Ordinal));

    /// <summary>Each word becomes as many stars as it has letters.</summary>
    public static string Mask(string text, IEnumerable<ConfFilterWord> words)
    {
        foreach (var row in words)
        {
            if (row.word.Length > 0 && text.Contains(row.word, StringComparison.Ordinal))
            {
                text = text.Replace(row.word, new string('*', row.word.Length), StringComparison.Ordinal);
            }
        }

        return text;
    }
}
