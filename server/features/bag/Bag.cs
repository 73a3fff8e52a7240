namespace Tessaroon.Server;

/// <summary>Giving and taking items, by their keys in <see cref="ConfItem"/>. Each change is pushed to the client.</summary>
public static class Bag
{
    public static int ItemCount(this Player player, int itemId) => player.Get<Content>().Counts.GetValueOrDefault(itemId);

    /// <exception cref="Refusal">There is no such item, or the count is below 1 or beyond counting.</exception>
    public static void GiveItem(this Player player, int itemId, int count)
    {
        var held = player.ItemCount(itemId);
        Refusal.Unless(count > 0 && count <= int.MaxValue - held && GameRows.Shipped.Get<ConfItem>(itemId) is not null);
        var change = new SCItemChange();
        (held == 0 ? change.add : change.mod).Add(new DItemInfo { sn = itemId, count = held + count });
        player.Get<Content>().Counts[itemId] = held + count;
        player.Push(change);
    }

    /// <exception cref="Refusal">The player has fewer, or the count is below 1.</exception>
    public static void TakeItem(this Player player, int itemId, int count)
    {
        Refusal.Unless(count > 0);
        Refusal.Unless(count <= player.ItemCount(itemId), RefusalKeys.NotEnough);
        var counts = player.Get<Content>().Counts;
        var left = counts[itemId] -= count;
        if (left == 0)
        {
            counts.Remove(itemId);
        }

        player.Push(left == 0 ? new SCItemChange { del = { itemId } } : new() { mod = { new DItemInfo { sn = itemId, count = left } } });
    }

    internal static IEnumerable<DItemInfo> ItemsOf(Player player) =>
        player.Get<Content>().Counts.Select(item => new DItemInfo { sn = item.Key, count = item.Value });

    private sealed class Content
    {
        public Dictionary<int, int> Counts { get; set; } = [];
    }
}
