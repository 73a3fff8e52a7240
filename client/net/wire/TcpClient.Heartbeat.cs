namespace Tessaroon.Client;

public sealed partial class TcpClient
{
    public const float HeartBeatSeconds = 10;

    private const int MostUnansweredPings = 3;

    private bool readyHeart;
    private bool hasBegunHandShake;
    private Routine? handShakeTimer;
    private int handShakeFailNum;

    /// <summary>When the last ping or its answer was; the largest float while no heartbeat is due.</summary>
    public float heartBeatTime { get; private set; } = float.MaxValue;

    /// <summary>Pings since the last answer.</summary>
    public int heartBeatNum { get; private set; }

    /// <summary>There nothing reconnects by itself, so the player has to be told.</summary>
    private bool IsStuckAtLogin => ENCRYPT
        && NetConnectManager.Instance.View.IsOpen(WindowType.WINDOW_LOGIN)
        && !NetConnectManager.Instance.View.IsOpen(WindowType.Window_TwiceNotarizeBan);

    public void SetHeartBeat(float time, int num)
    {
        heartBeatTime = time;
        heartBeatNum = num;
    }

    /// <summary>True when a ping is due, which it counts. After too many without an answer it closes the connection.</summary>
    public bool IsSendHeartBeat()
    {
        if (!IsReady || !readyHeart) return false;
        if (heartBeatNum >= MostUnansweredPings)
        {
            if (IsStuckAtLogin) NetConnectManager.Instance.UnConnectTip();
            Close();
            Log.Info($"[TcpClient]----------[IsSendHeartBeat] Close(){Port}");
            return false;
        }

        if (Time.Real - heartBeatTime <= HeartBeatSeconds) return false;
        SetHeartBeat(Time.Real, heartBeatNum + 1);
        return true;
    }

    public void HandShakeSuccess()
    {
        Log.Info("<color=#20ffa0> handShake success </color>");
        handShakeTimer?.Stop();
        handShakeTimer = null;
        handShakeFailNum = 0;
        readyHeart = true;
    }

    private void SendPingIfDue()
    {
        if (!IsSendHeartBeat()) return;
        SendData(new CSPing());
        MsgHandler.Log($"CSPing====={Port}");
    }
}
