using System.Buffers;
using System.Net.Sockets;

namespace Tessaroon.Client;

/// <summary>
/// One socket, from the look-up to its end. Every connect has a link of its own, so that nothing an old connection
/// still does on its thread can reach the next. It calls nobody: the main thread polls it.
/// </summary>
/// <param name="sessionKey">The key of the session that this link resumes; null to ask for a new one.</param>
/// <param name="handled">The number of the last message that earlier links of that session have delivered.</param>
internal sealed partial class Link(bool encrypted, CryptoKeyConfig? sessionKey, int handled)
{
    private const int ReceiveSize = 64 << 10;

    /// <summary>A write blocks only when the server has left the system's whole buffer unread.</summary>
    private const int SendMilliseconds = 500;

    private static readonly TimeSpan UsualPatience = TimeSpan.FromSeconds(8), PauseWhenFull = TimeSpan.FromMilliseconds(5);

    private readonly Socket socket = new(SocketType.Stream, ProtocolType.Tcp);
    private readonly CancellationTokenSource stop = new();
    private readonly FrameCutter cutter = new(initialSize: ReceiveSize);
    private readonly ArrayBufferWriter<byte> output = new();
    private PayloadCipher? cipher;
    private volatile bool isReady, hasEnded;
    private bool isEnding;
    private int sent;
    private int lastNumber = handled;

    public Inbox Inbox { get; } = new();

    /// <summary>Messages can be sent, and <see cref="Key"/> is known. It stays true after the end.</summary>
    public bool IsReady => isReady;

    /// <summary>Nothing more will arrive.</summary>
    public bool HasEnded => hasEnded;

    public CryptoKeyConfig? Key { get; private set; }

    /// <param name="patience">For each look-up, and again for the way from there to being ready. With 0, look-ups have no limit.</param>
    public void Open(Route route, TimeSpan patience) => _ = Task.Run(() => Run(route, patience));

    public void Send(int messageId, ReadOnlySpan<byte> body)
    {
        output.ResetWrittenCount();
        if (encrypted) GameFrames.Write(output, messageId, ++sent, body, cipher);
        else ChatFrames.Write(output, messageId, ++sent, body);
        Write(output.WrittenSpan);
    }

    public void Write(ReadOnlySpan<byte> frame)
    {
        try
        {
            while (!frame.IsEmpty && !HasEnded) frame = frame[socket.Send(frame)..];
        }
        catch (SocketException exception)
        {
            End($"[TcpClient]----------[rawSend] exception==={exception.SocketErrorCode}", Log.LogLevel.WARN);
        }
        catch (ObjectDisposedException)
        {
            // The receiving thread has ended the link, and has said why.
        }
    }

    /// <summary>From any thread. Only the first reason is logged: the rest are its consequences.</summary>
    public void End(string? reason = null, Log.LogLevel level = Log.LogLevel.INFO)
    {
        var isFirst = !Interlocked.Exchange(ref isEnding, true);

        // Written before the main thread can see the end, so that the log has the cause before its consequences.
        if (isFirst && reason is not null) Log.WriteLog(reason, level);
        hasEnded = true;
        if (!isFirst) return;
        stop.Cancel();
        try
        {
            if (socket.Connected) socket.Shutdown(SocketShutdown.Both);
        }
        catch (SocketException)
        {
            // The other side was quicker.
        }

        socket.Dispose();
    }

    private async Task Run(Route route, TimeSpan patience)
    {
        try
        {
            var isBounded = patience > TimeSpan.Zero;
            if (await route.Resolve(isBounded ? patience : Timeout.InfiniteTimeSpan, stop.Token) is not var (addresses, port))
            {
                End(isBounded ? "asyn DNS resolve fail!" : "DNS resolve fail!", Log.LogLevel.ERROR);
                return;
            }

            stop.CancelAfter(isBounded ? patience : UsualPatience);
            await socket.ConnectAsync(addresses, port, stop.Token);
            socket.NoDelay = true;
            socket.SendTimeout = SendMilliseconds;
            if (!encrypted) BecomeReady(key: null);
            await Receive();
            if (cutter.Pending > 0) End($"socket closed 1===in the middle of a frame==={port}", Log.LogLevel.WARN);
            else End($"socket closed 1===by the server==={port}");
        }
        catch (SocketException exception)
        {
            End($"{(isReady ? "socket closed 1===" : "onConnected=====False===")}{exception.SocketErrorCode}==={route.Port}");
        }
        catch (OperationCanceledException)
        {
            End($"onConnected=====False==={SocketError.TimedOut}==={route.Port}", Log.LogLevel.WARN);
        }
        catch (Exception exception)
        {
            // Whatever it was, the owner must learn that this link is over.
            var cause = exception is FrameException ? exception.Message : exception.ToString();
            End($"[TcpClient]----------[AsyncRecv_Completed] Exception,Close()==={cause}", Log.LogLevel.ERROR);
        }
    }

    private async Task Receive()
    {
        while (await socket.ReceiveAsync(cutter.GetSpace(), stop.Token) is > 0 and var count)
        {
            cutter.Advance(count);
            while (!HasEnded && cutter.TryCut(out var frame)) Take(frame);
            while (Inbox.IsFull) await Task.Delay(PauseWhenFull, stop.Token);
        }
    }

    private void BecomeReady(CryptoKeyConfig? key)
    {
        stop.CancelAfter(Timeout.InfiniteTimeSpan);
        Key = key;
        cipher = key is null ? null : new PayloadCipher(key);
        isReady = true;
    }
}
