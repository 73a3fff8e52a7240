namespace Tessaroon.Client;

/// <summary>Handles the messages of the account: login, reconnect, kick and the player's record.</summary>
public sealed partial class SCAccountHandler : MessageHandler
{
    private const string LoginFailed = "ui_login_failed_by_many_reasons_";

    /// <summary>The texts are numbered in this order. Any other code reads as the last of them.</summary>
    private static readonly LoginVerdict[] ExplainedReasons =
    [
        LoginVerdict.OutOfTurn, LoginVerdict.NotBelieved, LoginVerdict.NotAdmitted, LoginVerdict.Broken, LoginVerdict.LoggedInElsewhere,
        LoginVerdict.Idle, LoginVerdict.AccountChanged, LoginVerdict.NotAvailable, LoginVerdict.SignedOut, LoginVerdict.Closed,
    ];

    private static NetConnectManager Flows => NetConnectManager.Instance;

    [Receives]
    public void OnSCLoginResult(SCLoginResult message)
    {
        if (message.resultCode < 1)
        {
            Log.Error($"OnSCLoginResult Fail,resultCode ={message.resultCode} ");
            ShowLoginErrorMsg(message.resultCode);
            return;
        }

        var token = message.token ?? "";
        PlayerModel.Instance.SetLoginToken(token);
        Net.Send(new CSCharacterLogin { token = token }, true);
        Flows.SetToken(token);
    }

    [Receives]
    public void OnSCCharacterLoginResult(SCCharacterLoginResult message)
    {
        if (message is not { resultCode: >= 1, human: { } human })
        {
            Log.Error($"OnSCCharacterLoginResult Fail,resultCode ={message.resultCode} ");
            ShowLoginErrorMsg(message.resultCode);
            return;
        }

        if (!PlayerInfoModel.Instance.InitFromLoginData(human))
        {
            ShowLoginErrorMsg(0);
            return;
        }

        var player = PlayerModel.Instance;
        player.SetSubAccount(message.isSub);
        player.SetStudio(message.isWorker);
        if (human.isNewUser)
        {
            DataCollectionManager.Record(FlowStep.PlayerCreated);
            SDKManager.Instance.SubmitData(SDKConstants.EVENT_CREATE_ROLE, "", "", "", "");
        }

        Flows.ConnectNewChatServer();
        Flows.SetNewSessionId();
        SDKManager.Instance.SubmitData(SDKConstants.EVENT_LOGIN_GAME, "", "", "", "");
        if (human.emailSpecified) player.SetUserEmail(human.email!);
        if (human.accountAddressSpecified) player.SetUserAccountAddress(human.accountAddress!);
    }

    [Receives]
    public void OnSCAccountReconnectResult(SCAccountReconnectResult message)
    {
        WaitManager.Instance.ClearTimes();
        if (message.resultCode < 1)
        {
            Flows.LogInfo($"OnSCAccountReconnectResult Fail   ErrorCode={message.resultCode}");
            BattleServerModel.Instance.OnReconnectRefused();
            return;
        }

        Flows.LogInfo("OnSCAccountReconnectResult Succeed");
        GuideMsgIntercept.CheckReleaseMsg();
        ClaimUnsettledVideo();
        Flows.SetNewSessionId();
        SettingsReport.Instance.TellAgain();
        BattleServerModel.Instance.OnReconnected();
    }

    [Receives]
    public void OnSCKickPlayer(SCKickPlayer message)
    {
        Log.Info($"OnSCKickPlayer==========={message.resultCode}");
        var reason = (LoginVerdict)message.resultCode;
        switch (reason)
        {
            case LoginVerdict.LoggedInElsewhere or LoginVerdict.AccountChanged:
                Ask("reconnect_title_server_admin_modification", "reconnect_message_server_admin_modification",
                    () => Flows.KickPlayer(isClearPrefs: reason == LoginVerdict.AccountChanged));
                break;
            case LoginVerdict.Idle:
                Ask("reconnect_title_server_idle", "reconnect_message_server_idle", Flows.ReConnectServer);
                break;
            case LoginVerdict.NotAvailable or LoginVerdict.SignedOut:
                Flows.SDkSwitchUserAndRestartGame(true);
                break;
            default:
                Flows.UnConnectTipLoginError();
                break;
        }
    }

    public void ShowLoginErrorMsg(int code)
    {
        var reason = (LoginVerdict)code;
        var place = Array.IndexOf(ExplainedReasons, reason);
        var text = place < 0 ? ExplainedReasons.Length : place + 1;
        var mayTryAgain = reason is LoginVerdict.OutOfTurn or LoginVerdict.NotBelieved or LoginVerdict.Broken;
        var isSignedOut = reason
            is LoginVerdict.AccountChanged or LoginVerdict.NotAvailable or LoginVerdict.SignedOut or LoginVerdict.Closed;
        Action recovery = mayTryAgain ? Flows.ReConnectServer : () => Flows.KickPlayer(isClearPrefs: isSignedOut);

        // The game's own server can say why it could not load the city, and what helps.
        if (reason == LoginVerdict.Broken && StartDialogs.TellTrouble(recovery)) Flows.AwaitPlayer();
        else Ask(LoginFailed + "title", $"{LoginFailed}text_{text:000}", recovery);
    }

    private static void Ask(string titleKey, string textKey, Action recovery)
    {
        Flows.AwaitPlayer();
        Flows.View.ShowDialog(titleKey, textKey, () =>
        {
            Flows.View.HideDialog();
            recovery();
        });
    }
}
