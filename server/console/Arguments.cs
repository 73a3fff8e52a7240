using System.Globalization;

namespace Tessaroon.Server;

/// <summary>The rest of a console line, taken word by word. A word that is missing or does not fit is a format error.</summary>
public sealed class Arguments(string text)
{
    public string Rest { get; private set; } = text.Trim();

    public string Word()
    {
        var parts = Rest.Split(' ', 2, StringSplitOptions.TrimEntries);
        Rest = parts.ElementAtOrDefault(1) ?? "";
        return parts[0].Length > 0 ? parts[0] : throw new FormatException("A word is missing.");
    }

    public T Number<T>()
        where T : IParsable<T>
    {
        var word = Word();
        return T.TryParse(word, CultureInfo.InvariantCulture, out var number) ? number : throw new FormatException($"{word} is no number.");
    }

    /// <summary>Reads a time of up to a year, such as 0.5s, 10m, 3h or 2d. A bare number is seconds.</summary>
    public TimeSpan Time()
    {
        var word = Word();
        var unit = word[^1] switch
        {
            'm' => TimeSpan.SecondsPerMinute,
            'h' => TimeSpan.SecondsPerHour,
            'd' => TimeSpan.SecondsPerDay,
            _ => 1,
        };
        var isNumber = double.TryParse(word.TrimEnd('s', 'm', 'h', 'd'), CultureInfo.InvariantCulture, out var count);
        return isNumber && count * unit is >= 0 and <= 366 * TimeSpan.SecondsPerDay
            ? TimeSpan.FromSeconds(count * unit)
            : throw new FormatException($"{word} is no time like 10s, 5m, 3h or 2d.");
    }
}
