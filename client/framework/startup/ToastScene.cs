namespace Tessaroon.Client;

/// <summary>The hint that the back key gives on the home screen.</summary>
public static class ToastScene
{
    [Scene("shell/toast")]
    public static void Show(SceneContext scene) => scene.Boot().CountDownAndExit();
}
