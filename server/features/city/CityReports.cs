namespace Tessaroon.Server;

/// <summary>Tells the client how its city stands.</summary>
internal static class CityReports
{
    public static DCommonBuilding Describe(this City city, Building building) => new()
    {
        id = building.Plot,
        buildingId = building.Id,
        confId = building.RowSn,
        typeId = building.Row.buildingClass,
        status = (int)(building.Job?.Kind ?? (city.IsAwaited(building) ? eBuildingState.Convert : eBuildingState.Idle)),
    };

    /// <summary>In the message of its type, with the stock of this moment.</summary>
    public static void Report(this Player player, Building building)
    {
        building.Produce(player.Now);
        var record = player.Get<City>().Describe(building);
        player.Push(building switch
        {
            { IsWatchtower: true } => new SCBuildingWatchTower
            {
                building = record,
                collectFood = building.StockOf(ResourceIds.Bread),
                collectIron = building.StockOf(ResourceIds.Iron),
                lastCollectTime = player.Now,
                lastPlayerCollectTime = building.Collected,
            },
            { Products: [var product] } => new SCBuildingResource
            {
                building = record,
                collect = building.StockOf(product.Resource),
                lastCollectTime = player.Now,
                heroId = building.HeroId,
            },
            _ when Trade.Of(building) is { } trade => trade.Describe(player, building, record),
            _ => new SCCommonBuilding { building = record },
        });
    }

    /// <summary>The client takes every area that is not listed as held by sleepwalkers.</summary>
    public static void ReportAreas(this Player player)
    {
        var areas = new SCUnlockBlockInfo();
        areas.info.AddRange(
            from area in GameRows.Shipped.Of<ConfBuildingZombies>()
            where player.HasArea(area.sn)
            select new DUnlockBlock { blockId = area.sn, stageId = area.levelId });
        player.Push(areas);
    }
}
