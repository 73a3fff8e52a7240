namespace Tessaroon.Client;

/// <summary>The windows of shop, store, VIP, season pass and films, for a made-up player.</summary>
public static class ShopScenes
{
    private const long Day = TimeSpan.MillisecondsPerDay;

    [Scene("shop/gems")]
    private static void ShowGems(SceneContext scene) => ShowShop(scene, OpenShopType.Gems);

    [Scene("shop/gems-as-vip")]
    private static void ShowGemsAsVip(SceneContext scene)
    {
        LogIn(scene, vipDays: 12.5);
        MadeUpShop.Season(7, isPaid: true);
        scene.ShowWindow(WindowType.Window_Shop);
    }

    [Scene("shop/offers")]
    private static void ShowOffers(SceneContext scene) => ShowShop(scene, OpenShopType.Featured);

    [Scene("shop/avatar-offers")]
    private static void ShowAvatarOffers(SceneContext scene)
    {
        ShowShop(scene, OpenShopType.Featured);
        MadeUpShop.AvatarOffers();
    }

    [Scene("shop/supplies")]
    private static void ShowSupplies(SceneContext scene) => ShowShop(scene, OpenShopType.Resources);

    [Scene("shop/battle")]
    private static void ShowBattleItems(SceneContext scene) => ShowShop(scene, OpenShopType.BattleItems);

    [Scene("shop/buy-supplies")]
    private static void ShowSuppliesQuestion(SceneContext scene) =>
        ShowShop(scene, OpenShopType.Resources).Find("scrollViewLoop_ResList")!.GetBelow<GeneralShopItemScript>()!.onHandleClickBuy();

    [Scene("shop/buy-battle-item")]
    private static void ShowBattleItemQuestion(SceneContext scene) =>
        ShowShop(scene, OpenShopType.BattleItems).Find("scrollViewLoop_BattleList")!.GetBelow<GeneralShopItemScript>()!.onHandleClickBuy();

    [Scene("shop/order")]
    private static void ShowOrder(SceneContext scene) => ShowOverShop(scene, WindowType.Window_PurchaseLoading);

    [Scene("shop/test-store")]
    private static void ShowTestStore(SceneContext scene)
    {
        ShowShop(scene, OpenShopType.Gems);
        ShopModel.Instance.SCRequestOrderId(new() { ret = 0, productSn = 3, orderId = "made up" });
    }

    [Scene("shop/not-paid")]
    private static void ShowNotPaid(SceneContext scene) => ShowOverShop(scene, WindowType.Window_RechargeError);

    [Scene("shop/gems-bought")]
    private static void ShowGemsBought(SceneContext scene)
    {
        ShowShop(scene, OpenShopType.Gems);
        ShopModel.Instance.SCRechargeSuccess(new() { productSn = 3, diamond = 450 });
    }

    [Scene("shop/sale-cells")]
    private static void ShowSaleCells(SceneContext scene)
    {
        LogIn(scene);
        ConfSell.Table.Fill(
        [
            new ConfSell
            {
                sn = 401, itemDesc = ["300", "3"], itemImage = ["Token/Gem", "Item/Drinks1"], itemDesc4 = ["0", "3"],
                itemDesc2 = ["ui_tips_title_Gems", "shop_301_name"], itemDesc3 = ["ui_tips_content_Gems", "shop_301_desc"],
            },
        ]);
        var panel = EngineUtil.CreateObject(
            ResourcePath.GetUITemplatePath("Window_Shop/SaleBonuses"), LayerManager.GetLayerContainer(LayerType.WindowLayer))!;
        foreach (var (index, cell) in panel.GetAllBelow<ShopFeatureGiftBonusItemScript>().Index()) cell.SetData(index, 401);
    }

    [Scene("shop/vip")]
    private static void ShowVip(SceneContext scene) => Show(scene, WindowType.Window_BuyVip);

    [Scene("shop/vip-over")]
    private static void ShowVipOver(SceneContext scene) => Show(scene, WindowType.Window_VipPast);

    [Scene("shop/vip-again")]
    private static void ShowVipAgain(SceneContext scene) => Show(scene, WindowType.Window_VipRenew);

    [Scene("shop/film-balloon")]
    private static void ShowBalloon(SceneContext scene)
    {
        LogIn(scene, vipDays: 2.4);
        scene.ShowWindow(ScreenType.HOME_SCREEN);
    }

    [Scene("shop/film-pause")]
    private static void ShowPause(SceneContext scene)
    {
        ShowBalloon(scene);
        PlayerModel.Instance.SetLastVideoAdTime(PlayerInfoModel.Instance.CurrentTimestampMiSecond);
    }

    [Scene("shop/plane")]
    private static void ShowPlane(SceneContext scene)
    {
        ShowBalloon(scene);
        CityScenes.LookAt(new(3.7f, -3.8f));
    }

    [Scene("shop/films")]
    private static void ShowFilms(SceneContext scene) => Show(scene, WindowType.Window_RewardVideoShow);

    [Scene("shop/films-over")]
    private static void ShowFilmsOver(SceneContext scene)
    {
        LogIn(scene);
        PlayerModel.Instance.SetRewardVideoNumDay(5);
        PlayerModel.Instance.SetVideoAdverBoxDay(5);
        scene.ShowWindow(WindowType.Window_RewardVideoShow);
    }

    [Scene("shop/test-film")]
    private static void ShowTestFilm(SceneContext scene)
    {
        scene.Boot();
        TestFilmPage.Show(_ => { });
    }

    [Scene("pass/quests")]
    private static void ShowQuests(SceneContext scene) => Show(scene, WindowType.Window_BattlePass);

    [Scene("pass/film-quests")]
    private static void ShowFilmQuests(SceneContext scene)
    {
        LogIn(scene);
        MadeUpShop.Season(7, isPaid: true);
        MadeUpShop.FilmQuests();
        scene.ShowWindow(WindowType.Window_BattlePass);
    }

    [Scene("pass/rewards")]
    private static void ShowRewards(SceneContext scene) => ShowRewardsAt(scene, level: 7, isPaid: false);

    [Scene("pass/rewards-paid")]
    private static void ShowPaidRewards(SceneContext scene) => ShowRewardsAt(scene, level: 19, isPaid: true);

    [Scene("pass/rewards-first")]
    private static void ShowFirstRewards(SceneContext scene) => ShowRewardsAt(scene, level: 0, isPaid: false);

    [Scene("pass/offer")]
    private static void ShowOffer(SceneContext scene) => Show(scene, WindowType.Window_BattlePassGift);

    [Scene("pass/new-season")]
    private static void ShowNewSeason(SceneContext scene)
    {
        LogIn(scene);
        scene.ShowWindow(
            WindowType.Window_BattlePassOpen,
            new Window_BattlePassOpenScript.Param(
                GameText.Of("battlepass_season_name"), GameText.Of("ui_battlepass_open_desc")));
    }

    [Scene("pass/stored-points")]
    private static void ShowStoredPoints(SceneContext scene)
    {
        LogIn(scene);
        BattlePassModel.Instance.BattlePassData!.StoreExp = 40;
        scene.ShowWindow(WindowType.Window_BattlePass);
    }

    private static void LogIn(SceneContext scene, double vipDays = 0)
    {
        scene.Boot();
        new MadeUpPlayer { Food = 8400, Iron = 6200 }.LogIn(human =>
        {
            human.raidEnergy = 5;
            human.vipExpireTime = vipDays > 0 ? MadeUpPlayer.Now + (long)(vipDays * Day) : 0;
        });
        MadeUpCity.Grown();
        MadeUpShop.Stock();
        MadeUpShop.Season(7);
    }

    private static SceneObject Show(SceneContext scene, int window, object? data = null)
    {
        LogIn(scene);
        return scene.ShowWindow(window, data).ViewRoot!;
    }

    private static SceneObject ShowShop(SceneContext scene, OpenShopType page) =>
        Show(scene, WindowType.Window_Shop, new Window_ShopScript.Param(page));

    private static void ShowOverShop(SceneContext scene, int window)
    {
        ShowShop(scene, OpenShopType.Gems);
        scene.ShowWindow(window);
    }

    private static void ShowRewardsAt(SceneContext scene, int level, bool isPaid)
    {
        LogIn(scene);
        MadeUpShop.Season(level, isPaid);
        scene.ShowWindow(
            WindowType.Window_BattlePass, new Window_BattlePassScript.Param(Window_BattlePassScript.MenuType.MT_Rewards, true));
    }
}
