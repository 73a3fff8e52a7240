using Tessaroon.Client;
using Tessaroon.Engine;
using Tessaroon.Server;

namespace Tessaroon.Desktop;

/// <summary>The local server inside the game's process. The client knows its free ports at once; it comes up in the background.</summary>
public sealed class OwnServer : IOwnServer, IDisposable
{
    private readonly ServerOptions options;
    private Task<LocalServer?> starting;
    private StorageException? failedStart;

    /// <param name="hasTutorial">For new players; a city that is there goes on.</param>
    public OwnServer(Host host, bool hasTutorial = false)
    {
        options = new ServerOptions(host.DataFolder)
        {
            ObeysPlayers = true,
            HasTutorial = hasTutorial,
            ContentFolder = host.PackagedFolder,
            PackageName = GlobalConstants.PackageName,
            Log = line => EngineLog.Warning($"server: {line}"),
        };
        starting = Start();
        AppServices.Instance.OwnServer = this;
    }

    public string? Trouble => (starting.Result is { } server ? server.Trouble : failedStart) is { } error
        ? LanguageManager.Instance.GetLanguageText($"storage_{error.Trouble}", Markup.Quote(error.File))
        : null;

    public void TryAgain()
    {
        if (starting.Result is null) starting = Start();
    }

    public void Dispose() => starting.Result?.Dispose();

    private Task<LocalServer?> Start()
    {
        var ports = new ServerPorts(options);
        GlobalConstants.UseServer(LocalServer.Host, ports.WebPort, ports.GamePort, ports.ChatPort);
        return Task.Run(() => Serve(ports));
    }

    private LocalServer? Serve(ServerPorts ports)
    {
        try
        {
            var server = new LocalServer(options, ports);
            Console.WriteLine($"The local server runs: game {ports.GamePort}, chat {ports.ChatPort}, web {ports.WebPort}");
            return server;
        }
        catch (Exception exception)
        {
            // The game goes on, and tells the player when it misses the server.
            failedStart = exception as StorageException;
            EngineLog.Error($"The local server cannot start: {exception.Message}");
            return null;
        }
    }
}
