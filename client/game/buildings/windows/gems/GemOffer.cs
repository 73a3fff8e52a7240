namespace Tessaroon.Client;

/// <summary>A question with a picture, the player's gems and a price, all of which follow the city while it is open.</summary>
public abstract class GemOffer<TParam> : ConfirmationWindow<TParam> where TParam : struct
{
    // The second half of a double tap on the button that asked may land on the one that pays.
    private const float DeafSeconds = 0.35f, TickSeconds = 0.25f;

    [Child("Rect_Top/GameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("Rect_Tok/Text_HaveGemNum")] private readonly Text Text_HaveGemNum = null!;

    private GameButton pay = null!;
    private DelayedCall? tick;
    private float askedAt;

    /// <summary>In gems, now.</summary>
    protected abstract int Price { get; }

    protected void Wire(GameButton payButton, Action paid, GameButton decline)
    {
        pay = payButton;
        pay.Clicked += () =>
        {
            if (Time.Unscaled - askedAt >= DeafSeconds) paid();
        };
        GameButton_Close.Clicked += closeUI;
        decline.Clicked += closeUI;
    }

    protected override void initUI()
    {
        askedAt = Time.Unscaled;
        tick?.Cancel();
        tick = DelayedCalls.Add(WhileOpen, TickSeconds, Refresh, TickSeconds);
        Refresh();
    }

    protected virtual void Refresh()
    {
        var (gems, price, label) = (PlayerModel.Instance.Gem, Price, pay.SceneObject.Find<Text>("Face/Price/Text")!);
        Text_HaveGemNum.Value = $"{gems}";
        (label.Value, label.Colour) = (BuildingWords.Price(price), PriceColour(gems, price));
    }

    private void closeUI() => Close();
}
