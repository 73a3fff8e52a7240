using static Tessaroon.Game.Tests.CitySteps;

namespace Tessaroon.Game.Tests;

/// <summary>From a tap on the city, through the real connection, to what the server keeps.</summary>
public sealed class DailyRoundTests : GameTest
{
    private const int FarmPlot = 1004, PantryPlot = 1003, TowerPlot = 1002, HallPlot = 1001;

    private static ScreenHome City => (ScreenHome)ScreenManager.GetScreen(ScreenType.HOME_SCREEN)!;
    private static PlayerModel Me => PlayerModel.Instance;

    [Fact]
    public void What_grew_while_nobody_played_is_collected_with_one_tap_and_stays_collected()
    {
        Player.Command("give me bread -600");
        Player.LogInAgain(after: TimeSpan.FromHours(13));
        Player.LookAt(FarmPlot);
        var balloon = BalloonOn(FarmPlot, BalloonType.ResHarvest)!;
        var stock = On(FarmPlot).MaxStoredResource;
        Assert.True(balloon.isResFull);

        Player.Tap(balloon.SceneObject.Find("Icon")!);
        Player.Await<SCBuildingCurrencyChanged>();
        Player.Wait(2.5f);
        Assert.Equal((stock, 0), (Me.Food, On(FarmPlot).CurrentCollect));
        Assert.Equal(NumHelper.ToNumberString(stock), Stage.Find("Image_FoodIcon")!.GetAbove<MainCounter>()!.Amount.Value);

        Player.LogInAgain();
        Player.LookAt(FarmPlot);
        Assert.Equal((stock, null), (Me.Food, BalloonOn(FarmPlot, BalloonType.ResHarvest)));
    }

    [Fact]
    public void A_full_pantry_leaves_the_rest_on_the_farm_and_says_so()
    {
        Player.Command($"give me bread {Me.Max_Food - Me.Food - 10}");
        Player.LogInAgain(after: TimeSpan.FromHours(13));
        Player.TapBalloon(FarmPlot, BalloonType.ResHarvest);
        Player.Await<SCBuildingCurrencyChanged>();
        Assert.Equal((Me.Max_Food, On(FarmPlot).MaxStoredResource - 10), (Me.Food, On(FarmPlot).CurrentCollect));
        Assert.Single(Player.Tips);
    }

    [Fact]
    public void The_watchtower_gives_both_goods_on_its_page_and_then_rests_for_an_hour()
    {
        Player.Command($"put me {TowerPlot} 901", "give me bread -600", "give me iron -600");
        Player.LogInAgain(after: TimeSpan.FromHours(2));
        var made = WatchtowerModel.Instance.CurrentCollectFood;
        Assert.True(made >= 2 * WatchtowerModel.Instance.FoodPerHour);
        Player.TapBalloon(TowerPlot, BalloonType.WatchtowerHarvest);
        var page = Player.Window(WindowType.Window_WatchTower);
        var button = page.Find<GameButton>("Rect_Top/CollectInfo/GameButton_Collect")!;
        var bread = page.Find<Text>("Rect_Top/ResourceGroup/Rect_Food/Text_FoodNums")!;

        Player.Tap(button.SceneObject, times: 2);
        Assert.Empty(Player.Tips);
        Assert.Equal(2, Player.Received.OfType<SCBuildingCurrencyChanged>().Count());
        Assert.Equal("0", bread.Value);
        Player.Wait(2);
        Assert.Equal((made, made, $"{made}", false), (Me.Food, Me.Mineral, bread.Value, button.Interactable));

        Player.Escape();
        Player.Wait(1);
        Assert.Null(BalloonOn(TowerPlot, BalloonType.WatchtowerHarvest));
    }

    [Fact]
    public void After_a_long_press_two_buildings_change_places_for_good()
    {
        var farm = On(FarmPlot).buildingId;
        var pantry = On(PantryPlot).buildingId;
        Player.LookAt(FarmPlot);
        Player.Hold(YardOf(FarmPlot));
        Player.Window(WindowType.Window_BuildingRelocate);

        Player.LookAt(HallPlot);
        Player.Tap(YardOf(HallPlot));
        Assert.Empty(Player.Sent.OfType<CSBuildingRelocate>());
        Player.Tap(BuildingOn(PantryPlot).SceneObject.Find("Icon/Target")!);
        Player.Await<SCBuildingRelocate>();
        Player.Wait(1);
        Assert.False(WindowManager.IsOpen(WindowType.Window_BuildingRelocate));
        Assert.Equal(City.GetBuildingMgr()!.GetGrid(PantryPlot), City.GetBuildingMgr()!.GetBuilding(farm)!.homeGrid);

        Player.LogInAgain();
        Assert.Equal((pantry, farm), (On(FarmPlot).buildingId, On(PantryPlot).buildingId));
    }

    private static HomeBuildingData On(int plot) => HomeModel.Instance.GetBuildingByGId(plot)!;
}
