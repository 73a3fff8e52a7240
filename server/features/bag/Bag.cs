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
        var content = player.Get<Content>();
        var change = new SCItemChange();
        content.Counts[itemId] = held + count;
        content.Unseen[itemId] = content.Unseen.GetValueOrDefault(itemId) + count;
        (held == 0 ? change.add : change.mod).Add(content.Describe(itemId));
        player.Push(change);
    }

    /// <exception cref="Refusal">The player has fewer, or the count is below 1.</exception>
    public static void TakeItem(this Player player, int itemId, int count)
    {
        Refusal.Unless(count > 0);
        Refusal.Unless(count <= player.ItemCount(itemId), RefusalKeys.NotEnough);
        var content = player.Get<Content>();
        var left = content.Counts[itemId] -= count;
        content.Unseen.Remove(itemId);
        if (left == 0) content.Counts.Remove(itemId);

        player.Push(left == 0 ? new SCItemChange { del = { itemId } } : new() { mod = { content.Describe(itemId) } });
    }

    internal static IEnumerable<DItemInfo> ItemsOf(Player player) =>
        player.Get<Content>().Counts.Keys.Select(player.Get<Content>().Describe);

    internal static void MarkSeen(Player player) => player.Get<Content>().Unseen.Clear();

    private sealed class Content : IPossession
    {
        public Dictionary<int, int> Counts { get; set; } = [];

        /// <summary>How many of each came since the player last looked into the bag or spent some of them.</summary>
        public Dictionary<int, int> Unseen { get; set; } = [];

        public DItemInfo Describe(int itemId) =>
            new() { sn = itemId, count = Counts[itemId], newAmount = Unseen.GetValueOrDefault(itemId) };
    }
}
