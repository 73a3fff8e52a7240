/*
 * Adds team queries that read the model's existing team data and constants, by team id or by
 * artifact.
 */
namespace Tessaroon.Client;

public sealed partial class EditTeamNewModel
{
    /// <summary>
    /// Keeps the caller's list itself, so later changes to that list show here; null is accepted.
    /// </summary>
    public void SetQuestChampionEventTeamUsedHero(List<long>? list) => questChampionEventHeroRecord = list;

    /// <summary>
    /// The table is keyed by the team's offset from MineTeams, and a team without an entry gives 0.
    /// </summary>
    public int GetUnlockVureRevTeamOfBuildLevel(int teamId) =>
        VureRevTeamCountToArtifactFurnaceLevel.GetValueOrDefault(teamId - TeamData.MineTeams);

    public bool ArtifactInNewToutnamentDefTeam(int artifactID) => IsInOneOfThree(TeamType.NewTournamentTeam_1, artifactID);

    public bool ArtifactInNewToutnamentAtkTeam(int artifactID) => IsInOneOfThree(TeamType.NewTournamentAtkTeamID_1, artifactID);

    /// <summary>
    /// Relies on the three team ids being consecutive: first, first + 1 and first + 2.
    /// </summary>
    private bool IsInOneOfThree(TeamType first, int artifactId) =>
        Enumerable.Range((int)first, 3).Any(teamId => GetShowTeamData(teamId).artifactDict.ContainsValue(artifactId));

    public int MaxFreeHeroNumInPve => GameConstants.FREE_HEROS_PVE_EFFECTIVE_REWARDS.Value;

    public int MaxFreeHeroNumInPvp => GameConstants.FREE_HEROS_PVP_EFFECTIVE_REWARDS.Value;

    /// <summary>
    /// Has one entry per position, null included, so an index still tells the position.
    /// </summary>
    public List<HeroData?> GetTeamHeroList(int teamId) => [.. TeamData.Positions.Select(GetTeamData(teamId).GetHeroData)];

    public List<TroopData?> GetTeamTroopList(int teamId) => [.. TeamData.Positions.Select(GetTeamData(teamId).GetTroopData)];

    public List<ItemData?> GetTeamItemList(int teamId) => GetTeamData(teamId).itemList.ConvertAll(BagItem);

    public static int Sort(int a, int b) => a.CompareTo(b);
}
