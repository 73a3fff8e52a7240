namespace Tessaroon.Rules;

/// <summary>The length of a name or a description, as its limit counts it.</summary>
public static class TextWidth
{
    /// <summary>Whatever is not ASCII counts as a question mark, and that counts 2.</summary>
    public static int Of(string text) => text.EnumerateRunes().Sum(character => character.IsAscii && character.Value != '?' ? 1 : 2);

    /// <summary>A field takes signs until it is full, so a wide one at its end may reach one beyond the limit.</summary>
    public static bool Fits(string text, int limit) => Of(text) <= limit || (Of(text) == limit + 1 && Of(text[^1..]) > 1);
}
