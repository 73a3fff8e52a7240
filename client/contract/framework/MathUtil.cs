namespace Tessaroon.Client;

/// <summary>Rounding, comparing floats, and small operations on arrays and lists.</summary>
public static class MathUtil
{
    /// <summary>Halves go up, also below zero.</summary>
    public static double Round(double value, int digits)
    {
        var scale = Math.Pow(10, digits);
        return Math.Floor(value * scale + 0.5) / scale;
    }

    public static double Ceiling(double value) => Math.Ceiling(value);

    public static double Floor(double value) => Math.Floor(value);

    public static double Truncate(double value) => Math.Truncate(value);

    public static bool IsEqual(float a, float b) => Math.Abs(a - b) < 0.00001f;

    public static bool IsEqual(Vector2 a, Vector2 b) => IsEqual(a.X, b.X) && IsEqual(a.Y, b.Y);

    /// <summary>Also true for 0.</summary>
    public static bool IsPowerOfTwo(int value) => (value & (value - 1)) == 0;

    public static string[] MergerArray(string[] first, string[] second) => [.. first, .. second];

    public static string[] MergerArray(string[] source, string text) => [.. source, text];

    /// <summary>The last entries, with spaces before them if there are too few.</summary>
    public static string[] MergerArray(string[] first, int length) =>
        length < first.Length ? first[^length..] : [.. Enumerable.Repeat(" ", length - first.Length), .. first];

    /// <param name="end">Is included.</param>
    public static string[] SplitArray(string[] source, int start, int end) => end < start ? [] : source[start..(end + 1)];

    public static List<T> randomize<T>(List<T> list)
    {
        Random.Shared.Shuffle(System.Runtime.InteropServices.CollectionsMarshal.AsSpan(list));
        return list;
    }
}
