namespace Tessaroon.Client;

/// <summary>Asks whether to make up a missing resource with gems.</summary>
[Window(
    WindowType.Window_TwiceTokenConfirmForConstrust, "Window_TwiceTokenConfirmForConstrust/Window_TwiceTokenConfirmForConstrust",
    Level = 4)]
public sealed class Window_TwiceTokenConfirmForConstrustScript : GemOffer<Window_TwiceTokenConfirmForConstrustScript.Param>
{
    [Child("Hill/Image_Tok")] private readonly Image Image_Tok = null!;
    [Child("Hill/Text_Tok")] private readonly Text Text_Tok = null!;
    [Child("Rect_Tok/GameButton_Add")] private readonly GameButton GameButton_Add = null!;
    [Child("GameButton_NotNow")] private readonly GameButton GameButton_NotNow = null!;
    [Child("GameButton_GetWith")] private readonly GameButton GameButton_GetWith = null!;
    [Child("GameButton_GetWith/Face/Price/Text")] private readonly Text Text_Price = null!;

    private int worthAtOpening;

    /// <summary>The opener's price, less the worth of what has come in since.</summary>
    protected override int Price => Asked.NeedGemNum + HomeModel.ShortfallPrice(confGameResource, Asked.NeedTokenNum) - worthAtOpening;

    private ConfGameResource? confGameResource => ConfGameResource.Get(Asked.ConfGameResourceSn);

    private bool resourceLimitEnough => HasRoom(Asked);

    /// <summary>Makes the offer. If the store cannot hold the whole price, it says so at once, as no gems would help.</summary>
    public static void Offer(Param offer)
    {
        if (CheckStore(offer)) WindowManager.ShowWindow(WindowType.Window_TwiceTokenConfirmForConstrust, offer);
    }

    /// <summary>Whether the store can hold the whole price. If it cannot, the player is told.</summary>
    public static bool CheckStore(Param offer)
    {
        if (HasRoom(offer)) return true;
        TellOfSmallStore(offer);
        return false;
    }

    public void onHandleClickGetWith()
    {
        var asked = Asked;
        var gemEnough = PlayerModel.Instance.Gem >= Price;
        Close();
        if (!gemEnough)
        {
            GemShop.TellOfShortage(asked.ac2);
        }
        else if (!resourceLimitEnough)
        {
            TellOfSmallStore(asked);
        }
        else
        {
            EventHelper.Do(asked.ac);
        }
    }

    public void gotoShop() => GemShop.Open(Asked.ac2, AskAgain);

    protected override void bindingData()
    {
        Wire(GameButton_GetWith, Text_Price, onHandleClickGetWith, GameButton_NotNow);
        GameButton_Add.Clicked += gotoShop;
    }

    protected override void initUI()
    {
        worthAtOpening = HomeModel.ShortfallPrice(confGameResource, Asked.NeedTokenNum);
        base.initUI();
        Image_Tok.SetSprite(IconType.Token, confGameResource?.resIcon);
        var resource = GameText.Of(confGameResource?.name);
        Say(GameText.Of("shortfall_title"), GameText.Of("UI_TwiceTokenConfirmForConstrust_02", resource));
    }

    protected override void Refresh()
    {
        base.Refresh();
        var missing = Math.Max(Asked.NeedTokenNum - PlayerModel.Instance.GetTokForInt(Asked.ConfGameResourceSn), 0);
        Text_Tok.Value = $"+{NumHelper.ToNumberString(missing)}";
    }

    /// <summary>The shop sells bread and iron too, so less may be missing by now, or nothing.</summary>
    private void AskAgain()
    {
        if (Price > 0) WindowManager.ShowWindow(WindowType.Window_TwiceTokenConfirmForConstrust, Asked with { NeedGemNum = Price });
    }

    /// <summary>A resource without a store has no limit.</summary>
    private static bool HasRoom(Param offer) =>
        PlayerModel.Instance.GetTokMax(TypeOf(offer)) is var room && (room == 0 || room >= offer.NeedTokenNum);

    private static void TellOfSmallStore(Param offer) => WindowManager.ShowWindow(
        WindowType.Window_TwiceResourceLimitEnough, new Window_TwiceResourceLimitEnoughScript.Param(TypeOf(offer)));

    private static string? TypeOf(Param offer) => ConfGameResource.Get(offer.ConfGameResourceSn)?.resType;

    /// <summary>The resource, the price of what is missing, what a yes does, the whole amount needed, and what follows the shop.</summary>
    public record struct Param(int ConfGameResourceSn = 0, int NeedGemNum = 0, Action? ac = null, int NeedTokenNum = 0, Action? ac2 = null);
}
