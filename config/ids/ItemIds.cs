/*
 * Fixes the item numbers that code refers to by name, as constants for single items and as methods
 * for families picked by hero class, element or stars. The methods only add their argument to a
 * base and check nothing, so a result need not be a key in the table.
 */
namespace Tessaroon.Config;

/// <summary>Keys of <see cref="ConfItem"/>: a family's number plus 1 to 5.</summary>
public static class ItemIds
{
    public const int SmallSip = 3001;
    public const int BigSip = 3002;
    public const int MoonTea = 3003;
    public const int HeartSyrup = 3004;
    public const int Sunrise = 3005;
    public const int Coffee = 4001;
    public const int Juice = 4002;
    public const int WakeUpCan = 4003;
    public const int GoldenCup = 4005;
    public const int ChapterStamp = 5001;
    public const int ExpressTicket = 5005;
    public const int BreadSack = 6001;
    public const int IronCrate = 6002;
    public const int BigBreadSack = 6003;
    public const int BigIronCrate = 6004;
    public const int BreadClock = 7001;
    public const int IronClock = 7002;
    public const int BigBreadClock = 7003;
    public const int BigIronClock = 7004;
    public const int DoubleDay = 7005;
    public const int DrowsyDart = 8001;
    public const int SleepyDart = 8002;
    public const int GoodNightDart = 8003;

    public static int Handbook(int heroClass) => 1000 + heroClass;

    public static int Rune(int element) => 2000 + element;

    /// <summary>
    /// Stars must stay below 100, since the bases from here on lie 100 apart: Timber(3) is 9003,
    /// but Timber(101) would equal Stone(1), 9101.
    /// </summary>
    public static int Timber(int stars) => 9000 + stars;

    public static int Stone(int stars) => 9100 + stars;

    public static int Cloth(int stars) => 9200 + stars;

    public static int Leather(int stars) => 9300 + stars;

    public static int Gear(int stars) => 9400 + stars;

    public static int Crystal(int stars) => 9500 + stars;
}
