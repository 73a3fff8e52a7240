using System.Globalization;

namespace Tessaroon.Client;

/// <summary>
/// Converts between Unix times and dates, and writes countdowns. Whatever is left or past is measured on the server's clock.
/// </summary>
public static partial class TimeHelper
{
    /// <summary>The ticks of the Unix epoch.</summary>
    public const long toUValue = 621355968000000000;

    private const int Minute = 60, Hour = 3600, Day = 86400;

    /// <summary>From Unix milliseconds to local time.</summary>
    public static DateTime JavaLongTimeToDateTime(long timeLong) => DateTimeOffset.FromUnixTimeMilliseconds(timeLong).LocalDateTime;

    public static long DateTimeToJavaLongTime(DateTime dateTime) =>
        (dateTime.ToUniversalTime().Ticks - toUValue) / TimeSpan.TicksPerMillisecond;

    /// <summary>From Unix seconds to UTC.</summary>
    public static DateTime TimeStampToDateTime(long timeStamp) => DateTimeOffset.FromUnixTimeSeconds(timeStamp).UtcDateTime;

    public static long DateTimeToTimeStamp(DateTime dt) => DateTimeToJavaLongTime(dt) / 1000;

    /// <summary>Unix seconds of a date as it is written, whatever its zone.</summary>
    public static long StringDataTimeToTimestamp(string data) =>
        (DateTime.Parse(data, CultureInfo.InvariantCulture).Ticks - toUValue) / TimeSpan.TicksPerSecond;

    /// <summary>Unix milliseconds by the device's clock, rounded to a whole second.</summary>
    public static long GetCurrentUTC() => GetCurrentTimeUnixUTC(DateTime.UtcNow);

    public static long GetCurrentUTCSecond() => GetCurrentUTC() / 1000;

    public static long GetCurrentTimeUnix() => GetCurrentTimeUnix(DateTime.Now);

    public static long GetCurrentTimeUnix(DateTime dt) => InWholeSeconds(dt - DateTime.UnixEpoch.ToLocalTime());

    public static long GetCurrentTimeUnixUTC(DateTime dt) => InWholeSeconds(dt - DateTime.UnixEpoch);

    /// <summary>The server's next midnight in UTC, in Unix milliseconds.</summary>
    public static long GetCurDay24() => (PlayerInfoModel.Instance.CurrentTimestamp / Day + 1L) * Day * 1000;

    /// <summary>The seconds until a moment in Unix milliseconds; negative once it has passed.</summary>
    public static double AllSecs(long end) => Until(end).TotalSeconds;

    /// <inheritdoc cref="AllSecs"/>
    public static double GetCurrentToTarget(long end) => AllSecs(end);

    public static DateTime GetMonday(DateTime time) => time.Date.AddDays(-(((int)time.DayOfWeek + 6) % 7));

    /// <summary>How long two intervals overlap.</summary>
    public static TimeSpan GetOverlayTime(DateTime startTime0, DateTime endTime0, DateTime startTime1, DateTime endTime1)
    {
        if ((startTime0 <= startTime1 && endTime0 <= startTime1) || (startTime0 >= endTime1 && endTime0 >= endTime1)) return TimeSpan.Zero;
        Span<DateTime> moments = [startTime0, endTime0, startTime1, endTime1];
        moments.Sort();
        return moments[2] - moments[1];
    }

    private static long InWholeSeconds(TimeSpan span) => Convert.ToInt64(span.TotalSeconds) * 1000;

    private static TimeSpan Until(long end) => Until(JavaLongTimeToDateTime(end));

    // In UTC, or a change to summer time in between would add or take an hour.
    private static TimeSpan Until(DateTime moment) => moment.ToUniversalTime() - PlayerInfoModel.Instance.ServerTime.ToUniversalTime();

    private static TimeSpan Since(DateTime moment) => -Until(moment);
}
