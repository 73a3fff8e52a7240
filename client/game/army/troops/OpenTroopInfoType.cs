namespace Tessaroon.Client;

/// <summary>Where a troop is shown from.</summary>
public enum OpenTroopInfoType
{
    None = 0,
    FromBag = 1,
    FromEditTeam = 2,
    FromBattleResult = 3,
    FromRaidsPlayerInfo = 4,
    FromSummon = 5,
}
