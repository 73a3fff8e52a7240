using static Tessaroon.Config.BuildingIds;
using static Tessaroon.Config.ResourceIds;

namespace Tessaroon.Rules;

/// <summary>What a building can do. Both ends ask here, and the answers come from its row, so a new kind needs no list of its own.</summary>
public static class Abilities
{
    /// <summary>
    /// The resource that it makes by itself and that is collected with a tap on it, or 0. The Watchtower makes two, and has a window for them.
    /// </summary>
    public static int Harvest(ConfBuilding row) =>
        row.buildingClass != Watchtower && Production.Of(row) is { PerHour: > 0, Resource: Bread or Iron or People } made ? made.Resource : 0;

    /// <summary>Whether it can change places with another.</summary>
    public static bool CanMove(ConfBuilding row) => row.buildingClass is not (CityHall or Watchtower or College);

    /// <summary>Whether a hero can be in charge of it. An inn runs by itself.</summary>
    public static bool HasPost(ConfBuilding row) => row.level > 0 && (row.buildingClass == TrainingCamp || Harvest(row) is Bread or Iron);
}
