namespace Tessaroon.Server.Tests;

public class HarvestTests : CityTest
{
    private const int Hour = 3600;

    [Fact]
    public void A_stock_is_reported_every_ten_seconds_until_it_is_full_and_loses_nothing_by_it()
    {
        var reports = Enumerable.Range(0, 12).Select(_ => After(10).OfType<SCBuildingResource>().Single().collect);
        Assert.Equal([0, 0, 0, 0, 0, 1, 1, 1, 1, 1, 1, 2], [.. reports]);
        Assert.Equal(720, After(30 * Hour).OfType<SCBuildingResource>().Single().collect);
        Assert.Empty(After(Hour).OfType<SCBuildingResource>());

        Collect(Farm);
        Assert.Equal(1, After(60).OfType<SCBuildingResource>().Single().collect);
    }

    [Theory]
    [InlineData(0, 2, 120, 0)]
    [InlineData(0, 500, 720, 0)]
    [InlineData(1300, 5, 100, 200)]
    [InlineData(5000, 5, 0, 300)]
    public void A_harvest_takes_what_the_pantry_has_room_for_and_only_once(int gift, int hours, long taken, long left)
    {
        Server.Command($"give ada bread {gift}");
        After(hours * Hour);
        Assert.Equal([(2, taken, left)], Collect(Farm));
        Assert.Equal([(2, 0, left)], Collect(Farm));
        LogInAgain();
        Assert.Equal(600 + gift + taken, Ada.Human.food);
    }

    [Fact]
    public void The_new_level_yields_from_the_end_of_the_work_though_nobody_was_there()
    {
        Put(1001, 102);
        Ask(new CSUpgradeBuilding { buildingId = Farm });
        Server.Restart(pause: TimeSpan.FromSeconds(20 + 4 * Hour));
        Assert.Equal(4 * 75, LogInAgain().InitialData.OfType<SCBuildingResource>().Single().collect);
    }

    [Fact]
    public void The_time_after_the_work_counts_once_though_the_computer_has_slept_beyond_its_end()
    {
        Put(1001, 102);
        Ask(new CSUpgradeBuilding { buildingId = Farm });
        Assert.Equal(4 * 75, After(20 + 4 * Hour).OfType<SCBuildingResource>().Last().collect);
    }

    [Fact]
    public void What_waits_in_a_farm_is_there_when_it_has_become_a_mill_farm()
    {
        Put(1001, 109);
        var farm = Put(1004, 609);
        Server.Command("give ada iron 20000");
        Ask(new CSConvertBuilding { buildingId = farm, convertConfId = 1400 });
        Assert.Equal(2160 + (4 * 360), After(4 * Hour).OfType<SCBuildingResource>().Last().collect);
    }

    [Fact]
    public void The_watchtower_gives_both_resources_once_an_hour()
    {
        var tower = Put(1002, 901);
        Assert.Equal([(2, 360, 0), (3, 360, 0)], Collect(tower));
        After(Hour - 1);
        Assert.Equal(BuildingRefusals.TooEarly, Tip(Ask(new CSCollectBuilding { buildingId = tower })));
        After(1);
        Assert.Equal([(2, 60, 0), (3, 40, 20)], Collect(tower));
    }

    [Fact]
    public void A_new_watchtower_has_something_in_it_when_it_first_calls()
    {
        Put(1001, 103);
        Ask(new CSBuyBuilding { id = 1002, confId = 900 });
        var tower = After(Hour).OfType<SCBuildingWatchTower>().Last();
        Assert.True(tower.lastPlayerCollectTime > 0);

        var request = new CSCollectBuilding { buildingId = tower.building!.buildingId };
        Assert.Equal(BuildingRefusals.TooEarly, Tip(Ask(request)));
        After(Hour);
        Assert.Null(Tip(Ask(request)));
    }

    [Fact]
    public void The_guests_of_an_inn_come_as_people() => Assert.Equal([(6, 24, 0)], Collect(Put(1006, 1701)));

    private (int Currency, long Amount, long Left)[] Collect(int id) =>
    [
        .. from change in Ask(new CSCollectBuilding { buildingId = id }).OfType<SCBuildingCurrencyChanged>()
           select (change.currencyId, change.amount, change.remain),
    ];
}
