using System.Buffers;
using System.Net;
using System.Net.Sockets;

namespace Tessaroon.Server;

/// <summary>What game and chat connections share: frames in, frames out, deadlines, and one log line for a peer that misbehaves.</summary>
internal abstract class Connection(string kind, Socket socket, World world)
{
    /// <summary>Leaves room for the head of a frame and the padding of its cipher.</summary>
    public const int LongestBody = FrameCutter.LongestFrame - 64;

    private readonly FrameCutter cutter = new();
    private readonly CancellationTokenSource closed = new();
    private readonly IPEndPoint peer = (IPEndPoint)socket.RemoteEndPoint!;
    private bool isAnswering;
    private bool isEnding;
    private int lastSequence;

    public Outlet Outlet { get; } = new();

    /// <summary>Who has logged in here; 0 for nobody.</summary>
    public long PlayerId { get; private set; }

    /// <summary>
    /// Refused or kicked, and answered only with pings from now on. The client closes such a connection itself;
    /// if we did, it would reconnect at once and hide the dialog that tells the player why.
    /// </summary>
    protected bool IsDismissed { get; private set; }

    protected World World => world;

    protected bool IsLoopback => IPAddress.IsLoopback(peer.Address);

    protected abstract Dictionary<long, Connection> Present { get; }

    /// <summary>A client hangs up on a frame that is too long, and would get it again at each reconnect. So it fails here.</summary>
    public static byte[] BodyOf(msg_base message) => MessageCodec.Write(message) is { Length: <= LongestBody } body
        ? body
        : throw new InvalidOperationException($"{message.GetType().Name} does not fit into a frame.");

    public async Task Run(CancellationToken stop)
    {
        await using var stopping = stop.Register(() => Drop());
        closed.CancelAfter(world.Options.Patience);
        var sending = Outlet.Run(socket, closed.Token);
        try
        {
            Batch(Greet);
            while (await socket.ReceiveAsync(cutter.GetSpace(), closed.Token) is > 0 and var count) Batch(() => Take(count));

            Drop(cutter.Pending > 0 ? "left in the middle of a frame" : null);
        }
        catch (Exception error) when (error is FrameException or MessageFormatException)
        {
            Drop(error.Message);
        }
        catch (OperationCanceledException)
        {
            Drop("too slow or silent");
        }
        catch (SocketException)
        {
            Drop(cutter.Pending > 0 ? "broke off in the middle of a frame" : null);
        }
        finally
        {
            Drop();
            await sending;
        }
    }

    /// <summary>Sends a message that a reconnect does not repeat.</summary>
    public void Send(msg_base message) => Send(message._msgid(), 0, BodyOf(message));

    public void Send(int messageId, int sequence, byte[] body)
    {
        if (!isEnding)
        {
            Write(Outlet.Writer, messageId, sequence, body);
            FlushUnlessAnswering();
        }
    }

    public void Dismiss(msg_base farewell)
    {
        Send(farewell);
        Leave();
        IsDismissed = true;
    }

    /// <summary>Ends the connection; a reason goes into the log.</summary>
    public void Drop(string? reason = null)
    {
        lock (world.Gate)
        {
            if (isEnding) return;

            isEnding = true;
            if (reason is not null) Log($"dropped: {reason}");

            Leave();
            _ = closed.CancelAsync();
        }
    }

    public void Log(string text) => world.Options.Log($"{kind} {peer}{(PlayerId == 0 ? "" : $" player {PlayerId}")}: {text}");

    protected virtual void Greet()
    {
    }

    protected abstract void Receive(Span<byte> frame);

    protected abstract void Write(IBufferWriter<byte> output, int messageId, int sequence, ReadOnlySpan<byte> body);

    protected void Enter(long playerId)
    {
        Present.GetValueOrDefault(playerId)?.Drop();
        Present[playerId] = this;
        PlayerId = playerId;
        NotePresence();
    }

    protected void Refuse(string reason, msg_base answer)
    {
        Log($"refused: {reason}");
        Dismiss(answer);
    }

    /// <summary>Reads the request in a frame. Pings are answered here, and give null.</summary>
    protected msg_base? Read(Frame frame)
    {
        if (frame.Sequence <= lastSequence) throw new FrameException($"frame {frame.Sequence} is replayed after frame {lastSequence}");

        lastSequence = frame.Sequence;
        var request = RequestParser.Parse(frame.MessageId, frame.Body);
        if (request is CSPing)
        {
            Send(new SCPing { date = world.Clock.Now });
            return null;
        }

        return request._msgid() != 0 ? request : throw new FrameException($"there is no request {frame.MessageId}");
    }

    private void Take(int count)
    {
        var startsFrame = cutter.Pending == 0;
        cutter.Advance(count);
        while (!isEnding && cutter.TryCut(out var frame))
        {
            Receive(frame);
            startsFrame = true;
        }

        // Neither pings before the login nor a frame that trickles in win any time.
        if (startsFrame && (PlayerId != 0 || IsDismissed))
        {
            closed.CancelAfter(cutter.Pending > 0 ? world.Options.Patience : world.Options.Silence);
        }
    }

    /// <summary>All answers to one chunk of bytes leave together.</summary>
    private void Batch(Action answer)
    {
        lock (world.Gate)
        {
            isAnswering = true;
            try
            {
                answer();
            }
            finally
            {
                isAnswering = false;
                FlushUnlessAnswering();
            }
        }
    }

    private void FlushUnlessAnswering()
    {
        if (!isAnswering && !isEnding && !Outlet.Flush()) Drop("does not read what it is sent");
    }

    private void Leave()
    {
        Present.Remove(PlayerId);
        NotePresence();
        PlayerId = 0;
    }

    private void NotePresence()
    {
        if (PlayerId != 0 && Present == world.InGame) world.Presence.Note(PlayerId);
    }
}
