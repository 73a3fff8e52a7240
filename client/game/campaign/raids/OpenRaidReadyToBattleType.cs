namespace Tessaroon.Client;

/// <summary>From where the window before a raid was opened.</summary>
public enum OpenRaidReadyToBattleType
{
    FromRaids = 0,
    FromEditTeam = 1,
    FromPvpBattleResult = 2,
    FromPvpStageLevel = 3,
    FromRaidEnemy = 4,
    FromWatchTower = 5,
}
