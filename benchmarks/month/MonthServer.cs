/*
 * Runs a local server on a clock that moves only when told, so that a month passes in moments.
 * Wait moves the clock and then sends a command, and Look reads the player through a command of
 * its own, which the nested feature registers. Between them, the caller talks to the server
 * through the client from LogIn.
 */
using Tessaroon.Server;
using Tessaroon.Server.Tests;

namespace Tessaroon.Benchmarks;

/// <summary>A server whose time is put forward by hand, and which shows what its only player has.</summary>
internal sealed class MonthServer : IDisposable
{
    private const string Name = "ada";

    private readonly DataFolder folder = new();
    private readonly HandClock clock = new();
    private readonly LocalServer server;
    private Action<Player> look = _ => { };

    /// <summary>
    /// The lambda reads the field look at the time of the command, so the single registered feature
    /// runs whatever Look has just stored there.
    /// </summary>
    public MonthServer(int seed) => server = new(new ServerOptions(folder.Path)
    {
        Clock = clock,
        Dice = new(seed),
        HasTutorial = true,
        Features = [new Sight(player => look(player))],
        Log = line =>
        {
            // What is refused is part of the game. What fails is not.
            if (line.Contains(" failed: ", StringComparison.Ordinal)) Console.Error.WriteLine(line);
        },
    });

    public long Now => clock.Milliseconds;

    public RawClient LogIn() => new RawClient(server.GamePort).LogIn(Name);

    public void LogOut(RawClient client)
    {
        client.Dispose();
        var line = $"{client.Human.id} ";
        // The player counts as gone when the list no longer begins with their id. Waiting for that
        // keeps the next login from meeting the old session.
        SpinWait.SpinUntil(() => !server.Command("who").StartsWith(line, StringComparison.Ordinal));
    }

    public void Wait(TimeSpan time)
    {
        clock.Milliseconds += (long)time.TotalMilliseconds;

        // Any command returns only when the timers that fall due have rung.
        server.Command("who");
    }

    /// <summary>
    /// The result is carried out of the command through the captured variable, so it is valid only
    /// after the answer "ok"; any other answer throws. As look is shared, calls must not overlap.
    /// </summary>
    public T Look<T>(Func<Player, T> read)
    {
        T seen = default!;
        look = player => seen = read(player);
        var answer = server.Command($"look {Name}");
        return answer == "ok" ? seen : throw new InvalidOperationException($"The player cannot be seen: {answer}");
    }

    /// <summary>
    /// The server goes first, because it works in the folder.
    /// </summary>
    public void Dispose()
    {
        server.Dispose();
        folder.Dispose();
    }

    private sealed class Sight(Action<Player> look) : IFeature
    {
        public void Register(Registry on) => on.Command("look", "", "shows a player to a measurement", (player, _) => look(player));
    }

    private sealed class HandClock : TimeProvider
    {
        public long Milliseconds { get; set; } = 1_800_000_000_000;

        public override DateTimeOffset GetUtcNow() => DateTimeOffset.FromUnixTimeMilliseconds(Milliseconds);
    }
}
