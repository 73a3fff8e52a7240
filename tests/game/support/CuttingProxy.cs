using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;

namespace Tessaroon.Game.Tests;

/// <summary>Stands between client and server, sees every frame and loses the connection where a test wants it lost.</summary>
public sealed class CuttingProxy : IDisposable
{
    private readonly TcpListener listener = new(IPAddress.Loopback, 0);
    private readonly CancellationTokenSource stop = new();
    private readonly Func<int> serverPort;
    private Plan? plan;
    private int connections;

    /// <param name="serverPort">Asked for each connection, so that the proxy follows a server to its ports after a restart.</param>
    public CuttingProxy(Func<int> serverPort)
    {
        this.serverPort = serverPort;
        listener.Start();
        Port = ((IPEndPoint)listener.LocalEndpoint).Port;
        _ = Task.Run(Accept);
    }

    public int Port { get; }
    public int Connections => Volatile.Read(ref connections);

    /// <summary>The frames that have passed whole.</summary>
    public ConcurrentQueue<WireFrame> Passed { get; } = [];

    /// <summary>The planned cut has not happened yet.</summary>
    public bool IsArmed => Volatile.Read(ref plan) is not null;

    /// <summary>Hangs up on every new connection, like a server that is down.</summary>
    public bool IsDown { get; set; }

    /// <summary>Keeps the connections but passes nothing on, like a dead line.</summary>
    public bool IsMute { get; set; }

    /// <summary>Frames of this <see cref="WireFrame.Name"/> are not passed on.</summary>
    public string? Withheld { get; set; }

    /// <summary>The latest connection has lost a frame to <see cref="Withheld"/>.</summary>
    public bool HasWithheld { get; private set; }

    /// <summary>Cuts once, at the next frame of this <see cref="WireFrame.Name"/>.</summary>
    public void CutAt(string frameName, Cut where) => Volatile.Write(ref plan, new(frameName, where));

    /// <summary>How many frames of this <see cref="WireFrame.Name"/> have passed.</summary>
    public int Count(string frameName) => Passed.Count(frame => frame.Name == frameName);

    public void Dispose()
    {
        stop.Cancel();
        listener.Dispose();
    }

    private async Task Accept()
    {
        while (true) _ = Serve(await listener.AcceptSocketAsync(stop.Token));
    }

    private async Task Serve(Socket client)
    {
        using (client)
        {
            Interlocked.Increment(ref connections);
            HasWithheld = false;
            if (IsDown) return;
            using var server = new Socket(SocketType.Stream, ProtocolType.Tcp) { NoDelay = client.NoDelay = true };
            await server.ConnectAsync(IPAddress.Loopback, serverPort(), stop.Token);
            await Task.WhenAny(Pass(client, server, toServer: true), Pass(server, client, toServer: false));

            // A socket that is closed with bytes unread resets its connection, and what has been passed on would be lost.
            server.Shutdown(SocketShutdown.Both);
            client.Shutdown(SocketShutdown.Both);
        }
    }

    private async Task Pass(Socket from, Socket to, bool toServer)
    {
        var cutter = new FrameCutter();
        while (await from.ReceiveAsync(cutter.GetSpace(), stop.Token) is > 0 and var count)
        {
            cutter.Advance(count);
            while (cutter.TryCut(out var bytes))
            {
                if (!IsMute && !Forward(new(toServer, bytes.ToArray()), to)) return;
            }
        }
    }

    private bool Forward(WireFrame frame, Socket to)
    {
        if (frame.Name == Withheld) return HasWithheld = true;
        var cut = Volatile.Read(ref plan) is { } planned && planned.FrameName == frame.Name ? Interlocked.Exchange(ref plan, null) : null;
        if (cut?.Where is null or Cut.After) Passed.Enqueue(frame);
        var length = cut?.Where switch { Cut.Before => 0, Cut.Midway => frame.Bytes.Length / 2, _ => frame.Bytes.Length };
        to.Send(frame.Bytes.AsSpan(0, length));
        return cut is null;
    }

    private sealed record Plan(string FrameName, Cut Where);
}
