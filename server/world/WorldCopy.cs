using System.Globalization;

namespace Tessaroon.Server;

/// <summary>A copy of the server's file. A later one has a higher number, whatever the clock said.</summary>
public sealed record WorldCopy(string File, int Number, DateTime Time)
{
    private const string Extension = ".db", TimeFormat = "yyyy-MM-dd_HHmmss";

    public string Name => Path.GetFileNameWithoutExtension(File);

    internal static WorldCopy In(string folder, int number, DateTime time)
    {
        var name = $"{number}_{time.ToString(TimeFormat, CultureInfo.InvariantCulture)}{Extension}";
        return new(Path.Combine(folder, name), number, time);
    }

    /// <summary>Null for anything else that lies among the copies.</summary>
    internal static WorldCopy? At(string file) =>
        Path.GetExtension(file) == Extension
        && Path.GetFileNameWithoutExtension(file).Split('_', 2) is [var number, var time]
        && int.TryParse(number, NumberStyles.None, CultureInfo.InvariantCulture, out var place)
        && DateTime.TryParseExact(time, TimeFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out var moment)
            ? new(file, place, moment)
            : null;
}
