namespace Tessaroon.Client;

/// <summary>The way to more gems, which is offered only if the game has a shop.</summary>
internal static class GemShop
{
    public static bool Exists => WindowRegistry.IsBuilt(WindowType.Window_Shop);

    public static void Open(Action? closed, Action? thenShow = null)
    {
        WindowManager.HideWindow(WindowType.Window_HeroAscended);
        WindowManager.ShowWindow(WindowType.Window_Shop, new Window_ShopScript.Param(OpenShopType.Gems, closed, thenShow));
    }

    public static void TellOfShortage(Action? shopClosed = null) => WindowManager.ShowWindow(
        WindowType.Window_TwiceNotarize,
        new Window_TwiceNotarizeScript.Param(
            BuildingWords.TextOf("UI_Window_TwiceNotarize_12"), BuildingWords.TextOf("UI_Window_TwiceNotarize_13"),
            OK: Exists ? () => Open(shopClosed) : null,
            OKID: Exists ? "insufficient_gems_panel_btn_001" : "UI_Window_HeroLevelUpResult_04",
            OpenType: OpenTwiceNotarizeType.OneOK));
}
