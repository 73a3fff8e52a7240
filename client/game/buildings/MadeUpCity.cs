namespace Tessaroon.Client;

/// <summary>A city without a server, for scenes and tests. Log a <see cref="MadeUpPlayer"/> in first, who brings the clock.</summary>
/// <example><c>MadeUpCity.Grown(); var farm = MadeUpCity.Put(1004, eBuildingType.Farm, level: 3, stock: 500);</c></example>
public static class MadeUpCity
{
    private const int BuilderId = 1;

    private static SCBuildingHandler Handler => new();

    /// <summary>City Hall, pantry and farm, and a builder with nothing to do.</summary>
    public static void New() => Found(ShowCity.New);

    /// <summary>City Hall 12 and every type of building, with half-full stocks.</summary>
    /// <param name="busy">Whether the builder is upgrading a house.</param>
    public static void Grown(bool busy = true)
    {
        Found(ShowCity.Grown, share: 0.5f);
        if (busy) Work(HomeModel.Instance.GetBuildingByGId(ShowCity.BusyPlot)!, secondsLeft: 3840);
    }

    /// <summary>Adds or replaces the building of a plot. Its id is that of the plot less 1000.</summary>
    public static HomeBuildingData Put(int plot, eBuildingType type, int level = 1, int stock = 0) =>
        Put(plot, ConfBuilding.array.First(row => row.buildingClass == (int)type && row.level == level), stock);

    /// <summary>Sets the builder to work on a building: a construction at level 0, else an upgrade.</summary>
    public static void Work(HomeBuildingData building, int secondsLeft) => BuildQueueModel.Instance.SetQueue(new()
    {
        id = BuilderId,
        status = (int)(building.level == 0 ? eBuildingState.Construct : eBuildingState.Upgrade),
        buildingId = building.buildingId,
        leftTime = secondsLeft * 1000L,
    });

    /// <summary>Ends that work as the server would.</summary>
    public static void Finish(HomeBuildingData building)
    {
        Put(building.gridId, building.buildingType, building.level + 1, building.collected);
        BuildQueueModel.Instance.RemoveQueue(BuilderId);
    }

    private static void Found(IReadOnlyDictionary<int, int> plan, float share = 0)
    {
        Handler.OnSCBuildingInfoStart(new());
        foreach (var (plot, sn) in plan)
        {
            var row = ConfBuilding.Get(sn)!;
            Put(plot, row, (int)(Production.Of(row).Capacity * share));
        }

        BuildQueueModel.Instance.SetQueue(new() { id = BuilderId });
        Handler.OnSCBuildingInfoEnd(new());
        for (var area = 0; area <= HomeGridLockModel.Instance.UnlockArea; area++) HomeGridMonsterModel.Instance.SetAreaZombie(area, false);
    }

    private static HomeBuildingData Put(int plot, ConfBuilding row, int stock)
    {
        var record = new DCommonBuilding { id = plot, buildingId = plot - 1000, confId = row.sn, typeId = row.buildingClass };
        var building = HomeModel.Instance.SetBuilding(record);
        if (building.IsResBuilding) building.SetResource(stock);
        if (building.buildingType is eBuildingType.Forge or eBuildingType.HunterLodge)
            Handler.OnSCBuildingCraft(new() { building = record });
        if (building.buildingType == eBuildingType.TrainingCamp) Handler.OnSCBuildingTrain(new() { building = record });
        if (building.buildingType != eBuildingType.Watchtower) return building;
        var now = PlayerInfoModel.Instance.CurrentTimestampMiSecond;
        Handler.OnSCBuildingWatchTower(new() { building = record, collectFood = stock, collectIron = stock, lastCollectTime = now });
        return building;
    }
}
