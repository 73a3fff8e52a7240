namespace Tessaroon.Client;

/// <summary>
/// What the player has of a resource, at the top of a window that spends it. A tap says where it comes from or how much the store holds.
/// </summary>
public sealed class StockCounter : Component
{
    private static readonly Vector2 TipBelow = new(0, -0.85f);

    /// <summary>The key of its row in <see cref="ConfGameResource"/>.</summary>
    public int Resource;

    public Text Amount = null!;

    /// <summary>For a resource with a store: how full it is.</summary>
    public Slider? Store;

    /// <summary>The ending of the keys that tell of the store.</summary>
    public string StoreTip = "";

    /// <summary>One of <see cref="TokenNames"/>.</summary>
    public string Token => ConfGameResource.Get(Resource)?.resType ?? "";

    private long Limit => PlayerModel.Instance.StoreLimit(Token);

    public void Refresh() => Show(PlayerModel.Instance.GetTokForString(Token));

    /// <summary>For a window that counts ahead of the server.</summary>
    public void Show(long amount)
    {
        Amount.Value = NumHelper.ToNumberString(amount);
        Store?.Value = (float)amount / Math.Max(Limit, 1);
    }

    protected override void OnAwake() => Get<GameButton>()!.Clicked += Explain;

    private void Explain()
    {
        var point = Transform.WorldPosition + TipBelow;
        if (Store is null) RewardDetails.ShowResource(Resource, point);
        else RewardDetails.ShowWords($"ui_tips_title_{StoreTip}", $"ui_tips_content_{StoreTip}", point, NumHelper.ToNumberString(Limit));
    }
}
