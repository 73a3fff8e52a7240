namespace Tessaroon.Client;

/// <summary>The windows of login and account, with made-up data.</summary>
internal static class AccountScenes
{
    [Scene("account/login")]
    private static void Login(SceneContext scene) => ShowLoginWindow(scene, isDeveloperBuild: false);

    [Scene("account/developer-login")]
    private static void DeveloperLogin(SceneContext scene) => ShowLoginWindow(scene, isDeveloperBuild: true);

    [Scene("account/email-login")]
    private static void EmailLogin(SceneContext scene) =>
        scene.ShowWindow(WindowType.WINDOW_LOGINNFT, new Window_LoginNFT.Param(LoginBtnType.Login));

    [Scene("account/sub-account")]
    private static void SubAccount(SceneContext scene) =>
        scene.ShowWindow(WindowType.WINDOW_LOGINNFT, new Window_LoginNFT.Param(LoginBtnType.SubAccount));

    [Scene("account/register")]
    private static void Register(SceneContext scene)
    {
        scene.ShowWindow(WindowType.WINDOW_REGISTNFT, new Window_RegistNFT.Param(LoginBtnType.Register));
        NotificationManager.Instance.Notify(ApplicationCMD.SHOW_LOGIN_UI_ERROR_MSG, "1010");
    }

    [Scene("account/bind-refused")]
    private static void BindRefused(SceneContext scene)
    {
        scene.ShowWindow(WindowType.WINDOW_REGISTNFT, new Window_RegistNFT.Param(LoginBtnType.BindEmail));
        SDKManager.Instance.OnBindEmailFail("""{"code":"1100"}""");
    }

    [Scene("account/ban")]
    private static void Ban(SceneContext scene) => scene.ShowWindow(
        WindowType.Window_TwiceNotarizeBan,
        new Window_TwiceNotarizeBanScript.Param("Ringing the bell at night.", TimeHelper.GetCurrentUTC() + 93_000_000));

    /// <summary>As it looks when it has come back, so that it loads nothing and connects to nobody.</summary>
    private static void ShowLoginWindow(SceneContext scene, bool isDeveloperBuild)
    {
        scene.Boot();
        GameConfigManager.Instance.HideSDKLogin = isDeveloperBuild;
        GlobalConstants.isGameFinish = true;
        PlayerModel.Instance.PlayerShrotId = "100042";
        scene.ShowWindow(WindowType.WINDOW_LOGIN);
    }
}
