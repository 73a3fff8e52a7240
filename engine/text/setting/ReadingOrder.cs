using System.Globalization;

namespace Tessaroon.Engine;

/// <summary>
/// Finds the directions in which the characters of a paragraph read, by the rules of Unicode but for two differences. The paragraph goes by most
/// of its letters, so that a name at its beginning does not turn it around. And the invisible marks for directions do nothing, because a name
/// could turn the words of others with them.
/// </summary>
internal static class ReadingOrder
{
    private const string Brackets = "()[]{}";

    private enum Kind { Neutral, Left, Right, Number, ArabicNumber, Sign, PlusOrMinus, Separator, Joined }

    /// <summary>
    /// A level for each character: 1 where it reads from right to left, 2 for numbers and words that stand among such text and read from left
    /// to right, and 0 for all else. Null if there is nothing of a right-to-left script.
    /// </summary>
    /// <param name="ofParagraph">The level of the paragraph itself, 0 or 1.</param>
    public static byte[]? LevelsOf(ReadOnlySpan<char> text, out int ofParagraph)
    {
        ofParagraph = 0;
        var first = 0;
        while (first < text.Length && !IsOfRightToLeftScript(text[first])) first++;
        if (first == text.Length) return null;

        var kinds = new Kind[text.Length];
        var balance = 0;
        for (var i = 0; i < kinds.Length; i++)
        {
            kinds[i] = KindOf(text, i);
            if (kinds[i] == Kind.Right) balance++;
            else if (kinds[i] == Kind.Left) balance--;
        }

        ofParagraph = balance > 0 ? 1 : 0;
        var main = balance > 0 ? Kind.Right : Kind.Left;
        JoinNumbers(text, kinds, main);
        PairBrackets(text, kinds, main);
        SettleNeutrals(kinds, main);
        return Array.ConvertAll(kinds, kind => kind switch
        {
            Kind.Right => (byte)1,
            Kind.Left when main == Kind.Left => (byte)0,
            _ => (byte)2,
        });
    }

    /// <summary>Puts the parts of a line into the order in which they are seen from left to right.</summary>
    public static void Arrange(List<GlyphStretch> parts)
    {
        for (var level = 2; level > 0; level--)
        {
            for (var first = 0; first < parts.Count; first++)
            {
                var end = first;
                while (end < parts.Count && parts[end].Level >= level) end++;
                if (end == first) continue;
                parts.Reverse(first, end - first);
                first = end;
            }
        }
    }

    /// <summary>From Hebrew to the end of Arabic, their further forms, and the first halves of the characters of old scripts.</summary>
    private static bool IsOfRightToLeftScript(char character) =>
        character is >= '\u0590' and < '\u0900' or >= '\uFB1D' and < '\uFE00' or >= '\uFE70' and < '\uFEFF'
            or '\uD802' or '\uD803' or '\uD83A' or '\uD83B';

    private static bool IsArabic(char character) => character is >= '\u0600' and < '\u07C0' or >= '\u0860' and < '\u0900' or >= '\uFB50';

    private static Kind KindOf(ReadOnlySpan<char> text, int index)
    {
        var character = text[index];
        switch (character)
        {
            case '+' or '-' or '\u2212':
                return Kind.PlusOrMinus;
            case ',' or '.' or ':' or '/' or '\u00A0' or '\u060C':
                return Kind.Separator;
            case '#' or '%' or '\u00B0' or '\u066A' or '\u2030':
                return Kind.Sign;
            case >= '\u0660' and <= '\u0669' or '\u066B' or '\u066C':
                return Kind.ArabicNumber;
        }

        if (char.IsLowSurrogate(character)) return Kind.Joined;
        return CharUnicodeInfo.GetUnicodeCategory(CodePointAt(text, index)) switch
        {
            UnicodeCategory.DecimalDigitNumber when character is < '\u0080' or >= '\u06F0' and <= '\u06F9' => Kind.Number,
            UnicodeCategory.NonSpacingMark or UnicodeCategory.EnclosingMark or UnicodeCategory.Format => Kind.Joined,
            UnicodeCategory.CurrencySymbol => Kind.Sign,
            <= UnicodeCategory.OtherLetter or UnicodeCategory.SpacingCombiningMark
                or UnicodeCategory.DecimalDigitNumber or UnicodeCategory.LetterNumber => IsOfRightToLeftScript(character) ? Kind.Right : Kind.Left,
            UnicodeCategory.OtherPunctuation or UnicodeCategory.DashPunctuation when IsOfRightToLeftScript(character) => Kind.Right,
            _ => Kind.Neutral,
        };
    }

    private static int CodePointAt(ReadOnlySpan<char> text, int index) =>
        index + 1 < text.Length && char.IsSurrogatePair(text[index], text[index + 1])
            ? char.ConvertToUtf32(text[index], text[index + 1])
            : text[index];

    /// <summary>A number keeps its signs and separators, and counts as a word among words that read from left to right.</summary>
    private static void JoinNumbers(ReadOnlySpan<char> text, Kind[] kinds, Kind main)
    {
        var isAfterArabic = false;
        for (var i = 0; i < kinds.Length; i++)
        {
            if (kinds[i] == Kind.Joined) kinds[i] = i > 0 ? kinds[i - 1] : Kind.Neutral;
            else if (kinds[i] is Kind.Left or Kind.Right) isAfterArabic = kinds[i] == Kind.Right && IsArabic(text[i]);
            else if (kinds[i] == Kind.Number && isAfterArabic) kinds[i] = Kind.ArabicNumber;
        }

        for (var i = 1; i < kinds.Length - 1; i++)
        {
            var isBetween = kinds[i - 1] == kinds[i + 1] && kinds[i - 1] is Kind.Number or Kind.ArabicNumber;
            if (isBetween && (kinds[i] == Kind.Separator || (kinds[i] == Kind.PlusOrMinus && kinds[i - 1] == Kind.Number)))
                kinds[i] = kinds[i - 1];
        }

        for (var i = 1; i < kinds.Length; i++)
            if (kinds[i] == Kind.Sign && kinds[i - 1] == Kind.Number) kinds[i] = Kind.Number;
        for (var i = kinds.Length - 2; i >= 0; i--)
            if (kinds[i] == Kind.Sign && kinds[i + 1] == Kind.Number) kinds[i] = Kind.Number;

        var strong = main;
        for (var i = 0; i < kinds.Length; i++)
        {
            if (kinds[i] is Kind.Left or Kind.Right) strong = kinds[i];
            else if (kinds[i] == Kind.Number && strong == Kind.Left) kinds[i] = Kind.Left;
            else if (kinds[i] is not (Kind.Number or Kind.ArabicNumber)) kinds[i] = Kind.Neutral;
        }
    }

    /// <summary>Both brackets of a pair read in one direction, or else they would not look like a pair.</summary>
    private static void PairBrackets(ReadOnlySpan<char> text, Kind[] kinds, Kind main)
    {
        var partners = new int[kinds.Length];
        List<int> open = [];
        for (var i = 0; i < kinds.Length; i++)
        {
            var bracket = kinds[i] == Kind.Neutral ? Brackets.IndexOf(text[i]) : -1;
            if (bracket < 0) continue;
            if (bracket % 2 == 0)
            {
                open.Add(i);
                continue;
            }

            var last = open.Count - 1;
            while (last >= 0 && text[open[last]] != Brackets[bracket - 1]) last--;
            if (last < 0) continue;
            partners[open[last]] = i;
            open.RemoveRange(last, open.Count - last);
        }

        var before = main;
        for (var i = 0; i < kinds.Length; i++)
        {
            if (partners[i] > 0)
            {
                var within = kinds.AsSpan(i + 1, partners[i] - i - 1);
                if (within.ContainsAnyExcept(Kind.Neutral))
                    kinds[i] = kinds[partners[i]] = ContainsDirection(within, main) ? main : before;
            }
            if (kinds[i] != Kind.Neutral) before = DirectionOf(kinds[i]);
        }
    }

    /// <summary>Blanks and signs between words of one direction belong to them, and others to the paragraph.</summary>
    private static void SettleNeutrals(Kind[] kinds, Kind main)
    {
        var before = main;
        for (var i = 0; i < kinds.Length; i++)
        {
            if (kinds[i] != Kind.Neutral)
            {
                before = DirectionOf(kinds[i]);
                continue;
            }

            var end = i;
            while (end < kinds.Length && kinds[end] == Kind.Neutral) end++;
            var after = end < kinds.Length ? DirectionOf(kinds[end]) : main;
            kinds.AsSpan(i..end).Fill(before == after ? before : main);
            i = end - 1;
        }
    }

    private static bool ContainsDirection(ReadOnlySpan<Kind> kinds, Kind direction) =>
        direction == Kind.Left ? kinds.Contains(Kind.Left) : kinds.ContainsAny(Kind.Right, Kind.Number, Kind.ArabicNumber);

    /// <summary>A number among words from right to left has its place in their order.</summary>
    private static Kind DirectionOf(Kind kind) => kind == Kind.Left ? Kind.Left : Kind.Right;
}
