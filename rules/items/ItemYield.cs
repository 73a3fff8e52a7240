namespace Tessaroon.Rules;

/// <summary>The resource that using one item brings, and how much of it.</summary>
public readonly record struct ItemYield(int Resource, long Amount)
{
    private const int Hour = 3600;

    /// <summary>It goes into a store, and what does not fit there is lost.</summary>
    public bool IsStored => Resource is ResourceIds.Bread or ResourceIds.Iron;

    /// <summary>None for an item that brings no resource. A clock brings 0 in a city without the farm or mine for it.</summary>
    public static ItemYield? Of(ConfItem item, IEnumerable<ConfBuilding> city) => (ItemUseType)item.useType switch
    {
        ItemUseType.Energy => new(ResourceIds.Energy, item.addNum),
        ItemUseType.RaidFlags => new(ResourceIds.RaidFlags, item.addNum),
        ItemUseType.TitanHorns => new(ResourceIds.TitanHorns, item.addNum),
        ItemUseType.TowerKeys => new(ResourceIds.TowerKeys, item.addNum),
        ItemUseType.FoodPack => new(ResourceIds.Bread, item.addNum),
        ItemUseType.IronPack => new(ResourceIds.Iron, item.addNum),
        ItemUseType.FoodTime => new(ResourceIds.Bread, PerHour(city, BuildingIds.MillFarm, BuildingIds.Farm) * (item.addNum / Hour)),
        ItemUseType.IronTime => new(ResourceIds.Iron, PerHour(city, BuildingIds.DeepMine, BuildingIds.IronMine) * (item.addNum / Hour)),
        _ => null,
    };

    private static long PerHour(IEnumerable<ConfBuilding> city, int advanced, int plain) => city
        .Where(row => row.level > 0 && (row.buildingClass == advanced || row.buildingClass == plain))
        .MaxBy(row => (row.buildingClass == advanced, row.level))?.resource1PerHour ?? 0;
}
