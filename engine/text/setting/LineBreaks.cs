using System.Globalization;
using System.Text;

namespace Tessaroon.Engine;

/// <summary>
/// Where a line may end: after blanks and hyphens, and between the signs of East Asia. Thai, Lao, Khmer and Burmese write blanks only between
/// phrases, and it takes a dictionary to find their words: a phrase that is longer than a line goes on in the next one with a new syllable.
/// </summary>
internal static class LineBreaks
{
    /// <summary>Small kana, signs that repeat or lengthen the one before, and punctuation.</summary>
    private const string NeverFirst =
        "、。，．・：；！？％々〻゛゜ゝゞ゠ーヽヾ〜"
        + "ぁぃぅぇぉっゃゅょゎゕゖァィゥェォッャュョヮヵヶ"
        + "｡､･ｰﾞﾟｧｨｩｪｫｬｭｮｯ"
        + "ๆໆៗ។៕၊။";

    /// <summary>Thai and Lao vowels that stand behind their letter, and the sign of a word cut short.</summary>
    private const string NeverFirstInSyllable = "ะาำๅฯ" + "ະາຳຽຯ";

    /// <summary>Thai and Lao vowels that stand before their letter or need another behind it, and what joins Khmer and Burmese letters.</summary>
    private const string NeverLastInSyllable = "เแโใไ\u0E31\u0E36\u0E37\u0E47" + "ເແໂໃໄ\u0EB1" + "\u17D2\u1039";

    /// <summary>A letter with one of these only ends a syllable.</summary>
    private const string Silencers = "\u0E4C\u0ECC\u17CD\u1039\u103A";

    private const string ThaiAndLaoTones = "\u0E48\u0E49\u0E4A\u0E4B\u0EC8\u0EC9\u0ECA\u0ECB";

    /// <summary>Chinese writes two, which stay together.</summary>
    private const char LongDash = '\u2014';

    private enum Kind { Letter, Number, Blank, Glue, Opening, Closing, Quote, Hyphen, Prefix, Suffix, Single }

    public static bool IsBlank(char character) => character is ' ' or '\u3000' or '\u200B' or >= '\u2000' and <= '\u200A' and not '\u2007';

    /// <summary>Where the blanks begin that a line ends with. Marks that nobody sees may stand among them.</summary>
    public static int EndOfInk(string text, int start, int end)
    {
        var ink = end;
        while (ink > start && (IsBlank(text[ink - 1]) || Paragraph.IsInvisible(text[ink - 1]))) ink--;

        // A joiner has no glyph of its own: it is a part of the letter that it stands behind.
        while (ink < end && text[ink] is '\u200C' or '\u200D') ink++;
        return ink;
    }

    /// <summary>Whether a line may end before this character.</summary>
    public static bool AllowedBefore(string text, int index)
    {
        var after = RuneAt(text, index);
        var right = KindOf(after);
        if (right is Kind.Blank or Kind.Closing) return false;

        var last = LastBefore(text, index);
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

    /// <summary>
    /// Whether a line that has to end within a phrase or word may do so before this character. Hyphens, colons and the like stay with the
    /// letter before them.
    /// </summary>
    public static bool BeginsSyllable(string text, int index)
    {
        if (!HasUnknownWords(text[index]))
        {
            // Of many such signs in a row, as in "Yes!!!!!", only the first stays.
            var kind = KindOf(RuneAt(text, index));
            return kind == Kind.Closing ? KindOf(RuneAt(text, LastBefore(text, index))) == kind : kind is not (Kind.Blank or Kind.Hyphen);
        }

        if (IsMark(text[index]) || NeverFirst.Contains(text[index]) || NeverFirstInSyllable.Contains(text[index])) return false;
        if (index + 1 < text.Length && Silencers.Contains(text[index + 1])) return false;
        var before = text.AsSpan(0, index).TrimEnd(ThaiAndLaoTones);
        return before.IsEmpty || !NeverLastInSyllable.Contains(before[^1]);
    }

    /// <summary>Whether a line that begins here has torn a word in two.</summary>
    public static bool TearsWord(string text, int index) => IsOfWord(RuneAt(text, LastBefore(text, index))) && IsOfWord(RuneAt(text, index));

    /// <summary>The signs of East Asia, which fill a square each, and emoji.</summary>
    public static bool IsWide(int character) =>
        character is >= 0x2E80 and < 0xA4D0 or >= 0xAC00 and < 0xD7B0 or >= 0xF900 and < 0xFB00 or >= 0xFE30 and < 0xFE70
            or >= 0xFF00 and < 0xFFF0 or >= 0x1F000 and < 0x1FB00 or >= 0x20000 and < 0x40000;

    private static bool IsOfWord(Rune character) =>
        Rune.IsLetterOrDigit(character) && !IsWide(character.Value) && !HasUnknownWords(character.Value);

    private static bool HasUnknownWords(int character) =>
        character is >= 0x0E00 and < 0x0F00 or >= 0x1000 and < 0x10A0 or >= 0x1780 and < 0x1800;

    /// <summary>An accent or a sign that turns a letter into a picture belongs to what stands before it.</summary>
    private static int LastBefore(string text, int index)
    {
        var last = index - 1;
        while (last > 0 && IsMark(text[last])) last--;
        return char.IsLowSurrogate(text[last]) && last > 0 ? last - 1 : last;
    }

    private static bool IsMark(char character) => !IsBlank(character) && character is not ('\u2060' or '\uFEFF')
        && char.GetUnicodeCategory(character) is UnicodeCategory.NonSpacingMark or UnicodeCategory.SpacingCombiningMark or UnicodeCategory.Format;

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
            case '!' or '?' or ',' or '.' or ':' or ';' or '/' or '\\':
                return Kind.Closing;
            case '"' or '\'':
                return Kind.Quote;
            case '-' or '|' or '\u0F0B' or '\u2010' or '\u2012' or '\u2013' or '\u2026':
                return Kind.Hyphen;
            case '+' or '\u00B1' or '\u2116' or '\u2212':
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
}
