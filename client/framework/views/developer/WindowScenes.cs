namespace Tessaroon.Client;

/// <summary>Lets a scene show a real window: <c>scene.ShowWindow(WindowType.Window_Chat, data)</c>.</summary>
public static class WindowScenes
{
    private const string Backdrop = "Developer/Backdrop";

    /// <summary>Boots the shell unless the scene has, and opens the window or screen within the call.</summary>
    /// <exception cref="InvalidOperationException">The id is not registered, or its template does not load.</exception>
    public static UIWindow ShowWindow(this SceneContext scene, int id, object? data = null)
    {
        if (LayerManager.UIRootObject is null) scene.Boot();
        ShowBackdrop();
        return NavigatorOf(id).ShowWindowNow(id, data) is UIWindow { IsLoaded: true } window
            ? window
            : throw new InvalidOperationException($"The window {id} does not open");
    }

    internal static WindowNavigator NavigatorOf(int id) => ScreenManager.HasWindow(id) ? ScreenManager.Navigator : WindowManager.Navigator;

    internal static void ShowBackdrop()
    {
        var layer = LayerManager.GetLayerContainer(LayerType.BackGroundLayer);
        if (layer.ChildCount == 0) EngineUtil.CreateObject(ResourcePath.GetUITemplatePath(Backdrop), layer);
    }

    [Scene("developer/covering")]
    private static void ShowCovering(SceneContext scene)
    {
        scene.Boot();
        ShowBackdrop();
        for (var level = 1; level <= 3; level++)
        {
            WindowManager.RegistWindow<PlainWindow>(100 + level, "Plain", PlainWindow.Template, true, level > 1, windowLevel: level);
            scene.ShowWindow(100 + level);
        }
    }
}
