using Tessaroon.Config;
using Tessaroon.Rows;
using static Tessaroon.Config.BuildingIds;

namespace Tessaroon.Content.Tests;

public class CityRowTests
{
    private static readonly GameRows Rows = GameRows.Shipped;

    [Theory]
    [InlineData(CityHall, 1, ResourceIds.Bread, 150, 20, 1, 1)]
    [InlineData(CityHall, 4, ResourceIds.Iron, 2800, 900, 5, 4)]
    [InlineData(Farm, 0, ResourceIds.Iron, 16, 5, 1, 1)]
    [InlineData(IronMine, 6, ResourceIds.Bread, 3200, 5400, 28, 7)]
    [InlineData(College, 0, ResourceIds.Iron, 24, 5, 1, 5)]
    [InlineData(College, 4, ResourceIds.Ore, 40, 900, 5, 5)]
    [InlineData(DeepMine, 1, ResourceIds.Bread, 16_900, 18_000, 52, 10)]
    [InlineData(Inn, 16, ResourceIds.Iron, 104_800, 43_200, 108, 20)]
    [InlineData(HunterLodge, 1, ResourceIds.Iron, 2200, 2400, 14, 8)]
    public void A_step_has_its_price_time_and_gate(int type, int level, int resource, int cost, int seconds, int gems, int hall)
    {
        var row = Rows.Get<ConfBuilding>(At(type, level))!;

        Assert.Equal(
            (resource, cost, seconds, gems, hall),
            (row.upgradeResource, row.upgradeCost, row.upgradeTime, row.skipCost, row.holdlLevel));
    }

    [Fact]
    public void Every_kind_climbs_key_by_key_from_its_building_site_and_no_job_takes_over_twelve_hours()
    {
        foreach (var levels in Rows.Of<ConfBuilding>().GroupBy(row => row.buildingClass))
        {
            Assert.True(Rows.Get<ConfBuildingClass>(levels.Key) is not null, $"BuildingClassRows has no words for type {levels.Key}.");
            Assert.Equal(Enumerable.Range(0, levels.Count()), levels.Select(row => row.level));
            Assert.Equal(0, levels.Last().nextLevelSn);

            // The Rail Mine is only built, and some kinds are converted half-way; their higher rows serve older cities.
            var steps = levels.Key == RailMine ? levels.Take(1) : levels.SkipLast(1).Where(row => row.nextLevelSn > 0 || !IsConverted(row));
            Assert.All(steps, row => Assert.True(
                row.nextLevelSn == row.sn + 1 && row.upgradeTime is > 0 and <= 43_200,
                $"{NameOf(row.buildingClass)} does not grow from level {row.level}, and no row of ConversionRows goes on from there."));
        }

        static bool IsConverted(ConfBuilding row) =>
            Rows.Of<ConfConvertBuilding>().Any(each => each.buildingClass == row.buildingClass && each.convertNeedLevel == row.level);
    }

    [Fact]
    public void Each_of_the_first_six_levels_shows_another_City_Hall() =>
        Assert.Distinct(Enumerable.Range(1, 6).Select(level => Rows.Get<ConfBuilding>(At(CityHall, level))!.buildingIcon));

    [Fact]
    public void The_price_of_each_City_Hall_level_fits_into_the_stores_that_it_allows()
    {
        foreach (var hall in Rows.Of<ConfBuilding>().Where(row => row is { buildingClass: CityHall, level: > 0 }))
        {
            var (plain, better) = hall.upgradeResource == ResourceIds.Bread ? (Pantry, MarketHall) : (IronStore, IronVault);
            var allowed = Rows.Get<ConfStrongholdLimit>(hall.level)!.openNum;
            var room = ((allowed[plain - 1] - allowed[better - 1]) * Highest(plain, hall.level).maxStoredResource1)
                + (allowed[better - 1] * Highest(better, hall.level).maxStoredResource1);

            Assert.InRange(hall.upgradeCost, 0, Rows.ValueOf(GameConstants.INIT_FOOD_LIMIT) + room);
        }
    }

    [Fact]
    public void Nobody_loses_room_or_output_by_a_conversion() =>
        Assert.All(Rows.Of<ConfConvertBuilding>().Where(row => row.buildingRank == 1), conversion =>
        {
            var before = Highest(conversion.buildingClass, hallLevel: 20);
            var after = Rows.Get<ConfBuilding>(At(conversion.convertList, 1))!;
            Assert.True(after.maxStoredResource1 >= before.maxStoredResource1 && after.resource1PerHour >= before.resource1PerHour);
        });

    [Fact]
    public void Every_building_that_the_Hall_allows_finds_an_open_plot()
    {
        foreach (var types in Rows.Of<ConfBuildingClass>().Where(type => type.build != PlotKinds.None).GroupBy(type => type.build))
        {
            foreach (var hall in Rows.Of<ConfStrongholdLimit>())
            {
                var allowed = types.Sum(type => hall.openNum[type.sn - 1]);
                var plots = Rows.Of<ConfBuildingDefaultSpace>().Count(plot => plot.spaceType == types.Key && plot.areaId <= hall.openArea);
                Assert.True(
                    allowed <= plots,
                    $"City Hall {hall.sn} allows {allowed} buildings of {string.Join(", ", types.Select(type => NameOf(type.sn)))}, and has "
                    + $"{plots} plots for them. Add a plot to CityRows.Plots, or take a number from their HallLevels in BuildingKind.All.");
            }
        }
    }

    [Theory]
    [InlineData(PlotIds.CityHall, CityHall)]
    [InlineData(PlotIds.Watchtower, Watchtower)]
    [InlineData(PlotIds.FirstPantry, Pantry)]
    [InlineData(PlotIds.FirstFarm, Farm)]
    public void The_fixed_plots_take_their_buildings(int plot, int type) =>
        Assert.Equal(Rows.Get<ConfBuildingClass>(type)!.build, Rows.Get<ConfBuildingDefaultSpace>(plot)!.spaceType);

    private static string NameOf(int type) => Rows.Get<ConfKey>(Rows.Get<ConfBuildingClass>(type)!.name)!.English;

    /// <summary>The last level that a building of that type reaches under a City Hall.</summary>
    private static ConfBuilding Highest(int type, int hallLevel)
    {
        var row = Rows.Get<ConfBuilding>(At(type, 1))!;
        while (row.nextLevelSn > 0 && row.holdlLevel <= hallLevel) row = Rows.Get<ConfBuilding>(row.nextLevelSn)!;

        return row;
    }
}
