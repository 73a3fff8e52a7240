using System.Globalization;
using System.Text;

namespace Tessaroon.Engine;

/// <summary>Where a line may end: after blanks and hyphens, and between the characters of scripts that write no blanks.</summary>
internal static class LineBreaks
{
    /// <summary>Small kana, signs that repeat or lengthen the one before, and punctuation.</summary>
    private const string NeverFirst =
        "、。，．・：；！？％々〻゛゜ゝゞ゠ーヽヾ〜"
        + "ぁぃぅぇぉっゃゅょゎゕゖァィゥェォッャュョヮヵヶ";

    /// <summary>Chinese writes two, which stay together.</summary>
    private const char LongDash = '\u2014';

    private enum Kind { Letter, Number, Blank, Glue, Opening, Closing, Quote, Hyphen, Prefix, Suffix, Single }

    public static bool IsBlank(char character) => character is ' ' or '\u3000' or '\u200B' or >= '\u2000' and <= '\u200A' and not '\u2007';

    /// <summary>Whether a line may end before this character.</summary>
    public static bool AllowedBefore(string text, int index)
    {
        var after = RuneAt(text, index);
        var right = KindOf(after);
        if (right is Kind.Blank or Kind.Closing) return false;

        // An accent or a sign that turns a letter into a picture belongs to what stands before it.
        var last = index - 1;
        while (last > 0 && !IsBlank(text[last]) && char.GetUnicodeCategory(text[last]) is UnicodeCategory.NonSpacingMark or UnicodeCategory.Format)
            last--;
        if (char.IsLowSurrogate(text[last]) && last > 0) last--;
        var before = RuneAt(text, last);
        var left = KindOf(before);
        if (left == Kind.Blank) return true;
        if (left is Kind.Glue or Kind.Opening || right is Kind.Glue or Kind.Hyphen) return false;
        if (left == Kind.Quote || right == Kind.Quote) return BreaksAtQuote(before, after);
        if (left == Kind.Hyphen) return right != Kind.Number && last > 0 && !IsBlank(text[last - 1]);
        if (left == Kind.Single) return right != Kind.Suffix && (before.Value != LongDash || after != before);
        if (right == Kind.Single) return left != Kind.Prefix;
        if (left == Kind.Closing && IsWide(before.Value)) return true;
        if (left == Kind.Closing) return before.Value is not (')' or ']' or ',' or '.' or ':' or ';') && right != Kind.Number;
        return right == Kind.Opening && IsWide(after.Value);
    }

    private static Rune RuneAt(string text, int index) => Rune.TryGetRuneAt(text, index, out var rune) ? rune : Rune.ReplacementChar;

    /// <summary>Quotation marks stay with their neighbours, but Chinese ones stand between words without a blank.</summary>
    private static bool BreaksAtQuote(Rune left, Rune right) =>
        (IsWide(left.Value) && Rune.GetUnicodeCategory(right) == UnicodeCategory.InitialQuotePunctuation)
        || (IsWide(right.Value) && Rune.GetUnicodeCategory(left) == UnicodeCategory.FinalQuotePunctuation);

    private static Kind KindOf(Rune character)
    {
        switch (character.Value)
        {
            case '\u00A0' or '\u2007' or '\u202F' or '\u2011' or '\u2060' or '\uFEFF':
                return Kind.Glue;
            case '!' or '?' or ',' or '.' or ':' or ';' or '/':
                return Kind.Closing;
            case '"' or '\'':
                return Kind.Quote;
            case '-' or '|' or '\u2010' or '\u2012' or '\u2013' or '\u2026':
                return Kind.Hyphen;
            case '+' or '\\' or '\u00B1' or '\u2116' or '\u2212':
                return Kind.Prefix;
            case '%' or '\u00B0' or '\u2030' or '\u2032' or '\u2033' or '\u2103':
                return Kind.Suffix;
            case MarkedText.Picture or LongDash:
                return Kind.Single;
        }

        if (character.IsBmp && IsBlank((char)character.Value)) return Kind.Blank;
        return Rune.GetUnicodeCategory(character) switch
        {
            UnicodeCategory.OpenPunctuation => Kind.Opening,
            UnicodeCategory.ClosePunctuation => Kind.Closing,
            UnicodeCategory.InitialQuotePunctuation or UnicodeCategory.FinalQuotePunctuation => Kind.Quote,
            UnicodeCategory.CurrencySymbol => Kind.Prefix,
            _ when character.IsBmp && NeverFirst.Contains((char)character.Value) => Kind.Closing,
            _ when IsWide(character.Value) => Kind.Single,
            UnicodeCategory.DecimalDigitNumber => Kind.Number,
            _ => Kind.Letter,
        };
    }

    /// <summary>The signs of East Asia, which fill a square each, and emoji.</summary>
    private static bool IsWide(int character) =>
        character is >= 0x2E80 and < 0xA4D0 or >= 0xAC00 and < 0xD7B0 or >= 0xF900 and < 0xFB00 or >= 0xFE30 and < 0xFE70
            or >= 0xFF00 and < 0xFFF0 or >= 0x1F000 and < 0x1FB00 or >= 0x20000 and < 0x40000;
}
