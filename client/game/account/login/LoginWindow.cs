using System.Collections;

namespace Tessaroon.Client;

/// <summary>Carries the player from the lobby's answer into the city, and is the backdrop whenever the connection is given up.</summary>
[Window(WindowType.WINDOW_LOGIN, "LoginWindow", Modal = true)]
public sealed partial class LoginWindow : UIWindow
{
    private const int MostDots = 3;

    [Child("LoadingText/Text_State")] private readonly Text Text_State = null!;
    [Child("LoadingText/Text_State/Text_State2")] private readonly Text Text_State2 = null!;
    [Child("Text_VersionNum")] private readonly Text Text_VersionInfo = null!;
    [Child("BG/Version")] private readonly Text titleVersion = null!;
    [Child("GameButton_Service")] private readonly GameButton GameButton_Service = null!;

    public override bool IsAutoClose => false;

    /// <summary>Also when it was sent away before it could connect: it then has all of that still to do.</summary>
    private static bool isFirstOpen => !GlobalConstants.isGameFinish;

    private bool IsReadyForCity => IsOpen && IsLoadSecondCom && SCCommonHandler.IsSCInit;

    private static NetConnectManager Flows => NetConnectManager.Instance;
    private static bool IsDeveloperBuild => GameConfigManager.Instance.HideSDKLogin;

    /// <summary>Enters the game when both have come, in whichever order: the city's assets and the server's initial data.</summary>
    public void showSucceedUI()
    {
        if (IsReadyForCity) StartRoutine(EnterCity());
    }

    protected override void OnInit()
    {
        GameButton_Service.Clicked += SDKManager.Instance.ShowService;
        WireDeveloperLogin();
    }

    /// <summary>The initial data has filled this frame. The main interface and the city get one each.</summary>
    private IEnumerator EnterCity()
    {
        yield return Wait.NextFrame;
        if (!IsReadyForCity) yield break;
        UIFaceManager.initUIFace();
        yield return Wait.NextFrame;
        if (!IsReadyForCity) yield break;
        TitleCurtain.Instance.CoverUntil(ScreenType.HOME_SCREEN);
        Close();
        GuideManager.Instance.Init();
        JumpManager.Instance.EnterHomeScreen(false, true);
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Log.Info("LoginWindow=========OnOpen");
        Host.Current.IsLoading = !IsDeveloperBuild;
        SCCommonHandler.OnConnectSucceed -= showSucceedUI;
        SCCommonHandler.OnConnectSucceed += showSucceedUI;
        if (isFirstOpen)
        {
            loadInitGameAsset();
            TableFiles.TakeUpdate(onlyEarly: true);
        }
        else
        {
            Return();
        }

        GlobalConstants.isCodeReload = false;
        Text_State.SetI18N("login_common_desc_001");
        StartRoutine(OnUpdate());
    }

    protected override void OnClose()
    {
        base.OnClose();
        SCCommonHandler.OnConnectSucceed -= showSucceedUI;
        Dispose();
    }

    private static void UseLobbyAddress() =>
        Flows.SetSdkLoginData(GlobalConstants.Ip, GlobalConstants.Port, GlobalConstants.backupIp, GlobalConstants.backupPort);

    private void Return()
    {
        if (GlobalConstants.isCodeReload) ReloadPatch();
        TableFiles.TakeUpdate(onlyEarly: false);

        // After a restart the lobby has answered anew, perhaps with another server.
        if (!IsDeveloperBuild) UseLobbyAddress();
        ShowAccount();
        Flows.ReLoginAllFlow();
    }

    private void Connect()
    {
        Connections.SetUp();
        ShowAccount();
        if (IsDeveloperBuild) return;
        UseLobbyAddress();
        Flows.ConnectServer();
    }

    private void ShowAccount()
    {
        if (IsDeveloperBuild)
        {
            ShowDeveloperLogin();
        }
        else if (PlayerModel.Instance.PlayerShrotId is { Length: > 0 } id)
        {
            var version = GameText.Of("game_about_version_001", GlobalConstants.ClientVersion);
            Text_VersionInfo.Value = $"{GameText.Of("game_about_account_001", id)} \r\n {version}";
            titleVersion.SceneObject.Active = false;
        }
    }

    private IEnumerator OnUpdate()
    {
        var second = Wait.Seconds(1);
        for (var dots = 0; ; dots = (dots + 1) % (MostDots + 1))
        {
            Text_State2.Value = new('.', dots);
            yield return second;
        }
    }
}
