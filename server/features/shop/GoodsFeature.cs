namespace Tessaroon.Server;

/// <summary>Supplies and battle items for gems. Price and amount are those of the moment, whatever the client has shown.</summary>
internal sealed class GoodsFeature : IFeature
{
    public void Register(Registry on)
    {
        on.Request<CSBuyShopItem>(Buy, refused: request => new SCBuyShopItemResult { sn = request.sn, result = false });

        // This server offers no decorations, so it refuses every purchase of one.
        on.Request<CSBuyAvatarGift>((player, request) => player.Push(
            new SCBuyAvatarGift { sn = request.sn, ret = (int)AnswerCode.Refused }));
    }

    private static void Buy(Player player, CSBuyShopItem request)
    {
        var goods = GameRows.Shipped.Get<ConfShop>(request.sn);
        Refusal.Unless(goods is { sell: not 0 } && request.count > 0);
        var kind = (GoodsKind)goods.typeId;
        Refusal.Unless(kind == GoodsKind.BattleItem || request.count == 1);
        var price = kind switch
        {
            GoodsKind.Bread => FillStore(player, goods, ResourceIds.Bread),
            GoodsKind.Iron => FillStore(player, goods, ResourceIds.Iron),
            GoodsKind.Energy => FillEnergy(player, goods, ResourceIds.Energy),
            GoodsKind.RaidFlags => FillEnergy(player, goods, ResourceIds.RaidFlags),
            GoodsKind.HeroPlaces => player.AddHeroPlaces().costGem,
            GoodsKind.Team => player.AddTeam().addPrice,
            GoodsKind.BattleItem => GiveItems(player, goods, request.count),
            _ => throw new Refusal(RefusalKeys.NotNow),
        };
        player.Pay(ResourceIds.Gems, price);
        player.Push(new SCBuyShopItemResult { sn = goods.sn, result = true });
    }

    private static long FillStore(Player player, ConfShop goods, int resource)
    {
        var amount = ShopPrices.Refill(goods, player.Amount(resource), player.Get<City>().Limit(resource));
        Give(player, resource, amount);
        return GemPayment.GemsFor(resource, amount);
    }

    private static long FillEnergy(Player player, ConfShop goods, int resource)
    {
        Give(player, resource, Energy.Of(resource)!.Most(player) - player.Amount(resource));
        return goods.price;
    }

    private static void Give(Player player, int resource, long amount)
    {
        Refusal.Unless(amount > 0, ShopKeys.NothingToBuy);
        player.Grant([Reward.Resource(resource, int.CreateSaturating(amount))], RewardSource.Shop);
    }

    private static long GiveItems(Player player, ConfShop goods, int count)
    {
        player.Grant([Reward.Item(goods.value, count)], RewardSource.Shop);
        return (long)goods.price * count;
    }
}
