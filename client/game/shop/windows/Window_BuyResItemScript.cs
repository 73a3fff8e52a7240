namespace Tessaroon.Client;

/// <summary>Asks before supplies are bought, and shows how many the player has before and after.</summary>
[Window(WindowType.Window_BuyResItem, "Window_Shop/Window_BuyResItem", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_BuyResItemScript : GoodsWindow<Window_BuyResItemScript.Param>
{
    [Child("Image_Bg/Rect_Add/Text_Now")] private readonly Text Text_Now = null!;
    [Child("Image_Bg/Rect_Add/Text_Add")] private readonly Text Text_Add = null!;
    [Child("Image_Bg/Text_SerumHave")] private readonly Text Text_TokenHave = null!;

    protected override void initUI()
    {
        var owned = PlayerModel.Instance.GetTokForString(Asked.TokenType ?? "");
        Say(GameText.Of(Asked.Title), Asked.Info);
        ShowOffer(ShopIcons.Supplies(Asked.IconType, Asked.IconName), Asked.NeedGem, owned);
        Text_Now.Value = NumHelper.ToNumberString(Asked.Now);
        Text_Add.Value = NumHelper.ToNumberString(Asked.Add);
        Text_TokenHave.Value = GameText.Of("shop_gems_you_have", NumHelper.ToNumberString(owned));
    }

    protected override void onHandleClickBuy() => CloseAndRun(isEnoughGem ? Asked.EnoughAction : Asked.NotEnoughAction);

    /// <param name="Title">A text key, while the info is a finished text.</param>
    /// <param name="Add">What the player has afterwards.</param>
    /// <param name="TokenType">One of <see cref="TokenNames"/>: what the price is paid in.</param>
    public record struct Param(
        IconType IconType, string? IconName, string? Title, string? Info, long Now, long Add, int NeedGem, string? TokenType = null,
        Action? EnoughAction = null, Action? NotEnoughAction = null);
}
