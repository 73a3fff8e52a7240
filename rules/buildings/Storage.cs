namespace Tessaroon.Rules;

/// <summary>How much a city can keep.</summary>
public static class Storage
{
    /// <summary>What a building adds to the player's limit. The stock of a farm or mine is its own and adds nothing.</summary>
    public static int RoomIn(ConfBuilding row, int resource) =>
        row.storedResource1Type == resource && row.resource1PerHour == 0 ? row.maxStoredResource1 : 0;
}
