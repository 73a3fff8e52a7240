namespace Tessaroon.Client;

/// <summary>What one pack or clock puts into the store of food or iron, and how much room there is, as things stand now.</summary>
internal sealed record StoreFilling(int Resource, long PerItem)
{
    public long Stored => PlayerModel.Instance.GetResourceNumber(Resource);
    public long Limit => PlayerModel.Instance.GetMaxResourceNumber(Resource);
    public long Room => Math.Max(Limit - Stored, 0);

    /// <summary>The text that says why a use would bring nothing at all; null if it brings something.</summary>
    public string? ObstacleKey
    {
        get
        {
            if (PerItem == 0) return Resource == ResourceIds.Bread ? "use_item_no_farm" : "use_item_no_mine";
            return Room == 0 ? "use_item_store_full" : null;
        }
    }

    /// <summary>None for other items.</summary>
    public static StoreFilling? Of(ConfItem? item) =>
        item is not null && ItemUse.YieldOf(item) is { IsStored: true } each ? new(each.Resource, each.Amount) : null;

    public long LostOf(int count) => Math.Max(PerItem * count - Room, 0);
}
