namespace Tessaroon.Client;

/// <summary>Handles the messages that belong to no feature: session, clock, notices, and the end of the initial data.</summary>
public sealed partial class SCCommonHandler : MessageHandler
{
    private static readonly HostValues Values = new();

    /// <summary>The server has sent all the initial data of this session.</summary>
    public static bool IsSCInit
    {
        get => Values.Get<Session?>(null) == Session.Instance;
        set => Values.Set(value ? Session.Instance : null);
    }

    /// <summary>Runs whenever it has.</summary>
    public static Action? OnConnectSucceed { get => Values.Get<Action?>(null); set => Values.Set(value); }

    [Receives]
    public void OnSCInform(SCInform message) => Log.Info($"#Error# channel = {message.channel},content = {message.content}");

    [Receives]
    public void OnSCSystemError(SCSystemError message) => Log.Error($"SCSystemError, errorCode ={message.errorCode}");

    [Receives]
    public void OnSCSessionId(SCSessionId message) => NetConnectManager.Instance.OnSCSessionId(message.sessionId ?? "");

    [Receives]
    public void OnSCPing(SCPing message) => PlayerInfoModel.Instance.LoadServerTime(message.date);

    [Receives]
    public void OnSCInitFinish(SCInitFinish message)
    {
        SDKManager.Instance.SdkRequestWebUrl();
        IsSCInit = true;
        NetConnectManager.Instance.EndEntry();
        EventHelper.Do(OnConnectSucceed);
        RankNetManager.Instance.RequestAllRankData();
        DataCollectionManager.Record(FlowStep.InitialDataArrived);
        if (PlayerModel.Instance.invitedUser is { Length: > 0 } inviter) Net.Send(new CSFriendInviteReport { inviteUid = inviter }, false);
        SDKManager.Instance.RequestLinks();
        WalletManager.Existing?.StartRefreshToken();
    }

    [Receives]
    public void OnSCInformMsg(SCInformMsg message)
    {
        var tips = TipManager.Instance;
        if (message.content is not { Length: > 0 } content) return;
        if (message.channel == (int)InformChannel.Tip) tips.ShowErrorTip(content, 0, true);
        if (message is not { channel: (int)InformChannel.Dialog, title: { Length: > 0 } title }) return;
        var button = GameText.Of("UI_Window_HeroLevelUpResult_04");
        tips.SystemDialog(title, content, button, tips.HideSystemDialog, false);
    }

    [Receives]
    public void OnSCHandshake(SCHandshake message) => Net.HandShakeSuccess?.Invoke();
}
