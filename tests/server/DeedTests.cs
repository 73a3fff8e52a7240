using System.Collections.Concurrent;

namespace Tessaroon.Server.Tests;

public sealed class DeedTests : IDisposable
{
    private readonly Listener listener = new();
    private readonly TestServer server;

    public DeedTests() => server = new(options => options with { Features = [listener] });

    public void Dispose() => server.Dispose();

    [Fact]
    public void Each_level_is_told_and_a_failing_listener_spoils_only_itself()
    {
        server.LogIn();

        server.Command("give ada experience 75");

        Assert.Equal([2, 3], listener.Heard<LevelReached>().Select(deed => deed.Level));
        Assert.Equal(3, server.LogIn().Human.level);
        Assert.Equal(2, server.Log.Count(line => line.Contains("a listener of LevelReached failed")));
    }

    [Fact]
    public void A_day_begins_once_at_midnight_or_at_the_next_login()
    {
        var first = Calendar.DayOf(server.Now);
        server.LogIn();
        server.Wait(TimeSpan.FromDays(1));
        server.LogIn();
        server.Restart(TimeSpan.FromDays(30));
        server.Wait(TimeSpan.Zero);
        Assert.Equal([new(first, 0), new(first + 1, first)], listener.Heard<DayBegan>());

        server.LogIn();

        Assert.Equal(new(first + 31, first + 1), listener.Heard<DayBegan>().Skip(2).Single());
    }

    [Fact]
    public void A_lost_connection_is_going_offline_and_its_reconnect_coming_online()
    {
        var ada = server.LogIn();

        server.Command("drop ada");
        server.Wait(TimeSpan.Zero);
        server.Reconnect(ada);
        server.Wait(TimeSpan.Zero);

        IDeed[] expected = [new CameOnline(), new WentOffline(), new CameOnline()];
        Assert.Equal(expected, listener.Heard<IDeed>().Where(deed => deed is CameOnline or WentOffline));
    }

    private sealed class Listener : IFeature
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
