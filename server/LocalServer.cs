namespace Tessaroon.Server;

/// <summary>Game, chat and web ports on the loopback address. It answers from the moment it is made until it is disposed.</summary>
public sealed class LocalServer : IDisposable
{
    public const string Host = "127.0.0.1";

    private readonly Stack<IDisposable> parts = [];
    private readonly ServerConsole console;

    /// <exception cref="System.Net.Sockets.SocketException">A port is taken.</exception>
    /// <exception cref="Microsoft.Data.Sqlite.SqliteException">Another server uses the data folder, or its file is damaged.</exception>
    public LocalServer(ServerOptions options)
    {
        try
        {
            var world = Own(new World(options));
            GamePort = Listen(options.GamePort, (socket, stop) => new GameConnection(socket, world).Run(stop), options);
            ChatPort = Listen(options.ChatPort, (socket, stop) => new ChatConnection(socket, world).Run(stop), options);
            WebPort = Listen(options.WebPort, new WebSite(world, GamePort, ChatPort).Serve, options);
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

    /// <summary>Runs one line of the console, on any thread, and gives its answer: "ok" or what is wrong.</summary>
    public string Command(string line) => console.Run(line);

    /// <summary>Closes every connection, and returns when the ports and the data folder are free again.</summary>
    public void Dispose()
    {
        while (parts.TryPop(out var part))
        {
            part.Dispose();
        }
    }

    private int Listen(int port, Listener.Service service, ServerOptions options) => Own(new Listener(port, service, options.Log)).Port;

    private T Own<T>(T part)
        where T : IDisposable
    {
        parts.Push(part);
        return part;
    }
}
