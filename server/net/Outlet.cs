using System.Buffers;
using System.IO.Pipelines;
using System.Net.Sockets;

namespace Tessaroon.Server;

/// <summary>The sending half of a connection: takes bytes at once and never makes the writer wait for the peer.</summary>
internal sealed class Outlet
{
    private const int LongestQueue = 4 << 20;

    // The reader runs inside Flush, which saves every answer the hop to another thread.
    private static readonly PipeOptions Immediate = new(
        readerScheduler: PipeScheduler.Inline, pauseWriterThreshold: LongestQueue, useSynchronizationContext: false);

    private readonly Pipe pipe = new(Immediate);

    public IBufferWriter<byte> Writer => pipe.Writer;

    /// <summary>How long bytes are held back, to try a client against a slow server.</summary>
    public TimeSpan Delay { get; set; }

    /// <summary>Sends what was written. False when the peer has left too much unread.</summary>
    public bool Flush() => pipe.Writer.FlushAsync().AsTask().IsCompleted;

    public async Task Run(Socket socket, CancellationToken closed)
    {
        try
        {
            while (true)
            {
                var bytes = (await pipe.Reader.ReadAsync(closed)).Buffer;
                await Task.Delay(Delay, closed);
                foreach (var segment in bytes) await socket.SendAsync(segment, closed);

                pipe.Reader.AdvanceTo(bytes.End);
            }
        }
        catch (Exception error) when (error is SocketException or OperationCanceledException)
        {
            // The receiving half meets the same end and deals with it.
        }
    }
}
