namespace Tessaroon.Client;

/// <summary>A question with a picture, the player's gems and a price, all of which follow the city while it is open.</summary>
public abstract class GemOffer<TParam> : ConfirmationWindow<TParam> where TParam : struct
{
    [Child("Rect_Top/GameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("Rect_Tok/Text_HaveGemNum")] private readonly Text Text_HaveGemNum = null!;

    private GameButton pay = null!;

    /// <summary>In gems, now.</summary>
    protected abstract int Price { get; }

    protected void Wire(GameButton payButton, Action paid, GameButton decline)
    {
        pay = payButton;
        OnYes(pay, paid);
        GameButton_Close.Clicked += closeUI;
        decline.Clicked += closeUI;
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
        var label = pay.SceneObject.Find<Text>("Face/Price/Text")!;
        Text_HaveGemNum.Value = NumHelper.ToNumberString(gems);
        label.Value = BuildingWords.Price(price);
        label.Colour = PriceColour(gems, price);
    }

    private void closeUI() => Close();
}
