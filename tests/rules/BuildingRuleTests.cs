using static Tessaroon.Config.BuildingIds;

namespace Tessaroon.Rules.Tests;

public class BuildingRuleTests
{
    private static GameRows Rows => GameRows.Shipped;

    [Theory]
    [InlineData(Farm, 1005, 1, 1, Obstacle.None)]
    [InlineData(Farm, 1005, 1, 2, Obstacle.TooMany)]
    [InlineData(Farm, 1005, 4, 2, Obstacle.None)]
    [InlineData(Farm, 1006, 1, 0, Obstacle.WrongPlot)]
    [InlineData(Farm, 1013, 3, 0, Obstacle.HallTooLow)]
    [InlineData(Forge, 1008, 1, 0, Obstacle.HallTooLow)]
    [InlineData(Forge, 1008, 2, 0, Obstacle.None)]
    [InlineData(MillFarm, 1005, 20, 0, Obstacle.WrongPlot)]
    public void A_new_building_needs_its_kind_of_plot_and_the_leave_of_the_hall(int type, int plot, int hall, int owned, Obstacle expected)
    {
        var kind = Rows.Get<ConfBuildingClass>(type)!;
        var place = Rows.Get<ConfBuildingDefaultSpace>(plot)!;
        Assert.Equal(expected, Requirements.ToBuild(Row(type, 0), kind, place, Rows.Get<ConfStrongholdLimit>(hall)!, owned));
    }

    [Theory]
    [InlineData(CityHall, 1, 1, 20, Obstacle.None)]
    [InlineData(Farm, 1, 1, 20, Obstacle.HallTooLow)]
    [InlineData(Farm, 1, 2, 20, Obstacle.None)]
    [InlineData(MillFarm, 2, 10, 20, Obstacle.HallTooLow)]
    [InlineData(CityHall, 20, 20, 24, Obstacle.TopLevel)]
    [InlineData(Farm, 8, 20, 8, Obstacle.TopLevel)]
    public void No_building_grows_past_the_hall_or_the_limit(int type, int level, int hall, int limit, Obstacle expected) =>
        Assert.Equal(expected, Requirements.ToUpgrade(Row(type, level), hall, limit));

    [Theory]
    [InlineData(9, 10, Obstacle.None)]
    [InlineData(8, 10, Obstacle.LevelTooLow)]
    [InlineData(9, 8, Obstacle.HallTooLow)]
    public void A_conversion_needs_both_levels(int level, int hall, Obstacle expected) =>
        Assert.Equal(expected, Requirements.ToConvert(Rows.Get<ConfConvertBuilding>(Conversion(Farm, MillFarm))!, level, hall));

    [Theory]
    [InlineData(3600, 3600, 9)]
    [InlineData(3600, 1800, 5)]
    [InlineData(3600, 1, 1)]
    [InlineData(3600, -5, 1)]
    [InlineData(3600, 9000, 9)]
    [InlineData(0, 100, 1)]
    public void Finishing_gets_cheaper_down_to_one_gem(int seconds, int left, int gems) =>
        Assert.Equal(gems, new Work { Seconds = seconds, SkipCost = 9 }.GemsToFinish(left));

    [Theory]
    [InlineData(0, 59, 0)]
    [InlineData(0, 60, 1)]
    [InlineData(100, 3600, 160)]
    [InlineData(100, -3600, 100)]
    [InlineData(100, 40_000_000_000, 720)]
    [InlineData(900, 3600, 900)]
    public void A_stock_grows_by_whole_units_until_it_is_full(int stock, long seconds, int expected) =>
        Assert.Equal(expected, Production.Of(Row(Farm, 1)).After(stock, seconds));

    [Fact]
    public void Heroes_and_lookouts_raise_the_rate()
    {
        var plain = new Production { PerHour = 1000 };
        Assert.Equal(1250, plain.With(new ConfHeroFunction { makeFood = 2500 }).PerHour);
        Assert.Equal(1150, plain.With(Rows.Get<ConfOutpostsAdd>(3)).PerHour);
    }

    [Theory]
    [InlineData(Pantry, ResourceIds.Bread, 1000)]
    [InlineData(Pantry, ResourceIds.Iron, 0)]
    [InlineData(Farm, ResourceIds.Bread, 0)]
    [InlineData(Watchtower, ResourceIds.Bread, 0)]
    [InlineData(Inn, ResourceIds.People, 230)]
    public void Only_stores_and_beds_raise_a_limit(int type, int resource, int room) =>
        Assert.Equal(room, Storage.RoomIn(Row(type, 1), resource));

    [Theory]
    [InlineData(MarketHall, 0, 500)]
    [InlineData(Forge, ResourceIds.Bread, 0)]
    public void The_type_makes_a_store_whatever_its_columns_say(int type, int stored, int room) => Assert.Equal(
        room, Storage.RoomIn(new() { buildingClass = type, storedResource1Type = stored, maxStoredResource1 = 500 }, ResourceIds.Bread));

    [Fact]
    public void The_grown_city_has_every_type_and_could_have_been_built()
    {
        var city = ShowCity.Grown.Values.Select(sn => Rows.Get<ConfBuilding>(sn)!).ToLookup(row => row.buildingClass);
        var hall = Rows.Get<ConfStrongholdLimit>(city[CityHall].Single().level)!;
        foreach (var type in Rows.Of<ConfBuildingClass>())
        {
            var (count, allowed) = (city[type.sn].Count(), Requirements.Allowed(hall, type.sn));
            Assert.True(
                count >= 1 && count <= allowed,
                $"ShowCity.Grown shows every type that City Hall {hall.sn} allows. Of type {type.sn} it has {count}, and needs 1 to {allowed}.");
        }

        Assert.All(ShowCity.Grown, place =>
        {
            var kind = Rows.Get<ConfBuildingClass>(Rows.Get<ConfBuilding>(place.Value)!.buildingClass)?.build;
            Assert.True(
                kind is null or PlotKinds.None || kind == Rows.Get<ConfBuildingDefaultSpace>(place.Key)?.spaceType,
                $"Plot {place.Key} is not for {place.Value}. Cities know their plots by number, so new plots go to the end of CityRows.Plots.");
            Assert.True(Rows.Get<ConfBuilding>(place.Value - 1)!.holdlLevel <= hall.sn, $"City Hall {hall.sn} does not allow {place.Value}.");
        });
    }

    private static ConfBuilding Row(int type, int level) => Rows.Get<ConfBuilding>(At(type, level))!;
}
