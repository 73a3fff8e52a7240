namespace Tessaroon.Client;

/// <summary>The way to more gems.</summary>
internal static class GemShop
{
    public static void Open(Action? closed, Action? thenShow = null)
    {
        WindowManager.HideWindow(WindowType.Window_HeroAscended);
        WindowManager.ShowWindow(WindowType.Window_Shop, new Window_ShopScript.Param(OpenShopType.Gems, closed, thenShow));
    }

    public static void TellOfShortage(Action? shopClosed = null) => OfferGems(() => Open(shopClosed));

    /// <summary>Says that gems are missing, with one button that leads to more.</summary>
    public static void OfferGems(Action? goToGems) => Window_TwiceNotarizeScript.Tell(
        GameText.Of("UI_Window_TwiceNotarize_12"), GameText.Of("UI_Window_TwiceNotarize_13"), goToGems,
        "insufficient_gems_panel_btn_001");
}
