namespace Tessaroon.Game.Tests;

/// <summary>The home model and the server's city, over the real connection.</summary>
public class BuildingTests : GameTest
{
    private static HomeModel Home => HomeModel.Instance;
    private static PlayerModel Me => PlayerModel.Instance;

    [Fact]
    public void A_mine_is_built_fills_for_hours_and_is_emptied()
    {
        Player.Do(() => Home.CSBuyBuilding(700, 1005));
        var mine = Home.GetBuildingByGId(1005)!;
        Assert.Equal((eBuildingState.Construct, false), (mine.State, BuildQueueModel.Instance.IsIdle));

        Player.Skip(TimeSpan.FromHours(3) + TimeSpan.FromSeconds(5));
        Assert.Equal((1, 180, true), (mine.level, mine.CurrentCollect, BuildQueueModel.Instance.IsIdle));
        Player.Do(() => Home.CSCollectBuilding(mine));
        Assert.Equal((780, 0), (Me.Mineral, mine.CurrentCollect));
    }

    [Fact]
    public void Finishing_now_costs_what_the_player_was_shown()
    {
        Player.Command("grow me");
        var house = Home.GetBuildingByGId(1011)!;
        var gems = Me.Gem;
        var price = house.JumpCDGem;
        Player.Do(() => Home.CSCompleteBuildingWorker(house.buildingId));
        Assert.Equal((28, gems - price, 7), (price, Me.Gem, house.level));
        Assert.Equal(ShowCity.Grown.Keys, Home.GetBuildings().Select(each => each.gridId).Order());
        Assert.False(HomeGridMonsterModel.Instance.IsZombieGrid(1026));
    }

    [Fact]
    public void A_house_becomes_an_inn_and_can_come_back()
    {
        Player.Command("put me 1001 104", "put me 1006 204");
        var house = Home.GetBuildingByGId(1006)!;
        var inn = Assert.Single(Home.GetConvertBuildings(eBuildingType.House, 1));
        Player.Do(() => Home.CSConvertBuilding(house.buildingId, inn));
        Assert.Equal((eBuildingState.Convert, 240, 2), (house.State, house.timerTotalTime, house.JumpCDGem));

        Player.Skip(TimeSpan.FromSeconds(240));
        Assert.Equal((eBuildingType.AdvancedHouse, 280), (Home.GetBuildingByGId(1006)!.buildingType, Me.Max_PeopleNum));
        var back = Assert.Single(Home.GetConvertBuildings(eBuildingType.AdvancedHouse, 2));
        Assert.Equal((house.buildingId, 4), (back.backUpBuildingData!.buildingId, back.backUpBuildingData.level));
    }
}
