namespace Tessaroon.Server;

/// <summary>Using items from the bag. The request only names the item and a count; what they bring is the server's to say.</summary>
internal sealed class ItemUseFeature : IFeature
{
    public void Register(Registry on) => on.Request<CSItemUse>(Use, refused: _ => new SCItemUse { result = false });

    private static void Use(Player player, CSItemUse request)
    {
        var item = GameRows.Shipped.Get<ConfItem>(request.sn) ?? throw new Refusal(RefusalKeys.NotNow);
        player.Push(new SCItemUse { result = true });
        player.TakeItem(item.sn, request.count);
        if (item.useType == (int)ItemUseType.Relic)
        {
            // A second one would only take the place of the first.
            Refusal.Unless(request.count == 1);
            RelicFeature.Start(player, item);
        }
        else
        {
            Yield(player, item, request.count);
        }

        player.Did(new ItemUsed(item.sn, request.count));
    }

    private static void Yield(Player player, ConfItem item, int count)
    {
        var city = player.Get<City>();
        var each = ItemYield.Of(item, city.Standing.Select(building => building.Row)) ?? throw new Refusal(RefusalKeys.NotNow);
        Refusal.Unless(each.Amount > 0, each.Resource == ResourceIds.Bread ? "use_item_no_farm" : "use_item_no_mine");
        var gain = Math.Min(each.Amount * count, each.IsStored ? city.Limit(each.Resource) - player.Amount(each.Resource) : long.MaxValue);
        Refusal.Unless(gain > 0, "use_item_store_full");
        player.Give(each.Resource, gain);
        player.Push(new SCUseItemResChange { sn = item.sn, resType = each.Resource, resNum = gain });
    }
}
