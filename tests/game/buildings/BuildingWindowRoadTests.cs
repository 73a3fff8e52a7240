using static Tessaroon.Client.eBuildingType;

namespace Tessaroon.Game.Tests;

/// <summary>From a tap in a building window to the new state of the city. Whatever pays is tapped twice.</summary>
public sealed class BuildingWindowRoadTests : GameTest
{
    private const int Plot = 1005, FarmPlot = 1004;
    private const string UpgradeButton = "GameButton_UpGrade";

    private static HomeModel Home => HomeModel.Instance;
    private static PlayerModel Me => PlayerModel.Instance;
    private static HomeBuildingData Building => Home.GetBuildingByGId(Plot)!;

    [Fact]
    public void A_tap_in_the_list_builds_once_and_closes_it()
    {
        var food = Me.Food;
        Build("Iron Mine", times: 2);
        Assert.Equal((Mine, eBuildingState.Construct, food - 16), (Building.buildingType, Building.State, Me.Food));
        Assert.Single(Player.Sent.OfType<CSBuyBuilding>());
        Assert.False(WindowManager.IsOpen(WindowType.Window_ConstrustList));

        Pass(seconds: 5);
        Assert.Equal((1, false), (Building.level, Building.IsBusy));
    }

    [Fact]
    public void An_upgrade_is_paid_once_and_can_be_hurried_from_its_page()
    {
        Put(hall: 4, row: 603);
        var iron = Me.Mineral;
        var gems = Me.Gem;
        TapOnPage(UpgradeButton, times: 2);
        Assert.Equal((eBuildingState.Upgrade, iron - 320), (Building.State, Me.Mineral));
        Assert.False(WindowManager.IsOpen(WindowType.Window_BuildingUpGrade));

        TapOnPage("Work/Hurry");
        Player.Escape();
        Player.Tap("Work/Hurry");
        Player.Tap("GameButton_Confirm", times: 2);
        Assert.Equal((4, false, gems - 2), (Building.level, Building.IsBusy, Me.Gem));
    }

    [Theory]
    [InlineData(0.16f)]
    [InlineData(0.45f)]
    public void The_run_of_clicks_that_opens_the_question_does_not_pay(float pause)
    {
        Put(hall: 4, row: 603);
        TapOnPage(UpgradeButton);
        var gems = Me.Gem;
        TapOnPage("Work/Hurry");
        var pay = Player.PointOf("GameButton_Confirm");
        Player.Tap("Rect_Top/GameButton_Close");

        // The worst case, wherever the two buttons lie: the question opens with Pay under the pointer.
        BuildingWindowScenes.ShowPage(Building, upgrade: true);
        var hurry = Player.Find("Work/Hurry").Get<Button>()!;
        Input.QueueMove(Input.MouseId, pay);
        Player.Frame();
        Player.Do(hurry.Click);
        for (var click = 0; click < 5; click++)
        {
            Player.Frame(pause);
            Player.Tap(pay);
        }

        Assert.Equal(gems, Me.Gem);
        Player.Tap("GameButton_Confirm");
        Assert.Equal(gems - 2, Me.Gem);
    }

    [Fact]
    public void Finish_now_asks_and_then_takes_the_price_and_the_gems_shown()
    {
        Put(hall: 4, row: 603);
        var iron = Me.Mineral;
        var gems = Me.Gem;
        TapOnPage("GameButton_Finish");
        Player.Tap("Rect_Top/GameButton_Close");
        Player.Tap("GameButton_Finish");
        Player.Tap("GameButton_Confirm", times: 2);
        Assert.Equal((4, false, iron - 320, gems - 2), (Building.level, Building.IsBusy, Me.Mineral, Me.Gem));
    }

    [Fact]
    public void Below_the_needed_hall_nothing_is_sent()
    {
        Put(hall: 3, row: 603);
        TapOnPage(UpgradeButton);
        Assert.Contains("City Hall level 4", Player.Text("Window_TwiceNotarize"));
        Assert.Empty(Player.Sent.OfType<CSUpgradeBuilding>());
    }

    [Fact]
    public void A_busy_builder_is_hurried_and_goes_on_to_the_work_that_waited()
    {
        Player.Command("put me 1001 104", $"put me {FarmPlot} 603");
        Player.Do(() => Home.CSUpgradeBuilding(Home.GetBuildingByGId(FarmPlot)!.buildingId));
        var gems = Me.Gem;
        Build("Iron Mine");
        Player.Tap("GameButton_Skip", times: 2);
        Assert.Equal((4, eBuildingState.Construct, gems - 2), (Home.GetBuildingByGId(FarmPlot)!.level, Building.State, Me.Gem));
        Assert.Single(Player.Sent.OfType<CSBuyBuilding>());
    }

    [Fact]
    public void Who_lets_the_busy_builder_finish_comes_back_to_the_page()
    {
        Put(hall: 4, row: 603);
        Player.Command($"put me {FarmPlot} 603");
        Player.Do(() => Home.CSUpgradeBuilding(Home.GetBuildingByGId(FarmPlot)!.buildingId));
        TapOnPage("Needs/Rect_Builder/Way");
        Player.Window(WindowType.Window_BuildQueueNotEnough);
        Player.Escape();
        Player.Window(WindowType.Window_BuildingUpGrade);
        Player.Escape();
        Assert.Equal(WindowNavigator.None, WindowManager.CurrentWindow);
    }

    [Fact]
    public void Who_buys_gems_for_the_busy_builder_comes_back_to_the_page_or_the_list()
    {
        Put(hall: 4, row: 603);
        Player.Command($"put me {FarmPlot} 603", "give me gems -100");
        Player.Do(() => Home.CSUpgradeBuilding(Home.GetBuildingByGId(FarmPlot)!.buildingId));
        TapOnPage("Needs/Rect_Builder/Way");
        GoShoppingAndReturn();
        Player.Window(WindowType.Window_BuildingUpGrade);
        Player.Escape();

        Player.Command("put me 1007 204", "give me iron 400");
        Player.Open(WindowType.Window_BuildingConvert, new Window_BuildingConvertScript.Param(Home.GetBuildingByGId(1007)));
        Player.Tap("Rect_BuildTok", index: 0);
        GoShoppingAndReturn();
        Player.Window(WindowType.Window_BuildingConvert);

        void GoShoppingAndReturn()
        {
            Player.Tap("GameButton_Skip");
            Player.Tap("Window_TwiceNotarize/GameButton_OK");
            Player.Window(WindowType.Window_Shop);
            Player.Escape();
        }
    }

    [Fact]
    public void Who_declines_to_pay_for_a_shortfall_after_a_look_at_the_shop_is_back_on_the_page()
    {
        Put(hall: 8, row: 604);
        Player.Command($"put me {FarmPlot} 603");
        Player.Do(() => Home.CSUpgradeBuilding(Home.GetBuildingByGId(FarmPlot)!.buildingId));
        TapOnPage("Needs/Rect_Cost/Way");
        Player.Tap("GameButton_Skip");
        Player.Tap("Rect_Tok/GameButton_Add");
        Player.Window(WindowType.Window_Shop);
        Player.Escape();
        Player.Tap("GameButton_NotNow");
        Player.Window(WindowType.Window_BuildingUpGrade);
    }

    [Fact]
    public void What_the_shop_has_made_up_is_not_asked_about_again()
    {
        Put(hall: 8, row: 604);
        TapOnPage("Needs/Rect_Cost/Way");
        Player.Tap("Rect_Tok/GameButton_Add");
        Player.Command("give me iron 1000");
        Player.Escape();
        Player.Window(WindowType.Window_BuildingUpGrade);
        Assert.False(Player.IsOpen(WindowType.Window_TwiceTokenConfirmForConstrust));
    }

    [Theory]
    [InlineData(1106, UpgradeButton, TokenNames.Ore)]
    [InlineData(604, "Needs/Rect_Cost/Way", TokenNames.Mineral)]
    public void A_shortfall_is_paid_with_the_gems_shown_after_a_question(int row, string button, string resource)
    {
        Put(hall: 8, row);
        var gems = Me.Gem;
        TapOnPage(button);
        Player.Window(WindowType.Window_TwiceTokenConfirmForConstrust);
        var price = int.Parse(Player.Text("GameButton_GetWith/Face/Price"));
        Assert.Empty(Player.Sent.OfType<CSExchangeFunc>());

        Player.Tap("GameButton_GetWith", times: 2);
        Assert.Equal((eBuildingState.Upgrade, gems - price, 0), (Building.State, Me.Gem, Me.GetTokForString(resource)));
        Assert.Single(Player.Sent.OfType<CSExchangeFunc>());
    }

    [Fact]
    public void Gems_are_not_offered_for_more_than_the_store_holds()
    {
        Player.Command("give me gems 5000");
        Put(hall: 12, row: 611);
        TapOnPage("Needs/Rect_Cost/Way");
        Player.Window(WindowType.Window_TwiceResourceLimitEnough);
        Assert.Equal(5100, Me.Gem);
    }

    [Fact]
    public void No_gems_free_the_builder_for_a_conversion_whose_price_no_store_holds()
    {
        Put(hall: 9, row: 709);
        Player.Command($"put me {FarmPlot} 603");
        Player.Do(() => Home.CSUpgradeBuilding(Home.GetBuildingByGId(FarmPlot)!.buildingId));
        Player.Open(WindowType.Window_BuildingConvert, new Window_BuildingConvertScript.Param(Building));
        Player.TapDisabled("Rect_BuildTok", index: 0);
        Player.Window(WindowType.Window_TwiceResourceLimitEnough);
    }

    [Fact]
    public void No_gems_free_the_builder_if_too_few_would_be_left_for_what_is_missing()
    {
        Put(hall: 8, row: 604);
        Player.Command($"put me {FarmPlot} 603");
        var farm = Home.GetBuildingByGId(FarmPlot)!;
        Player.Do(() => Home.CSUpgradeBuilding(farm.buildingId));
        var shortfall = HomeModel.ShortfallPrice(ConfGameResource.Get(ResourceIds.Iron), Building.config!.upgradeCost);
        Player.Command($"give me gems {farm.JumpCDGem + shortfall - 1 - Me.Gem}");
        TapOnPage("Needs/Rect_Cost/Way");
        Assert.Equal([Player.Words("builder_busy_title")], Player.Tips);
    }

    [Fact]
    public void While_one_Forge_becomes_the_only_Hunter_Lodge_the_other_does_not_offer_it()
    {
        Put(hall: 8, row: 505);
        Player.Command("put me 1007 408", $"put me {FarmPlot} 505", "give me iron 2000");
        Assert.Contains(eBuildSelect.Convert1, RingOptions.Of(Home.GetBuildingByGId(FarmPlot)!));
        Convert();
        Assert.DoesNotContain(eBuildSelect.Convert1, RingOptions.Of(Home.GetBuildingByGId(FarmPlot)!));
    }

    [Fact]
    public void Without_a_free_plot_the_way_to_a_pantry_leads_to_the_fight_for_one()
    {
        Player.Command($"put me {PlotIds.CityHall} 104", "put me 1003 308", "put me 1006 408", "give me iron 5000");
        Player.Ask<SCUpgradeBuildingResult>(new CSUpgradeBuilding { buildingId = Home.StrongholdData!.buildingId });
        Player.Skip(TimeSpan.FromDays(1));
        TapWayToPantry(taken: [1007, 1011]);
        Assert.Equal([Player.Words("campaign_refusal_area_held")], Player.Tips);
        Player.Tap("HomeZombieSign_Area_3/npcImage");
        Player.Window(WindowType.Window_LevelInfo);
        Player.Escape();

        var camera = GlobalConstants.ScreenMoveCtl!.Point;
        Player.LookAt(PlotIds.CityHall);
        Player.Do(() => JumpManager.Instance.Jump(eJumpType.MapS1Chapter));
        TapWayToPantry(taken: []);
        Player.Until(() => Vector2.Distance(camera, GlobalConstants.ScreenMoveCtl!.Point) < 1);

        Player.Command("win me 9003");
        TapWayToPantry(taken: [1016, 1017]);
        Assert.Equal([Player.Words("mission_no_plot")], Player.Tips);
    }

    [Fact]
    public void A_house_becomes_an_inn_and_after_a_warning_the_same_house_again()
    {
        Put(hall: 8, row: 204);
        var iron = Me.Mineral;
        Convert(times: 2);
        Assert.False(WindowManager.IsOpen(WindowType.Window_BuildingConvert));
        Player.ChooseInRing(Plot, "Btn_BuildingSpeedUp");
        Assert.True(Player.Sees("Shall Henk finish the Inn at once?"));
        Player.Escape();
        Pass(seconds: 240);
        Assert.Equal((AdvancedHouse, 1, iron - 400), (Building.buildingType, Building.level, Me.Mineral));

        Player.Command("give me iron 800");
        Player.Do(() => Home.UpgradeAtOnce(Building.buildingId));
        Convert();
        Player.Tap("GameButton_Yes", times: 2);
        Pass(seconds: 600);
        Assert.Equal((House, 4), (Building.buildingType, Building.level));
        Assert.Equal(2, Player.Sent.OfType<CSConvertBuilding>().Count());
    }

    [Fact]
    public void An_older_city_is_asked_before_it_pays_for_less()
    {
        Put(hall: 12, row: 612);
        Player.Command("give me iron 20000");
        Convert(times: 2);
        Assert.True(Player.Sees("Bread per hour: 700 → 450. Convert all the same?"));
        Assert.Empty(Player.Sent.OfType<CSConvertBuilding>());
    }

    private void TapWayToPantry(int[] taken)
    {
        Player.Command([.. taken.Select(plot => $"put me {plot} 401")]);
        Player.Open(WindowType.Window_TwiceResourceLimitEnough, new Window_TwiceResourceLimitEnoughScript.Param(TokenNames.Food));
        Player.Tap("GameButton_Goto");
    }

    private void Put(int hall, int row) => Player.Command($"put me 1001 {100 + hall}", $"put me {Plot} {row}");

    private void Pass(int seconds) => Player.Skip(TimeSpan.FromSeconds(seconds));

    private void Build(string name, int times = 1)
    {
        Player.Open(WindowType.Window_ConstrustList, new Window_ConstrustListScript.Param(eBuildingGrid.Resource, Plot));
        Player.Tap("Rect_BuildTok", beside: name, times: times);
    }

    private void Convert(int times = 1)
    {
        Player.Open(WindowType.Window_BuildingConvert, new Window_BuildingConvertScript.Param(Building));
        Player.Tap("Rect_BuildTok", index: 0, times: times);
    }

    private void TapOnPage(string path, int times = 1)
    {
        BuildingWindowScenes.ShowPage(Building, upgrade: true);
        Player.Tap(path, times: times);
    }
}
