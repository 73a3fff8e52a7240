namespace Tessaroon.Client;

/// <summary>The start window at rest, without a server behind it.</summary>
internal static class StartScenes
{
    public const string Link = "https://tessaroon.example/news";

    public static void ShowAt(SceneContext scene, InitializeState state)
    {
        scene.Boot();
        SDKManager.Instance.SdkAlreadyInit = true;
        GlobalConstants.initializeState = state;
        scene.ShowWindow(WindowType.WINDOW_START);
    }

    [Scene("start/loading")]
    private static void Loading(SceneContext scene) => ShowAt(scene, InitializeState.SDKInitSucceed);

    [Scene("start/updating")]
    private static void Updating(SceneContext scene) => ShowAt(scene, InitializeState.StartUpdateExcelData);

    [Scene("start/logged-out")]
    private static void LoggedOut(SceneContext scene)
    {
        ShowAt(scene, InitializeState.GetNoticeComplete);
        SDKManager.Instance.SDKLoginUI();
    }

    [Scene("start/guest-refused")]
    private static void GuestRefused(SceneContext scene)
    {
        ShowAt(scene, InitializeState.GetNoticeComplete);
        SDKManager.Instance.OnVisitorLoginFail("""{"code":"500"}""");
    }

    [Scene("start/outdated")]
    private static void Outdated(SceneContext scene)
    {
        ShowAt(scene, InitializeState.SDKInitSucceed);
        GameUpdateManager.ShowUpdateUI(Link);
    }
}
