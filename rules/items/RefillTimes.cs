namespace Tessaroon.Rules;

/// <summary>The milliseconds in which one unit of an energy comes back by itself.</summary>
public static class RefillTimes
{
    public const long Energy = 6 * TimeSpan.MillisecondsPerMinute;
    public const long RaidFlag = 2 * TimeSpan.MillisecondsPerHour;
    public const long TitanHorn = 8 * TimeSpan.MillisecondsPerHour;
}
