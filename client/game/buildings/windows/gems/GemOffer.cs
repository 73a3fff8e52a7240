namespace Tessaroon.Client;

/// <summary>A question with a picture, the player's gems and a price, all of which follow the city while it is open.</summary>
public abstract class GemOffer<TParam> : ConfirmationWindow<TParam> where TParam : struct
{
    [Child("Rect_Top/GameButton_Close")] private readonly GameButton closeButton = null!;
    [Child("Rect_Tok/Text_HaveGemNum")] private readonly Text haveGemNumText = null!;

    private Text priceText = null!;

    /// <summary>In gems, now.</summary>
    protected abstract int Price { get; }

    protected void Wire(GameButton pay, Text price, Action paid, GameButton decline)
    {
        priceText = price;
        OnYes(pay, paid);
        closeButton.Clicked += Leave;
        decline.Clicked += Leave;
    }

    protected override void initUI()
    {
        RunTimer.Instance.AddClock(Refresh, WhileOpen);
        Refresh();
    }

    protected virtual void Refresh()
    {
        var gems = PlayerModel.Instance.Gem;
        var price = Price;
        haveGemNumText.Value = NumHelper.ToNumberString(gems);
        priceText.Value = BuildingWords.Price(price);
        priceText.Colour = PriceColour(gems, price);
    }
}
