using System.Collections.Concurrent;
using System.Net.Sockets;

namespace Tessaroon.Server;

/// <summary>One loopback port: hands each peer to a service and closes the socket when that is done.</summary>
internal sealed class Listener : IDisposable
{
    private const int MostPeers = 2000;

    private readonly TcpListener listener;
    private readonly Service service;
    private readonly Action<string> log;
    private readonly CancellationTokenSource stop = new();
    private readonly ConcurrentDictionary<Task, bool> serving = [];
    private readonly Task accepting;

    public Listener(TcpListener listener, Service service, Action<string> log)
    {
        this.listener = listener;
        this.service = service;
        this.log = log;
        Port = ServerPorts.NumberOf(listener);
        accepting = Task.Run(Accept);
    }

    public delegate Task Service(Socket peer, CancellationToken stop);

    private int Port { get; }

    public void Dispose()
    {
        stop.Cancel();
        accepting.Wait();
        listener.Dispose();
        Task.WaitAll(serving.Keys);
        stop.Dispose();
    }

    private async Task Accept()
    {
        while (!stop.IsCancellationRequested)
        {
            try
            {
                var peer = await listener.AcceptSocketAsync(stop.Token);
                var task = Task.Run(() => Serve(peer));
                serving[task] = true;
                _ = task.ContinueWith(done => serving.TryRemove(done, out _), TaskScheduler.Default);
            }
            catch (SocketException error)
            {
                if (stop.IsCancellationRequested) return;

                // Mostly the process is out of handles, and trying again at once would only fill the log.
                log($"port {Port}: {error.Message}");
                await Task.Delay(TimeSpan.FromSeconds(0.2));
            }
            catch (OperationCanceledException)
            {
                return;
            }
        }
    }

    private async Task Serve(Socket peer)
    {
        using (peer)
        {
            try
            {
                peer.NoDelay = true;
                await (serving.Count <= MostPeers ? service(peer, stop.Token) : throw new IOException("too many peers"));
            }
            catch (Exception error) when (error is IOException or SocketException)
            {
                // When the server stops, it breaks off whatever its peers are doing.
                if (!stop.IsCancellationRequested) log($"port {Port}: {error.Message}");
            }
            catch (Exception error)
            {
                log($"port {Port}: {error}");
            }
        }
    }
}
