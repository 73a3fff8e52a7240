/*
 * Names the context in which a hero is shown, so that shared cards and windows can behave
 * differently in each. HeroCard switches on it when tapped; in its base version, values without a
 * case there, such as FromBattleResult, do nothing.
 */
namespace Tessaroon.Client;

/// <summary>Where a hero is shown from.</summary>
public enum OpenHeroInfoType
{
    None = 0,
    FromHeroList = 1,
    FromHeroLevelUp = 2,
    FromHeroAscend = 3,
    FromEditTeam = 4,
    FromChangeTroopTwice = 5,
    FromBattleResult = 6,
    FromRaids = 7,
    FromRaidsReadyToBattle = 8,
    FromRaidsPlayerInfo = 9,
    FromSummonNormal = 10,
    FromSummonMonth = 11,
    FromSummonYear = 12,
    FromHeroBreakUp = 13,
    FromAllianceWarEnemy = 14,
    FromMineTeamInfo = 15,
    FromBuildTrain = 16,
    FromDispatch = 17,
    FormEvolution = 18,
    FromAppointFarm = 19,
    FromAppointFarmHold = 20,
    FromAppointTrain = 21,
    FromAppointTrainHold = 22,
    FromAppointMine = 23,
    FromAppointMineHold = 24,
    FromEditTeamTop = 25,
    MarketMy = 26,
    MarketOther = 27,
}
