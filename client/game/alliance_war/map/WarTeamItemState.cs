namespace Tessaroon.Client;

/// <summary>Whether a camp of the war map is the one that the player has picked.</summary>
public enum WarTeamItemState
{
    None = 0,
    Select = 1,
}
