using System.Buffers;
using System.Diagnostics;

namespace Tessaroon.Client;

/// <summary>
/// The connection to one server, as the main thread sees it. Look-up, key exchange and parsing happen elsewhere;
/// all that comes of them is handed over by <see cref="DealMessage"/>.
/// </summary>
public sealed partial class TcpClient
{
    public const int MAX_BUFF_SIZE = FrameCutter.LongestFrame - FrameCutter.LengthSize;

    /// <summary>Seconds. A server that hangs up at once is not called again in every frame.</summary>
    private const float ShortestConnection = 1;

    /// <summary>What one frame spends on handlers; the rest of a burst waits for the next.</summary>
    private static readonly TimeSpan DispatchBudget = TimeSpan.FromMilliseconds(5);

    private readonly ArrayBufferWriter<byte> body = new();
    private Route? route;
    private Link? link;
    private bool isAnnounced;
    private float earliestClose;

    public Action? OnConnect { get; set; }

    /// <summary>The connection ended before it was ready. Each connect ends in exactly one of this and <see cref="OnClose"/>.</summary>
    public Action? OnConnectFailed { get; set; }

    /// <summary>Comes after the last message that had arrived.</summary>
    public Action? OnClose { get; set; }

    /// <summary>Bounds each look-up, and then the way to a connection that is ready.</summary>
    public TimeSpan ConnectTimeout { get; set; } = TimeSpan.FromSeconds(8);

    /// <summary>Outlives a connection, since a reconnect goes on with it.</summary>
    public CryptoKeyConfig? DataKeyConfig { get; private set; }

    /// <summary>The number of the last message that reached its handler; a reconnect asks for those behind it.</summary>
    public int lastMsgSeq { get; private set; }

    /// <summary>Whether this is the game connection. It is encrypted; the chat connection is plain.</summary>
    public bool ENCRYPT { get; private set; }

    /// <summary>
    /// False until <see cref="OnConnect"/> has been raised: its listener sends the login or the reconnect, which must come first.
    /// The server hangs up on any other request from somebody who has not logged in.
    /// </summary>
    public bool IsReady => isAnnounced && link is { HasEnded: false };

    private int Port => route?.Port ?? 0;

    public void SetEncrypt(bool encrypt) => ENCRYPT = encrypt;

    /// <summary>Returns at once. A connection that stood is given up without an event.</summary>
    public void Connect(string ip, int port, string backupIp, int backupPort, bool isReconnect)
    {
        Log.Info($"TcpClient Connect ip={ip},port={port}");
        Close();
        route = new Route(ip, port, backupIp, backupPort).KeepingAddressesOf(route);
        isAnnounced = false;
        earliestClose = Time.Real + ShortestConnection;
        if (!isReconnect) lastMsgSeq = 0;
        link = new(ENCRYPT, isReconnect ? DataKeyConfig : null, lastMsgSeq);
        if (ENCRYPT && isReconnect && DataKeyConfig is null) link.End("[TcpClient]----------no key to reconnect with", Log.LogLevel.WARN);
        else link.Open(route, ConnectTimeout);
    }

    public void ClearIp() => route?.Forget();

    /// <summary>Messages that still wait are dropped. The event follows with the next <see cref="DealMessage"/>.</summary>
    public void Close()
    {
        link?.End();
        ResetToDefaultValue();
    }

    public void ResetToDefaultValue()
    {
        link?.Inbox.Clear();
        readyHeart = false;
        earliestClose = 0;
        SetHeartBeat(float.MaxValue, 0);
    }

    /// <summary>False when the device has no network or the connection is known to be over.</summary>
    public bool GetConnectState() => AppManager.HasNetwork && link is not { HasEnded: true };

    /// <summary>The step of each frame: events, messages in the order of their arrival, heartbeat.</summary>
    public void DealMessage()
    {
        if (link is not { } current) return;

        // Read first: whatever came before the end is then sure to be seen below.
        var hasEnded = current.HasEnded;
        var arrived = current.Inbox.Count;
        if (current.IsReady && !isAnnounced) Announce(current);
        Deliver(current, arrived);
        if (link != current) return;
        if (hasEnded && current.Inbox.Count == 0) HandOverEnd();
        else SendPingIfDue();
    }

    public void SendData(msg_base msg)
    {
        body.ResetWrittenCount();
        MessageCodec.Write(msg, body);
        HotSend(msg._msgid(), body.WrittenSpan);
    }

    /// <summary>Writes at once. While the connection is not ready, the message is dropped.</summary>
    public void HotSend(int msgId, ReadOnlySpan<byte> buf)
    {
        if (IsReady) link!.Send(msgId, buf);
    }

    private void Announce(Link ready)
    {
        isAnnounced = true;
        readyHeart = ENCRYPT;
        hasBegunHandShake = false;
        DataKeyConfig = ready.Key;
        EventHelper.Do(OnConnect);
    }

    private void Deliver(Link source, int count)
    {
        var start = Stopwatch.GetTimestamp();
        while (count-- > 0 && source == link && source.Inbox.TryTake(out var wrap))
        {
            if (wrap.Sequence > 0) lastMsgSeq = wrap.Sequence;
            if (wrap.msgid == MsgDef.SCPing) SetHeartBeat(Time.Real, 0);
            if (wrap.msgid == MsgDef.SCZChatLoginResult) readyHeart = true;
            EndWait(wrap.msgid);

            if (wrap.type == MsgWrap.MainProject) EventHelper.Do(MsgHandler.Call, wrap.msgid, wrap.msg!);
            else EventHelper.Do(MsgHandler.CallIL, wrap.msgid, wrap.hotMsg!);
            if (Stopwatch.GetElapsedTime(start) > DispatchBudget) return;
        }
    }

    private void EndWait(int msgId)
    {
        if (!ENCRYPT)
        {
            ChatWaitManager.Instance.Remove();
            return;
        }

        // The greeting of a new connection answers nothing. The reconnect is on its way by then.
        if (msgId != MsgDef.SCHandshake) WaitManager.Instance.Remove();
        LostRequests.Instance.OnReceived(msgId);
    }

    private void HandOverEnd()
    {
        if (isAnnounced && Time.Real < earliestClose) return;
        var ending = isAnnounced ? OnClose : OnConnectFailed;
        if (isAnnounced) Log.Info("TcpClient =====onCloseProc");
        ResetToDefaultValue();
        link = null;
        isAnnounced = false;
        EventHelper.Do(ending);
    }
}
