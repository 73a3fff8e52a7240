namespace Tessaroon.Client;

/// <summary>Handles the messages of the account: login, reconnect, kick and the player's record.</summary>
public sealed partial class SCAccountHandler : MessageHandler
{
    private const string LoginFailed = "ui_login_failed_by_many_reasons_";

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
        BattleServerModel.Instance.OnReconnected();
    }

    [Receives]
    public void OnSCKickPlayer(SCKickPlayer message)
    {
        Log.Info($"OnSCKickPlayer==========={message.resultCode}");
        switch (message.resultCode)
        {
            case -11 or -13:
                Ask("reconnect_title_server_admin_modification", "reconnect_message_server_admin_modification",
                    () => Flows.KickPlayer(isClearPrefs: message.resultCode == -13));
                break;
            case -12:
                Ask("reconnect_title_server_idle", "reconnect_message_server_idle", Flows.ReConnectServer);
                break;
            case -14 or -15:
                Flows.SDkSwitchUserAndRestartGame(true);
                break;
            default:
                Flows.UnConnectTipLoginError();
                break;
        }
    }

    public void ShowLoginErrorMsg(int code)
    {
        var text = code switch
        {
            >= -4 and <= -1 => -code,
            >= -16 and <= -11 => -code - 6,
            _ => 10,
        };
        Action recovery = code is -1 or -2 or -4 ? Flows.ReConnectServer : () => Flows.KickPlayer(isClearPrefs: code is >= -16 and <= -13);

        // The game's own server can say why it could not load the city.
        var trouble = code == -4 ? AppServices.Instance.OwnServer?.Trouble : null;
        Ask(LoginFailed + "title", trouble ?? $"{LoginFailed}text_{text:000}", recovery);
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
