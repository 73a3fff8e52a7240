namespace Tessaroon.Server;

/// <summary>Short cuts for looking, testing and measuring: a grown city, any building, the second builder.</summary>
internal sealed class ShowCityFeature : IFeature
{
    private const int Ore = 3000;

    public void Register(Registry on)
    {
        on.Grow(LoginStage.Record, Grow);
        on.Command("put", "PLOT ROW", "puts a building there, such as 1004 609 for a farm of level 9", Put);
        on.Command("builder", "TIME", "hires the second builder", Hire);
    }

    private static void Grow(Player player)
    {
        var city = player.Get<City>();
        foreach (var (plot, row) in ShowCity.Grown)
        {
            Put(player, plot, row);
        }

        foreach (var resource in (int[])[ResourceIds.Bread, ResourceIds.Iron, ResourceIds.People, ResourceIds.Ore])
        {
            var plenty = resource == ResourceIds.Ore ? Ore : city.Limit(resource) / 2;
            player.Give(resource, Math.Max(0, plenty - player.Amount(resource)));
        }

        city.Standing.ToList().ForEach(building => Builders.Finish(player, building, player.Now));
        var site = city.At(ShowCity.BusyPlot)!;
        Builders.Start(player, site, eBuildingState.Upgrade, Work.ToGrow(site.Row));
    }

    private static void Put(Player player, Arguments words)
    {
        var plot = words.Number<int>();
        var row = GameRows.Shipped.Get<ConfBuilding>(words.Number<int>());
        if (GameRows.Shipped.Get<ConfBuildingDefaultSpace>(plot) is null || row is not { level: > 0 }
            || (row.buildingClass == BuildingIds.CityHall) != (plot == PlotIds.CityHall))
        {
            throw new FormatException("PLOT is from 1001 on and ROW is type × 100 + level. The City Hall stays on 1001.");
        }

        Put(player, plot, row.sn);
    }

    /// <summary>The building comes half full, as if it had been at work for a while.</summary>
    private static void Put(Player player, int plot, int row)
    {
        var city = player.Get<City>();
        if (city.At(plot) is { } busy) Builders.Finish(player, busy, player.Now);

        if (city.At(plot) is { } old)
        {
            city.Buildings.Remove(old);
            player.Push(new SCBackupBuildingUpdate { del = old.Id });
        }

        var building = city.Add(plot, row, player.Now);
        foreach (var product in building.Products) building.Stocks[product.Resource] = new(product.Capacity / 2, player.Now);

        player.Report(building);
        if (plot == PlotIds.CityHall)
        {
            player.KeepOpenAreas();
            player.ReportAreas();
        }

        HarvestFeature.KeepReporting(player);
    }

    private static void Hire(Player player, Arguments words)
    {
        player.Get<City>().SecondBuilderUntil = player.Now + (long)words.Time().TotalMilliseconds;
        Builders.ReportAll(player);
    }
}
