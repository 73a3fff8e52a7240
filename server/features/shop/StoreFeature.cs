using System.Globalization;

namespace Tessaroon.Server;

/// <summary>Packs for money. The game connection only makes orders; goods come when the store reports one as paid.</summary>
internal sealed class StoreFeature : IFeature
{
    public void Register(Registry on)
    {
        // An empty list tells the client to take the packs from its own table.
        on.Login(
            LoginStage.Rest, player => player.Push(new SCRechargePackageList { payCallbackUrl = Till.AddressOf(player.Change.World) }));
        on.Human((player, human) => human.totalPay = TotalPay(player));
        on.Request<CSRequestOrderId>(MakeOrder, refused: (request, code) => new SCRequestOrderId
        {
            ret = code == (int)AnswerCode.Explained ? (int)OrderRefusal.Closed : code,
            productSn = request.productSn,
        });
        on.Deed<CameOnline>((player, _) => TellOfGoods(player));
    }

    /// <summary>Grants the order of a report. One that is paid already is accepted again, and brings nothing again.</summary>
    /// <exception cref="Refusal">There is no such order, the store has not signed it, or its pack can no longer be had.</exception>
    public static void Settle(Change change, StoreReport report)
    {
        var player = long.TryParse(report.HumanId, CultureInfo.InvariantCulture, out var id) ? change.Find(id) : null;
        Refusal.Unless(player is not null);
        var book = player.Get<OrderBook>();
        var order = book.Orders.Find(each => Secret.Equal(each.Id, report.OrderId));
        Refusal.Unless(order is not null && report.ProductSn == $"{order.Pack}");
        Refusal.Unless(IsFromStore(player, order, report));
        var pack = PackOf(order.Pack);
        Refusal.Unless(report.Amount == decimal.Parse(pack.showPrice, CultureInfo.InvariantCulture));
        if (order.IsPaid) return;

        CheckOnSale(player, pack);
        order.IsPaid = true;
        book.TotalPaid += report.Amount;
        player.Update.totalPay = TotalPay(player);
        Grant(player, pack);
        if (player.IsOnline) TellOfGoods(player);
    }

    /// <summary>A developer's purchase, for which no store is asked.</summary>
    public static void GiveUnpaid(Player player, int packSn)
    {
        var pack = PackOf(packSn);
        CheckOnSale(player, pack);
        player.Get<OrderBook>().Add(new Order { Id = Secret.New(), Pack = pack.sn, IsPaid = true });
        Grant(player, pack);
        TellOfGoods(player);
    }

    /// <summary>A developer account has no store to sign for it. It is only a name, and open to all on this machine anyway.</summary>
    private static bool IsFromStore(Player player, Order order, StoreReport report) =>
        player.Change.World.Accounts.StoreKey(player.Id) is not { } key || Secret.Equal(report.Signature, StoreSignature.Of(key, order.Id));

    private static int TotalPay(Player player) => int.CreateSaturating(Math.Round(player.Get<OrderBook>().TotalPaid));

    private static ConfRechargePackage PackOf(int sn) =>
        GameRows.Shipped.Get<ConfRechargePackage>(sn) ?? throw new Refusal(OrderRefusal.NotOnSale);

    private static void MakeOrder(Player player, CSRequestOrderId request)
    {
        player.RefuseIfBanned(BanType.CHARGE);
        var pack = PackOf(request.productSn);
        CheckOnSale(player, pack);
        var order = new Order { Id = Secret.New(), Pack = pack.sn };
        player.Get<OrderBook>().Add(order);
        player.Push(new SCRequestOrderId { ret = 0, orderId = order.Id, productSn = pack.sn });
    }

    private static void CheckOnSale(Player player, ConfRechargePackage pack)
    {
        switch ((PackKind)pack.type)
        {
            case PackKind.Vip:
                Refusal.Unless(VipFeature.CanAdd(player, pack.sn), OrderRefusal.LimitReached);
                break;
            case PackKind.SeasonPass:
                var season = player.Get<Season>();
                Refusal.Unless(season.IsRunningAt(player.Now), OrderRefusal.NotOnSale);
                Refusal.Unless(!season.IsPaid, OrderRefusal.LimitReached);
                break;
            default:
                Refusal.Unless(pack.coinNumber > 0, OrderRefusal.NotOnSale);
                break;
        }
    }

    private static void Grant(Player player, ConfRechargePackage pack)
    {
        switch ((PackKind)pack.type)
        {
            case PackKind.Vip:
                VipFeature.Add(player, pack.sn);
                break;
            case PackKind.SeasonPass:
                PassFeature.OpenPaidTrack(player);
                break;
            default:
                player.Grant([Reward.Resource(ResourceIds.Gems, pack.coinNumber)], RewardSource.Shop);
                break;
        }
    }

    private static void TellOfGoods(Player player)
    {
        foreach (var order in player.Get<OrderBook>().Orders.Where(each => each is { IsPaid: true, IsTold: false }))
        {
            order.IsTold = true;
            var pack = PackOf(order.Pack);
            player.Push(pack.coinNumber > 0
                ? new SCRechargeSuccess { productSn = pack.sn, transId = order.Id, diamond = pack.coinNumber }
                : new SCRechargeSuccessVipAndGift { productSn = pack.sn, transId = order.Id });
        }
    }
}
