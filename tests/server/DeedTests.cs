using System.Collections.Concurrent;

namespace Tessaroon.Server.Tests;

public sealed class DeedTests() : ServerTest(new DeedListener())
{
    private DeedListener Listener => Server.Feature<DeedListener>();

    [Fact]
    public void Each_level_is_told_and_a_failing_listener_spoils_only_itself()
    {
        Server.Command("give ada experience 75");

        Assert.Equal([2, 3], Listener.Heard<LevelReached>().Select(deed => deed.Level));
        Assert.Equal(3, LogInAgain().Human.level);
        Assert.Equal(2, Server.TakeLog().Count(line => line.Contains("a listener of LevelReached failed")));
    }

    [Fact]
    public void A_day_begins_once_at_midnight_or_at_the_next_login()
    {
        var first = Calendar.DayOf(Server.Now);
        Server.Wait(TimeSpan.FromDays(1));
        LogInAgain();
        Server.Restart(TimeSpan.FromDays(30));
        Server.Wait(TimeSpan.Zero);
        Assert.Equal([new(first, 0), new(first + 1, first)], Listener.Heard<DayBegan>());

        LogInAgain();

        Assert.Equal(new(first + 31, first + 1), Listener.Heard<DayBegan>().Skip(2).Single());
    }

    [Fact]
    public void A_lost_connection_is_going_offline_and_its_reconnect_coming_online()
    {
        Server.Command("drop ada");
        Server.Wait(TimeSpan.Zero);
        Server.Reconnect(Ada);
        Server.Wait(TimeSpan.Zero);

        IDeed[] expected = [new CameOnline(), new WentOffline(), new CameOnline()];
        Assert.Equal(expected, Listener.Heard<IDeed>().Where(deed => deed is CameOnline or WentOffline));
    }

    private sealed class DeedListener : IFeature
    {
        private readonly ConcurrentQueue<IDeed> heard = [];

        public IEnumerable<T> Heard<T>() => heard.OfType<T>();

        public void Register(Registry on)
        {
            on.Deed<LevelReached>((_, _) => throw new InvalidOperationException());
            on.Deed<LevelReached>(Hear);
            on.Deed<DayBegan>(Hear);
            on.Deed<CameOnline>(Hear);
            on.Deed<WentOffline>(Hear);
        }

        private void Hear(Player player, IDeed deed) => heard.Enqueue(deed);
    }
}
