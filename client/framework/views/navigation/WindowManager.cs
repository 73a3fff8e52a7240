using Tessaroon.Config;

namespace Tessaroon.Client;

/// <summary>Opens, closes and asks about windows by id.</summary>
public static partial class WindowManager
{
    private static WindowNavigator? navigator;

    public static WindowNavigator Navigator
    {
        get => Standing ?? (navigator = new GameWindowNavigator());
        set => navigator = value;
    }

    public static int CurrentWindow { get => Standing?.CurrentWindow ?? WindowNavigator.None; set => Navigator.CurrentWindow = value; }

    private static WindowNavigator? Standing => navigator is { IsStanding: true } ? navigator : null;

    /// <summary>A window whose feature has a switch is refused with a tip while that is off.</summary>
    public static void ShowWindow(
        int windowId, object? data = null, Transform? parent = null,
        int windowLevel = WindowNavigator.None, AlignType align = AlignType.None)
    {
        if (IsSwitchedOff(windowId))
            TipManager.Instance.ShowErrorTip(LanguageManager.Instance.GetLanguageText("function_delay_open"), 0, true);
        else
            Navigator.ShowWindow(windowId, data, parent, windowLevel, align);
    }

    public static bool HasWindow(int id) => Standing?.HasWindow(id) ?? false;

    public static bool IsOpen(int id) => Standing?.IsOpen(id) ?? false;

    public static bool IsActive(int id) => Standing?.IsActive(id) ?? false;

    public static IWindow? GetWindow(int id) => Standing?.GetWindow(id);

    public static WindowData? GetWindowData(int id) => Standing?.GetWindowData(id);

    public static void PreInitWindow(int id, int level = WindowNavigator.None) => Navigator.PreInitWindow(id, level);

    public static void HideWindow(int id) => Standing?.HideWindow(id);

    public static void HideWindow(int id, bool dispose) => Standing?.HideWindow(id, dispose);

    /// <inheritdoc cref="WindowNavigator.LeaveWindow"/>
    public static void LeaveWindow(int id, Action goOn) => Navigator.LeaveWindow(id, goOn);

    public static void HideAllWindow() => Standing?.HideAllWindow();

    public static bool HidePopWindow() => Standing?.HidePopWindow() ?? false;

    private static bool IsSwitchedOff(int windowId) =>
        SwitchOf(windowId) is { } name && ConfConstants.Get(name) is { value: "0" };

    private static string? SwitchOf(int windowId) => windowId switch
    {
        WindowType.Window_Shop => "SWITCH_OF_SHOP",
        WindowType.Window_BuyVip => "SWITCH_OF_VIPVIEW",
        WindowType.Window_Talent => "SWITCH_OF_TALENT",
        _ => null,
    };
}
