namespace Tessaroon.Game.Tests;

/// <summary>From a tap on the city, through the real connection, to what the server keeps.</summary>
public sealed class DailyRoundTests : OnlineTest
{
    private const int FarmPlot = 1004, PantryPlot = 1003, TowerPlot = 1002, HallPlot = 1001;

    private readonly Hand hand;
    private ScreenHome city = null!;

    public DailyRoundTests()
    {
        hand = new(Host);
        Enter();
    }

    private static PlayerModel Player => PlayerModel.Instance;

    [Fact]
    public void What_grew_while_nobody_played_is_collected_with_one_tap_and_stays_collected()
    {
        Server.Command("give ada bread -600");
        ComeBackAfter(TimeSpan.FromHours(13));
        LookAt(FarmPlot);
        var (balloon, stock) = (BalloonOn(FarmPlot, BalloonType.ResHarvest)!, On(FarmPlot).MaxStoredResource);
        Assert.True(balloon.isResFull);

        hand.Tap(balloon.SceneObject.Find("Icon")!);
        Await<SCBuildingCurrencyChanged>();
        Host.StepSeconds(2.5f);
        Assert.Equal((stock, 0), (Player.Food, On(FarmPlot).CurrentCollect));
        Assert.Equal(AmountText.Short(stock), Stage.Find("Image_FoodIcon")!.GetAbove<MainCounter>()!.Amount.Value);

        ComeBackAfter(TimeSpan.Zero);
        LookAt(FarmPlot);
        Assert.Equal((stock, null), (Player.Food, BalloonOn(FarmPlot, BalloonType.ResHarvest)));
    }

    [Fact]
    public void A_full_pantry_leaves_the_rest_on_the_farm_and_says_so()
    {
        Server.Command($"give ada bread {Player.Max_Food - Player.Food - 10}");
        ComeBackAfter(TimeSpan.FromHours(13));
        LookAt(FarmPlot);
        hand.Tap(BalloonOn(FarmPlot, BalloonType.ResHarvest)!.SceneObject.Find("Icon")!);
        Await<SCBuildingCurrencyChanged>();
        Drain();
        Assert.Equal((Player.Max_Food, On(FarmPlot).MaxStoredResource - 10), (Player.Food, On(FarmPlot).CurrentCollect));
        Assert.NotNull(TipManager.Instance.Shown(TipsType.ErrorTips));
    }

    [Fact]
    public void The_watchtower_gives_both_goods_on_its_page_and_then_rests_for_an_hour()
    {
        foreach (var order in (string[])[$"put ada {TowerPlot} 901", "give ada bread -600", "give ada iron -600"]) Server.Command(order);
        ComeBackAfter(TimeSpan.FromHours(2));
        LookAt(TowerPlot);
        var made = WatchtowerModel.Instance.CurrentCollectFood;
        Assert.True(made >= 2 * WatchtowerModel.Instance.FoodPerHour);
        hand.Tap(BalloonOn(TowerPlot, BalloonType.WatchtowerHarvest)!.SceneObject.Find("Icon")!);
        var page = Opened(WindowType.Window_WatchTower);
        var button = page.Find<GameButton>("Rect_Top/CollectInfo/GameButton_Collect")!;
        var bread = page.Find<Text>("Rect_Top/ResourceGroup/Rect_Food/Text_FoodNums")!;

        hand.Tap(button.SceneObject);
        Await<SCBuildingCurrencyChanged>(2);
        Drain();
        Assert.Equal("0", bread.Value);
        Host.StepSeconds(2);
        Assert.Equal((made, made, $"{made}", false), (Player.Food, Player.Mineral, bread.Value, button.Interactable));

        hand.Strike(Key.Escape);
        Host.StepSeconds(1);
        Assert.Null(BalloonOn(TowerPlot, BalloonType.WatchtowerHarvest));
    }

    [Fact]
    public void After_a_long_press_two_buildings_change_places_for_good()
    {
        var (farm, pantry) = (On(FarmPlot).buildingId, On(PantryPlot).buildingId);
        LookAt(FarmPlot);
        hand.Press(YardOf(FarmPlot));
        Host.StepSeconds(1.3f);
        hand.Release();
        Opened(WindowType.Window_BuildingRelocate);

        LookAt(HallPlot);
        hand.Tap(YardOf(HallPlot));
        Assert.Empty(Sent.OfType<CSBuildingRelocate>());
        hand.Tap(BuildingOn(PantryPlot).SceneObject.Find("Icon/Target")!);
        Await<SCBuildingRelocate>();
        Host.StepSeconds(1);
        Assert.False(WindowManager.IsOpen(WindowType.Window_BuildingRelocate));
        Assert.Equal(city.GetBuildingMgr()!.GetGrid(PantryPlot), city.GetBuildingMgr()!.GetBuilding(farm)!.homeGrid);

        ComeBackAfter(TimeSpan.Zero);
        Assert.Equal((pantry, farm), (On(FarmPlot).buildingId, On(PantryPlot).buildingId));
    }

    private static HomeBuildingData On(int plot) => HomeModel.Instance.GetBuildingByGId(plot)!;

    private HomeBuilding BuildingOn(int plot) => city.GetBuildingMgr()!.GetBuilding(On(plot).buildingId)!;

    private BuildingBalloon? BalloonOn(int plot, BalloonType type) => BuildingOn(plot).balloonMgr.GetBalloon(type);

    private System.Numerics.Vector2 YardOf(int plot) => BuildingOn(plot).Transform.LocalToScreen(default);

    private void Enter()
    {
        Received.Clear();
        LogIn();
        city = (ScreenHome)ScreenManager.Navigator.ShowWindowNow(ScreenType.HOME_SCREEN, null)!;
    }

    private void ComeBackAfter(TimeSpan pause)
    {
        Flows.UnConnectTip();
        ScreenManager.HideAllScreen(true, true);
        Server.Wait(pause);
        Enter();
    }

    private void LookAt(int plot)
    {
        NotificationManager.Instance.NotifyImmediate(ApplicationCMD.MOVE_TO_GRID, plot, false);
        Host.StepSeconds(0.6f);
    }
}
