using System.Net;
using System.Text.Json;

namespace Tessaroon.Game.Tests;

public sealed class ShopTests : GameTest
{
    private const int HallPlot = 1001;

    private static PlayerModel Me => PlayerModel.Instance;

    [Fact]
    public void Gems_are_ordered_paid_granted_and_fly_to_the_counter()
    {
        Player.Tap("Top/Gems/Plus/Button");
        Player.TapText("$1.99", times: 2);
        Player.TapText("Pay $1.99", times: 2);
        Player.Window(WindowType.Window_GetDiamond);
        Assert.Equal("100", Player.Text("Window_Shop/GameButton_Gem"));

        Player.Tap("GameButton_Claim");
        Player.Until(() => !Player.IsOpen(WindowType.Window_GetDiamond));
        Assert.Equal("270", Player.Text("Window_Shop/GameButton_Gem"));
        Assert.Single(Player.Sent.OfType<CSRequestOrderId>());
    }

    [Fact]
    public void The_shop_can_be_left_for_the_page_behind_it_while_bought_gems_still_fly()
    {
        Player.Tap("Dock/Bag");
        Player.Open(WindowType.Window_Shop, new Window_ShopScript.Param(OpenShopType.Gems));
        var cross = Player.PointOf("Window_Shop/Rect_Top/gameButton_Close");
        Player.TapText("$1.99");
        Player.TapText("Pay $1.99");
        Player.Window(WindowType.Window_GetDiamond);
        Player.Tap("GameButton_Claim");
        Player.Wait(0.5f);

        Player.Tap(cross);
        Player.Window(WindowType.WINDOW_BAG);
    }

    [Theory]
    [InlineData("Cancel")]
    [InlineData("Pay $1.99")]
    [InlineData(null)]
    public void A_payment_that_does_not_go_through_says_so_and_brings_nothing(string? choice)
    {
        if (choice == "Pay $1.99") RefuseNextPayment();
        OrderGems();
        if (choice is null) Player.Escape();
        else Player.TapText(choice);
        Player.Window(WindowType.Window_RechargeError);
        Player.Tap("Window_RechargeError/GameButton_Close");
        Assert.False(Player.IsOpen(WindowType.Window_SdkPayLoading));
        Player.LogInAgain();
        Assert.Equal(100, Me.Gem);
    }

    [Fact]
    public void A_payment_without_an_answer_is_said_to_be_open_and_its_gems_come_by_themselves()
    {
        ShopModel.Instance.payCallbackUrl = $"http://{LocalServer.Host}:{Player.Web.Port}/store/paid";
        Player.Web.Spoil("/store/paid", _ => WebProxy.Answer.Dropped);
        OrderGems();
        Player.TapText("Pay $1.99");
        Player.AwaitText("No answer yet");
        Player.Escape();
        Assert.False(Player.IsOpen(WindowType.Window_RechargeError));
        Player.Until(() => Me.Gem == 270);
    }

    [Theory]
    [InlineData("SCRequestOrderId", Cut.Midway)]
    [InlineData("SCRechargeSuccess", Cut.Before)]
    [InlineData("SCRechargeSuccess", Cut.After)]
    public void A_purchase_survives_a_cut_line_and_is_granted_once(string frame, Cut where)
    {
        Player.GameLine.CutAt(frame, where);
        OrderGems();
        Player.TapText("Pay $1.99");
        Player.Until(() => Me.Gem == 270);
        Player.Window(WindowType.Window_GetDiamond);
        Assert.Empty(ShopModel.Instance.gemQueue);
        Player.RestartGame();
        Assert.Equal(270, Me.Gem);
    }

    [Theory]
    [InlineData(false, 100)]
    [InlineData(true, 270)]
    public void A_game_that_is_closed_in_the_store_has_the_gems_exactly_if_they_were_paid(bool pays, int gems)
    {
        OrderGems();
        Player.GameLine.IsDown = true;
        if (pays)
        {
            Player.TapText("Pay $1.99");
            Player.Until(() => !WindowManager.IsOpen(WindowType.Window_SdkPayLoading));
        }

        Player.GameLine.IsDown = false;
        Player.RestartGame();
        Assert.Equal(gems, Me.Gem);
    }

    [Fact]
    public void An_order_that_the_store_has_not_signed_is_not_granted()
    {
        OrderGems();
        var order = Player.Received.OfType<SCRequestOrderId>().Single();
        using var web = new HttpClient();
        foreach (var signature in (string?[])[null, StoreSignature.Of(StoreSignature.KeyOf("another account"), order.orderId!)])
        {
            var report = new { humanId = $"{Me.ID}", order.orderId, productSn = $"{order.productSn}", amount = 1.99m, signature };
            using var post = new HttpRequestMessage(HttpMethod.Post, ShopModel.Instance.payCallbackUrl);
            post.Content = new StringContent(JsonSerializer.Serialize(report));
            Assert.Equal(HttpStatusCode.Conflict, web.Send(post).StatusCode);
        }

        Player.TapText("Pay $1.99");
        Player.Until(() => Me.Gem == 270);
    }

    [Theory]
    [InlineData(0.1f)]
    [InlineData(0.8f)]
    public void A_run_of_taps_on_the_price_buys_once_also_when_frames_are_long(float frame)
    {
        Player.Open(WindowType.Window_Shop, new Window_ShopScript.Param(OpenShopType.Resources));
        Player.Tap("GameButton_Buy", beside: "Full pantry");
        var buy = Player.PointOf("Window_BuyResItem/GameButton_Buy");
        for (var tap = 0; tap < 6; tap++)
        {
            Player.Tap(buy);
            Player.Frame(frame);
        }

        Assert.Single(Player.Sent.OfType<CSBuyShopItem>());
    }

    [Fact]
    public void The_late_half_of_a_double_tap_on_buy_does_not_ask_about_the_goods_behind_it()
    {
        Player.Open(WindowType.Window_Shop, new Window_ShopScript.Param(OpenShopType.Resources));
        Player.Tap("GameButton_Buy", beside: "Full pantry");
        var buy = Player.PointOf("Window_BuyResItem/GameButton_Buy");
        Player.Tap(buy);
        Assert.Equal(Me.Max_Food, Me.Food);
        Player.Tap(buy);
        Assert.False(Player.IsOpen(WindowType.Window_BuyResItem));
    }

    [Fact]
    public void Decorations_on_offer_stand_before_the_gift_bags_and_are_asked_for_until_their_time_is_up()
    {
        Player.Tap("Dock/Shop");
        MadeUpShop.AvatarOffers();
        Player.Tap("Stall1/GameButton_Buy");
        Player.Tap("GameButton_Confirm");
        Assert.Equal(1, Player.Sent.OfType<CSBuyAvatarGift>().Single().sn);
        Assert.True(Player.Sees("Early basket"));

        Player.Skip(TimeSpan.FromHours(6));
        Player.Until(() => !Player.Shows("Stall2/GameButton_Buy"));
    }

    [Fact]
    public void Supplies_battle_items_and_a_gift_bag_cost_what_they_show()
    {
        Player.Command("give me gems 100");
        Player.Tap("Dock/Shop");
        Player.Tap("GameButton_Help", beside: "Early basket");
        Assert.Contains("Coffee x3", Player.Text("Window_TwiceTokenConfirm1/Text_Info"));
        Player.Tap("GameButton_Confirm");
        Player.Tap("GameButton_Ok");
        Assert.True(Player.Sees("Sold out"));
        Assert.Equal((140, 3), (Me.Gem, ItemModel.Instance.GetItemNumber(ItemIds.Coffee)));

        Player.TapText("Supplies");
        var price = int.Parse(Player.Text("GameButton_Buy", beside: "Full pantry"));
        Player.Tap("GameButton_Buy", beside: "Full pantry");
        Player.Tap("Window_BuyResItem/GameButton_Buy", times: 2);
        Assert.Equal((140 - price, Me.Max_Food), (Me.Gem, Me.Food));

        Player.TapText("Battle");
        Player.Tap("GameButton_Buy", beside: "Big Sip");
        Player.Tap("GameButton_AddNum");
        Player.Tap("Window_BuyBattleItem/GameButton_Buy", times: 2);
        Player.Window(WindowType.Window_GetAward);
        Assert.Equal((120 - price, 2), (Me.Gem, ItemModel.Instance.GetItemNumber(ItemIds.BigSip)));
    }

    [Fact]
    public void Refilled_gift_bags_are_a_badge_until_the_shop_has_been_open()
    {
        Player.Command("give me gems 2000");
        Player.Do(() => ShopGiftModel.Instance.CSBuyDiamondGiftbag(ShopGiftModel.Instance.GetDiamondGiftBagInfos()[0].Id));
        Player.LogInAgain(after: TimeSpan.FromDays(7));
        Player.LogInAgain();
        Assert.NotEqual(0, RedDotManager.Instance.GetPoint(RedDotType.ShopGiftBagButton));

        Player.Tap("Dock/Shop");
        Player.Escape();
        Player.LogInAgain();
        Assert.Equal(0, RedDotManager.Instance.GetPoint(RedDotType.ShopGiftBagButton));
    }

    [Fact]
    public void Places_and_teams_show_their_step_and_get_dearer()
    {
        var places = Me.MaxHeroBagNum;
        var teams = EditTeamNewModel.Instance.normalTeamList.Count;
        Player.Open(WindowType.Window_Shop, new Window_ShopScript.Param(OpenShopType.Resources));
        Player.Tap("GameButton_Buy", beside: "One more team");
        Player.Tap("Window_BuyResItem/GameButton_Buy");
        Assert.Contains($"Teams: {teams} → {teams + 1}", Player.Tips);
        Assert.Equal("100", Player.Text("GameButton_Buy", beside: "One more team"));

        Player.Tap("GameButton_Buy", beside: "More heroes");
        Player.Tap("Window_BuyResItem/GameButton_Buy");
        var shown = Player.Texts(Player.Window(WindowType.Window_ExtenHeroBag));
        Assert.Contains($"{places + 5}", shown);
        Assert.Equal((30, places + 5), (Me.Gem, Me.MaxHeroBagNum));
    }

    [Fact]
    public void Missing_gems_lead_to_the_gems_and_the_shop_leads_back()
    {
        Player.Command("give me gems -100");
        Player.Tap("Dock/Bag");
        Player.Open(WindowType.Window_Shop, new Window_ShopScript.Param(OpenShopType.Resources));
        Player.Tap("GameButton_Buy", beside: "More heroes");
        Player.Tap("Window_BuyResItem/GameButton_Buy");
        Player.Tap("GameButton_OK");
        Assert.True(Player.Sees("80 gems"));
        Assert.Empty(Player.Sent.OfType<CSBuyShopItem>());

        Player.Escape();
        Player.Window(WindowType.WINDOW_BAG);
    }

    [Fact]
    public void The_shop_leads_back_to_the_upgrade_that_lacks_gems()
    {
        Player.ChooseInRing(HallPlot, "Btn_Upgrade");
        Player.Open(WindowType.Window_Shop, new Window_ShopScript.Param(OpenShopType.Gems));
        Player.Escape();
        Player.Window(WindowType.Window_BuildingUpGrade);
    }

    [Fact]
    public void A_vip_is_confirmed_takes_the_plane_s_gifts_and_is_reminded_once_of_the_end()
    {
        Player.Tap("Top/Gems/Plus/Button");
        Player.Tap("Window_Shop/Banner");
        Player.Tap("Window_BuyVip/GameButton_Get", beside: "30 days");
        Player.TapText("Pay $4.99");
        Player.AwaitText("You are a VIP!");
        Player.Tap("GameButton_OK");
        Player.Escape();
        Assert.True(BuildQueueModel.Instance.HasSecondQueue());

        Player.Wait(0.5f);
        Player.Drag(new Vector2(1000, 940), by: new(-950, 300));
        Player.Wait(1);
        Player.Tap("BuildingBalloon/Bg");
        Assert.Equal((150, 5), (Me.Gem, ItemModel.Instance.GetItemNumber(ItemIds.ExpressTicket)));
        Player.Until(() => Stage.Find("Pos2003")!.Search("Fly")!.Active, seconds: 2);

        Player.LogInAgain(after: TimeSpan.FromDays(31));
        Player.Window(WindowType.Window_VipPast);
        Player.Tap("Window_VipPast/GameButton_Ok");
        Player.Window(WindowType.Window_BuyVip);
        Player.LogInAgain();
        Player.Wait(1);
        Assert.False(Player.IsOpen(WindowType.Window_VipPast));
        Player.LogInAgain(after: TimeSpan.FromDays(3));
        Player.Window(WindowType.Window_VipRenew);
    }

    private void RefuseNextPayment()
    {
        DebugTools.Install();
        Player.Strike(Key.F4);
        Player.Type("refuse payment");
        Player.Strike(Key.Enter);
    }

    private void OrderGems()
    {
        Player.Tap("Top/Gems/Plus/Button");
        Player.TapText("$1.99");
        Player.AwaitText("Test store");
    }
}
