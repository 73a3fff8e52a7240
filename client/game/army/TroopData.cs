namespace Tessaroon.Client;

/// <summary>One of the player's troops, or one that is only shown.</summary>
public sealed class TroopData
{
    public ConfTroops? ConfTroops { get; private set; }
    public int Level { get; private set; }

    public void InitDataByListID(int listID, int level) => (ConfTroops, Level) = (ConfTroops.Get(listID), level);
}
