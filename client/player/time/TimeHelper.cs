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

    /// <summary>Unix milliseconds by the device's clock, rounded to a whole second.</summary>
    public static long GetCurrentUTC() => GetCurrentTimeUnixUTC(DateTime.UtcNow);

    public static long GetCurrentTimeUnixUTC(DateTime dt) => InWholeSeconds(dt - DateTime.UnixEpoch);

    /// <summary>The server's next midnight in UTC, in Unix milliseconds.</summary>
    public static long GetCurDay24() => (PlayerInfoModel.Instance.CurrentTimestamp / Day + 1L) * Day * 1000;

    /// <summary>The seconds until a moment in Unix milliseconds; negative once it has passed.</summary>
    public static double AllSecs(long end) => Until(end).TotalSeconds;

    private static long InWholeSeconds(TimeSpan span) => Convert.ToInt64(span.TotalSeconds) * 1000;

    private static TimeSpan Until(long end) => Until(JavaLongTimeToDateTime(end));

    // In UTC, or a change to summer time in between would add or take an hour.
    private static TimeSpan Until(DateTime moment) => moment.ToUniversalTime() - PlayerInfoModel.Instance.ServerTime.ToUniversalTime();

    private static TimeSpan Since(DateTime moment) => -Until(moment);
}
