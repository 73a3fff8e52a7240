namespace Tessaroon.Client.Tests;

public sealed class ShopModelTests : ShellTest
{
    public ShopModelTests() : base(new MadeUpPlayer()) => MadeUpShop.Stock();

    private static ShopModel Shop => ShopModel.Instance;

    [Theory]
    [InlineData("", "$0.99", 0)]
    [InlineData("<html>", "$0.99", 1)]
    [InlineData("{}", "$0.99", 1)]
    [InlineData("""[{"mSku":"tessaroon.gems_80","mPriceUI":"free","mAmout":"none","mPriceCurrencyCode":"EUR"}]""", "$0.99", 1)]
    [InlineData("""[7,{"mSku":"tessaroon.gems_80","mPriceUI":"1,09 €","mAmout":"1.09","mPriceCurrencyCode":"EUR"}]""", "1,09 €", 1)]
    public void Only_sound_entries_of_the_store_s_list_replace_a_price(string list, string price, int complaints)
    {
        SDKManager.Instance.Deliver("OnGetProductSuccess", list);
        Assert.Equal((price, "$1.99"), (Shop.PriceOf(1), Shop.PriceOf(2)));
        Assert.Equal(complaints, TakeErrors().Length);
    }

    [Fact]
    public void A_developer_asks_a_test_server_for_a_pack_and_no_store()
    {
        GlobalConstants.IsEditor = true;
        ShopNetManager.Instance.RequestRechargeOrder(2);
        var command = Assert.IsType<CSGmCmd>(Assert.Single(Sent));
        Assert.Equal((25, "2"), (command.operateType, Assert.Single(command.msgParams)));
    }

    [Fact]
    public void Nothing_more_is_bought_with_gems_before_the_server_has_answered()
    {
        var goods = ConfShop.array.First(row => row.typeId == (int)GoodsKind.BattleItem);
        var window = Open(Window_BuyBattleItemScript.WindowId, new Window_BuyBattleItemScript.Param(goods.sn, goods.value, goods.price));
        Buy();
        Buy();
        ShopGiftModel.Instance.CSBuyDiamondGiftbag(1);
        Assert.Single(Sent);
        Assert.NotNull(TipManager.Instance.Shown(TipsType.ErrorTips));

        new SCShopHandler().OnSCBuyShopItemResult(new() { result = false });
        Buy();
        Assert.Equal(2, Sent.Count);

        void Buy()
        {
            Host.StepSeconds(1);
            Hand.Tap(window.Find("GameButton_Buy")!);
        }
    }

    [Fact]
    public void The_server_s_packs_replace_the_table_s_by_priority_and_without_those_that_have_no_price()
    {
        Shop.SCRechargePackageList(new() { packageList = { Pack(11, 2, "2.5"), Pack(12, 1, "x"), Pack(13, 1, "1"), Pack(14, 2, "3") } });
        Assert.Equal([13, 11, 14], Shop.GetShopGemsItems().Select(pack => pack.sn));
        Assert.Equal("US$2.5", Shop.PriceOf(11));
        Assert.Single(TakeErrors());

        static DRechargePackage Pack(int sn, int priority, string price) =>
            new() { sn = sn, type = 1, priority = priority, priceId = "0", showPrice = price, coinNumber = 10 };
    }

    [Fact]
    public void Two_grants_are_shown_one_after_the_other_also_of_a_pack_that_is_not_listed()
    {
        WindowManager.Navigator.ShowWindowNow(WindowType.Window_Shop);
        Shop.SCRechargeSuccess(new() { productSn = 1, diamond = 80 });
        Shop.SCRechargeSuccess(new() { productSn = 99, diamond = 7 });
        foreach (var amount in (string[])["x80", "x7"])
        {
            Host.StepSeconds(2.5f);
            Assert.Equal(amount, Await(WindowType.Window_GetDiamond).Find<Text>("Image_Bg/Text_Nums")!.Value);
            WindowManager.HideWindow(WindowType.Window_GetDiamond);
        }

        Host.StepSeconds(3);
        Assert.False(WindowManager.IsActive(WindowType.Window_GetDiamond));
    }

    [Fact]
    public void The_way_back_from_the_shop_is_forgotten_when_another_window_closes_it()
    {
        WindowMemoryManager.ShowWindow(WindowType.Window_BattlePass, null, WindowType.Window_Shop, null);
        Await(WindowType.Window_Shop);
        Open(WindowType.Window_Email);
        WindowManager.HideWindow(WindowType.Window_Email);

        Open(WindowType.Window_Shop);
        WindowManager.HidePopWindow();
        Host.Settle();
        Assert.Empty(WindowManager.Navigator.ActiveWindows);
    }

    [Fact]
    public void Progress_of_an_unknown_quest_and_claims_of_an_unknown_level_count_for_nothing()
    {
        MadeUpShop.Season(7);
        var before = RedDotManager.Instance.GetPoint(RedDotType.BattlePass);
        var pass = BattlePassModel.Instance;
        pass.OnSCActivityBattlepassQuestUpdate(new() { questSn = 999, process = 1 });
        pass.OnSCActivityBattlepassUpdate(new() { battlepass = new() { rewardInfo = { new() { level = 99 } } } });
        Assert.Equal((3, 3), (before, RedDotManager.Instance.GetPoint(RedDotType.BattlePass)));
        Assert.Equal((10, 30), (pass.GetBattlepassQuestInfos((int)PassQuestType.Main).Count, pass.GetBattlepassLevelInfos().Count));
    }

    [Fact]
    public void A_bought_decoration_lights_the_badge_of_its_kind()
    {
        var offers = GiftModel.Instance;
        var background = new DAvatarGiftInfo { sn = 1, stall = 1, location = 3, goodsSn = 152 };
        var pin = new DAvatarGiftInfo { sn = 2, stall = 1, location = 1, goodsSn = 351 };
        offers.OnSCAvatarGiftUpdate(new() { gifts = { background, pin } });
        Assert.Equal((2, null), (offers.AvatarGiftInfo1!.sn, offers.AvatarGiftInfo2));
        offers.OnSCBuyAvatarGift(new() { sn = 1, ret = 1 });
        offers.OnSCBuyAvatarGift(new() { sn = 2 });
        Assert.Equal(
            (0, 1), (RedDotManager.Instance.GetPoint(RedDotType.HeadBackgrounds), RedDotManager.Instance.GetPoint(RedDotType.HeadPins)));
    }
}
