namespace Tessaroon.Client;

/// <summary>The first window. It sets the start-up going, shows how far that has come, and hands over to the login window.</summary>
[Window(WindowType.WINDOW_START, "StartWindow", Modal = true)]
public sealed partial class StartWindow : UIWindow
{
    private const long KB = 1 << 10, MB = 1 << 20, GB = 1 << 30;
    private const float Full = 0.99f, ShareOfTables = 0.15f;

    [Child("Frame_1136/Slider_Loding")] private readonly Slider Slider_Loading = null!;
    [Child("Text_State")] private readonly Text stateText = null!;
    [Child("Text_State")] private readonly StartWindowTip mStartWindowTip = null!;
    [Child("Tip")] private readonly SceneObject tip = null!;
    [Child("GameButton_Service")] private readonly GameButton GameButton_Service = null!;

    private LoadingProgress progress = new();

    public override bool IsAutoClose => false;

    private static InitializeState State => GlobalConstants.initializeState;

    public static string GetSizeShow(long size) => size switch
    {
        >= GB => $"{(float)size / GB:f2}GB",
        >= MB => $"{(float)size / MB:f2}MB",
        >= KB => $"{(float)size / KB:f2}KB",
        _ => $"{size}B",
    };

    protected override void OnInit()
    {
        if (!SDKManager.Instance.SdkAlreadyInit) SetOff();
        GameButton_Service.Clicked += SDKManager.Instance.ShowService;
        WireLoginControls();
    }

    protected override void OnData()
    {
        ShowLoginControls(false);
        privacyToggle.IsOn = false;
        if (IsOpen) RunBar();
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        ListenToLogin();
        RunBar();
    }

    protected override void OnClose()
    {
        base.OnClose();
        Dispose();
    }

    private static void SetOff()
    {
        var sdk = SDKManager.Instance;
        var build = GameConfigManager.Instance;
        sdk.SdkAlreadyInit = true;

        // Broadcasts come while the game is played, long after this window has gone.
        NotificationManager.Instance.Listen<SCGetTopPalyer>(ApplicationCMD.LoginBroadcast, ShowLoginBroadcast, sdk);
        if (!build.HideSDKLogin)
        {
            sdk.InitSdk();
        }
        else if (build.IsCheckUpdate)
        {
            GameUpdateManager.StartCheckForceUpdate(1);
        }
        else
        {
            GameUpdateManager.DoClientConfigComplete($"{GlobalConstants.FileListVersion}");
            GlobalConstants.initializeState = InitializeState.LobbyLoginSucceed;
        }
    }

    private static void ShowLoginBroadcast(SCGetTopPalyer message)
    {
        var isFighting = ScreenManager.CurrentScreen == ScreenType.BATTLE_SCREEN;
        if (!isFighting && message.result?.name is { } name) TipManager.Instance.ShowTipsLoginBroadcast(name);
    }

    private static string DownloadText<T>(T updater) where T : HotUpdateManagerBase<T>, new() =>
        GameText.Of("system_download_file_txt", GetSizeShow(updater.DownloadedSize), GetSizeShow(updater.DownloadSumSize));

    /// <summary>
    /// The content is final when the lobby has answered, unless an update asks for reading it anew. The login window's loading
    /// then begins while the bar still fills.
    /// </summary>
    private static void LoadAhead()
    {
        if (State != InitializeState.LobbyLoginSucceed || GlobalConstants.isCodeReload || GlobalConstants.isExcelReload) return;
        if (!BeforInGameLoadManager.Instance.isLoad) BeforInGameLoadManager.Instance.Load(null, null);
    }

    private void RunBar()
    {
        progress = new();
        ShowProgress();
        RunTimer.Instance.OnUpdate -= OnUpdate;
        RunTimer.Instance.AddUpdate(OnUpdate, WhileOpen);
    }

    private void OnUpdate()
    {
        LoadAhead();
        if (State == InitializeState.LobbyLoginSucceed && progress.Shown > Full)
        {
            RunTimer.Instance.OnUpdate -= OnUpdate;
            WindowManager.ShowWindow(WindowType.WINDOW_LOGIN);
            return;
        }

        if (State > InitializeState.GetNoticeComplete && goLoginText.Active) ShowLoginControls(false);
        ShowTips(State is InitializeState.StartUpdateRes or InitializeState.StartUpdateExcelData);
        if (CheckHotUpdate()) return;
        var before = progress.Shown;
        var tables = State == InitializeState.StartUpdateExcelData ? ExcelDataUpdateManager.Instance : null;
        progress.Advance(Time.UnscaledDelta, State, (tables?.DownloadSizeProgress ?? 0) * ShareOfTables);
        if (progress.Shown != before) ShowProgress();
        if (tables is { DownloadSumSize: > 0 }) stateText.Value = DownloadText(tables);
    }

    private void ShowProgress()
    {
        Slider_Loading.Value = progress.Shown;
        stateText.Value = $"{GameText.Of("SDK_Logging in_tips")}    {progress.Shown * 100:f2}%";
    }

    /// <summary>A download is long enough to read them.</summary>
    private void ShowTips(bool shown)
    {
        if (tip.Active == shown) return;
        tip.Active = shown;
        if (shown) mStartWindowTip.StartShowText();
        else mStartWindowTip.StopShowText();
    }

    /// <summary>While bundles arrive, the whole bar is theirs.</summary>
    private bool CheckHotUpdate()
    {
        if (State != InitializeState.StartUpdateRes || ResourcesUpdateManager.Instance is not { DownloadSumSize: > 0 } bundles)
            return false;
        Slider_Loading.Value = bundles.DownloadSizeProgress;
        stateText.Value = DownloadText(bundles);
        return true;
    }
}
