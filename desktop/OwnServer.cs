using Tessaroon.Client;
using Tessaroon.Engine;
using Tessaroon.Server;

namespace Tessaroon.Desktop;

/// <summary>The local server inside the game's process. The client knows its free ports at once; it comes up in the background.</summary>
internal sealed class OwnServer : IDisposable
{
    private readonly Task<LocalServer?> starting;

    public OwnServer(Host host)
    {
        var options = new ServerOptions(host.DataFolder)
        {
            ObeysPlayers = true,
            ContentFolder = host.PackagedFolder,
            PackageName = GlobalConstants.PackageName,
            Log = line => EngineLog.Warning($"server: {line}"),
        };
        var ports = new ServerPorts(options);
        GlobalConstants.UseSite(LocalServer.Host, ports.WebPort);
        GlobalConstants.Port = GlobalConstants.backupPort = ports.GamePort;
        GlobalConstants.ChatPort = GlobalConstants.backupChatPort = ports.ChatPort;
        starting = Task.Run(() => Start(options, ports));
    }

    public void Dispose() => starting.Result?.Dispose();

    private static LocalServer? Start(ServerOptions options, ServerPorts ports)
    {
        try
        {
            var server = new LocalServer(options, ports);
            Console.WriteLine($"The local server runs: game {ports.GamePort}, chat {ports.ChatPort}, web {ports.WebPort}");
            return server;
        }
        catch (Exception exception)
        {
            // The game goes on, and tells the player that no server answers.
            EngineLog.Error(
                $"The local server cannot use {options.DataFolder}: {exception.Message} A second game needs --data with its own folder.");
            return null;
        }
    }
}
