using System.Collections.Concurrent;

namespace Tessaroon.Server.Tests;

/// <summary>A local server on free ports, with a folder, a standing clock and a log of its own.</summary>
public sealed class TestServer : IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("tessaroon-server-");
    private readonly StandingClock clock = new();
    private readonly List<RawClient> clients = [];
    private readonly ServerOptions options;

    public TestServer(Func<ServerOptions, ServerOptions>? adjust = null)
    {
        options = new ServerOptions(Folder)
        {
            ContentFolder = Path.Combine(Folder, "packaged"), Clock = clock, Dice = Dice, Log = Log.Enqueue,

            // The first login of a process waits for the rows and the compiler, which on a busy machine outlasts the usual patience.
            Patience = TimeSpan.FromMinutes(1),
        };
        options = adjust?.Invoke(options) ?? options;
        Local = new LocalServer(options);
    }

    public LocalServer Local { get; private set; }

    public string Folder => folder.FullName;

    public ConcurrentQueue<string> Log { get; } = [];

    public LoadedDice Dice { get; } = new();

    public long Now => clock.Milliseconds;

    /// <summary>How often the server has looked at the clock, which it does a few times for each change.</summary>
    public int ClockReads => clock.Reads;

    /// <summary>A player who has logged in and read the initial data.</summary>
    public RawClient LogIn(string name = "ada") => Connect().LogIn(name);

    public RawClient Connect() => Own(new RawClient(Local.GamePort));

    public RawClient ConnectChat() => Own(new RawClient(Local.ChatPort, isChat: true));

    /// <summary>The chat connection of a player, with the login result read.</summary>
    public RawClient JoinChat(RawClient player)
    {
        var chat = ConnectChat();
        Assert.Equal(1, chat.Ask<SCZChatLoginResult>(new CSZChatLogin { token = player.Token, humanId = player.Human.id }).resultCode);
        return chat;
    }

    /// <summary>A new connection for the same session, with its result read.</summary>
    public RawClient Reconnect(RawClient lost, bool accepted = true)
    {
        var next = Own(lost.Reconnect(Local.GamePort));
        Assert.Equal(accepted, next.Expect<SCAccountReconnectResult>().resultCode > 0);
        return next;
    }

    /// <summary>Runs a console line that must succeed.</summary>
    public void Command(string line) => Assert.Equal("ok", Local.Command(line));

    /// <summary>Lets time pass, and returns when the timers that fall due have rung.</summary>
    public void Wait(TimeSpan time)
    {
        clock.Milliseconds += (long)time.TotalMilliseconds;
        Local.Command("who");
    }

    public void Restart(TimeSpan pause = default, Action? meanwhile = null)
    {
        Local.Dispose();
        meanwhile?.Invoke();
        clock.Milliseconds += (long)pause.TotalMilliseconds;
        Local = new LocalServer(options);
    }

    /// <summary>Waits for the log's first line, and gives it if it is the only one.</summary>
    public string OnlyLogLine()
    {
        SpinWait.SpinUntil(() => !Log.IsEmpty, TimeSpan.FromSeconds(30));
        return Assert.Single(Log);
    }

    public void Dispose()
    {
        Local.Dispose();
        clients.ForEach(client => client.Dispose());
        folder.Delete(recursive: true);
    }

    private RawClient Own(RawClient client)
    {
        clients.Add(client);
        return client;
    }

    private sealed class StandingClock : TimeProvider
    {
        public long Milliseconds { get; set; } = 1_800_000_000_000;

        public int Reads { get; private set; }

        public override DateTimeOffset GetUtcNow()
        {
            Reads++;
            return DateTimeOffset.FromUnixTimeMilliseconds(Milliseconds);
        }
    }
}
