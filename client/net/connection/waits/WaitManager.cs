namespace Tessaroon.Client;

/// <summary>Covers the screen while the game server is asked, and gives the connection up when it stays silent twice in a minute.</summary>
public sealed class WaitManager : RequestWait<WaitManager>
{
    private const int MostReconnectTimeOuts = 2;

    private readonly Strikes timeOuts = new(count: 2, withinSeconds: 60);

    /// <summary>The last request has timed out, and the network tip says that the game is still waiting.</summary>
    private bool isOverdue;

    public int AccountReconnectTimes { get; private set; }

    private static NetConnectManager Flows => NetConnectManager.Instance;

    public static bool Covers(int msgId, bool wait) => wait
        && !GuideDataManager.IsUseLocalData()
        && msgId is not (MsgDef.CSLogin or MsgDef.CSCharacterLogin or MsgDef.CSPushToken or MsgDef.CSZChatSendMessage);

    /// <summary>A reconnect is timed without the cover, since nobody has asked for it.</summary>
    public void Add(int msgId, bool wait)
    {
        var covers = Covers(msgId, wait);
        if (!covers && (msgId != MsgDef.CSAccountReconnect || GuideDataManager.IsUseLocalData())) return;
        Begin(msgId);
        if (covers) Flows.View.SetWaiting(true);
    }

    public override void Remove()
    {
        if (isOverdue) Flows.View.SetNetworkTip(false);
        isOverdue = false;
        if (!isWait) return;
        base.Remove();
        Flows.View.SetWaiting(false);
    }

    public void ClearTimes()
    {
        AccountReconnectTimes = 0;
        timeOuts.Clear();
    }

    public void CheckMessageTimeOutHandle(int msgId)
    {
        if (msgId == MsgDef.CSBattleResult) Flows.UnConnectTip();
        if (msgId != MsgDef.CSAccountReconnect || BattleManager.Instance.IsInBattle) return;
        if (++AccountReconnectTimes < MostReconnectTimeOuts) Flows.ReSendAccountReconnect();
        else Flows.UnConnectTip();
    }

    public void CheckTimeOutStatus()
    {
        if (GuideDataManager.IsUseLocalData() || !timeOuts.AreTooMany) return;
        Flows.View.SetNetworkTip(true);
        Flows.UnConnectTip();
    }

    protected override void OnTimeOut(int msgId)
    {
        CheckMessageTimeOutHandle(msgId);

        // A connection that has just been given up shows no weak network, and its time-outs do not count against the next one.
        if (Flows.isUnConnectTip || BattleManager.Instance.IsInBattle) return;
        timeOuts.Add();
        isOverdue = true;
        Flows.View.SetNetworkTip(true);
        CheckTimeOutStatus();
    }
}
