namespace Tessaroon.Client;

/// <summary>Asks before gems are spent, with the price on the button and the balance above it. The opener checks the price.</summary>
public abstract class GemPriceWindow<TParam> : ConfirmationWindow<TParam> where TParam : struct
{
    [Child("Rect_Top/GameButton_Close")] private readonly GameButton closeButton = null!;
    [Child("GameButton_Confirm")] private readonly GameButton confirmButton = null!;
    [Child("Image_Bg/Rect_Tok/Text_TokenNum")] private readonly Text tokenNumText = null!;
    [Child("GameButton_Confirm/Face/Price/Text_NeedTokenNum")] private readonly Text needTokenNumText = null!;
    [Child("Image_Bg/Rect_Tok/Image_TokenIcon")] private readonly Image tokenIconImage = null!;
    [Child("GameButton_Confirm/Face/Price/Image_NeedTokenIcon")] private readonly Image needTokenIconImage = null!;

    private Action? onClose, onConfirm;
    private Sprite? gem;

    protected override int? BackdropOrder => AboveRaisedWindows;

    protected override void bindingData()
    {
        gem = tokenIconImage.Sprite;
        closeButton.Clicked += Leave;
        OnYes(confirmButton, () =>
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
        tokenIconImage.Sprite = paysZest ? GameIcon.Of(IconType.Token, "icon_token_serum") : gem;
        needTokenIconImage.Sprite = tokenIconImage.Sprite;
        onClose = close;
        onConfirm = confirm;
        tokenNumText.Value = NumHelper.ToNumberString(owned);
        needTokenNumText.Value = NumHelper.ToNumberString(price);
        needTokenNumText.Colour = PriceColour(owned, price);
        Say(title, message);
    }
}
