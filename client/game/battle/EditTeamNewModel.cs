namespace Tessaroon.Client;

/// <summary>The player's teams.</summary>
public sealed class EditTeamNewModel : Singleton<EditTeamNewModel>, ISessionState
{
    public int DefendTeamId { get; set; }

    [Placeholder] public int LastPveAttackTeamId => 1;

    /// <summary>By the number of teams on the ore field, the lowest level of the rail mine that sends them.</summary>
    public Dictionary<int, int> VureRevTeamCountToArtifactFurnaceLevel { get; } = [];

    /// <summary>The hero, troop or artifact that is being placed.</summary>
    public long OperateDataId { get; set; }

    [Placeholder] public List<int>? GetTroopInTeamList(int troopId, bool isNormal) => null;

    [Placeholder] public List<int>? GetArtifactInTeamList(int artifactId, bool isNormal) => null;

    [Placeholder] public bool IsTroopInAllianceWarDefTeam(int troopId, bool checkAllianceWarStage) => false;

    [Placeholder] public bool IsArtifactInAllianceWarDefTeam(int artifactId, bool checkAllianceWarStage) => false;

    public int OperateTeamId { get; set; }
    public int OperatePosition { get; set; }

    [Placeholder] public List<int>? GetHeroInTeamList(long heroId, bool isNormal) => null;

    [Placeholder] public TeamData GetShowTeamData(int teamId) => new() { teamId = teamId };

    [Placeholder] public bool IsInAllianceWarDefTeam(long heroId, bool checkAllianceWarStage) => false;

    [Placeholder] public bool IsAllianceWarAtkTeamUsed(long heroId) => false;

    [Placeholder] public bool IsQuestChampionEventTeamUsed(long heroId) => false;

    [Placeholder]
    public bool IsVureRevOtherTeamUsed(int editteamId, long heroId, out int usedTeamId)
    {
        usedTeamId = 0;
        return false;
    }

    [Placeholder] public void RefreshTeamAddData() { }

    public void OnSessionEnded() => DefendTeamId = 0;

    [Placeholder] public void SCTeamUpdate(SCTeamUpdate message) { }

    [Placeholder] public void SCSaveTeam(SCSaveTeam message) { }
}
