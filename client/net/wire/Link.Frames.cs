namespace Tessaroon.Client;

internal sealed partial class Link
{
    /// <summary>Numbers up to this one say that the server does not keep the message.</summary>
    private const int Unnumbered = 1;

    private RSAKeyConfig? offered;
    private bool isGreeted;

    private void Take(Span<byte> frame)
    {
        if (!encrypted)
        {
            Queue(ChatFrames.Read(frame), frame.Length);
            return;
        }

        switch (GameFrames.TypeOf(frame))
        {
            case MsgType.CONNECT:
                Queue(GameFrames.Read(frame, cipher), frame.Length);
                AnswerGreeting();
                break;
            case MsgType.ESTABLISH:
                TakeKey(GameFrames.AfterType(frame));
                break;
            case MsgType.DATA:
                var message = GameFrames.Read(frame, cipher);
                if (IsNew(message)) Queue(message, frame.Length);
                break;
            case MsgType.RECONNECT or MsgType.HEARTBEAT:
                Queue(GameFrames.Read(frame, cipher), frame.Length);
                break;
            case var type:
                Log.Warn($"[TcpClient]----------a frame of type {type} is passed over");
                break;
        }
    }

    private void AnswerGreeting()
    {
        if (isGreeted) throw new FrameException("a second greeting");
        isGreeted = true;
        Log.Info(sessionKey is null ? "Tcp connect===========" : "Tcp reconnect===========");
        if (sessionKey is not null) BecomeReady(sessionKey);
        else Write(NetMsgEncoder.Encode(MsgBuilder.BuildConnectMsg(out offered)));
    }

    private void TakeKey(ReadOnlySpan<byte> answer)
    {
        var pair = offered ?? throw new FrameException("a key answer that was not asked for");
        offered = null;
        BecomeReady(KeyExchange.ReadAnswer(answer, pair));
    }

    private bool IsNew(Frame message)
    {
        if (message.Sequence <= Unnumbered) return true;
        if (message.Sequence <= lastNumber)
        {
            Log.Warn($"[TcpClient]----------message {message.Sequence} is replayed after {lastNumber}, and dropped");
            return false;
        }

        lastNumber = message.Sequence;
        return true;
    }

    private void Queue(Frame frame, int size)
    {
        var id = frame.MessageId;
        var wrap = new MsgWrap(id) { Size = size, Sequence = frame.Sequence > Unnumbered && id != MsgDef.SCHandshake ? frame.Sequence : 0 };
        try
        {
            if (MsgHandler.ParseMessage(id, frame.Body) is { } own && own._msgid() != 0) Inbox.Add(wrap with { msg = own });
            if (MsgHandler.ParseILMesage(id, frame.Body) is { } patched) Inbox.Add(wrap with { hotMsg = patched });
        }
        catch (Exception exception)
        {
            var cause = exception.GetBaseException().Message;
            Log.Error($"[TcpClient]----------{MsgHandler.GetMsgdef(id)} cannot be read, and is skipped: {cause}");
        }
    }
}
