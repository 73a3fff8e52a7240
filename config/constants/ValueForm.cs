using System.Globalization;
using System.Numerics;

namespace Tessaroon.Config;

/// <summary>The forms in which constants are written. Each raises a <see cref="FormatException"/> for a text that does not fit.</summary>
internal static class ValueForm
{
    public static string Text(string text) => text;

    public static int Int(string text) => int.Parse(text, NumberStyles.Integer, CultureInfo.InvariantCulture);

    public static long Long(string text) => long.Parse(text, NumberStyles.Integer, CultureInfo.InvariantCulture);

    public static float Float(string text) => Finite(text, NumberStyles.Float | NumberStyles.AllowThousands);

    /// <summary>Digits without sign or blanks; "5.0" counts as 5.</summary>
    public static int IntDigits(string text) => int.Parse(text, NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture);

    public static float FloatDigits(string text) => Finite(text, NumberStyles.AllowDecimalPoint);

    /// <summary>Only "0" closes a switch.</summary>
    public static bool Switch(string text) => text != "0";

    /// <summary>For lengths of time, speeds and divisors, where 0 would stall or spin whatever uses them.</summary>
    public static Func<string, T> Positive<T>(Func<string, T> form)
        where T : INumber<T> =>
        text => form(text) is var number && number > T.Zero ? number : throw new FormatException($"\"{text}\" is not above 0.");

    public static Func<string, IReadOnlyList<T>> ListOf<T>(Func<string, T> form, int least = 1, char separator = ',') =>
        text => text.Split(separator) is var parts && parts.Length >= least
            ? Array.ConvertAll(parts, part => form(part))
            : throw new FormatException($"\"{text}\" has fewer than {least} parts.");

    public static (int Min, int Max) Bounds(string text) => ListOf(Int, least: 2)(text) is var parts && parts[0] <= parts[1]
        ? (parts[0], parts[1])
        : throw new FormatException($"\"{text}\" has its minimum above its maximum.");

    /// <summary>A page that may be handed to the browser, or the empty text for none. Anything else could start a program.</summary>
    public static string WebAddress(string text) =>
        text.Length == 0 || (Uri.TryCreate(text, UriKind.Absolute, out var address) && address.Scheme is "http" or "https")
            ? text
            : throw new FormatException($"\"{text}\" is no http or https address.");

    private static float Finite(string text, NumberStyles style) =>
        float.Parse(text, style, CultureInfo.InvariantCulture) is var number && float.IsFinite(number)
            ? number
            : throw new FormatException($"\"{text}\" is not a finite number.");
}
