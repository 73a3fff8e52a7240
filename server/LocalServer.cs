namespace Tessaroon.Server;

/// <summary>Game, chat and web ports on the loopback address. It answers from the moment it is made until it is disposed.</summary>
public sealed class LocalServer : IDisposable
{
    public const string Host = "127.0.0.1";

    private readonly Stack<IDisposable> parts = [];
    private readonly World world;
    private readonly ServerConsole console;

    /// <exception cref="System.Net.Sockets.SocketException">A port is taken.</exception>
    /// <exception cref="StorageException">Another server uses the data folder, or its file cannot be used.</exception>
    public LocalServer(ServerOptions options)
        : this(options, new ServerPorts(options))
    {
    }

    /// <summary>Serves ports that were taken before, and owns them from now on.</summary>
    public LocalServer(ServerOptions options, ServerPorts ports)
    {
        parts.Push(ports);
        GamePort = ports.GamePort;
        ChatPort = ports.ChatPort;
        WebPort = ports.WebPort;
        try
        {
            world = Own(new World(options, $"http://{Host}:{WebPort}"));
            Own(new Listener(ports.Game, (socket, stop) => new GameConnection(socket, world).Run(stop), options.Log));
            Own(new Listener(ports.Chat, (socket, stop) => new ChatConnection(socket, world).Run(stop), options.Log));
            Own(new Listener(ports.Web, new WebSite(world, GamePort, ChatPort).Serve, options.Log));
            console = new ServerConsole(world);
        }
        catch
        {
            Dispose();
            throw;
        }
    }

    public int GamePort { get; }

    public int ChatPort { get; }

    public int WebPort { get; }

    /// <summary>What has kept the server from storing its latest change, or from letting a player in; null while all is well.</summary>
    public StorageException? StorageError => world.WriteError ?? world.ReadError;

    /// <summary>Lets an SDK token open the only city, in place of its own. False if there are several or none, or if a known token fits.</summary>
    public bool HandOver(string sdkToken, IEnumerable<string> known)
    {
        var isDone = false;
        return world.Run(_ => isDone = world.Accounts.HandOver(sdkToken, known)) && isDone;
    }

    /// <summary>Runs one line of the console, on any thread, and gives its answer: "ok" or what is wrong.</summary>
    public string Command(string line) => console.Run(line);

    /// <summary>Closes every connection, and returns when the ports and the data folder are free again.</summary>
    public void Dispose()
    {
        while (parts.TryPop(out var part)) part.Dispose();
    }

    private T Own<T>(T part)
        where T : IDisposable
    {
        parts.Push(part);
        return part;
    }
}
