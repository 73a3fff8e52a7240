using static Tessaroon.Client.eBuildingType;
using static Tessaroon.Client.Tests.OpenWindow;

namespace Tessaroon.Game.Tests;

/// <summary>From a tap in a building window to the new state of the city. Whatever pays is tapped twice.</summary>
public sealed class BuildingWindowRoadTests : OnlineTest
{
    private const int Plot = 1005, FarmPlot = 1004;
    private const string UpgradeButton = "Image_Bg/GameButton_UpGrade";

    public BuildingWindowRoadTests() => LogIn();

    private static HomeModel Home => HomeModel.Instance;
    private static PlayerModel Player => PlayerModel.Instance;
    private static HomeBuildingData Building => Home.GetBuildingByGId(Plot)!;

    [Fact]
    public void A_tap_in_the_list_builds_once_and_closes_it()
    {
        var food = Player.Food;
        BuildList().TapOffer(1, times: 2);
        Drain();
        Assert.Equal((Mine, eBuildingState.Construct, food - 16), (Building.buildingType, Building.State, Player.Food));
        Assert.Single(Sent.OfType<CSBuyBuilding>());
        Assert.False(WindowManager.IsOpen(WindowType.Window_ConstrustList));

        Pass(seconds: 5);
        Assert.Equal((1, false), (Building.level, Building.IsBusy));
    }

    [Fact]
    public void An_upgrade_is_paid_once_and_can_be_hurried_from_its_page()
    {
        Put(hall: 4, row: 603);
        var (iron, gems) = (Player.Mineral, Player.Gem);
        Page().Tap(UpgradeButton, times: 2);
        Drain();
        Assert.Equal((eBuildingState.Upgrade, iron - 320), (Building.State, Player.Mineral));
        Assert.False(WindowManager.IsOpen(WindowType.Window_BuildingUpGrade));

        Page().Tap("Image_Bg/List/Viewport/Content/Work/Hurry");
        Window(WindowType.Window_TwiceTokenConfirm).Tap("GameButton_Confirm", times: 2);
        Drain();
        Assert.Equal((4, false, gems - 2), (Building.level, Building.IsBusy, Player.Gem));
    }

    [Fact]
    public void Finish_now_asks_and_then_takes_the_price_and_the_gems_shown()
    {
        Put(hall: 4, row: 603);
        var (iron, gems) = (Player.Mineral, Player.Gem);
        Page().Tap("Image_Bg/GameButton_Finish");
        Window(WindowType.Window_TwiceTokenConfirm1).Tap("Rect_Top/GameButton_Close");
        Window(WindowType.Window_BuildingUpGrade).Tap("Image_Bg/GameButton_Finish");
        Window(WindowType.Window_TwiceTokenConfirm1).Tap("GameButton_Confirm", times: 2);
        Drain();
        Assert.Equal((4, false, iron - 320, gems - 2), (Building.level, Building.IsBusy, Player.Mineral, Player.Gem));
    }

    [Fact]
    public void Below_the_needed_hall_nothing_is_sent()
    {
        Put(hall: 3, row: 603);
        Page().Tap(UpgradeButton);
        Assert.Contains("City Hall level 4", Says(Window(WindowType.Window_TwiceNotarize).Root));
        Assert.Empty(Sent.OfType<CSUpgradeBuilding>());
    }

    [Fact]
    public void A_busy_builder_is_hurried_and_goes_on_to_the_work_that_waited()
    {
        Command("put ada 1001 104", $"put ada {FarmPlot} 603");
        Home.CSUpgradeBuilding(Home.GetBuildingByGId(FarmPlot)!.buildingId);
        Drain();
        var gems = Player.Gem;
        BuildList().TapOffer(1);
        Window(WindowType.Window_BuildQueueNotEnough).Tap("GameButton_Skip", times: 2);
        Drain();
        Assert.Equal((4, eBuildingState.Construct, gems - 2), (Home.GetBuildingByGId(FarmPlot)!.level, Building.State, Player.Gem));
        Assert.Single(Sent.OfType<CSBuyBuilding>());
    }

    [Theory]
    [InlineData(1106, UpgradeButton, TokenNames.Ore)]
    [InlineData(604, Needs + "Rect_Cost/Way", TokenNames.Mineral)]
    public void A_shortfall_is_paid_with_the_gems_shown_after_a_question(int row, string button, string resource)
    {
        Put(hall: 8, row);
        var gems = Player.Gem;
        Page().Tap(button);
        var question = Window(WindowType.Window_TwiceTokenConfirmForConstrust);
        var price = int.Parse(question.Says("GameButton_GetWith/Face/Price"));
        Assert.Empty(Sent.OfType<CSExchangeFunc>());

        question.Tap("GameButton_GetWith", times: 2);
        Drain();
        Assert.Equal((eBuildingState.Upgrade, gems - price, 0), (Building.State, Player.Gem, Player.GetTokForString(resource)));
        Assert.Single(Sent.OfType<CSExchangeFunc>());
    }

    [Fact]
    public void A_house_becomes_an_inn_and_after_a_warning_the_same_house_again()
    {
        Put(hall: 8, row: 204);
        var iron = Player.Mineral;
        Conversions().TapOffer(0, times: 2);
        Drain();
        Assert.False(WindowManager.IsOpen(WindowType.Window_BuildingConvert));
        Pass(seconds: 240);
        Assert.Equal((AdvancedHouse, 1, iron - 400), (Building.buildingType, Building.level, Player.Mineral));

        Command("give ada iron 800");
        Home.UpgradeAtOnce(Building.buildingId);
        Drain();
        Conversions().TapOffer(0);
        Window(WindowType.Window_RedTwiceNotarize).Tap("GameButton_Yes", times: 2);
        Drain();
        Pass(seconds: 600);
        Assert.Equal((House, 4), (Building.buildingType, Building.level));
        Assert.Equal(2, Sent.OfType<CSConvertBuilding>().Count());
    }

    private void Command(params string[] lines)
    {
        foreach (var line in lines) Server.Command(line);
        Drain();
    }

    private void Put(int hall, int row) => Command($"put ada 1001 {100 + hall}", $"put ada {Plot} {row}");

    private void Pass(int seconds)
    {
        Server.Wait(TimeSpan.FromSeconds(seconds));
        Drain();
    }

    private OpenWindow Window(int id, object? data = null)
    {
        if (data is not null) WindowManager.ShowWindow(id, data);
        return new(Host, id);
    }

    private OpenWindow BuildList() =>
        Window(WindowType.Window_ConstrustList, new Window_ConstrustListScript.Param(eBuildingGrid.Resource, Plot));

    private OpenWindow Conversions() => Window(WindowType.Window_BuildingConvert, new Window_BuildingConvertScript.Param(Building));

    private OpenWindow Page()
    {
        BuildingWindowScenes.ShowPage(Building, upgrade: true);
        return Window(WindowType.Window_BuildingUpGrade);
    }
}
