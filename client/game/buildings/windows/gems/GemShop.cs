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
    public static void OfferGems(Action? goToGems) => WindowManager.ShowWindow(
        WindowType.Window_TwiceNotarize,
        new Window_TwiceNotarizeScript.Param(
            CommonUtil.TextOf("UI_Window_TwiceNotarize_12"), CommonUtil.TextOf("UI_Window_TwiceNotarize_13"), OK: goToGems,
            OKID: "insufficient_gems_panel_btn_001", OpenType: OpenTwiceNotarizeType.OneOK));
}
