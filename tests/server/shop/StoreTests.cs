using System.Net;

namespace Tessaroon.Server.Tests;

public sealed class StoreTests : ShopTest
{
    [Fact]
    public void An_order_is_granted_once_and_shown_at_the_next_login_if_nobody_was_there()
    {
        var order = Order(1);
        Server.Restart();
        Assert.Equal(HttpStatusCode.OK, Pay(order, 0.99m));
        Assert.Equal(HttpStatusCode.OK, Pay(order, 0.99m));

        Assert.Equal(180, LogInAgain().Human.diamond);
        Assert.Equal(80, Assert.Single(Ada.InitialData.Concat(Ada.Drain()).OfType<SCRechargeSuccess>()).diamond);
        Assert.Equal(HttpStatusCode.OK, Pay(order, 0.99m));
        Assert.Equal(180, LogInAgain().Human.diamond);
        Assert.Empty(Ada.InitialData.Concat(Ada.Drain()).OfType<SCRechargeSuccess>());
    }

    [Fact]
    public void However_many_orders_are_made_and_left_a_paid_one_is_remembered()
    {
        var paid = Order(1);
        Pay(paid, 0.99m);
        var left = Order(1);
        for (var count = 0; count < 50; count++) Order(1);

        Assert.Equal([HttpStatusCode.OK, HttpStatusCode.Conflict], [Pay(paid, 0.99m), Pay(left, 0.99m)]);
        Assert.Equal(180, LogInAgain().Human.diamond);
    }

    [Fact]
    public void A_report_that_does_not_fit_the_player_s_order_brings_nothing()
    {
        var order = Order(1);
        var bob = Server.LogIn("bob");
        Assert.Equal(HttpStatusCode.Conflict, Pay(order, 0.01m));
        Assert.Equal(HttpStatusCode.Conflict, Pay(order, 0.99m, bob.Human.id));
        Assert.Equal(HttpStatusCode.Conflict, Pay(order, 0.99m, player: 999));
        Assert.Equal(HttpStatusCode.Conflict, Pay(new() { orderId = order.orderId, productSn = 7 }, 99.99m));
        Assert.Equal(HttpStatusCode.Conflict, Pay(new() { orderId = "guessed", productSn = 1 }, 0.99m));
        Assert.Equal(HttpStatusCode.Conflict, Report(new { }));
        Assert.Equal(HttpStatusCode.BadRequest, Report("paid"));
        Assert.NotEqual(0, Order(999).ret);
        Assert.Equal(100, LogInAgain().Human.diamond);
        Assert.Equal(100, Server.LogIn("bob").Human.diamond);
    }

    [Theory]
    [InlineData(801, 0)]
    [InlineData(801, -1)]
    [InlineData(801, 26)]
    [InlineData(805, int.MaxValue)]
    [InlineData(101, 2)]
    [InlineData(401, 1)]
    [InlineData(999, 1)]
    public void Goods_that_cannot_be_had_change_nothing(int sn, int count)
    {
        Assert.False(Ask<SCBuyShopItemResult>(new CSBuyShopItem { sn = sn, count = count }).result);
        Assert.Equal((100, 600), (LogInAgain().Human.diamond, Ada.Human.food));
        Assert.Empty(Ada.InitialData.OfType<SCItemInit>().Single().items);
    }

    [Fact]
    public void Hero_places_get_dearer_and_run_out()
    {
        Server.Command("give ada gems 1100");
        for (var step = 1; step <= 11; step++)
        {
            Assert.Equal(step <= 10, Ask<SCBuyShopItemResult>(new CSBuyShopItem { sn = 501, count = 1 }).result);
        }

        Assert.Equal((100, 10), (LogInAgain().Human.diamond, Ada.Human.buyHeroBagAmount));
    }

    [Fact]
    public void A_gift_bag_is_sold_once_a_week()
    {
        Server.Command("give ada gems 100");
        var buy = new CSBuyDiamondGiftbag { sn = 1 };
        Assert.Equal([5, 3], Ask<SCBuyDiamondGiftbag>(buy).dropInfo.Select(bonus => bonus.amount));
        Assert.Equal(2, Ask<SCBuyDiamondGiftbag>(buy).ret);
        Assert.Equal(3, Ask<SCBuyDiamondGiftbag>(new CSBuyDiamondGiftbag { sn = 9 }).ret);

        var left = TimeSpan.FromMilliseconds(Ask<SCUserShopInfo>(new CSUserShopInfo()).diamondGiftbagList[0].leftTime);
        Server.Wait(left - TimeSpan.FromMinutes(1));
        Assert.Equal(2, Ask<SCBuyDiamondGiftbag>(buy).ret);
        Server.Wait(TimeSpan.FromMinutes(1));
        Assert.Equal(3, Ada.Drain().OfType<SCUserShopDiamondGiftbagUpdate>().Single().adds.Count);
        Assert.Equal(0, Ask<SCBuyDiamondGiftbag>(buy).ret);
        Assert.Equal(80, LogInAgain().Human.diamond);
    }

    [Fact]
    public void Thirty_days_as_a_vip_bring_thirty_gifts_and_a_builder_for_as_long()
    {
        Pay(Order(ShopIds.VipMonth), 4.99m);
        Assert.Equal(2, Ada.Drain().OfType<SCBuildingQueue>().Single().workers.Count);

        var gifts = 0;
        for (var visit = 0; visit < 64; visit++)
        {
            gifts += Ask<SCObtainVipDailyReward>(new CSObtainVipDailyReward()).result ? 1 : 0;
            Server.Wait(TimeSpan.FromHours(12));
        }

        Assert.Equal((30, 1600), (gifts, LogInAgain().Human.diamond));
        Assert.Single(Ada.InitialData.OfType<SCBuildingQueue>().Single().workers);
    }

    [Fact]
    public void Vip_days_end_at_a_year_also_for_an_order_that_was_made_before()
    {
        var early = Order(ShopIds.VipQuarter);
        Server.Command("vip ada 300d");
        Assert.Equal(2, Order(ShopIds.VipQuarter).ret);
        Assert.Equal(HttpStatusCode.Conflict, Pay(early, 11.99m));
        Assert.Equal(HttpStatusCode.OK, Pay(Order(ShopIds.VipMonth), 4.99m));
        Assert.Equal(330, Math.Round((LogInAgain().Human.vipExpireTime - Server.Now) / (double)TimeSpan.MillisecondsPerDay));
    }
}
