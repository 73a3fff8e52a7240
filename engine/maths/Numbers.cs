using System.Globalization;

namespace Tessaroon.Engine;

/// <summary>Reads numbers as content files write them: with a point, and with spaces between several.</summary>
/// <remarks>Whatever is no number is a <see cref="FormatException"/> that quotes it.</remarks>
internal static class Numbers
{
    public static string[] Words(string text) => text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);

    public static bool TryRead(ReadOnlySpan<char> text, out float number) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out number) && float.IsFinite(number);

    public static float One(string text) => TryRead(text, out var number) ? number : throw new FormatException($"'{text}' is no number");

    public static Vector2 Pair(string text) => new(Array.ConvertAll(Spread(text, 2), One));

    public static Edges Sides(string text)
    {
        var sides = Array.ConvertAll(Spread(text, 4), One);
        return new(sides[0], sides[1], sides[2], sides[3]);
    }

    /// <summary>One word stands for all; of four sides, two words stand for left and right, and for top and bottom.</summary>
    public static string[] Spread(string text, int count)
    {
        var words = Words(text);
        if (words.Length == 0 || count % words.Length != 0)
            throw new FormatException($"'{text}' should be {(count == 2 ? "1 or 2 numbers" : "1, 2 or 4 numbers")}");
        return [.. Enumerable.Range(0, count).Select(index => words[index % words.Length])];
    }
}
