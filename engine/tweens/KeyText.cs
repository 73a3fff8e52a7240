namespace Tessaroon.Engine;

/// <summary>Reads keys from text. Every mistake is a <see cref="FormatException"/> that quotes it.</summary>
internal static class KeyText
{
    private const StringSplitOptions Tidy = StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries;

    public static CurveKey<T>[] Read<T>(string text, Func<string, T> readValue) =>
        text.Split(',', Tidy) is { Length: > 0 } keys
            ? [.. keys.Select(key => ReadKey(key, readValue))]
            : throw new FormatException("There are no keys");

    private static CurveKey<T> ReadKey<T>(string key, Func<string, T> readValue)
    {
        if (key.Split(':', 2, Tidy) is not [var time, var value]) throw new FormatException($"'{key}' is no key: write 'time: value'");
        var blank = value.LastIndexOf(' ');
        return blank > 0 && char.IsLetter(value[blank + 1]) && Enum.TryParse<Ease>(value[(blank + 1)..], out var ease)
            ? new(Numbers.One(time), readValue(value[..blank].TrimEnd()), ease)
            : new(Numbers.One(time), readValue(value));
    }
}
