using System.Globalization;

namespace Tessaroon.Client;

/// <summary>A delayed call, clock texts and short forms of large numbers.</summary>
public static class TimeUtil
{
    private static readonly HostValues Values = new();

    public static string locale { get => Values.Get("zh_CN"); set => Values.Set(value); }

    /// <summary>Without a time to wait, the action runs inside this call.</summary>
    public static Routine? SetTimeOut(float seconds, Action? action)
    {
        if (seconds > 0) return RoutineUtil.Inst.DelayTimeCall(seconds, action);
        EventHelper.Do(action);
        return null;
    }

    /// <summary>The minutes, with hours before them from one hour on.</summary>
    public static string formatTime(long milliseconds, bool reserveSecond, bool reserveMS)
    {
        var (hours, seconds) = Math.DivRem(milliseconds / 1000, 3600);
        var text = hours > 0 ? $"{hours:00}:{seconds / 60:00}" : $"{seconds / 60:00}";
        if (!reserveSecond) return text;
        return reserveMS ? $"{text}:{seconds % 60:00}:{milliseconds % 1000:00}" : $"{text}:{seconds % 60:00}";
    }

    public static string getTimeString(long seconds) => formatTime(seconds * 1000, reserveSecond: true, reserveMS: false);

    public static string formatRound(long value) => (locale, value) switch
    {
        ("en_US", >= 1_000_000_000) => $"{value / 1_000_000_000}b",
        ("en_US", >= 1_000_000) => $"{value / 1_000_000}m",
        ("en_US", >= 1000) => $"{value / 1000}k",
        ("zh_CN", >= 100_000) => InMyriads(value, '万', '亿'),
        ("zh_TW", >= 100_000) => InMyriads(value, '萬', '億'),
        ("ja_JP", >= 100_000) => InMyriads(value, '万', '億'),
        ("ko_KR", >= 100_000) => InMyriads(value, '만', '억'),
        _ => value.ToString(CultureInfo.InvariantCulture),
    };

    /// <summary>Milliseconds from 1970 to now, by the local clock.</summary>
    public static long GetCurrentTime() => (long)(DateTime.Now - DateTime.UnixEpoch).TotalMilliseconds;

    private static string InMyriads(long value, char tenThousand, char hundredMillion) =>
        value >= 100_000_000 ? $"{value / 100_000_000}{hundredMillion}" : $"{value / 10_000}{tenThousand}";
}
