namespace Tessaroon.Client;

/// <summary>The few ways in which shop, VIP and season pass answer the player.</summary>
internal static class ShopDialogs
{
    public const string NotNow = "refusal_not_now", Ok = "UI_Window_HeroLevelUpResult_04";
    public const int BoughtSound = 2004;

    /// <summary>Asks whether to spend gems, and offers the way to more if they are not enough.</summary>
    public static void AskToSpend(string title, string question, int price, Action spend, Action? goToGems) => WindowManager.ShowWindow(
        WindowType.Window_TwiceTokenConfirm1,
        new Window_TwiceTokenConfirm1Script.Param(title, question, NeedGemNum: price, Action_Confirm: () =>
        {
            if (PlayerModel.Instance.Gem >= price) spend();
            else GemShop.OfferGems(goToGems);
        }));
}
