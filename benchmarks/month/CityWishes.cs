using msg;
using Tessaroon.Config;
using Tessaroon.Rows;
using Tessaroon.Rules;
using Tessaroon.Server;
using static Tessaroon.Config.BuildingIds;
using static Tessaroon.Config.ResourceIds;

namespace Tessaroon.Benchmarks;

/// <summary>Collecting, and work for the builder: the City Hall first, then whatever has fallen behind most.</summary>
internal static class CityWishes
{
    private const int MostBehind = 2;

    private static GameRows Rows => GameRows.Shipped;

    public static IEnumerable<Wish> Of(Player player)
    {
        var city = player.Get<City>();
        foreach (var building in city.Standing.Where(building => building.Row.level > 0 && IsWorthCollecting(player, building)))
        {
            yield return new(new CSCollectBuilding { buildingId = building.Id }, 2);
        }

        var hall = city.At(PlotIds.CityHall)!;
        var next = Work.ToGrow(hall.Row);
        if (city.Buildings.Find(building => building.Job is not null) is { Job: { } job } site)
        {
            // Gems go to the City Hall, or to what keeps it waiting.
            var gems = job.Work.GemsToFinish((job.Due - player.Now) / 1000);
            var isUrgent = site == hall || player.Amount(next.Resource) >= next.Cost;
            if (isUrgent && gems <= player.Amount(Gems)) yield return new(new CSCompleteBuildingWorker { buildingId = site.Id });
            yield break;
        }

        // The City Hall waits for what is far behind it. Else only small change of what it needs next goes elsewhere, unless its price does
        // not even fit into the store.
        var jobs = Jobs(player, city).OrderBy(each => each.Lead).ToList();
        var isHallNext = hall.Row.nextLevelSn > 0
            && !jobs.Exists(each => each.Work.Resource == next.Resource && each.Lead < city.Hall.sn - MostBehind);
        if (isHallNext && city.Limit(next.Resource) >= next.Cost)
        {
            if (player.Amount(next.Resource) >= next.Cost) yield return new(new CSUpgradeBuilding { buildingId = hall.Id });
            jobs.RemoveAll(each => each.Work.Resource == next.Resource && each.Work.Cost > next.Cost / 4);
        }

        foreach (var each in jobs.Where(each => player.Amount(each.Work.Resource) >= each.Work.Cost)) yield return new(each.Request);
    }

    /// <returns>Null if the City Hall is growing or has come to its end.</returns>
    public static string? WaitsFor(Player player)
    {
        var city = player.Get<City>();
        var hall = city.At(PlotIds.CityHall)!;
        var next = Work.ToGrow(hall.Row);
        if (hall.Job is not null || hall.Row.nextLevelSn == 0) return null;
        if (player.Amount(next.Resource) >= next.Cost) return "a builder for the City Hall";
        return $"{(next.Resource == Bread ? "bread" : "iron")} for the City Hall";
    }

    private static bool IsWorthCollecting(Player player, Building building)
    {
        const long LeastHours = 1;
        var city = player.Get<City>();
        building.Produce(player.Now);
        return player.Now - building.Collected > LeastHours * TimeSpan.MillisecondsPerHour && building.Products.Any(product =>
            building.StockOf(product.Resource) > 0 && player.Amount(product.Resource) < city.Limit(product.Resource));
    }

    /// <summary>All that a builder could do, and how far each building has come: the City Hall that its next level needs.</summary>
    private static IEnumerable<(Utils.msg_base Request, Work Work, int Lead)> Jobs(Player player, City city)
    {
        foreach (var type in Rows.Of<ConfBuildingClass>())
        {
            var site = Rows.Get<ConfBuilding>(At(type.sn, 0))!;
            var plot = Rows.Of<ConfBuildingDefaultSpace>().FirstOrDefault(each => city.At(each.sn) is null && player.HasArea(each.areaId)
                && Requirements.ToBuild(site, type, each, city.Hall, city.Owned(type.sn)) == Obstacle.None);
            if (plot is not null) yield return (new CSBuyBuilding { id = plot.sn, confId = site.sn }, Work.ToGrow(site), 0);
        }

        var idle = city.Standing
            .Where(each => each.Row.level > 0 && each.Plot != PlotIds.CityHall && each.Workshop is not { IsInUse: true }).ToList();
        foreach (var building in idle)
        {
            // Both forges are needed for runes.
            var better = Rows.Of<ConfConvertBuilding>().FirstOrDefault(row => row.buildingClass == building.Row.buildingClass
                && row.buildingClass != Forge && Requirements.ToConvert(row, building.Row.level, city.Hall.sn) == Obstacle.None
                && Requirements.AllowsNew(row, row.buildingRank, city.Hall, city.Owned(row.convertList)));
            if (better is null) continue;
            var request = new CSConvertBuilding { buildingId = building.Id, convertConfId = At(better.convertList, 0) };
            yield return (request, Work.ToConvert(better, bringsBack: false), 0);
        }

        foreach (var building in idle.Where(each => Requirements.ToUpgrade(each.Row, city.Hall.sn, int.MaxValue) == Obstacle.None))
        {
            yield return (new CSUpgradeBuilding { buildingId = building.Id }, Work.ToGrow(building.Row), LeadOf(building));
        }
    }

    private static int LeadOf(Building building) => building.Row.holdlLevel + building.Row.buildingClass switch
    {
        Farm or IronMine or Pantry or IronStore or MillFarm or DeepMine or MarketHall or IronVault or TrainingCamp => 0,
        House or Inn or Watchtower => 1,
        _ => 4,
    };
}
