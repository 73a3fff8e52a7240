using static Tessaroon.Config.BuildingIds;
using static Tessaroon.Config.ResourceIds;

namespace Tessaroon.Rules;

/// <summary>How much a city can keep.</summary>
public static class Storage
{
    /// <summary>What a building adds to the player's limit. The stock of a farm or mine is its own and adds nothing.</summary>
    public static int RoomIn(ConfBuilding row, int resource) =>
        (resource, row.buildingClass) is (Bread, Pantry or MarketHall) or (Iron, IronStore or IronVault) or (People, House or Inn)
            ? row.maxStoredResource1
            : 0;
}
