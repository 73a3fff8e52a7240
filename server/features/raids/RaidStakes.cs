namespace Tessaroon.Server;

/// <summary>What moves from one player to the other in a raid.</summary>
internal static class RaidStakes
{
    private const int LargestShare = 10;

    /// <summary>
    /// An hour's yield of a farm at the level of the raider's City Hall, but no more than a tenth of the stock, or than there is room for.
    /// </summary>
    public static int Loot(Player raider, Player victim, int resource)
    {
        // A neighbour has no City Hall, so the victim's counts.
        var hall = (raider.IsNeighbour() ? victim : raider).Get<City>().Hall;
        var yield = GameRows.Shipped.Get<ConfBuilding>(BuildingIds.At(BuildingIds.Farm, hall.sn))!.resource1PerHour;
        var room = raider.IsNeighbour() ? yield : raider.Get<City>().Limit(resource) - raider.Amount(resource);
        return (int)Math.Clamp(room, 0, Math.Min(yield, victim.Amount(resource) / LargestShare));
    }
}
