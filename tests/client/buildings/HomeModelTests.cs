namespace Tessaroon.Client.Tests;

public class HomeModelTests : ShellTest
{
    public HomeModelTests() : base(new MadeUpPlayer { Food = 0, Iron = 100_000, Gems = 40 }) => MadeUpCity.Grown(busy: false);

    private static HomeModel Home => HomeModel.Instance;

    [Theory]
    [InlineData(1013, true, false)]
    [InlineData(1014, false, false)]
    [InlineData(1018, false, true)]
    public void An_upgrade_is_sent_if_it_can_be_paid_and_only_ore_is_offered_for_gems(int plot, bool isSent, bool isOffered)
    {
        Home.CSUpgradeBuilding(Home.GetBuildingByGId(plot)!.buildingId);
        Assert.Equal(isSent, Sent is [CSUpgradeBuilding]);
        Host.StepUntil(() => WindowManager.IsOpen(WindowType.Window_TwiceTokenConfirmForConstrust) == isOffered);
    }

    [Theory]
    [InlineData(40, 100, "CSCompleteBuildingWorker CSUpgradeBuilding")]
    [InlineData(41, 100, "")]
    [InlineData(41, 0, "CSUpgradeBuilding")]
    public void A_held_request_follows_the_one_that_frees_the_builder(int price, int secondsLeft, string requests)
    {
        var end = PlayerInfoModel.Instance.CurrentTimestamp + secondsLeft;
        BuildQueueModel.Instance.CheckQueueJumpCD(price, 11, end, () => Home.SendUpgradeBuilding(4));
        Assert.Equal(requests, string.Join(' ', Sent.Select(request => request.GetType().Name)));
    }

    [Theory]
    [InlineData(60_000, 1)]
    [InlineData(0, 0)]
    public void A_busy_builder_holds_a_request_back_unless_the_second_is_there_and_free(int millisecondsLeft, int requests)
    {
        MadeUpCity.Work(Home.GetBuildingByGId(1011)!, secondsLeft: 100);
        Home.CSUpgradeBuilding(4);
        Assert.Empty(Sent);
        BuildQueueModel.Instance.SetQueue(new() { id = 2, isVip = true, leftLifeTime = millisecondsLeft });
        Home.CSUpgradeBuilding(4);
        Assert.Equal(requests, Sent.Count);
    }

    [Theory]
    [InlineData(eBuildingType.Farm, 71, false, false)]
    [InlineData(eBuildingType.Farm, 72, true, false)]
    [InlineData(eBuildingType.Farm, 713, true, true)]
    [InlineData(eBuildingType.AdvancedHouse, 1, true, false)]
    [InlineData(eBuildingType.AdvancedHouse, 48, true, true)]
    public void A_stock_is_ripe_from_a_tenth_and_full_near_the_top(eBuildingType type, int stock, bool isRipe, bool isFull)
    {
        var building = MadeUpCity.Put(1022, type, level: 1, stock);
        Assert.Equal((isRipe, isFull), (building.IsHarvest, building.IsResFull));
    }

    [Fact]
    public void A_harvest_shows_only_what_fits_and_pauses_the_balloon()
    {
        var farm = Home.GetBuildingByGId(1004)!;
        PlayerModel.Instance.SetFood(PlayerModel.Instance.Max_Food - 100);
        object? flight = null;
        NotificationManager.Instance.Add(ApplicationCMD.HARVEST_RES, value => flight = value);
        Home.CSCollectBuilding(farm);
        Host.Step(20);
        Assert.Equal([eHarvestType.Food, 100, farm.buildingId, 5], (object[])flight!);
        Assert.False(farm.IsHarvest);
        Host.Step(1.5f);
        Assert.True(farm.IsHarvest);
    }

    [Fact]
    public void A_conversion_whose_result_is_not_named_still_has_a_length_and_a_price()
    {
        BuildQueueModel.Instance.SetQueue(new() { id = 1, buildingId = 4, status = (int)eBuildingState.Convert, leftTime = 600_000 });
        var farm = Home.GetBuildingByBId(4)!;
        Assert.Equal((600, 1), (farm.timerTotalTime, farm.JumpCDGem));
    }

    [Fact]
    public void The_next_player_inherits_nothing()
    {
        Home.SetBackupBuilding(new() { buildingId = 90, confId = 609 });
        MadeUpCity.Work(Home.StrongholdData!, secondsLeft: 100);
        Session.End();
        Assert.Empty(Home.GetBuildings());
        Assert.Null(Home.GetBackupBuildingByBId(90));
        Assert.Null(BuildingTipModel.Instance.GetBuildingTimeData(1));
        Assert.True(BuildQueueModel.Instance.IsIdle);
    }
}
