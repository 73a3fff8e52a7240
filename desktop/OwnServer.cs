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

    public string? Trouble => Error is { } error
        ? LanguageManager.Instance.GetLanguageText(
            $"storage_{error.Trouble}{(error.Copy is null ? "" : "_copy")}", Markup.Quote(error.File), error.Copy?.Time)
        : null;

    public string Remedy => Error?.Copy is null ? "storage_try_again" : "storage_take_copy";

    private StorageException? Error => starting.Result is { } server ? server.StorageError : failedStart;

    public void TryAgain()
    {
        // Another window may have put the copy in place meanwhile, and played on.
        var copy = Error?.Copy is { } offered && File.Exists(offered.File) ? offered.Name : null;
        var last = starting.Result;
        if (last is null || copy is not null) starting = Start(last, copy);
    }

    public bool HandOver(string key, IEnumerable<string> known) => starting.Result?.HandOver(key, known) == true;

    public void Dispose() => starting.Result?.Dispose();

    /// <param name="last">Still runs, with a city that nobody can enter.</param>
    private Task<LocalServer?> Start(LocalServer? last = null, string? copy = null)
    {
        var ports = new ServerPorts(options);
        GlobalConstants.UseServer(LocalServer.Host, ports.WebPort, ports.GamePort, ports.ChatPort);
        return Task.Run(() =>
        {
            last?.Dispose();
            return Serve(ports, copy);
        });
    }

    private LocalServer? Serve(ServerPorts ports, string? copy)
    {
        try
        {
            var server = new LocalServer(options with { Copy = copy }, ports);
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
