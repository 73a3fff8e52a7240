/*
 * Formats durations, numbers and colours as text, parses text back and reads files. The methods
 * for longer durations fill in their own marks of the pattern and leave minutes and seconds to
 * TimeFormat_MM_SS. Bad input is answered in different ways: ParseInt gives 0 and LoadTextureByIO
 * gives null, while LoadVector3ByStr throws if one of its three parts is no number.
 */
namespace Tessaroon.Client;

public static partial class GameUtility
{
    public const string ColorGreenLightStr = "#87FF7E";
    public const string ColorWhiteStr = "#FFFFFF";
    public const string ColorNormalStr = "#474747";

    public static readonly Colour NormalColor = new(0.29f, 0.23f, 0.22f);
    public static readonly Colour ColorWhite = Colour.White;
    public static readonly Colour ColorGreenLight = Colour.Parse(ColorGreenLightStr);
    public static readonly Colour ColorBlue = new(0.243f, 0.609f, 0.839f);
    public static readonly Colour ColorPurple = new(0.773f, 0.533f, 0.937f);
    public static readonly Colour ColorOrange = new(0.941f, 0.514f, 0.243f);

    private const int Hour = 3600, Day = 86400;

    /// <summary>From one day on the pattern is used from "dd" up to "ss"; below that, from "hh" to its end.</summary>
    public static string TimeFormatDD_HH_MM_SS(long second, string format)
    {
        // A pattern without the mark is used from its beginning. Of "dd天hh时mm分ss秒", 90061 seconds
        // use the part before "ss" and give "01天01时01分"; 3661 seconds start at "hh" and give
        // "01时01分01秒".
        var start = Math.Max(format.IndexOf(second >= Day ? "dd" : "hh", StringComparison.Ordinal), 0);
        var end = second >= Day ? format.IndexOf("ss", start, StringComparison.Ordinal) : -1;
        var pattern = end < 0 ? format[start..] : format[start..end];
        return TimeFormat_MM_SS(second % Hour, pattern.Replace("dd", $"{second / Day:00}").Replace("hh", $"{second % Day / Hour:00}"));
    }

    /// <param name="daytohour">Whole days count as hours; otherwise they are dropped.</param>
    public static string TimeFormat_HH_MM_SS(long second, string format, bool daytohour) =>
        TimeFormat_MM_SS(second % Hour, format.Replace("hh", $"{(daytohour ? second : second % Day) / Hour}"));

    /// <summary>
    /// Minutes may pass 59: 3725 seconds in "mm:ss" give "62:05". The methods that fill in hours
    /// therefore pass only second % Hour.
    /// </summary>
    public static string TimeFormat_MM_SS(long second, string format) =>
        format.Replace("mm", $"{second / 60:00}").Replace("ss", $"{second % 60:00}");

    /// <summary>Digits without sign or blanks; anything else gives 0.</summary>
    public static int ParseInt(string? intStr) =>
        int.TryParse(intStr, GlobalConstants.styleF, GlobalConstants.cultureF, out var value) ? value : 0;

    /// <summary>
    /// The cast to long keeps Math.Abs from overflowing on int.MinValue. A sign is not counted, and
    /// 0 has one digit.
    /// </summary>
    public static int getNumLength(int num) => $"{Math.Abs((long)num)}".Length;

    /// <summary>
    /// 120 gives 1, 2, 0; zero and negative numbers give an empty list.
    /// </summary>
    public static List<int> getNumGroup(int num) => num > 0 ? [.. $"{num}".Select(digit => digit - '0')] : [];

    public static bool IsFloatNear(float one, float two) => Math.Abs(one - two) < 0.001f;

    /// <summary>
    /// Channels are cut, not rounded, and alpha is left out: 0.29 * 255 is 73.95, which becomes 73
    /// and is written "49".
    /// </summary>
    public static string GetStringColor(Colour color) => $"#{(int)(color.R * 255):X2}{(int)(color.G * 255):X2}{(int)(color.B * 255):X2}";

    /// <summary>Reads "x#y#z"; any other number of parts gives zero.</summary>
    public static Vector3 LoadVector3ByStr(string str) => str.Split('#') is { Length: 3 } parts
        ? new(Array.ConvertAll(parts, part => float.Parse(part, GlobalConstants.cultureF)))
        : Vector3.Zero;

    /// <summary>
    /// Takes milliseconds since the Unix epoch; -1 is a marker and passes through unchanged.
    /// </summary>
    public static long GetLocalTimeTicksByTamp(long timestamp) =>
        timestamp == -1 ? -1 : DateTime.UnixEpoch.ToLocalTime().Ticks + timestamp * TimeSpan.TicksPerMillisecond;

    public static string LoadTxtByIO(string path) => File.Exists(path) ? File.ReadAllText(path) : "";

    public static byte[] ReadPNG(string path) => File.ReadAllBytes(path);

    public static void LoadFromFile(string path) { }

    /// <summary>The caller disposes it. A file that is no picture is logged and gives null.</summary>
    public static Sprite? LoadTextureByIO(string path)
    {
        // ReadPNG does not check that the file exists, so a missing file also ends in the catch
        // below.
        try
        {
            return Sprite.FromEncoded(Path.GetFileName(path), ReadPNG(path));
        }
        catch (Exception exception)
        {
            EngineLog.Error(exception.Message);
            return null;
        }
    }
}
