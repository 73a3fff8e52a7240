namespace Tessaroon.Game.Tests;

/// <summary>The home model and the server's city, over the real connection.</summary>
public class BuildingTests : OnlineTest
{
    public BuildingTests() => LogIn();

    private static HomeModel Home => HomeModel.Instance;
    private static PlayerModel Player => PlayerModel.Instance;

    [Fact]
    public void A_mine_is_built_fills_for_hours_and_is_emptied()
    {
        Home.CSBuyBuilding(700, 1005);
        Drain();
        var mine = Home.GetBuildingByGId(1005)!;
        Assert.Equal((eBuildingState.Construct, false), (mine.State, BuildQueueModel.Instance.IsIdle));

        Pass(TimeSpan.FromHours(3) + TimeSpan.FromSeconds(5));
        Assert.Equal((1, 180, true), (mine.level, mine.CurrentCollect, BuildQueueModel.Instance.IsIdle));
        Home.CSCollectBuilding(mine);
        Drain();
        Assert.Equal((780, 0), (Player.Mineral, mine.CurrentCollect));
    }

    [Fact]
    public void Finishing_now_costs_what_the_player_was_shown()
    {
        Server.Command("grow ada");
        Drain();
        var house = Home.GetBuildingByGId(1011)!;
        var (gems, price) = (Player.Gem, house.JumpCDGem);
        Home.CSCompleteBuildingWorker(house.buildingId);
        Drain();
        Assert.Equal((28, gems - price, 7), (price, Player.Gem, house.level));
        Assert.Equal(25, Home.GetBuildings().Count);
        Assert.False(HomeGridMonsterModel.Instance.IsZombieGrid(1026));
    }

    [Fact]
    public void A_house_becomes_an_inn_and_can_come_back()
    {
        Server.Command("put ada 1001 104");
        Server.Command("put ada 1006 204");
        Drain();
        var house = Home.GetBuildingByGId(1006)!;
        Home.CSConvertBuilding(house.buildingId, Assert.Single(Home.GetConvertBuildings(eBuildingType.House, 1)));
        Drain();
        Assert.Equal((eBuildingState.Convert, 240, 2), (house.State, house.timerTotalTime, house.JumpCDGem));

        Pass(TimeSpan.FromSeconds(240));
        Assert.Equal((eBuildingType.AdvancedHouse, 110), (Home.GetBuildingByGId(1006)!.buildingType, Player.Max_PeopleNum));
        var back = Assert.Single(Home.GetConvertBuildings(eBuildingType.AdvancedHouse, 2));
        Assert.Equal((house.buildingId, 4), (back.backUpBuildingData!.buildingId, back.backUpBuildingData.level));
    }

    private void Pass(TimeSpan time)
    {
        Server.Wait(time);
        Drain();
    }
}
