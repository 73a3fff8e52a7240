using System.Text;

namespace Tessaroon.Rows;

/// <summary>Every text exists in English and German, and both take the same arguments.</summary>
internal sealed class TextRule : IRowRule
{
    public IEnumerable<RowProblem> Check(GameRows rows)
    {
        foreach (var text in rows.Of<ConfKey>())
        {
            var english = ArgumentCount(text.English);
            var german = ArgumentCount(text.German);
            if (english is null || german is null)
            {
                var language = english is null ? nameof(text.English) : nameof(text.German);
                yield return RowProblem.In(text, language, "the text is empty or has a stray brace");
            }
            else if (english != german)
            {
                yield return RowProblem.In(text, nameof(text.German), $"takes {german} arguments, the English text {english}");
            }
        }
    }

    private static int? ArgumentCount(string text)
    {
        try
        {
            return text.Length == 0 ? null : CompositeFormat.Parse(text).MinimumArgumentCount;
        }
        catch (FormatException)
        {
            return null;
        }
    }
}
