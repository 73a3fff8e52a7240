namespace Tessaroon.Client;

/// <summary>What the two questions about goods share: a picture, a way out, and a button with the price that works once.</summary>
public abstract class GoodsWindow<TParam> : ConfirmationWindow<TParam> where TParam : struct
{
    [Child("Rect_Top/GameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("Image_Bg/Image_Icon")] private readonly RewardFace Image_Icon = null!;
    [Child("GameButton_Buy")] private readonly GameButton GameButton_Buy = null!;
    [Child("GameButton_Buy/Obj/Text_Token")] private readonly Text Text_Token = null!;

    /// <summary>As it was when the price was last shown.</summary>
    protected bool isEnoughGem { get; private set; }

    protected override void bindingData()
    {
        GameButton_Close.Clicked += Close;
        GameButton_Buy.Clicked += () =>
        {
            if (IsOpen && PayGuard.Passes()) onHandleClickBuy();
        };
    }

    protected abstract void onHandleClickBuy();

    protected void ShowOffer(in RewardLook look, long price, long owned)
    {
        Image_Icon.Show(look);
        isEnoughGem = owned >= price;
        Text_Token.Value = NumHelper.ToNumberString(price);
        Text_Token.Colour = PriceColour(owned, price);
    }
}
