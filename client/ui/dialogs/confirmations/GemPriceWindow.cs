namespace Tessaroon.Client;

/// <summary>Asks before gems are spent, with the price on the button and the balance above it. The opener checks the price.</summary>
public abstract class GemPriceWindow<TParam> : ConfirmationWindow<TParam> where TParam : struct
{
    [Child("Rect_Top/GameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("GameButton_Confirm")] private readonly GameButton GameButton_Confirm = null!;
    [Child("Image_Bg/Rect_Tok/Text_TokenNum")] private readonly Text Text_TokenNum = null!;
    [Child("GameButton_Confirm/Face/Price/Text_NeedTokenNum")] private readonly Text Text_NeedTokenNum = null!;
    [Child("Image_Bg/Rect_Tok/Image_TokenIcon")] private readonly Image Image_TokenIcon = null!;
    [Child("GameButton_Confirm/Face/Price/Image_NeedTokenIcon")] private readonly Image Image_NeedTokenIcon = null!;

    private Action? onClose, onConfirm;
    private Sprite? gem;

    protected override int? BackdropOrder => AboveRaisedWindows;

    protected override void bindingData()
    {
        gem = Image_TokenIcon.Sprite;
        GameButton_Close.onEnableClick += Leave;
        OnYes(GameButton_Confirm, () =>
        {
            if (onConfirm is null) return;
            EventHelper.Do(onConfirm);
            Close();
        });
    }

    protected override void Leave() => CloseAndRun(onClose);

    protected void Offer(string? title, string? message, int price, Action? close, Action? confirm, bool paysZest = false)
    {
        var owned = paysZest ? PlayerModel.Instance.Serum : PlayerModel.Instance.Gem;
        Image_TokenIcon.Sprite = paysZest ? GameIcon.Of(IconType.Token, "icon_token_serum") : gem;
        Image_NeedTokenIcon.Sprite = Image_TokenIcon.Sprite;
        onClose = close;
        onConfirm = confirm;
        Text_TokenNum.Value = NumHelper.ToNumberString(owned);
        Text_NeedTokenNum.Value = NumHelper.ToNumberString(price);
        Text_NeedTokenNum.Colour = PriceColour(owned, price);
        Say(title, message);
    }
}
