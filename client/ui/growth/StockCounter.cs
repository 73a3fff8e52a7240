namespace Tessaroon.Client;

/// <summary>What the player has of a resource, at the top of a window that spends it. A tap says where it comes from.</summary>
public sealed class StockCounter : Component
{
    private static readonly Vector2 TipBelow = new(0, -0.85f);

    /// <summary>The key of its row in <see cref="ConfGameResource"/>.</summary>
    public int Resource;

    public Text Amount = null!;

    public void Refresh() => Amount.Value = PlayerModel.Instance.GetTokText(ConfGameResource.Get(Resource)?.resType);

    protected override void OnAwake() =>
        Get<GameButton>()!.Clicked += () => RewardDetails.ShowResource(Resource, Transform.WorldPosition + TipBelow);
}
