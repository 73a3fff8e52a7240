namespace Tessaroon.Client;

/// <summary>What the two questions about goods share: a picture, a way out, and a button with the price that works once.</summary>
public abstract class GoodsWindow<TParam> : ConfirmationWindow<TParam> where TParam : struct
{
    [Child("Rect_Top/GameButton_Close")] private readonly GameButton closeButton = null!;
    [Child("Image_Bg/Image_Icon")] private readonly RewardFace iconImage = null!;
    [Child("GameButton_Buy")] private readonly GameButton buyButton = null!;
    [Child("GameButton_Buy/Obj/Text_Token")] private readonly Text tokenText = null!;

    /// <summary>As it was when the price was last shown.</summary>
    protected bool isEnoughGem { get; private set; }

    protected override void bindingData()
    {
        closeButton.Clicked += Close;
        buyButton.Clicked += () =>
        {
            if (IsOpen && PayGuard.Passes()) onHandleClickBuy();
        };
    }

    protected abstract void onHandleClickBuy();

    protected void ShowOffer(in RewardLook look, long price, long owned)
    {
        iconImage.Show(look);
        isEnoughGem = owned >= price;
        tokenText.Value = NumHelper.ToNumberString(price);
        tokenText.Colour = PriceColour(owned, price);
    }
}
