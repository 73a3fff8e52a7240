namespace Tessaroon.Server;

/// <summary>A player's buildings and builders.</summary>
internal sealed class City : IPossession
{
    /// <summary>Those that stand, and those that conversions have put aside.</summary>
    public List<Building> Buildings { get; set; } = [];

    public int LastId { get; set; }

    /// <summary>Until when the second builder takes new work.</summary>
    public long SecondBuilderUntil { get; set; }

    public Swap? LastSwap { get; set; }

    /// <summary>When the stocks are next reported.</summary>
    public long NextReport { get; set; }

    /// <summary>The latest relic's, which new buildings get too.</summary>
    public Doubling? Doubling { get; set; }

    /// <summary>The lookouts won, which a watchtower that is built later gets too.</summary>
    public int Lookouts { get; set; }

    internal IEnumerable<Building> Standing => Buildings.Where(building => building.Stands);

    internal ConfStrongholdLimit Hall =>
        GameRows.Shipped.Get<ConfStrongholdLimit>(At(PlotIds.CityHall)?.Row.level ?? 1)!;

    internal Building? Watchtower => Standing.FirstOrDefault(building => building is { IsWatchtower: true, Row.level: > 0 });

    public Building? At(int plot) => Standing.FirstOrDefault(building => building.Plot == plot);

    /// <exception cref="Refusal">No building of that id stands in this city.</exception>
    public Building Find(int id) => Standing.FirstOrDefault(building => building.Id == id) ?? throw new Refusal(BuildingRefusals.Unknown);

    /// <exception cref="Refusal">As with <see cref="Find"/>, or a builder is at work on it, or it is a workshop in use.</exception>
    public Building FindIdle(int id)
    {
        var building = Find(id);
        Refusal.Unless(building.Job is null, BuildingRefusals.Busy);
        Refusal.Unless(building.Workshop is not { IsInUse: true }, WorkshopRefusals.InUse);
        return building;
    }

    /// <summary>The highest level of that type: 0 for a building site, and null while there is not even that.</summary>
    public int? LevelOf(int type) =>
        Standing.Select(building => building.Row).Where(row => row.buildingClass == type).Max(row => (int?)row.level);

    public int Owned(int type) => Buildings.Count(building => building.Row.buildingClass == type);

    /// <summary>Whether a running conversion is going to put this building on a plot.</summary>
    public bool IsAwaited(Building stored) => Buildings.Exists(building => building.Job?.Target == stored.Id);

    public Building Add(int plot, int rowSn, long now)
    {
        var building = new Building { Id = ++LastId, Plot = plot, RowSn = rowSn, Doubling = Doubling };
        building.Lookouts = building.IsWatchtower ? Lookouts : 0;
        building.StartProducing(now);
        Buildings.Add(building);
        return building;
    }

    /// <summary>From now on; what was made before stays as it was made.</summary>
    public void Double(Doubling doubling, long now)
    {
        foreach (var building in Standing) building.Produce(now);

        Doubling = doubling;
        Buildings.ForEach(building => building.Doubling = doubling);
    }

    /// <summary>From now on, as with <see cref="Double"/>.</summary>
    public void SetLookouts(int count, long now)
    {
        Lookouts = count;
        foreach (var tower in Buildings.Where(building => building.IsWatchtower))
        {
            tower.Produce(now);
            tower.Lookouts = count;
        }
    }

    /// <summary>How much of a resource the player can keep.</summary>
    public long Limit(int resource)
    {
        var without = resource switch
        {
            ResourceIds.Bread => GameConstants.INIT_FOOD_LIMIT,
            ResourceIds.Iron => GameConstants.INIT_IRON_LIMIT,
            ResourceIds.People => GameConstants.INIT_PEOPLE_LIMIT,
            _ => null,
        };
        return without is null
            ? long.MaxValue
            : GameRows.Shipped.ValueOf(without) + Standing.Sum(each => Storage.RoomIn(each.Row, resource));
    }

    /// <summary>Two buildings that changed places, and when.</summary>
    internal sealed record Swap(int Moved, int Other, long Time);
}
