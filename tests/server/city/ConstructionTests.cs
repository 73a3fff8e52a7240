namespace Tessaroon.Server.Tests;

public class ConstructionTests : CityTest
{
    public static TheoryData<msg_base, string> Impossible => new()
    {
        { new CSBuyBuilding { id = 1004, confId = 600 }, BuildingRefusals.PlotTaken },
        { new CSBuyBuilding { id = 1006, confId = 600 }, BuildingRefusals.WrongPlot },
        { new CSBuyBuilding { id = 1013, confId = 600 }, BuildingRefusals.HallTooLow },
        { new CSBuyBuilding { id = 1006, confId = 300 }, BuildingRefusals.TooMany },
        { new CSBuyBuilding { id = 1005, confId = 619 }, BuildingRefusals.Unknown },
        { new CSBuyBuilding { id = 0, confId = 600 }, BuildingRefusals.Unknown },
        { new CSUpgradeBuilding { buildingId = Farm }, BuildingRefusals.HallTooLow },
        { new CSUpgradeBuilding { buildingId = -1 }, BuildingRefusals.Unknown },
        { new CSCompleteBuildingWorker { buildingId = 99 }, BuildingRefusals.Unknown },
        { new CSConvertBuilding { buildingId = Farm, convertConfId = 1400 }, BuildingRefusals.HallTooLow },
        { new CSConvertBuilding { buildingId = Farm, convertConfId = 100 }, BuildingRefusals.Unknown },
        { new CSBuildingRelocate { buildingId = Farm, targetBuildingId = Hall }, BuildingRefusals.Rooted },
        { new CSBuildingRelocate { buildingId = Farm, targetBuildingId = Farm }, RefusalKeys.NotNow },
        { new CSCollectBuilding { buildingId = Pantry }, RefusalKeys.NotNow },
        { new CSExchangeFunc { funcType = 2 }, RefusalKeys.NotNow },
        { new CSExchangeFunc { funcType = 2, msgParams = { (1L << 32) + Hall } }, BuildingRefusals.Unknown },
        { new CSGmCmd { operateType = 100 }, RefusalKeys.NotNow },
    };

    [Fact]
    public void A_new_player_has_hall_pantry_and_farm_and_the_first_area()
    {
        var data = Ada.InitialData;
        Assert.Equal([(1001, 101), (1003, 301), (1004, 601)], Buildings(data).Select(building => (building.id, building.confId)));
        Assert.Equal([0, 1], data.OfType<SCUnlockBlockInfo>().Single().info.Select(area => area.blockId));
        Assert.True(data.FindIndex(each => each is SCHumanRecordInit) < data.FindIndex(each => each is SCUnlockBlockInfo));
        Assert.Equal(0, data.OfType<SCBuildingQueue>().Single().workers.Single().status);
    }

    [Theory]
    [MemberData(nameof(Impossible))]
    public void What_cannot_be_is_refused_with_its_reason_and_changes_nothing(msg_base request, string reason)
    {
        var answers = Ask(request);
        Assert.Equal(reason, Tip(answers));
        Assert.Empty(answers.OfType<SCHumanUpdate>());
        var city = Buildings(LogInAgain().InitialData);
        Assert.Equal([(1001, 101, 0), (1003, 301, 0), (1004, 601, 0)], city.Select(each => (each.id, each.confId, each.status)));
    }

    [Fact]
    public void A_construction_is_paid_once_and_ends_on_time()
    {
        var request = new CSBuyBuilding { id = 1005, confId = 700 };
        var started = Ask(request);
        Assert.Equal(584, Purse(started).food);
        Assert.Equal(5000, started.OfType<SCBuildingWorker>().Single().workers!.leftTime);
        Assert.False(Ask(request).OfType<SCBuyBuildingResult>().Single().success);
        Assert.Equal(BuildingRefusals.NoBuilder, Tip(Ask(new CSUpgradeBuilding { buildingId = Hall })));

        Assert.All(After(4.9), message => Assert.IsType<SCNewMailNotifyMessage>(message));
        var done = After(0.1);
        Assert.Equal((701, 0), Buildings(done).Select(building => (building.confId, building.status)).Single());
        Assert.IsType<SCRemoveBuildingWorker>(done.Last(message => message is not SCMissionUpdate));
    }

    [Fact]
    public void A_builder_whom_the_client_shows_as_free_takes_the_next_work()
    {
        Ask(new CSBuyBuilding { id = 1005, confId = 700 });
        After(4.1);
        var answers = Ask(new CSUpgradeBuilding { buildingId = Hall });
        Assert.Null(Tip(answers));
        Assert.Equal([701, 101], Buildings(answers).Select(building => building.confId));
    }

    [Fact]
    public void Work_goes_on_while_the_server_is_down_and_the_area_that_the_hall_opens_is_still_held()
    {
        Server.Command("give ada bread 600");
        var request = new CSUpgradeBuilding { buildingId = Put(1001, 103) };
        Assert.Null(Tip(Ask(request)));
        Assert.Equal(BuildingRefusals.Busy, Tip(Ask(request)));

        Server.Restart(pause: TimeSpan.FromSeconds(100));
        Assert.Equal(140_000, LogInAgain().InitialData.OfType<SCBuildingQueue>().Single().workers.Single().leftTime);
        Assert.Equal(2, After(140).OfType<SCUnlockBlockInfo>().Single().info.Count);
    }

    [Fact]
    public void A_level_that_an_older_version_began_is_reached_although_nobody_could_begin_it_now()
    {
        Put(1001, 109);
        var farm = Put(1004, 608);
        Server.Command("give ada iron 10000");
        Assert.Null(Tip(Ask(new CSUpgradeBuilding { buildingId = farm })));
        Server.Restart(meanwhile: () => Assert.Equal(1L, Server.Execute(
            "UPDATE slices SET json = replace(json, ':608', ':609') WHERE name LIKE '%.City' AND owner > 0; SELECT changes();")));
        LogInAgain();

        Assert.Equal(610, Buildings(After(14_400)).Last(building => building.buildingId == farm).confId);
        Assert.NotEqual(BuildingRefusals.TopLevel, Tip(Ask(new CSUpgradeBuilding { buildingId = farm })));
    }

    [Fact]
    public void Hurrying_costs_by_the_time_left_and_only_once()
    {
        Server.Command("give ada bread 5000");
        var hall = Put(1001, 105);
        Ask(new CSUpgradeBuilding { buildingId = hall });
        After(1200);

        var hurried = Ask(new CSCompleteBuildingWorker { buildingId = hall });
        Assert.Equal((93, 106), (Purse(hurried).diamond, Buildings(hurried).Single().confId));
        Assert.IsType<SCCompleteBuildingWorker>(Assert.Single(Ask(new CSCompleteBuildingWorker { buildingId = hall })));
        Assert.DoesNotContain(Buildings(After(1300)), building => building.id == 1001);
    }

    [Theory]
    [InlineData(1106, 100, 20, 99)]
    [InlineData(1110, 100, 30, 97)]
    [InlineData(1110, 2, 30, null)]
    [InlineData(510, 100, 0, null)]
    public void Gems_make_up_for_what_is_missing_but_not_beyond_the_stores(int row, int gems, int ore, int? gemsLeft)
    {
        Put(1001, 112);
        Server.Command($"give ada gems {gems - 100}", $"give ada ore {ore}");
        var id = Put(1008, row);
        Assert.Equal(RefusalKeys.NotEnough, Tip(Ask(new CSUpgradeBuilding { buildingId = id })));

        var answers = Ask(new CSExchangeFunc { funcType = 2, msgParams = { id } });
        Assert.Equal(gemsLeft is not null, answers.OfType<SCExchangeResourcesResult>().Single().success);
        LogInAgain();
        Assert.Equal((gemsLeft ?? gems, gemsLeft is null ? ore : 0), (Ada.Human.diamond, Ada.Human.ore));
    }

    [Fact]
    public void The_second_builder_works_only_while_hired()
    {
        Server.Command("builder ada 10s");
        Ask(new CSUpgradeBuilding { buildingId = Hall });
        Assert.True(Ask(new CSBuyBuilding { id = 1005, confId = 600 }).OfType<SCBuildingWorker>().Single().workers!.isVip);
        After(10);
        Assert.Equal(BuildingRefusals.NoBuilder, Tip(Ask(new CSBuyBuilding { id = 1009, confId = 700 })));
    }

    [Fact]
    public void A_swap_that_is_asked_for_twice_is_not_undone()
    {
        var request = new CSBuildingRelocate { buildingId = Farm, targetBuildingId = Pantry };
        Assert.True(Ask<SCBuildingRelocate>(request).success);
        Assert.False(Ask<SCBuildingRelocate>(request).success);
        Assert.Equal(1003, Buildings(LogInAgain().InitialData).Single(building => building.buildingId == Farm).id);
    }

    [Fact]
    public void A_converted_building_is_put_aside_and_comes_back_with_its_level()
    {
        Put(1001, 105);
        var house = Put(1006, 205);
        Assert.Equal(BuildingRefusals.Unknown, Tip(Ask(new CSConvertBuilding { buildingId = house, convertConfId = 1709 })));
        Assert.Equal(200, Purse(Ask(new CSConvertBuilding { buildingId = house, convertConfId = 1700 })).iron);
        var inn = After(240).OfType<SCBackupBuildingUpdate>().Single().add!;
        Assert.Equal((1006, 1701), (inn.id, inn.confId));
        Assert.Equal(BuildingRefusals.Unknown, Tip(Ask(new CSUpgradeBuilding { buildingId = house })));
        Assert.Equal(BuildingRefusals.TooMany, Tip(Ask(new CSConvertBuilding { buildingId = inn.buildingId, convertConfId = 200 })));

        Ask(new CSConvertBuilding { buildingId = inn.buildingId, convertConfId = 205, targetBuildingId = house });
        After(600);
        var city = LogInAgain().InitialData;
        Assert.Equal((house, 205), Buildings(city).Where(each => each.id == 1006).Select(each => (each.buildingId, each.confId)).Single());
        Assert.Equal(1701, city.OfType<SCBackupBuildingInit>().Single().building.Single().confId);
    }
}
