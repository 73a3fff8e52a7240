namespace Tessaroon.Client;

/// <summary>What a step points at: a place on the screen, and the button or the plot that it belongs to.</summary>
internal readonly record struct GuideTarget(Transform Place, GameButton? Button = null, HomeGrid? Plot = null)
{
    private const int Control = 1, EmptyPlot = 2;
    private const int MainInterface = 0;

    /// <summary>Lies around a button and its caption, where that stands outside of it.</summary>
    private const string Area = "GuideArea";

    /// <summary>Null while it is not there, is disabled, or lies under something else.</summary>
    public static GuideTarget? Find(ConfGuideTarget row) => (row.findType, row.checkItemValue) switch
    {
        (Control, [MainInterface, ..]) => IsCityFree ? In(UIFaceManager.GetUIElement(UIFaceType.MAINMENU), row.pathStr1) : null,
        (Control, [ScreenType.BATTLE_SCREEN, ..]) when WindowManager.CurrentWindow < 0 =>
            In(ScreenManager.GetScreen(ScreenType.BATTLE_SCREEN), row.pathStr1),
        (Control, [var window, ..]) when WindowManager.CurrentWindow == window && WindowManager.IsOpen(window) =>
            In(WindowManager.GetWindow(window) as UIView, row.pathStr1),
        (EmptyPlot, [var plot, ..]) when IsCityFree => OnPlot(plot),
        _ => null,
    };

    public static bool IsOnMainInterface(ConfGuideTarget row) => row is { findType: Control, checkItemValue: [MainInterface, ..] };

    private static bool IsCityFree => ScreenManager.IsOpen(ScreenType.HOME_SCREEN) && WindowManager.CurrentWindow < 0;

    /// <param name="path">Names that lie one below the other, with others between them or not.</param>
    private static GuideTarget? In(UIView? view, string path)
    {
        var found = view?.ViewRoot;
        foreach (var name in path.Split('/')) found = found?.Search(each => each.Name == name && each.ActiveInHierarchy);
        if (found is not { ActiveInHierarchy: true }) return null;
        var button = found.Get<GameButton>();
        return button is { IsButtonEnable: false } ? null : new((found.Find(Area) ?? found).Transform, button);
    }

    private static GuideTarget? OnPlot(int id)
    {
        var city = ScreenManager.GetScreen(ScreenType.HOME_SCREEN) as ScreenHome;
        var isFree = !HomeModel.Instance.HasBuilding(id) && HomeGridLockModel.Instance.IsUnlockGrid(id)
            && !HomeGridMonsterModel.Instance.IsZombieGrid(id);
        return isFree && city?.GetBuildingMgr()?.GetGrid(id) is { } plot && plot.GetWastelandObj() is { ActiveInHierarchy: true } ground
            ? new(ground.Transform, Plot: plot)
            : null;
    }
}
