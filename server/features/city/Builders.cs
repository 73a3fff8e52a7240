namespace Tessaroon.Server;

/// <summary>The two builders of a city: they take a job, and finish it when its time is up.</summary>
internal static class Builders
{
    private const int First = 1, Second = 2;

    /// <exception cref="Refusal">No builder is free.</exception>
    public static void Start(Player player, Building building, eBuildingState kind, Work work, int target = 0)
    {
        var city = player.Get<City>();
        var builder = Hired(player).MinBy(each => SiteOf(city, each)?.Job?.Due ?? 0);
        if (SiteOf(city, builder) is { Job: { } last } site)
        {
            // The client offers a builder by its own countdown, which is reckoned in whole seconds and may end up to two of them early.
            Refusal.Unless(last.Due - player.Now < 2000, BuildingRefusals.NoBuilder);
            Finish(player, site, player.Now);
        }

        building.Job = new(builder, kind, work, player.Now + work.Seconds * 1000L, target);
        player.SetTimer(new JobDone(building.Id), building.Job.Due);
        player.Report(building);
        player.Push(new SCBuildingWorker { workers = Describe(player, builder) });
    }

    /// <param name="time">When the work ended, which may be long ago: the new level has been yielding since.</param>
    public static void Finish(Player player, Building building, long time)
    {
        if (building.Job is not { } job) return;

        player.CancelTimer(new JobDone(building.Id));
        building.Produce(time);
        building.Job = null;
        if (job.Kind != eBuildingState.Convert)
        {
            Grow(building, time);
            player.Report(building);
        }

        // The client ends the work of a building that it still has, so this goes before a conversion takes it away.
        player.Push(new SCRemoveBuildingWorker { ids = { job.Builder } });
        if (job.Kind == eBuildingState.Convert) Replace(player, building, job.Target, time);
        else if (building.Plot == PlotIds.CityHall) player.ReportAreas();

        HarvestFeature.KeepReporting(player);
        var result = job.Kind == eBuildingState.Convert ? player.Get<City>().Find(job.Target) : building;
        player.Did(new BuildingFinished(result.Row.buildingClass, result.Row.level));
    }

    public static void ReportAll(Player player)
    {
        var queue = new SCBuildingQueue();
        var atWork = player.Get<City>().Buildings.Select(building => building.Job?.Builder ?? First);
        queue.workers.AddRange(Hired(player).Union(atWork).Select(builder => Describe(player, builder)));
        player.Push(queue);
    }

    private static int[] Hired(Player player) => player.Now < player.Get<City>().SecondBuilderUntil ? [First, Second] : [First];

    private static Building? SiteOf(City city, int builder) => city.Buildings.Find(building => building.Job?.Builder == builder);

    private static void Grow(Building building, long time)
    {
        // The watch of a new tower starts to count now, so nobody is called to an empty one.
        if (building.Row.level == 0) building.Collected = time;

        // Not by nextLevelSn: since this work was paid for, a new version of the rows may have ended the way up here.
        var above = BuildingIds.At(building.Row.buildingClass, building.Row.level + 1);
        building.RowSn = GameRows.Shipped.Get<ConfBuilding>(above)?.sn ?? building.RowSn;
        building.StartProducing(time);
    }

    private static void Replace(Player player, Building old, int targetId, long time)
    {
        var city = player.Get<City>();
        var target = city.Buildings.Single(building => building.Id == targetId);
        target.Plot = old.Plot;
        old.Plot = Building.PutAside;
        target.Leader = old.Leader;
        old.Leader = null;
        if (target.Row.level == 0) Grow(target, time);
        else target.StartProducing(time);

        // What waits to be collected moves along. Only the guests of an Inn wait for its return, as a House takes none.
        foreach (var (resource, _, _) in target.Products)
        {
            target.Stocks[resource] = new(target.StockOf(resource) + old.StockOf(resource), time);
            old.Stocks.Remove(resource);
        }

        player.Push(new SCBackupBuildingUpdate
        {
            addBackup = city.Describe(old),
            delBackup = target.Id,
            del = old.Id,
            add = city.Describe(target),
        });
        player.Report(target);
    }

    private static DBuildingWorker Describe(Player player, int builder)
    {
        var city = player.Get<City>();
        var site = SiteOf(city, builder);
        var life = builder == Second ? Math.Max(0, city.SecondBuilderUntil - player.Now) : 0;
        return new()
        {
            id = builder,
            status = (int)(site?.Job?.Kind ?? eBuildingState.Idle),
            buildingId = site?.Id ?? 0,
            leftTime = site?.Job?.Due - player.Now ?? 0,
            lifeTime = life,
            leftLifeTime = life,
            targetBuildingId = site?.Job?.Target ?? 0,
            isVip = builder == Second,
        };
    }

    /// <summary>The timer of a job.</summary>
    internal sealed record JobDone(int Building);
}
