/*
 * Reacts to what the rest of the client reports during start-up and moves the login progress on.
 * ListenToUpdates hooks up the configuration and download events, and ListenToEvents ties
 * notification commands to the handlers here. An arriving configuration leads to a file list, and
 * once that list is ready the download routine starts.
 */
using System.Globalization;

namespace Tessaroon.Client;

public sealed partial class Main
{
    private const float UsualChatDelay = 10;

    public void NoGameNotice()
    {
        EngineLog.Info("Main-----------NoGameNotice");
        GlobalConstants.initializeState = InitializeState.GetNoticeComplete;
        Services.Sdk?.SDKLogin();
        // With HideSDKLogin the state goes from 98 to 100 within this call, without waiting for
        // LOGIN_SUCESS.
        if (GameConfigManager.Instance.HideSDKLogin) GlobalConstants.initializeState = InitializeState.LobbyLoginSucceed;
    }

    public void LoginSucceed()
    {
        TipManager.Instance.HideWifiTips();
        GlobalConstants.initializeState = InitializeState.LobbyLoginSucceed;
    }

    public void SdkLoginFiled()
    {
        TipManager.Instance.HideWifiTips();
        CommonUtil.ReSdkLogin();
    }

    public void StartConnectChatInvoke()
    {
        // Dropping the pending call first leaves at most one attempt waiting, however often the
        // command arrives.
        CancelConnectChatInvoke();
        CallLater(GlobalConstants.GetSeconds("RECONNECT_CHAT_SERVER", UsualChatDelay), OnConnectChatServer);
    }

    public void CancelConnectChatInvoke() => CancelCalls(OnConnectChatServer);

    public void OnConnectChatServer() => Services.Connections?.ConnectNewChatServer();

    public void OnGetClientConfigComplete(string fileListVersion)
    {
        if (Services.Downloads is not { } downloads) return;
        var address = $"{GlobalConstants.GetAssetUrl()}{GlobalConstants.ClientVersion}/{Paths.assetRootDir}/";
        // The versions are compared as text, so the number is written independently of the
        // culture. Only an exact match uses the local list.
        if (fileListVersion == GlobalConstants.FileListVersion.ToString(CultureInfo.InvariantCulture)) downloads.ReadLocalFileList(address);
        else downloads.InitFileList(address, fileListVersion);
        downloads.enableAutoDownLoad = enableAutoDownload && Device.Reachability == Reachability.LocalArea;
    }

    public void OnClientStartDownLoad()
    {
        if (Services.Downloads is { } downloads) StartRoutine(downloads.DownLoadWork());
    }

    private void ListenToUpdates()
    {
        // Main.OnDestroy takes both listeners off again, so one added here needs its counterpart
        // there.
        GameUpdateManager.OnClientConfigComplete += OnGetClientConfigComplete;
        Services.Downloads?.OnClientStartDownLoad += OnClientStartDownLoad;
    }

    private void ListenToEvents()
    {
        var bus = NotificationManager.Instance;
        bus.Add(ApplicationCMD.LOGIN_SUCESS, LoginSucceed);
        bus.Add(ApplicationCMD.LOGIN_Faild, SdkLoginFiled);
        bus.Add(ApplicationCMD.NO_GAME_NOTICE, NoGameNotice);
        bus.Add(ApplicationCMD.START_CONNECT_CHAT_SERVER, StartConnectChatInvoke);
        bus.Add(ApplicationCMD.CANCEL_CONNECT_CHAT_SERVER_INVOKE, CancelConnectChatInvoke);
    }
}
