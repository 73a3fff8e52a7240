namespace Tessaroon.Rules;

/// <summary>How much a city can keep.</summary>
public static class Storage
{
    private const int Bread = 2, Iron = 3, People = 4;
    private const int House = 2, Pantry = 3, IronStore = 4, IronVault = 15, MarketHall = 16, Inn = 17;

    /// <summary>What a building adds to the player's limit. The stock of a farm or mine is its own and adds nothing.</summary>
    public static int RoomIn(ConfBuilding row, int resource) =>
        (resource, row.buildingClass) is (Bread, Pantry or MarketHall) or (Iron, IronStore or IronVault) or (People, House or Inn)
            ? row.maxStoredResource1
            : 0;
}
