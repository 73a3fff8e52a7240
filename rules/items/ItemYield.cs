namespace Tessaroon.Rules;

/// <summary>The resource that using one item brings, and how much of it.</summary>
public readonly record struct ItemYield(int Resource, long Amount)
{
    public const int Food = 2, Iron = 3;

    private const int Energy = 11, RaidFlags = 12, TitanHorns = 13, TowerKeys = 14;
    private const int Farm = 6, Mine = 7, AdvancedMine = 13, AdvancedFarm = 14;
    private const int Hour = 3600;

    /// <summary>It goes into a store, and what does not fit there is lost.</summary>
    public bool IsStored => Resource is Food or Iron;

    /// <summary>None for an item that brings no resource. A clock brings 0 in a city without the farm or mine for it.</summary>
    public static ItemYield? Of(ConfItem item, IEnumerable<ConfBuilding> city) => (ItemUseType)item.useType switch
    {
        ItemUseType.Energy => new(Energy, item.addNum),
        ItemUseType.RaidFlags => new(RaidFlags, item.addNum),
        ItemUseType.TitanHorns => new(TitanHorns, item.addNum),
        ItemUseType.TowerKeys => new(TowerKeys, item.addNum),
        ItemUseType.FoodPack => new(Food, item.addNum),
        ItemUseType.IronPack => new(Iron, item.addNum),
        ItemUseType.FoodTime => new(Food, PerHour(city, AdvancedFarm, Farm) * (item.addNum / Hour)),
        ItemUseType.IronTime => new(Iron, PerHour(city, AdvancedMine, Mine) * (item.addNum / Hour)),
        _ => null,
    };

    private static long PerHour(IEnumerable<ConfBuilding> city, int advanced, int plain) => city
        .Where(row => row.level > 0 && (row.buildingClass == advanced || row.buildingClass == plain))
        .MaxBy(row => (row.buildingClass == advanced, row.level))?.resource1PerHour ?? 0;
}
