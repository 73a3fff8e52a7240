namespace Tessaroon.Server;

/// <summary>The gift bags, whose stock is filled up every Monday.</summary>
internal sealed class GiftBagFeature : IFeature
{
    /// <summary>Day 0 was a Thursday.</summary>
    private const int DaysSinceMonday = 3;

    /// <summary>The client cuts the time to whole seconds. It must not ask for the new bags before they are there.</summary>
    private const long Rounding = 1999;

    public void Register(Registry on)
    {
        on.Login(LoginStage.Rest, ReportAll);
        on.Request<CSUserShopInfo>((player, _) => ReportAll(player));
        on.Request<CSBuyDiamondGiftbag>(Buy, refused: (request, code) => new SCBuyDiamondGiftbag { sn = request.sn, ret = code });
        on.Midnight(Announce);
        on.Deed<BadgeCleared>((player, seen) =>
        {
            if (seen.Badge == RedDotType.ShopGiftBag) ShelfOf(player).IsRefilled = false;
        });
    }

    private static int WeekOf(Player player) => (player.Today() + DaysSinceMonday) / 7;

    private static Shelf ShelfOf(Player player)
    {
        var shelf = player.Get<Shelf>();
        if (shelf.Week != WeekOf(player))
        {
            shelf.IsRefilled |= shelf.Bought.Count > 0;
            shelf.Week = WeekOf(player);
            shelf.Bought.Clear();
        }

        return shelf;
    }

    private static void ReportAll(Player player)
    {
        player.Push(new SCUserShopInfo { diamondGiftbagList = [.. DescribeAll(player)] });
        Announce(player);
    }

    /// <summary>Added bags light the shop's badge. That is news only to those who have bought one.</summary>
    private static void Announce(Player player)
    {
        if (ShelfOf(player).IsRefilled) player.Push(new SCUserShopDiamondGiftbagUpdate { adds = [.. DescribeAll(player)] });
    }

    private static void Buy(Player player, CSBuyDiamondGiftbag request)
    {
        var bag = GameRows.Shipped.Get<ConfGiftBag>(request.sn) ?? throw new Refusal(GiftBagRefusal.Unknown);
        var bought = ShelfOf(player).Bought;
        bought[bag.sn] = bought.GetValueOrDefault(bag.sn) + 1;
        Refusal.Unless(bought[bag.sn] <= bag.limitNumber, GiftBagRefusal.SoldOut);
        player.Pay(ResourceIds.Gems, bag.number);

        var content = GiftBagContent.Of(GameRows.Shipped.Get<ConfDrops>(bag.dropId)!);
        var answer = new SCBuyDiamondGiftbag { sn = bag.sn, ret = 0 };
        answer.dropInfo.AddRange(player.Grant(content.Select(each => new Reward(each.Kind, each.Id, each.Count)), RewardSource.Shop));
        player.Push(answer);
        player.Push(new SCUserShopDiamondGiftbagUpdate { mods = { Describe(player, bag) } });
    }

    private static IEnumerable<DShopGiftBag> DescribeAll(Player player) =>
        GameRows.Shipped.Of<ConfGiftBag>().Select(bag => Describe(player, bag));

    private static DShopGiftBag Describe(Player player, ConfGiftBag bag) => new()
    {
        sn = bag.sn,
        buyNum = ShelfOf(player).Bought.GetValueOrDefault(bag.sn),
        leftTime = Calendar.StartOf(((WeekOf(player) + 1) * 7) - DaysSinceMonday) - player.Now + Rounding,
    };

    private sealed class Shelf
    {
        public int Week { get; set; }

        public Dictionary<int, int> Bought { get; set; } = [];

        /// <summary>The player has not looked at the new bags yet.</summary>
        public bool IsRefilled { get; set; }
    }
}
