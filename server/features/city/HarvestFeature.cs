namespace Tessaroon.Server;

/// <summary>Collecting from farms, mines, inns and the watchtower, and the reports by which their stocks grow on the client.</summary>
internal sealed class HarvestFeature : IFeature
{
    private const long ReportEvery = 10_000, LookForPlayerEvery = 60_000;

    public void Register(Registry on)
    {
        on.Request<CSCollectBuilding>(Collect);
        on.Timer<ReportDue>((player, _, _) => Report(player));
    }

    /// <summary>Call it whenever a stock may have room again.</summary>
    public static void KeepReporting(Player player)
    {
        if (player.IsInTutorial()) return;

        var city = player.Get<City>();
        var isWaiting = city.NextReport > player.Now && city.NextReport <= player.Now + ReportEvery;
        if (!isWaiting && Filling(player).Count > 0) Await(player, ReportEvery);
    }

    private static void Collect(Player player, CSCollectBuilding request)
    {
        var city = player.Get<City>();
        var building = city.Find(request.buildingId);
        Refusal.Unless(building.Products.Length > 0);
        var pause = GameRows.Shipped.ValueOf(GameConstants.WATCHTOWER_COLLECT_RES_TIME);
        Refusal.Unless(!building.IsWatchtower || player.Now / 1000 >= building.Collected / 1000 + pause, BuildingRefusals.TooEarly);
        building.Produce(player.Now);
        var hasCollected = false;
        foreach (var (resource, _, _) in building.Products)
        {
            var amount = (int)Math.Clamp(city.Limit(resource) - player.Amount(resource), 0, building.StockOf(resource));
            if (amount > 0)
            {
                building.Take(resource, amount);
                building.Collected = player.Now;
                player.Give(resource, amount);
                hasCollected = true;
            }

            player.Push(new SCBuildingCurrencyChanged
            {
                buildingId = building.Id,
                currencyId = resource == ResourceIds.People ? (int)eHarvestType.People : resource,
                amount = amount,
                remain = building.StockOf(resource),
            });
        }

        if (building.IsWatchtower) player.Report(building);

        KeepReporting(player);
        if (hasCollected) player.Did(new Collected(building.Row.buildingClass));
    }

    /// <summary>A reconnect brings a player back without a login, so absent ones are looked for until all is full.</summary>
    private static void Report(Player player)
    {
        var filling = Filling(player);
        if (!player.IsOnline && !filling.TrueForAll(building => building.IsFullAt(player.Now)))
        {
            Await(player, LookForPlayerEvery);
            return;
        }

        filling.ForEach(player.Report);
        KeepReporting(player);
    }

    /// <summary>The client counts the watchtower's stock on by itself.</summary>
    private static List<Building> Filling(Player player) =>
        [.. player.Get<City>().Standing.Where(building => building is { IsWatchtower: false, HadRoom: true })];

    // From now and not from when it was due: a report that was missed is not worth making up for.
    private static void Await(Player player, long delay) =>
        player.SetTimer(new ReportDue(), player.Get<City>().NextReport = player.Now + delay);

    private sealed record ReportDue;
}
