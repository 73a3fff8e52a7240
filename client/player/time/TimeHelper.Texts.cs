using System.Globalization;

namespace Tessaroon.Client;

// Windows count on these texts to the letter, blanks at the end included.
public static partial class TimeHelper
{
    /// <summary>The two largest units: "1d 1h ", "1h 02m ", "1m 5s", "5s". A countdown that has run past zero shows nothing.</summary>
    public static string ToTimeText4(int sec) => ToTimeText9(sec);

    /// <summary>"62:05".</summary>
    public static string ToTimeText5(int sec) => $"{sec / Minute:00}:{sec % Minute:00}";

    /// <summary>"01:02:05", with days in front from one day on.</summary>
    public static string ToTimeText6(int sec)
    {
        sec = Math.Max(sec, 0);
        return sec >= Day ? $"{sec / Day:00}:{ToTimeText6(sec % Day)}" : $"{sec / Hour:00}:{sec % Hour / Minute:00}:{sec % Minute:00}";
    }

    /// <summary>"1d 1h", "1h 2m", "0m 5s".</summary>
    public static string ToTimeText7(int sec) => sec switch
    {
        >= Day => $"{sec / Day}d {sec % Day / Hour}h",
        >= Hour => $"{sec / Hour}h {sec % Hour / Minute}m",
        _ => $"{sec / Minute}m {sec % Minute}s",
    };

    /// <inheritdoc cref="ToTimeText4"/>
    public static string ToTimeText9(long sec) => sec switch
    {
        >= Day => $"{sec / Day}d {sec % Day / Hour}h ",
        >= Hour => $"{sec / Hour}h {sec % Hour / Minute:00}m ",
        >= Minute => $"{sec / Minute}m {sec % Minute}s",
        _ => sec % Minute < 0 ? "" : $"{sec % Minute}s",
    };

    public static string GetTipByTimestamp(long timeimeStamp) => Written(timeimeStamp, "MM/dd/yyyy HH:mm:ss");

    /// <summary>How long ago, in the player's language.</summary>
    public static string GetDateText3(DateTime dateTime) => Since(dateTime) switch
    {
        { TotalMinutes: < 1 } => GameText.Of("player_info_panel_desc_007"),
        { TotalHours: < 1 } past => GameText.Of("player_info_panel_desc_002", past.Minutes),
        { TotalDays: < 1 } past => GameText.Of("player_info_panel_desc_003", past.Hours),
        var past => GameText.Of("player_info_panel_desc_004", past.Days),
    };

    /// <summary>What is left, in its largest unit: "30s", "5m", "2h", "3d".</summary>
    public static string GetDateText5(DateTime dateTime) => InLargestUnit(Until(dateTime), "s", "m", "h", "d");

    private static string InLargestUnit(TimeSpan span, string seconds, string minutes, string hours, string days) => span switch
    {
        { TotalMinutes: < 1 } => $"{Seconds(span)}{seconds}",
        { TotalHours: < 1 } => $"{span.Minutes}{minutes}",
        { TotalDays: < 1 } => $"{span.Hours}{hours}",
        _ => $"{span.Days}{days}",
    };

    private static int Seconds(TimeSpan span) => Convert.ToInt32(Math.Max(span.TotalSeconds, 0));

    private static string Written(long milliseconds, string pattern) =>
        JavaLongTimeToDateTime(milliseconds).ToString(pattern, CultureInfo.InvariantCulture);
}
