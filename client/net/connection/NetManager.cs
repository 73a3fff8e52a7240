namespace Tessaroon.Client;

/// <summary>Owns the game connection.</summary>
public sealed class NetManager : ConnectionOwner<NetManager>
{
    private readonly Strikes losses = new(count: 3, withinSeconds: 10);

    protected override bool IsEncrypted => true;
    protected override string LogPrefix => "";

    // Generic classes have no patch slots, so the three that a patch may replace stand here too.
    public override void Send(msg_base msg, bool isWait) => base.Send(msg, isWait);

    public override void Connect(string ip, int port, string backupIp, int backupPort) => base.Connect(ip, port, backupIp, backupPort);

    public override void ReConnect() => base.ReConnect();

    public override void RegisterEvents()
    {
        base.RegisterEvents();
        Net.HotSendWait += HotSend;
        Net.HandShakeSuccess += HandShakeSuccess;
    }

    public override void UnregisterEvents()
    {
        base.UnregisterEvents();
        Net.HotSendWait -= HotSend;
        Net.HandShakeSuccess -= HandShakeSuccess;
    }

    public void HotSend(int msgId, byte[] bytes, bool isWait)
    {
        Await(msgId, isWait);
        TcpClient.HotSend(msgId, bytes);
    }

    public void HandShakeSuccess() => TcpClient.HandShakeSuccess();

    public override void CheckConnect()
    {
        // Without a connection a reconnect, a login or a dialog is already at work, and must not be cut short.
        if (!IsConnected) return;
        if (!AppManager.HasNetwork)
        {
            Log.Info("[NetManager]----------the connection has not outlived the pause");
            NetConnectManager.Instance.UnConnectTip();
        }
        else if (TcpClient.IsSendHeartBeat())
        {
            TcpClient.SendData(new CSPing());
        }
    }

    /// <summary>Gives up, and says so, when the network has gone too often.</summary>
    public bool CheckTimeOutStatus()
    {
        if (BattleManager.Instance.IsInBattle || !losses.AreTooMany) return false;
        NetConnectManager.Instance.UnConnectTip();
        losses.Clear();
        return true;
    }

    protected override void Await(int msgId, bool isWait)
    {
        // No answer will come to a request that is dropped. Only the result of a battle needs its time-out even so.
        if (TcpClient.IsReady || msgId == MsgDef.CSBattleResult) WaitManager.Instance.Add(msgId, isWait);
        LostRequests.Instance.Watch(msgId, isWait, isSent: TcpClient.IsReady);
    }

    protected override void OnNetworkLost()
    {
        if (!BattleManager.Instance.IsInBattle) losses.Add();
        if (!CheckTimeOutStatus()) base.OnNetworkLost();
    }
}
