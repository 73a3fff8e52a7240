using static Tessaroon.Config.BuildingIds;

namespace Tessaroon.Rows;

/// <summary>One type of building: its drawing, its kind of plot, and the Hall level that allows the first, second, … of it.</summary>
internal sealed record BuildingKind(int Type, string Art, int Plot, params int[] HallLevels)
{
    public static IReadOnlyList<BuildingKind> All { get; } =
    [
        new(CityHall, "stronghold", PlotKinds.Hall, 1),
        new(House, "house", PlotKinds.Storage, 1, 3, 6, 9) { LevelToConvert = 4 },
        new(Pantry, "food_store", PlotKinds.Storage, 1, 5) { LevelToConvert = 9 },
        new(IronStore, "iron_store", PlotKinds.Storage, 1, 5) { LevelToConvert = 9 },
        new(Forge, "forge", PlotKinds.Other, 2, 8),
        new(Farm, "farm", PlotKinds.Resource, 1, 1, 4, 7) { LevelToConvert = 9 },
        new(IronMine, "iron_mine", PlotKinds.Resource, 1, 2, 4, 7) { LevelToConvert = 9 },
        new(TrainingCamp, "training_camp", PlotKinds.Other, 2, 10),
        new(Watchtower, "watchtower", PlotKinds.Watchtower, 3),
        new(AlchemyLab, "alchemy_lab", PlotKinds.Other, 4),
        new(College, "college", PlotKinds.Other, 5),
        new(RailMine, "rail_mine", PlotKinds.Other, 6),
        new(DeepMine, "deep_mine", PlotKinds.None, 9, 9, 9, 9) { LevelsAhead = 8 },
        new(MillFarm, "mill_farm", PlotKinds.None, 9, 9, 9, 9) { LevelsAhead = 8 },
        new(IronVault, "iron_vault", PlotKinds.None, 9, 9) { LevelsAhead = 8 },
        new(MarketHall, "market_hall", PlotKinds.None, 9, 9) { LevelsAhead = 8 },
        new(Inn, "inn", PlotKinds.None, 4, 4, 6, 9) { LevelsAhead = 3 },
        new(HunterLodge, "hunter_lodge", PlotKinds.None, 8) { LevelsAhead = 4 },
        new(SnoozeHouse, "hatchery", PlotKinds.Other, 7),
    ];

    /// <summary>At this level it ends, and goes on as its better kind, whose level 1 is worth more. Null: it grows all the way.</summary>
    public int? LevelToConvert { get; private init; }

    /// <summary>A converted building starts again at level 1, but this far up the common curve.</summary>
    public int LevelsAhead { get; private init; }

    public bool IsConverted => Plot == PlotKinds.None;

    public int TopLevel => Type == HunterLodge ? 12 : BuildingStep.TopLevel - LevelsAhead;

    /// <summary>Whether a building of that level can be upgraded. Higher rows stay for the cities that have built them.</summary>
    public bool GrowsAt(int level) => level < TopLevel && Type switch
    {
        // It is only the way to the artifacts.
        RailMine => level < 1,

        // An older city that is past this level goes on as it did.
        _ => level != LevelToConvert,
    };

    public string IconAt(int level) => $"building_{Art}_{PictureAt(level)}";

    /// <summary>All pictures can be reached. There are three of each kind, but of the City Hall one for each of its first levels.</summary>
    private int PictureAt(int level) => Type switch
    {
        CityHall => level < 10 ? Math.Clamp(level, 1, 6) : 7,
        _ => Math.Min(3, (level / (LevelToConvert / 2 ?? 5)) + 1),
    };
}
