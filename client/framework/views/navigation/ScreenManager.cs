namespace Tessaroon.Client;

/// <summary>Shows and hides screens by id, one at a time.</summary>
public static partial class ScreenManager
{
    private static readonly HostValues Values = new();

    private static WindowNavigator? navigator;

    public static Action<int>? BeforeShowScreenAction { get => Values.Get<Action<int>?>(null); set => Values.Set(value); }
    public static Action<int>? BeforeHideScreenAction { get => Values.Get<Action<int>?>(null); set => Values.Set(value); }

    public static WindowNavigator Navigator
    {
        get => Standing ?? (navigator = new GameScreenNavigator());
        set => navigator = value;
    }

    public static int CurrentScreen { get => Standing?.CurrentWindow ?? WindowNavigator.None; set => Navigator.CurrentWindow = value; }

    private static WindowNavigator? Standing => navigator is { IsStanding: true } ? navigator : null;

    public static bool HasWindow(int id) => Standing?.HasWindow(id) ?? false;

    public static WindowData? GetWindowData(int id) => Standing?.GetWindowData(id);

    public static bool IsOpen(int id) => Standing?.IsOpen(id) ?? false;

    public static bool IsActive(int id) => Standing?.IsActive(id) ?? false;

    public static void PreInitWindow(int id, int level = WindowNavigator.None) => Navigator.PreInitWindow(id, level);

    public static UIScreen? GetScreen(int id) => Standing?.GetWindow(id) as UIScreen;

    public static void ShowScreen(int id, object? data = null)
    {
        BeforeShowScreenAction.Raise(id);
        Navigator.ShowWindow(id, data);
    }

    public static void HideScreen(int id) => HideScreen(id, WindowNavigator.AutoDiposeOnHide);

    public static void HideScreen(int id, bool dispose)
    {
        BeforeHideScreenAction.Raise(id);
        Standing?.HideWindow(id, dispose);
    }

    public static void HideAllScreen() => Standing?.HideAllWindow();

    public static bool HidePopScreen() => Standing?.HidePopWindow() ?? false;

    public static string GetS2MapResourcePath() => TemplatePathOf(ScreenType.SELECT_GATE_S2);

    public static string GetS3MapResourcePath() => TemplatePathOf(ScreenType.SELECT_GATE_S3);

    private static string TemplatePathOf(int id) => ResourcePath.GetUITemplatePath(GetWindowData(id)?.ResourceId ?? "").ToLowerInvariant();
}
