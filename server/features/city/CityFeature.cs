namespace Tessaroon.Server;

/// <summary>The city that a player starts with and finds at each login, and the moving of buildings.</summary>
internal sealed class CityFeature : IFeature
{
    /// <summary>Nobody can choose two buildings anew in this time, so the same swap within it is an echo of the first.</summary>
    private const long Echo = 1000;

    public void Register(Registry on)
    {
        on.NewPlayer(Found);

        // Other features may fail at login and spoil only their share. A city that cannot be read is no city to enter.
        on.Human((player, _) => Refusal.Unless(player.Get<City>().At(PlotIds.CityHall) is not null));
        on.Login(LoginStage.City, PushCity);
        on.Request<CSBuildingRelocate>(Relocate, refused: request => Answer(request, success: false));
    }

    private static void Found(Player player)
    {
        foreach (var (plot, row) in ShowCity.New)
        {
            player.Get<City>().Add(plot, row, player.Now);
        }
    }

    private static void PushCity(Player player)
    {
        var city = player.Get<City>();
        player.ReportAreas();
        player.Push(new SCBuildingInfoStart { humanId = player.Id });
        foreach (var building in city.Standing) player.Report(building);

        // Before the builders, whose conversions name them.
        player.Push(new SCBackupBuildingInit { building = [.. city.Buildings.Where(building => !building.Stands).Select(city.Describe)] });
        Builders.ReportAll(player);
        player.Push(new SCBuildingInfoEnd { humanId = player.Id });
        HarvestFeature.KeepReporting(player);
    }

    private static void Relocate(Player player, CSBuildingRelocate request)
    {
        var city = player.Get<City>();
        var moved = city.Find(request.buildingId);
        var other = city.Find(request.targetBuildingId);
        Refusal.Unless(moved != other);
        Refusal.Unless(Abilities.CanMove(moved.Row) && Abilities.CanMove(other.Row), BuildingRefusals.Rooted);
        var isEcho = city.LastSwap is { } last && (last.Moved, last.Other) == (moved.Id, other.Id) && player.Now - last.Time < Echo;
        if (!isEcho)
        {
            (moved.Plot, other.Plot) = (other.Plot, moved.Plot);
            city.LastSwap = new(moved.Id, other.Id, player.Now);
        }

        player.Push(Answer(request, success: !isEcho));
    }

    private static SCBuildingRelocate Answer(CSBuildingRelocate request, bool success) =>
        new() { fromBuildingId = request.buildingId, toBuildingId = request.targetBuildingId, success = success };
}
