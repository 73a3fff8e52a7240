namespace Tessaroon.Rules;

/// <summary>The fixed ids of teams. Teams 1 to 5 are free, 6 to 100 are bought, and those of the ore field count on from 301.</summary>
public enum TeamType : short
{
    NormalTeam = 1,
    MonthNormalTeam = 101,
    AllianceBattleDefTeam = 201,
    AllianceBattleAtkTeam = 202,
    VureRevFirstTeam = 301,
    QuestChampionTeam = 401,
    QuestTalentItemTeam = 501,
    BabylonTowerTeam = 601,
    TournamentTeam = 701,
    TournamentAtkTeamID = 7001,
    WorldBossTeamID = 801,
    NewPveTeamID = 901,
    NewTournamentTeam_1 = 1001,
    NewTournamentTeam_2 = 1002,
    NewTournamentTeam_3 = 1003,
    NewTournamentAtkTeamID_1 = 1101,
    NewTournamentAtkTeamID_2 = 1102,
    NewTournamentAtkTeamID_3 = 1103,
}
