namespace Tessaroon.Server;

/// <summary>Building, upgrading and converting, and the gems that stand in for time or for what is missing.</summary>
internal sealed class ConstructionFeature : IFeature
{
    private static GameRows Rows => GameRows.Shipped;

    public void Register(Registry on)
    {
        on.Request<CSBuyBuilding>(
            (player, request) => Build(player, request.id, request.confId, Pay),
            refused: request => new SCBuyBuildingResult { id = request.id, buildingId = 0, success = false });
        on.Request<CSUpgradeBuilding>(
            (player, request) => Upgrade(player, request.buildingId, Pay),
            refused: request => new SCUpgradeBuildingResult { buildingId = request.buildingId, success = false });
        on.Request<CSConvertBuilding>(
            (player, request) => Convert(player, request.buildingId, request.convertConfId, request.targetBuildingId, Pay),
            refused: request => new SCConvertBuildingResult { ret = (int)AnswerCode.Refused, buildingId = request.buildingId });
        on.Request<CSCompleteBuildingWorker>(
            Hurry, refused: request => new SCCompleteBuildingWorker { buildingId = request.buildingId, success = false });
        on.Exchange(ExchangeKind.Build, (player, values) => Build(player, values.Int(0), values.Int(1), PayOreWithGems));
        on.Exchange(ExchangeKind.Upgrade, (player, values) => Upgrade(player, values.Int(0), PayWithGems));
        on.Exchange(ExchangeKind.Convert, (player, values) => Convert(player, values.Int(0), values.Int(1), storedId: 0, PayWithGems));
        on.Timer<Builders.JobDone>((player, done, due) => Builders.Finish(player, player.Get<City>().Find(done.Building), due));
    }

    private static void Build(Player player, int plotId, int rowSn, Action<Player, Work> pay)
    {
        player.RefuseWithout(PlayerAuthority.BUILDING_LEVELUP);
        var city = player.Get<City>();
        var site = Rows.Get<ConfBuilding>(rowSn);
        var plot = Rows.Get<ConfBuildingDefaultSpace>(plotId);
        var type = Rows.Get<ConfBuildingClass>(site?.buildingClass ?? 0);
        Refusal.Unless(site is { level: 0 } && plot is not null && type is not null, BuildingRefusals.Unknown);
        Refusal.Unless(city.At(plotId) is null, BuildingRefusals.PlotTaken);
        Require(Requirements.ToBuild(site, type, plot, city.Hall, city.Owned(type.sn)));
        Refusal.Unless(player.HasArea(plot.areaId), CampaignRefusals.AreaHeld);
        var building = city.Add(plotId, rowSn, player.Now);
        player.Push(new SCBuyBuildingResult { id = plotId, buildingId = building.Id, success = true });
        Builders.Start(player, building, eBuildingState.Construct, Work.ToGrow(site));
        pay(player, Work.ToGrow(site));
    }

    private static void Upgrade(Player player, int id, Action<Player, Work> pay)
    {
        player.RefuseWithout(PlayerAuthority.BUILDING_LEVELUP);
        var city = player.Get<City>();
        var building = city.FindIdle(id);
        Require(Requirements.ToUpgrade(building.Row, city.Hall.sn, levelLimit: int.MaxValue));
        player.Push(new SCUpgradeBuildingResult { buildingId = id, success = true });
        Builders.Start(player, building, eBuildingState.Upgrade, Work.ToGrow(building.Row));
        pay(player, Work.ToGrow(building.Row));
    }

    /// <param name="storedId">The building to bring back; 0 takes any of that row, or for a row of level 0 makes a new one.</param>
    private static void Convert(Player player, int id, int resultSn, int storedId, Action<Player, Work> pay)
    {
        player.RefuseWithout(PlayerAuthority.BUILDING_LEVELUP);
        var city = player.Get<City>();
        var building = city.FindIdle(id);
        var result = Rows.Get<ConfBuilding>(resultSn);
        var conversion = Rows.Of<ConfConvertBuilding>()
            .FirstOrDefault(row => row.buildingClass == building.Row.buildingClass && row.convertList == result?.buildingClass);
        Refusal.Unless(result is not null && conversion is not null, BuildingRefusals.Unknown);
        Require(Requirements.ToConvert(conversion, building.Row.level, city.Hall.sn));

        var bringsBack = result.level > 0 || storedId != 0;
        var target = bringsBack ? Stored(city, conversion, result, storedId) : NewSite(player, conversion, result);
        var work = Work.ToConvert(conversion, bringsBack);

        // The client times and prices the work by its result, so it hears of that first.
        var awaited = city.Describe(target);
        awaited.status = (int)eBuildingState.Convert;
        player.Push(bringsBack ? new SCBackupBuildingUpdate { modBackup = awaited } : new SCBackupBuildingUpdate { addBackup = awaited });
        player.Push(new SCConvertBuildingResult { ret = 0, buildingId = id, convertConfId = resultSn });
        Builders.Start(player, building, eBuildingState.Convert, work, target.Id);
        pay(player, work);
    }

    private static Building Stored(City city, ConfConvertBuilding conversion, ConfBuilding result, int storedId)
    {
        Refusal.Unless(result.level >= conversion.convertNeedLevel2, BuildingRefusals.LevelTooLow);
        return city.Buildings.Find(each => !each.Stands && each.RowSn == result.sn && (storedId == 0 || each.Id == storedId)
            && !city.IsAwaited(each)) ?? throw new Refusal(BuildingRefusals.Unknown);
    }

    private static Building NewSite(Player player, ConfConvertBuilding conversion, ConfBuilding site)
    {
        var city = player.Get<City>();
        var rank = Rows.Get<ConfBuildingClass>(conversion.buildingClass)?.buildingRank ?? 0;
        Refusal.Unless(Requirements.AllowsNew(conversion, rank, city.Hall, city.Owned(site.buildingClass)), BuildingRefusals.TooMany);
        return city.Add(Building.PutAside, site.sn, player.Now);
    }

    /// <summary>A work that has ended meanwhile is no reason to refuse, and costs nothing.</summary>
    private static void Hurry(Player player, CSCompleteBuildingWorker request)
    {
        var city = player.Get<City>();
        var building = city.Buildings.Find(each => each.Id == request.buildingId) ?? throw new Refusal(BuildingRefusals.Unknown);
        if (building.Job is { } job)
        {
            // The client counts in whole seconds and may be one short. Nobody pays more than they were shown.
            var secondsLeft = (job.Due - player.Now) / 1000 - 1;
            player.Pay(ResourceIds.Gems, job.Kind == eBuildingState.Convert ? job.Work.SkipCost : job.Work.GemsToFinish(secondsLeft));
            Builders.Finish(player, building, player.Now);
        }

        player.Push(new SCCompleteBuildingWorker { buildingId = building.Id, success = true });
    }

    private static void Pay(Player player, Work work) => player.Pay(work.Resource, work.Cost);

    /// <summary>The bread and iron for a new building must be earned.</summary>
    private static void PayOreWithGems(Player player, Work work)
    {
        var isEarned = work.Resource is ResourceIds.Bread or ResourceIds.Iron;
        Refusal.Unless(!isEarned || player.Amount(work.Resource) >= work.Cost, RefusalKeys.NotEnough);
        PayWithGems(player, work);
    }

    private static void PayWithGems(Player player, Work work) => player.PayWithGems(work.Resource, work.Cost);

    private static void Require(Obstacle obstacle) => Refusal.Unless(obstacle == Obstacle.None, obstacle switch
    {
        Obstacle.WrongPlot => BuildingRefusals.WrongPlot,
        Obstacle.HallTooLow => BuildingRefusals.HallTooLow,
        Obstacle.TooMany => BuildingRefusals.TooMany,
        Obstacle.TopLevel => BuildingRefusals.TopLevel,
        Obstacle.LevelTooLow => BuildingRefusals.LevelTooLow,
        _ => RefusalKeys.NotNow,
    });
}
