/*
 * Converts between dates and Unix time, finds Mondays and overlaps, and words durations for
 * display. Countdown texts take the time left from Until and texts about the past take the elapsed
 * time from Since; both then pick parts of the resulting TimeSpan. Numbers of seconds are split by
 * whole division, so remainders are cut and not rounded.
 */
using System.Globalization;

namespace Tessaroon.Client;

public static partial class TimeHelper
{
    /// <summary>From Unix seconds to UTC.</summary>
    public static DateTime TimeStampToDateTime(long timeStamp) => DateTimeOffset.FromUnixTimeSeconds(timeStamp).UtcDateTime;

    public static long DateTimeToTimeStamp(DateTime dt) => DateTimeToJavaLongTime(dt) / 1000;

    /// <summary>Unix seconds of a date as it is written, whatever its zone.</summary>
    public static long StringDataTimeToTimestamp(string data) =>
        (DateTime.Parse(data, CultureInfo.InvariantCulture).Ticks - toUValue) / TimeSpan.TicksPerSecond;

    public static long GetCurrentUTCSecond() => GetCurrentUTC() / 1000;

    public static long GetCurrentTimeUnix() => GetCurrentTimeUnix(DateTime.Now);

    /// <summary>
    /// Subtracting dates ignores their kind, so dt must be local time, like the epoch it is
    /// measured from.
    /// </summary>
    public static long GetCurrentTimeUnix(DateTime dt) => InWholeSeconds(dt - DateTime.UnixEpoch.ToLocalTime());

    /// <inheritdoc cref="AllSecs"/>
    public static double GetCurrentToTarget(long end) => AllSecs(end);

    /// <summary>
    /// DayOfWeek starts with Sunday as 0, and the shift by 6 makes Monday the start: Wednesday is
    /// 3, (3 + 6) % 7 goes back 2 days, and Sunday goes back 6. The result is midnight.
    /// </summary>
    public static DateTime GetMonday(DateTime time) => time.Date.AddDays(-(((int)time.DayOfWeek + 6) % 7));

    /// <summary>How long two intervals overlap.</summary>
    public static TimeSpan GetOverlayTime(DateTime startTime0, DateTime endTime0, DateTime startTime1, DateTime endTime1)
    {
        // Intervals that are apart or only touch must leave here, since the sorting below would
        // return the gap between them as an overlap.
        if ((startTime0 <= startTime1 && endTime0 <= startTime1) || (startTime0 >= endTime1 && endTime0 >= endTime1)) return TimeSpan.Zero;
        Span<DateTime> moments = [startTime0, endTime0, startTime1, endTime1];
        moments.Sort();
        // Once the intervals are known to meet, the two middle moments bound the common part: 1 to
        // 5 and 3 to 8 sort to 1, 3, 5, 8 and give 2.
        return moments[2] - moments[1];
    }

    /// <summary>
    /// Hours are not split off: 45 gives "45秒", 120 gives "2分" and 3700 gives "61分40秒".
    /// </summary>
    public static string ToTimeText(int sec)
    {
        if (sec < Minute) return $"{sec % Minute}秒";
        return sec % Minute == 0 ? $"{sec / Minute}分" : $"{sec / Minute}分{sec % Minute}秒";
    }

    /// <summary>"02:05", or "05" below a minute.</summary>
    public static string ToTimeText2(int sec) => sec >= Minute ? ToTimeText5(sec) : $"{sec % Minute:00}";

    /// <summary>"01:15.5", or "09.5" below a minute.</summary>
    public static string ToTimeText3(float sec) => sec >= Minute
        ? string.Create(CultureInfo.InvariantCulture, $"{(int)sec / Minute:00}:{sec % Minute:00.0}")
        : string.Create(CultureInfo.InvariantCulture, $"{sec % Minute:00.0}");

    /// <summary>From milliseconds: "01:02:05.4". Days and hours are each left out when they are 0.</summary>
    public static string ToTimeText8(long allSecs)
    {
        var span = TimeSpan.FromMilliseconds(Math.Max(allSecs, 0));
        // The tenth is cut, not rounded: 480 milliseconds show as 4.
        return $"{Lead(span.Days)}{Lead(span.Hours)}{span.Minutes:00}:{span.Seconds:00}.{span.Milliseconds / 100}";

        static string Lead(int part) => part > 0 ? $"{part:00}:" : "";
    }

    /// <summary>Whole days, or whole hours and at least one: "1d ", "2h ".</summary>
    public static string ToTimeText10(int sec) => sec >= Day ? $"{sec / Day}d " : $"{Math.Max(sec / Hour, 1)}h ";

    /// <summary>
    /// Gives "小于1分钟" for 59 and "2分钟" for 150; from an hour on, ToTimeText4 takes over.
    /// </summary>
    public static string TimeFormatHead(int seconds)
    {
        if (seconds < Minute) return "小于1分钟";
        return seconds < Hour ? $"{seconds / Minute}分钟" : ToTimeText4(seconds);
    }

    public static string DateDiff(long end)
    {
        var left = Until(end);
        return $"剩余时间{left.Days}天 {left.Hours}小时 {left.Minutes}分钟{left.Seconds}秒";
    }

    /// <summary>
    /// Minutes are dropped: with 25 hours and 59 minutes left it gives "1天 1小时".
    /// </summary>
    public static string DateDiffDayHour(long end)
    {
        var left = Until(end);
        return $"{left.Days}天 {left.Hours}小时";
    }

    public static string ShowM_D_H_M(long begin, long end) => $"{Written(begin, "MM月dd日HH:mm")}-{Written(end, "MM月dd日HH:mm")}";

    /// <summary>
    /// The first matching arm wins, so the limits must stay in rising order. 90 seconds give
    /// "1分30秒前" and 26 hours give "1天2小时前".
    /// </summary>
    public static string GetDateText(DateTime dateTime) => Since(dateTime) switch
    {
        { TotalMinutes: < 1 } past => $"{Seconds(past)}秒前",
        { TotalHours: < 1 } past => $"{past.Minutes}分{past.Seconds}秒前",
        { TotalDays: < 1 } past => $"{past.Hours}小时{past.Minutes}分前",
        var past => $"{past.Days}天{past.Hours}小时前",
    };

    public static string GetDateText2(DateTime dateTime) => InLargestUnit(Since(dateTime), "秒前", "分钟前", "小时前", "天前");

    /// <inheritdoc cref="GetDateText3"/>
    public static string GetDateText4(DateTime dateTime) => GetDateText3(dateTime);
}
