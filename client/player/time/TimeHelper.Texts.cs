using System.Globalization;

namespace Tessaroon.Client;

// Windows count on these texts to the letter, blanks at the end included.
public static partial class TimeHelper
{
    public static string ToTimeText(int sec) =>
        sec < Minute ? $"{sec % Minute}秒" : sec % Minute == 0 ? $"{sec / Minute}分" : $"{sec / Minute}分{sec % Minute}秒";

    /// <summary>"02:05", or "05" below a minute.</summary>
    public static string ToTimeText2(int sec) => sec >= Minute ? ToTimeText5(sec) : $"{sec % Minute:00}";

    /// <summary>"01:15.5", or "09.5" below a minute.</summary>
    public static string ToTimeText3(float sec) => sec >= Minute
        ? string.Create(CultureInfo.InvariantCulture, $"{(int)sec / Minute:00}:{sec % Minute:00.0}")
        : string.Create(CultureInfo.InvariantCulture, $"{sec % Minute:00.0}");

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

    /// <summary>From milliseconds: "01:02:05.4". Days and hours are each left out when they are 0.</summary>
    public static string ToTimeText8(long allSecs)
    {
        var span = TimeSpan.FromMilliseconds(Math.Max(allSecs, 0));
        return $"{Lead(span.Days)}{Lead(span.Hours)}{span.Minutes:00}:{span.Seconds:00}.{span.Milliseconds / 100}";

        static string Lead(int part) => part > 0 ? $"{part:00}:" : "";
    }

    /// <inheritdoc cref="ToTimeText4"/>
    public static string ToTimeText9(long sec) => sec switch
    {
        >= Day => $"{sec / Day}d {sec % Day / Hour}h ",
        >= Hour => $"{sec / Hour}h {sec % Hour / Minute:00}m ",
        >= Minute => $"{sec / Minute}m {sec % Minute}s",
        _ => sec % Minute < 0 ? "" : $"{sec % Minute}s",
    };

    /// <summary>Whole days, or whole hours and at least one: "1d ", "2h ".</summary>
    public static string ToTimeText10(int sec) => sec >= Day ? $"{sec / Day}d " : $"{Math.Max(sec / Hour, 1)}h ";

    public static string TimeFormatHead(int seconds) =>
        seconds < Minute ? "小于1分钟" : seconds < Hour ? $"{seconds / Minute}分钟" : ToTimeText4(seconds);

    public static string DateDiff(long end)
    {
        var left = Until(end);
        return $"剩余时间{left.Days}天 {left.Hours}小时 {left.Minutes}分钟{left.Seconds}秒";
    }

    public static string DateDiffDayHour(long end)
    {
        var left = Until(end);
        return $"{left.Days}天 {left.Hours}小时";
    }

    public static string ShowM_D_H_M(long begin, long end) => $"{Written(begin, "MM月dd日HH:mm")}-{Written(end, "MM月dd日HH:mm")}";

    public static string GetTipByTimestamp(long timeimeStamp) => Written(timeimeStamp, "MM/dd/yyyy HH:mm:ss");

    public static string GetDateText(DateTime dateTime) => Since(dateTime) switch
    {
        { TotalMinutes: < 1 } past => $"{Seconds(past)}秒前",
        { TotalHours: < 1 } past => $"{past.Minutes}分{past.Seconds}秒前",
        { TotalDays: < 1 } past => $"{past.Hours}小时{past.Minutes}分前",
        var past => $"{past.Days}天{past.Hours}小时前",
    };

    public static string GetDateText2(DateTime dateTime) => InLargestUnit(Since(dateTime), "秒前", "分钟前", "小时前", "天前");

    /// <summary>How long ago, in the player's language.</summary>
    public static string GetDateText3(DateTime dateTime) => Since(dateTime) switch
    {
        { TotalMinutes: < 1 } => CommonUtil.TextOf("player_info_panel_desc_007"),
        { TotalHours: < 1 } past => CommonUtil.TextOf("player_info_panel_desc_002", past.Minutes),
        { TotalDays: < 1 } past => CommonUtil.TextOf("player_info_panel_desc_003", past.Hours),
        var past => CommonUtil.TextOf("player_info_panel_desc_004", past.Days),
    };

    /// <inheritdoc cref="GetDateText3"/>
    public static string GetDateText4(DateTime dateTime) => GetDateText3(dateTime);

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
