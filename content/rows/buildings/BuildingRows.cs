using static Tessaroon.Config.BuildingIds;
using static Tessaroon.Config.ResourceIds;

namespace Tessaroon.Rows;

/// <summary>Every level of every building: what the next one costs and what this one yields.</summary>
internal sealed class BuildingRows : RowSet
{
    private const int HoursOfStock = 12;

    protected override void Write()
    {
        foreach (var kind in BuildingKind.All)
        {
            for (var level = 0; level <= kind.TopLevel; level++) Add(Row(kind, level));
        }
    }

    private static ConfBuilding Row(BuildingKind kind, int level)
    {
        var step = BuildingStep.ByLevel[level + kind.LevelsAhead];
        var row = new ConfBuilding
        {
            sn = At(kind.Type, level),
            name = BuildingClassRows.NameKey(kind.Type),
            buildingClass = kind.Type,
            level = level,
            buildingIcon = kind.IconAt(level),
            holdlLevel = Math.Min(BuildingStep.TopLevel, HallNeeded(kind, level)),
        };
        (row.upgradeResource, var cost) = Price(kind.Type, level, step);
        if (kind.GrowsAt(level)) row.nextLevelSn = At(kind.Type, level + 1);

        // An older city may still be at work on a level that nobody begins any more.
        if (level < kind.TopLevel)
        {
            row.upgradeCost = cost;
            row.upgradeTime = step.Seconds;
            row.skipCost = BuildingStep.GemsToSkip(step.Seconds);
        }

        SetYield(row, step);
        if (level == 0)
        {
            // A building site already names its resources, but makes and holds nothing.
            row.resource1PerHour = row.resource2PerHour = row.maxStoredResource1 = row.maxStoredResource2 = row.maxMinWarParty = 0;
        }

        return row;
    }

    private static int HallNeeded(BuildingKind kind, int level) => (kind.Type, level) switch
    {
        (_, 0) => kind.HallLevels[0],
        (CityHall, _) => level,
        (HunterLodge, _) => level + 7,
        _ => level + kind.LevelsAhead + 1,
    };

    private static (int Resource, int Amount) Price(int type, int level, BuildingStep step) => type switch
    {
        // Bread and iron in turn, until bread is needed for heroes.
        CityHall => (level % 2 == 1 && level < 10 ? Bread : Iron, step.HallPrice),
        House or Farm or Inn => (Iron, step.Price * 8 / 10),
        IronMine => (Bread, step.Price * 8 / 10),
        IronStore => (Bread, step.Price),
        DeepMine or IronVault => (Bread, step.Price * 13 / 10),
        MillFarm or MarketHall => (Iron, step.Price * 13 / 10),
        AlchemyLab or College or RailMine or SnoozeHouse => level < 4 ? (Iron, step.Price * 12 / 10) : (Ore, 40 * (level - 3)),
        _ => (Iron, step.Price),
    };

    private static void SetYield(ConfBuilding row, BuildingStep step)
    {
        var perHour = row.buildingClass is DeepMine or MillFarm ? step.PerHour * 5 / 4 : step.PerHour;
        var store = row.buildingClass is IronVault or MarketHall ? 2 * step.Store : step.Store;
        switch (row.buildingClass)
        {
            case House:
                Stores(row, People, Beds(row.level));
                break;
            case Pantry or MarketHall:
                Stores(row, Bread, store);
                break;
            case IronStore or IronVault:
                Stores(row, Iron, store);
                break;
            case Farm or MillFarm:
                Makes(row, Bread, perHour);
                break;
            case IronMine or DeepMine:
                Makes(row, Iron, perHour);
                break;
            case Watchtower:
                Makes(row, Bread, perHour);
                AlsoMakes(row, Iron, perHour);
                break;
            case Inn:
                // No House has more beds, also in cities that have built theirs higher than today.
                Stores(row, People, Beds(BuildingStep.TopLevel + row.level));
                AlsoMakes(row, People, 3 + row.level);
                row.producesResource1 = People;
                break;
            case RailMine:
                Stores(row, Ore, 200 * row.level);
                row.maxMinWarParty = 1 + (row.level / 5);
                row.maxMinWarLevel = row.level;
                break;
            case SnoozeHouse:
                row.zombieTime = 86_400 - (3600 * row.level);
                break;
        }
    }

    private static int Beds(int level) => 20 + (10 * level);

    private static void Stores(ConfBuilding row, int resource, int amount)
    {
        row.storedResource1Type = resource;
        row.maxStoredResource1 = amount;
    }

    private static void Makes(ConfBuilding row, int resource, int perHour)
    {
        row.producesResource1 = resource;
        row.resource1PerHour = perHour;
        Stores(row, resource, HoursOfStock * perHour);
    }

    private static void AlsoMakes(ConfBuilding row, int resource, int perHour)
    {
        row.producesResource2 = resource;
        row.resource2PerHour = perHour;
        row.storedResource2Type = resource;
        row.maxStoredResource2 = HoursOfStock * perHour;
    }
}
