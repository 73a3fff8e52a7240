using System.Collections.Concurrent;
using System.Net;
using System.Runtime.InteropServices;
using Microsoft.Data.Sqlite;

namespace Tessaroon.Server.Tests;

/// <summary>A local server on free ports, with a folder, a standing clock and a log of its own.</summary>
public sealed class TestServer : IDisposable
{
    private const int Nobody = 65534;

    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(30);

    /// <summary>From which <see cref="Web"/> has called.</summary>
    private static readonly ConcurrentDictionary<int, bool> WebPorts = [];

    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("tessaroon-server-");
    private readonly StandingClock clock = new();

    // Some tests log in from several threads.
    private readonly ConcurrentBag<RawClient> clients = [];

    private readonly ServerOptions options;
    private Action<Player> step = _ => { };

    public TestServer(Func<ServerOptions, ServerOptions>? adjust = null)
    {
        options = new ServerOptions(Folder)
        {
            ContentFolder = Path.Combine(Folder, "packaged"), Clock = clock, Dice = Dice, Log = Log.Enqueue,

            // The first login of a process waits for the rows and the compiler, which on a busy machine outlasts the usual patience.
            Patience = TimeSpan.FromMinutes(1),
            KeepsCopies = false,
        };
        options = adjust?.Invoke(options) ?? options;
        Local = Open();
    }

    /// <summary>Reaches the web port whatever proxy the machine is set to.</summary>
    public static HttpClient Web { get; } = new(new SocketsHttpHandler { UseProxy = false, ConnectCallback = Connect });

    public LocalServer Local { get; private set; }

    public string Folder => folder.FullName;

    /// <summary>The address of the web port.</summary>
    public string Site => $"http://{LocalServer.Host}:{Local.WebPort}";

    public ConcurrentQueue<string> Log { get; } = [];

    public LoadedDice Dice { get; } = new();

    public long Now => clock.Milliseconds;

    /// <summary>How often the server has looked at the clock, which it does a few times for each change.</summary>
    public int ClockReads => clock.Reads;

    /// <param name="feature">Runs besides the server's own.</param>
    public static TestServer With(IFeature? feature = null, bool hasTutorial = false) =>
        new(options => options with { Features = feature is null ? [] : [feature], HasTutorial = hasTutorial });

    /// <summary>A request to found an alliance. It also takes a level and zest.</summary>
    public static CSCreateLeague Founding(string name, bool needsRequest = false) =>
        new() { name = name, description = "", bannerBackgroud = 101, banner = 214, language = 1, needRequest = needsRequest };

    /// <summary>The feature that a test has brought along.</summary>
    public T Feature<T>()
        where T : IFeature => options.Features.OfType<T>().Single();

    /// <summary>A player who has logged in and read the initial data.</summary>
    public RawClient LogIn(string name = "ada") => Connect().LogIn(name);

    public RawClient Connect() => Own(new RawClient(Local.GamePort));

    public RawClient ConnectChat() => Own(new RawClient(Local.ChatPort, isChat: true));

    /// <summary>The chat connection of a player, with the login result read.</summary>
    public RawClient JoinChat(RawClient player)
    {
        var chat = ConnectChat();
        chat.Send(new CSZChatLogin { token = player.Token, humanId = player.Human.id });
        Assert.Equal(1, chat.Expect<SCZChatLoginResult>().resultCode);
        return chat;
    }

    /// <summary>A new connection for the same session, with its result read.</summary>
    public RawClient Reconnect(RawClient lost, bool accepted = true)
    {
        var next = Own(lost.Reconnect(Local.GamePort));
        Assert.Equal(accepted, next.Expect<SCAccountReconnectResult>().resultCode > 0);
        return next;
    }

    /// <summary>Runs console lines that must succeed.</summary>
    public void Command(params string[] lines) => Assert.All(lines, line => Assert.Equal("ok", Local.Command(line)));

    /// <summary>Changes a player in a way for which there is no console line, in one transaction, as a feature would.</summary>
    public void Do(string player, Action<Player> action)
    {
        step = action;
        Command($"do {player}");
    }

    /// <summary>Gives a player the level and the zest for an alliance, and lets them found it.</summary>
    public void FoundAlliance(RawClient leader, string name, bool needsRequest = false)
    {
        Command($"give {leader.Human.id} experience 5000", $"give {leader.Human.id} zest 40");
        Assert.True(leader.Ask<SCCreateLeague>(Founding(name, needsRequest)).result);
    }

    /// <summary>Lets time pass, and returns when the timers that fall due have rung.</summary>
    public void Wait(TimeSpan time)
    {
        clock.Milliseconds += (long)time.TotalMilliseconds;
        Local.Command("who");
    }

    /// <summary>The neighbours who come with every world arrive a little after its first login.</summary>
    public void AwaitNeighbours() => Wait(TimeSpan.FromSeconds(3));

    /// <summary>Returns when the server has noticed that a player is gone.</summary>
    public void AwaitAbsence(long player)
    {
        var isGone = SpinWait.SpinUntil(() => !Local.Command("who").Split('\n').Any(line => line.StartsWith($"{player} ")), Patience);
        Assert.True(isGone, "The server still takes the player for online");
    }

    /// <param name="copy">Its name is asked for when <paramref name="meanwhile"/> is over.</param>
    public void Restart(TimeSpan pause = default, Action? meanwhile = null, Func<string?>? copy = null)
    {
        Local.Dispose();
        meanwhile?.Invoke();
        clock.Milliseconds += (long)pause.TotalMilliseconds;
        Local = Open(copy?.Invoke());
    }

    /// <summary>Works on the stored data, while the server is down, and gives the first value of the result.</summary>
    public object? Execute(string sql)
    {
        using var database = new SqliteConnection($"Data Source={Path.Combine(Folder, "server.db")};Pooling=false");
        database.Open();
        using var command = new SqliteCommand(sql, database);
        return command.ExecuteScalar();
    }

    /// <summary>
    /// Root may do anything with any file, so it gives the folder away and acts as its new owner. For other users these calls do nothing.
    /// </summary>
    public void WithoutRoot(Action action)
    {
        var everywhere = new EnumerationOptions { RecurseSubdirectories = true };
        foreach (var path in Directory.GetFileSystemEntries(Folder, "*", everywhere).Append(Folder))
        {
            _ = Give(path, Nobody, Nobody);
        }

        var user = SetFileUser(Nobody);
        try
        {
            action();
        }
        finally
        {
            _ = SetFileUser(user);
        }
    }

    /// <summary>Whether a line is about a connection that nobody here has made.</summary>
    /// <param name="line">Begins with the address, as in "chat 127.0.0.1:39674: dropped".</param>
    public bool IsAboutStranger(string line) => line.Split(':') is [_, var text, ..] && int.TryParse(text, out var port)
        && clients.All(client => client.Port != port) && !WebPorts.ContainsKey(port);

    /// <summary>Waits for the log's first line and takes it out. It must be the only one.</summary>
    public string TakeLogLine()
    {
        SpinWait.SpinUntil(() => !Log.IsEmpty, Patience);
        return Assert.Single(TakeLog());
    }

    /// <summary>Takes out all lines so far.</summary>
    public string[] TakeLog()
    {
        string[] lines = [.. Log];
        Log.Clear();
        return lines;
    }

    public void Dispose()
    {
        Local.Dispose();
        foreach (var client in clients) client.Dispose();
        folder.Delete(recursive: true);
    }

    [DllImport("libc", EntryPoint = "setfsuid")]
    private static extern int SetFileUser(int user);

    [DllImport("libc", EntryPoint = "chown", BestFitMapping = false)]
    private static extern int Give([MarshalAs(UnmanagedType.LPUTF8Str)] string path, int user, int group);

    private static async ValueTask<Stream> Connect(SocketsHttpConnectionContext context, CancellationToken cancellation)
    {
        // A test that waits for the answer would wait for ever, if the rest had to run on its thread.
        var client = new System.Net.Sockets.TcpClient();
        await client.ConnectAsync(context.DnsEndPoint.Host, context.DnsEndPoint.Port, cancellation).ConfigureAwait(false);
        WebPorts[((IPEndPoint)client.Client.LocalEndPoint!).Port] = true;
        return client.GetStream();
    }

    private LocalServer Open(string? copy = null) =>
        new(options with { Copy = copy, Features = [.. options.Features, new Steps(player => step(player))] });

    private RawClient Own(RawClient client)
    {
        clients.Add(client);
        return client;
    }

    private sealed class Steps(Action<Player> run) : IFeature
    {
        public void Register(Registry on) => on.Command("do", "", "does what a test says", (player, _) => run(player));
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
