using System.Net;
using System.Net.Sockets;

namespace Tessaroon.Server;

/// <summary>The three ports, taken in a moment. Whoever connects before a <see cref="LocalServer"/> serves them simply waits.</summary>
public sealed class ServerPorts : IDisposable
{
    /// <exception cref="SocketException">A port is taken; the message names it.</exception>
    public ServerPorts(ServerOptions options)
    {
        Game = On(options.GamePort);
        Chat = On(options.ChatPort);
        Web = On(options.WebPort);
        try
        {
            Start(Game, "game");
            Start(Chat, "chat");
            Start(Web, "web");
        }
        catch
        {
            Dispose();
            throw;
        }

        GamePort = NumberOf(Game);
        ChatPort = NumberOf(Chat);
        WebPort = NumberOf(Web);
    }

    public int GamePort { get; }

    public int ChatPort { get; }

    public int WebPort { get; }

    internal TcpListener Game { get; }

    internal TcpListener Chat { get; }

    internal TcpListener Web { get; }

    public void Dispose()
    {
        Game.Dispose();
        Chat.Dispose();
        Web.Dispose();
    }

    internal static int NumberOf(TcpListener listener) => ((IPEndPoint)listener.LocalEndpoint).Port;

    private static TcpListener On(int port) => new(IPAddress.Loopback, port);

    private static void Start(TcpListener listener, string name)
    {
        try
        {
            listener.Start();
        }
        catch (SocketException error)
        {
            throw new SocketException((int)error.SocketErrorCode, $"{name} port {NumberOf(listener)}: {error.Message}");
        }
    }
}
