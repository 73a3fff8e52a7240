namespace Tessaroon.Client;

public sealed partial class NetConnectManager
{
    /// <summary>
    /// Beginnings of the keys of locked heroes, of the map that was used last and of what comes once. A player's id or uid follows, so that
    /// nobody finds another's.
    /// </summary>
    private static readonly string[] LastingNotes =
    [
        "HeroLocks_", "WorldMapSeason_", "AllianceMeeage", "SignInPopSeen_", "VipPastTip_", "VipRenewTip_", InviteModel.BeInvitedKey,
        "TarotLastDiamond_", "TarotSetLastDiamondTime_",
    ];

    /// <summary>Gives the connection up: back to the login window, with a dialog whose button logs in again.</summary>
    public void UnConnectTip()
    {
        RemoveNetEvent();
        GiveUp(ConnectServer);
    }

    /// <summary>The same when the server no longer knows us: the button starts over at the client settings.</summary>
    public void UnConnectTipLoginError() => GiveUp(() =>
    {
        View.HideDialog();
        reLoginAllFlow = true;
        StartOver();
    });

    /// <summary>Ends the session and starts over as nobody.</summary>
    /// <param name="isClearPrefs">Also forgets the settings of this device, but for <see cref="LastingNotes"/>.</param>
    public void KickPlayer(bool isClearPrefs)
    {
        if (isClearPrefs) Settings.DeleteAll(but: LastingNotes);
        var player = PlayerModel.Instance;
        player.SetInviteCode("");
        player.SetSubAccount(false);
        player.SetStudio(false);
        ReConnectServer();
    }

    public void SDkSwitchUserAndRestartGame(bool isClearPrefs) => KickPlayer(isClearPrefs);

    /// <summary>Ends the session and starts over as the same player.</summary>
    public void ReConnectServer()
    {
        reLoginAllFlow = true;
        isKickPlayerTip = true;
        CloseConnections();
        ClearData();
        StartOver();
    }

    /// <summary>Forgets the player. Each model does so in its <see cref="ISessionState"/>; tokens and addresses stay.</summary>
    public void ClearData()
    {
        sessionId = "";
        ClearRetryData();
        EndEntry();
        var player = PlayerModel.Instance;
        player.SetUid("");
        player.SetUserID(0);
        player.SetUserEmail("");
        player.SetUserAccountAddress("");
        WaitManager.Instance.Remove();
        ChatWaitManager.Instance.Remove();
        WaitManager.Instance.ClearTimes();
        WalletManager.Existing?.DestroyWebView();
        Session.End();
        hotMgr.appdomain?.Invoke("Hot_Project.ReloadManager", "ClearData");
    }

    public void ShowStartWindow()
    {
        GlobalConstants.initializeState = InitializeState.None;
        View.ReturnTo(WindowType.WINDOW_START);
    }

    /// <summary>Comes before any window opens, since the login window may connect as it does.</summary>
    private static void CloseConnections()
    {
        Net.Disconnect?.Invoke();
        NetManager.Instance.ResetValue();
        NewChatNet.Disconnect?.Invoke();
        NewChatNetManager.Instance.ResetValue();
        NotificationManager.Instance.Notify(ApplicationCMD.CANCEL_CONNECT_CHAT_SERVER_INVOKE);
    }

    private void GiveUp(Action confirmed)
    {
        isUnConnectTip = true;

        // A restart that was under way would log in as soon as the login window opens, behind the dialog.
        reLoginAllFlow = false;
        CloseConnections();
        var uid = PlayerModel.Instance.Uid;
        ClearData();

        // The dialog logs the same player in again, without the lobby that tells the uid.
        PlayerModel.Instance.SetUid(uid);
        NetManager.Instance.ClearDnsData();
        View.ReturnTo(WindowType.WINDOW_LOGIN);
        View.SetNetworkTip(false);
        View.ShowDialog("reconnect_title_network", "reconnect_message_network", confirmed);
    }

    private void StartOver()
    {
        ShowStartWindow();
        View.SetNetworkTip(false);
        RemoteResourcesManager.Instance.ClearData();
        GameUpdateManager.StartCheckForceUpdate(1);
    }

    private void RemoveNetEvent()
    {
        StopAwaitingGame();
        StopAwaitingChat();
        NetManager.Instance.SetReConnState();
        NewChatNetManager.Instance.SetReConnState();
    }
}
