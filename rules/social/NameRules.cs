using System.Globalization;
using System.Text;

namespace Tessaroon.Rules;

/// <summary>Which names a player may have.</summary>
public static class NameRules
{
    /// <summary>Mark-up, and the star that only the neighbours who come with the game wear.</summary>
    private const string Reserved = "<>*＊∗⁎✱";

    /// <summary>Letters and symbols that show nothing: fillers of Hangul, an empty Braille cell, a place for an object and others.</summary>
    private const string WithoutInk = "\u115F\u1160\u3164\uFFA0\u2800\uFFFC\U0001D159\U00013441\U00013442";

    /// <summary>Whatever is not ASCII counts 2, and so does the question mark.</summary>
    public static int Width(string text) => text.EnumerateRunes().Sum(WidthOf);

    /// <summary>A field that is not full takes one more sign, also a wide one and anywhere in the text.</summary>
    public static bool Fits(string text, int limit) =>
        Width(text) - text.EnumerateRunes().Select(WidthOf).DefaultIfEmpty().Max() < limit;

    /// <param name="name">Without blanks at its ends.</param>
    /// <param name="length">The fewest characters, and the greatest <see cref="Width"/>.</param>
    public static NameFault Judge(string name, (int Min, int Max) length, IEnumerable<ConfFilterWord> words)
    {
        var signs = name.EnumerateRunes().ToList();
        if (signs.Count < Math.Max(length.Min, 1)) return NameFault.TooShort;
        if (!Fits(name, length.Max)) return NameFault.TooLong;
        if (WordFilter.Finds(name, words)) return NameFault.Filtered;

        // Also too many accents on one letter.
        if (!signs.TrueForAll(IsAllowed) || !IsVisible(name) || ChatText.Printable(name) != name) return NameFault.ForbiddenSign;
        return NeighbourNames.Contains(name) ? NameFault.Taken : NameFault.None;
    }

    /// <summary>Not so for a name with an invisible letter, or of nothing but marks that belong on one.</summary>
    public static bool IsVisible(string name) =>
        name.EnumerateRunes().All(sign => !WithoutInk.Contains(sign.ToString(), StringComparison.Ordinal))
        && name.EnumerateRunes().Any(sign => Rune.GetUnicodeCategory(sign)
            is not (UnicodeCategory.NonSpacingMark or UnicodeCategory.EnclosingMark or UnicodeCategory.SpaceSeparator));

    private static int WidthOf(Rune sign) => sign.IsAscii && sign.Value != '?' ? 1 : 2;

    private static bool IsAllowed(Rune sign) => Rune.GetUnicodeCategory(sign) switch
    {
        UnicodeCategory.Control or UnicodeCategory.Format or UnicodeCategory.PrivateUse or UnicodeCategory.OtherNotAssigned => false,
        UnicodeCategory.LineSeparator or UnicodeCategory.ParagraphSeparator => false,
        _ => !Reserved.Contains(sign.ToString(), StringComparison.Ordinal),
    };
}
