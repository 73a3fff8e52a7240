namespace Tessaroon.Client;

/// <summary>How full one of the player's stores is. A tap says how much it holds.</summary>
public sealed class WorkshopStore : Component
{
    /// <summary>One of <see cref="TokenNames"/>.</summary>
    public string Token = "";

    /// <summary>The ending of its tip's keys.</summary>
    public string Tip = "";

    public Slider Bar = null!;
    public Text Amount = null!;

    private long Limit => PlayerModel.Instance.StoreLimit(Token);

    /// <param name="ledger">Knows better than the player's record while plus or minus are in use.</param>
    public void Show(WorkshopLedger? ledger)
    {
        var amount = ledger?.GetRemainTokenNum(Token) ?? PlayerModel.Instance.GetTokForString(Token);
        Bar.Value = Limit > 0 ? (float)amount / Limit : 0;
        Amount.Value = NumHelper.ToNumberString(amount);
    }

    protected override void OnAwake() => Get<GameButton>()!.Clicked += () => RewardDetails.ShowWords(
        $"ui_tips_title_{Tip}", $"ui_tips_content_{Tip}", Transform.WorldPosition - new Vector2(0, 0.7f), NumHelper.ToNumberString(Limit));
}
