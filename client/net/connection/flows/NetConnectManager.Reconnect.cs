namespace Tessaroon.Client;

public sealed partial class NetConnectManager
{
    private const int MostReconnects = 3;
    private const float SecondsBetweenReconnects = 8;

    private int connectNum;
    private float connectTime = float.NegativeInfinity;

    /// <summary>The connection is lost, and attempts to resume it are being made.</summary>
    public bool isRetry { get; private set; }

    /// <summary>Neither a battle nor the tutorial is thrown away for a bad line.</summary>
    private static bool NeverGivesUp => BattleManager.Instance.IsInBattle || GuideManager.Instance.IsGuide;

    /// <summary>The battle screen has no way out between the end of a battle and its result.</summary>
    private static bool AwaitsBattleResult => ScreenManager.CurrentScreen == ScreenType.BATTLE_SCREEN
        && !BattleManager.Instance.IsInBattle && !BattleServerModel.Instance.IsAnswered;

    public void ReSendAccountReconnect()
    {
        var received = NetManager.Instance.TcpClient.lastMsgSeq;
        Net.Send(new CSAccountReconnect { oldSessionId = sessionId, token = PlayerModel.Instance.loginToken, num = received }, false);
        NetManager.Instance.SetHeartBeat();
    }

    private void OnDisConnect()
    {
        if (isKickPlayerTip || isUnConnectTip) return;
        if (View.IsOpen(WindowType.Window_Notice) || View.IsOpen(WindowType.Window_TwiceNotarizeBan)) return;
        if (View.IsOpen(WindowType.WINDOW_LOGIN)) OnLossOnEntry();
        else StartRetrying();
    }

    private void StartRetrying()
    {
        View.SetNetworkTip(true);
        LostRequests.Instance.OnLineBroken();
        if (isRetry) return;
        isRetry = true;
        RunTimer.Instance.OnUpdate += OnUpdate;
    }

    private void OnUpdate()
    {
        if (GuideDataManager.IsUseLocalData() || Time.Real - connectTime <= SecondsBetweenReconnects) return;
        if ((++connectNum > MostReconnects && !NeverGivesUp) || AwaitsBattleResult)
        {
            UnConnectTip();
            return;
        }

        connectTime = Time.Real;
        Net.ReConnect?.Invoke();
    }

    private void OnReconnect()
    {
        Report(Flow.Reconnected);
        View.SetNetworkTip(false);
        if (sessionId == "") UnConnectTip();
        else ReSendAccountReconnect();
        ClearRetryData();
    }

    private void OnReConnectFailed()
    {
        Report(Flow.ReconnectFailed);
        StartRetrying();
        if (connectNum >= MostReconnects && !NeverGivesUp) UnConnectTip();
    }

    private void ClearRetryData()
    {
        isRetry = false;
        connectNum = 0;
        connectTime = float.NegativeInfinity;
        RunTimer.Instance.OnUpdate -= OnUpdate;
    }
}
