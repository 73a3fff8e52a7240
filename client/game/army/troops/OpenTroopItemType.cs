namespace Tessaroon.Client;

/// <summary>The window that a troop cell stands in, which decides what a tap does.</summary>
public enum OpenTroopItemType
{
    None = 0,
    FromEditTeam = 1,
    FromEditOther = 2,
    FromTroopsList = 3,
    FromTroopLevelUp = 4,
    FromRaid = 5,
}
