using System.Globalization;

namespace Tessaroon.Client;

public static partial class StringEx
{
    /// <summary>Touches only the letters A to Z.</summary>
    public static string ToLower2(this string text) => Shift(text, 'A', 'Z', 'a' - 'A');

    /// <summary>Touches only the letters a to z.</summary>
    public static string ToUpper2(this string text) => Shift(text, 'a', 'z', 'A' - 'a');

    /// <summary>An ordinary replacement, under the name by which patches know it.</summary>
    public static string Replace2(this string text, char oldChar, char newChar) => text.Replace(oldChar, newChar);

    /// <summary>A format that does not fit its arguments comes back as it is.</summary>
    public static string FormatException(this string format, params object?[] arguments)
    {
        try
        {
            return string.Format(CultureInfo.InvariantCulture, format, arguments);
        }
        catch (Exception)
        {
            return format;
        }
    }

    private static string Shift(string text, char first, char last, int by) => !text.AsSpan().ContainsAnyInRange(first, last)
        ? text
        : string.Create(text.Length, (text, first, last, by), static (letters, s) =>
        {
            for (var i = 0; i < letters.Length; i++)
                letters[i] = char.IsBetween(s.text[i], s.first, s.last) ? (char)(s.text[i] + s.by) : s.text[i];
        });
}
