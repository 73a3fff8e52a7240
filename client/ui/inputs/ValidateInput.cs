using System.Text.RegularExpressions;

namespace Tessaroon.Client;

/// <summary>Limits the length of a field, in which wide characters count twice, and keeps white space to single blanks.</summary>
public sealed partial class ValidateInput : Component
{
    /// <summary>Below 1 there is no limit.</summary>
    public int m_LimitLength = 24;

    /// <summary>How much is used and how much is left.</summary>
    public Action<int, int>? OnCharactersLeft;

    private TextInput Field => Get<TextInput>()!;

    /// <summary>Whatever is not ASCII counts as a question mark, and that counts 2.</summary>
    public static int Count(string text) => NameRules.Width(text);

    public void SetLimitLength(int length)
    {
        m_LimitLength = length;
        Report(Field.Value);
    }

    protected override void OnAwake()
    {
        // A full field must still let Enter through to whoever submits on it.
        Field.Validators += (before, character) =>
            m_LimitLength < 1 || Count(before) < m_LimitLength || (character.Value == '\n' && Get<InputFieldSubmit>() is { Submits: true });
        Field.Changed += Clean;
    }

    [GeneratedRegex(@"\s+")]
    private static partial Regex WhiteSpace();

    private void Clean(string text)
    {
        var cleaned = WhiteSpace().Replace(text, " ");
        Report(cleaned);
        if (cleaned == text) return;
        var caret = WhiteSpace().Replace(text[..Math.Min(Field.Caret, text.Length)], " ").Length;
        Field.Value = cleaned;
        Field.Select(caret, caret);
    }

    private void Report(string text)
    {
        var used = Count(text);
        EventHelper.Do(OnCharactersLeft, used, Math.Max(m_LimitLength - used, 0));
    }
}
