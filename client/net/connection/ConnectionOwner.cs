namespace Tessaroon.Client;

/// <summary>Owns one socket client: binds it to its send facade, turns its callbacks into events, and watches the network.</summary>
public abstract class ConnectionOwner<T> : Singleton<T>, IDisposable where T : ConnectionOwner<T>, new()
{
    private const int FramesBetweenChecks = 60;
    private const float ReconnectSeconds = 10;

    private (string Ip, int Port, string BackupIp, int BackupPort) target = ("", 0, "", 0);
    private bool connecting;
    private bool reConn;

    public TcpClient TcpClient { get; } = new();
    public bool IsConnected { get; private set; }
    [Uncalled] public bool IsConnecting => connecting;

    /// <summary>An encrypted connection also resumes its session on a reconnect.</summary>
    protected abstract bool IsEncrypted { get; }

    protected abstract string LogPrefix { get; }

    /// <summary>The owner, without making one.</summary>
    public static T? GetInstance() => Existing;

    public void Init()
    {
        TcpClient.SetEncrypt(IsEncrypted);
        RegisterEvents();
    }

    public virtual void RegisterEvents()
    {
        UnregisterEvents();
        TcpClient.OnConnect = OnConnect;
        TcpClient.OnConnectFailed = OnConnectFailed;
        TcpClient.OnClose = OnClose;
        SendFacade<T>.SendWait += Send;
        SendFacade<T>.Connect += Connect;
        SendFacade<T>.ReConnect += ReConnect;
        SendFacade<T>.Disconnect += Disconnect;
    }

    public virtual void UnregisterEvents()
    {
        TcpClient.OnConnect = null;
        TcpClient.OnConnectFailed = null;
        TcpClient.OnClose = null;
        SendFacade<T>.SendWait -= Send;
        SendFacade<T>.Connect -= Connect;
        SendFacade<T>.ReConnect -= ReConnect;
        SendFacade<T>.Disconnect -= Disconnect;
    }

    public void Dispose()
    {
        UnregisterEvents();
        Disconnect();
        ResetValue();
    }

    public virtual void Send(msg_base msg, bool isWait)
    {
        // Any message lifts the cover over the screen, also one that comes before the answer.
        if (isWait) Pointer.EndRun();
        Await(msg._msgid(), isWait);
        TcpClient.SendData(msg);
        MsgHandler.SendCall(msg._msgid(), msg);
    }

    /// <summary>While a connect is under way, the addresses are only kept for later reconnects.</summary>
    public virtual void Connect(string ip, int port, string backupIp, int backupPort)
    {
        target = (ip, port, backupIp, backupPort);
        if (!connecting) Start(isReconnect: false);
    }

    public virtual void ReConnect()
    {
        if (connecting) return;
        Start(isReconnect: true);
        WaitingHooks<T>.ShowWaitingWithTimeout?.Invoke(ReconnectSeconds, () => ConnectionEvents<T>.OnReConnectFailed?.Invoke());
    }

    public void Disconnect() => TcpClient.Close();

    public void ClearDnsData() => TcpClient.ClearIp();

    /// <summary>Makes the owner idle, so that a close just asked for raises no event.</summary>
    public void ResetValue()
    {
        IsConnected = false;
        connecting = false;
    }

    public void SetReConnState() => reConn = false;

    /// <summary>Starts the heartbeat, with the first ping at the next check.</summary>
    public void SetHeartBeat() => TcpClient.SetHeartBeat(Time.Real - TcpClient.HeartBeatSeconds, 0);

    public void Update()
    {
        if (!IsConnected && !connecting) return;
        TcpClient.DealMessage();
        UpdateCheckConnect();
    }

    public void UpdateCheckConnect()
    {
        if (Time.FrameCount % FramesBetweenChecks == 0 && IsConnected && !AppManager.HasNetwork) OnNetworkLost();
    }

    /// <summary>After a pause: finds out whether the connection still stands.</summary>
    public abstract void CheckConnect();

    protected abstract void Await(int msgId, bool isWait);

    protected virtual void OnNetworkLost() => SendFacade<T>.Disconnect?.Invoke();

    private void Start(bool isReconnect)
    {
        IsConnected = false;
        connecting = true;
        reConn = isReconnect;
        TcpClient.Connect(target.Ip, target.Port, target.BackupIp, target.BackupPort, isReconnect && IsEncrypted);
    }

    // Each callback settles the state before it raises anything: a listener may well start the next connect.
    private void OnConnect()
    {
        var wasReconnect = reConn;
        IsConnected = true;
        connecting = false;
        reConn = false;
        EventHelper.Do(wasReconnect ? ConnectionEvents<T>.OnReconnect : ConnectionEvents<T>.OnConnect);
        if (wasReconnect) EventHelper.Do(WaitingHooks<T>.HideWaiting);
    }

    private void OnConnectFailed()
    {
        Log.Warn(LogPrefix + "Connection failed...");
        var wasConnecting = connecting;
        var wasReconnect = reConn;
        connecting = false;
        reConn = false;
        if (wasReconnect) EventHelper.Do(WaitingHooks<T>.HideWaiting + ConnectionEvents<T>.OnReConnectFailed);
        else if (wasConnecting) EventHelper.Do(ConnectionEvents<T>.OnConnectTimeOut);
        else Log.Error(LogPrefix + "OnConncetFail not normal state");
    }

    private void OnClose()
    {
        ResetValue();
        EventHelper.Do(ConnectionEvents<T>.OnDisConnect);
    }
}
