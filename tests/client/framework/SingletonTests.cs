namespace Tessaroon.Client.Tests;

public sealed class SingletonTests : ClientTest
{
    [Fact]
    public void The_next_game_in_a_process_starts_from_nothing()
    {
        var first = Purse.Instance;
        GlobalConstants.Port = 1;
        Host.Dispose();
        using var next = new Host();
        Assert.True(first is { IsDestroyed: true, WasDisposed: true });
        Assert.NotSame(first, Purse.Instance);
        Assert.Equal(8780, GlobalConstants.Port);
    }

    [Fact]
    public void The_end_of_a_session_reaches_every_model_although_one_fails()
    {
        _ = Broken.Instance;
        Purse.Instance.Coins = 5;
        var heroes = Singleton<DataDictionary<long, string>>.Instance;
        heroes.Load([1], ["Ada"]);
        Session.End();
        Assert.Equal((0, 0, false), (Purse.Instance.Coins, heroes.Length, heroes.IsInit));
        Assert.Contains("Broken", Assert.Single(TakeErrors()));
    }

    private sealed class Purse : Singleton<Purse>, ISessionState, IDisposable
    {
        public int Coins { get; set; }
        public bool WasDisposed { get; private set; }

        public void OnSessionEnded() => Coins = 0;

        public void Dispose() => WasDisposed = true;
    }

    private sealed class Broken : Singleton<Broken>, ISessionState
    {
        public void OnSessionEnded() => throw new InvalidOperationException();
    }
}
