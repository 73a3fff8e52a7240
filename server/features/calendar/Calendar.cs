namespace Tessaroon.Server;

/// <summary>Days as the client counts them: they change at 00:00 UTC.</summary>
public static class Calendar
{
    public static int DayOf(long time) => (int)(time / TimeSpan.MillisecondsPerDay);

    public static long StartOf(int day) => day * TimeSpan.MillisecondsPerDay;

    public static int Today(this Player player) => DayOf(player.Now);

    /// <summary>Tells <see cref="DayBegan"/> if it has not been told today.</summary>
    internal static void TurnPage(Player player)
    {
        var page = player.Get<Page>();
        var lastDay = page.Day;
        if (player.Today() > lastDay)
        {
            page.Day = player.Today();
            player.Did(new DayBegan(page.Day, lastDay));
        }
    }

    private sealed class Page
    {
        public int Day { get; set; }
    }
}
