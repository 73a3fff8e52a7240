namespace Tessaroon.Client;

// In which saved teams a hero, a troop or an artifact stands. Edits change nothing here until they are saved.
public sealed partial class EditTeamNewModel
{
    private readonly Dictionary<long, List<int>> heroInTeamsDict = [], troopInTeamDict = [], artifactInTeamDict = [];

    // For each list of the indexes, its normal teams. Cards ask for them at every fill, also while a list scrolls.
    private readonly Dictionary<List<int>, List<int>> normalAmong = [];
    private List<long>? allianceWarHeroRecord, questChampionEventHeroRecord;

    /// <summary>The team that goes into the next fight which costs that energy: the one that fought last, or was chosen since.</summary>
    public int AttackTeamFor(EnergyType energy) => energy switch
    {
        EnergyType.PvpEnergy => LastPvpAttackTeamId,
        EnergyType.TitanEnergy => LastTitanAttackTeamId,
        _ => LastPveAttackTeamId,
    };

    public void ChooseAttackTeam(EnergyType energy, int teamId)
    {
        if (energy == EnergyType.PvpEnergy) LastPvpAttackTeamId = teamId;
        else if (energy == EnergyType.TitanEnergy) LastTitanAttackTeamId = teamId;
        else LastPveAttackTeamId = teamId;
        NotifyChange();
    }

    public void SetHeroAndTroopTeamInfo()
    {
        Index(heroInTeamsDict, team => team.heroDict.Values);
        Index(troopInTeamDict, team => team.troopDict.Values.Select(id => (long)id));
        Index(artifactInTeamDict, team => team.artifactDict.Values.Select(id => (long)id));
    }

    /// <summary>Ascending; null if the hero is in no team at all.</summary>
    /// <param name="isNormal">Leaves out the teams of wars and events.</param>
    public List<int>? GetHeroInTeamList(long heroId, bool isNormal) => TeamsOf(heroInTeamsDict, heroId, isNormal);

    public List<int>? GetTroopInTeamList(int troopId, bool isNormal) => TeamsOf(troopInTeamDict, troopId, isNormal);

    public List<int>? GetArtifactInTeamList(int artifactId, bool isNormal) => TeamsOf(artifactInTeamDict, artifactId, isNormal);

    /// <param name="checkAllianceWarStage">Says no unless the battle of a war is on.</param>
    public bool IsInAllianceWarDefTeam(long heroId, bool checkAllianceWarStage) => Defends(heroInTeamsDict, heroId, checkAllianceWarStage);

    public bool IsTroopInAllianceWarDefTeam(int troopId, bool checkAllianceWarStage) =>
        Defends(troopInTeamDict, troopId, checkAllianceWarStage);

    public bool IsArtifactInAllianceWarDefTeam(int artifactId, bool checkAllianceWarStage) =>
        Defends(artifactInTeamDict, artifactId, checkAllianceWarStage);

    public string GetAllianceWarTeamName(int teamType) => teamType switch
    {
        WarDefence => GameText.Of("alliance_war_def_team_title_001"),
        WarAttack => GameText.Of("alliance_war_atk_team_title_001"),
        _ => "",
    };

    public void SetAllianceWarAtkTeamUsedHero(List<long>? list) => allianceWarHeroRecord = list;

    public bool IsAllianceWarAtkTeamUsed(long heroId) => allianceWarHeroRecord?.Contains(heroId) ?? false;

    /// <summary>Takes the heroes out who have fought in this war already, and whatever has been used up since the team was kept.</summary>
    public void DropSpentHeroes(int teamId)
    {
        CheckTeamInvalidHeroAndTroop(teamId);
        var copy = GetEditTeamData(teamId);
        foreach (var position in TeamData.Positions)
        {
            if (copy.GetHeroData(position) is not { } hero || IsAllianceWarAtkTeamUsed(hero.ID)) SetTeamHeroInfo(teamId, position, 0);
        }
    }

    /// <summary>The server never hears of this team before it fights, so it is only kept here.</summary>
    public void KeepWarAttackTeam() => teamDict[WarAttack] = new(GetShowTeamData(WarAttack));

    public bool IsQuestChampionEventTeamUsed(long heroId) => questChampionEventHeroRecord?.Contains(heroId) ?? false;

    /// <summary>Whether another team of the ore field has the hero, unsaved edits included.</summary>
    public bool IsVureRevOtherTeamUsed(int editteamId, long heroId, out int usedTeamId)
    {
        usedTeamId = vureRevTeamList.Find(teamId => teamId != editteamId && GetEditTeamData(teamId).IsContainHero(heroId));
        return usedTeamId != 0;
    }

    /// <summary>Who has left the alliance keeps the team, but has no way to it any more.</summary>
    private static bool Defends(Dictionary<long, List<int>> index, long id, bool onlyInBattle) =>
        (onlyInBattle ? AllianceModel.Instance.IsWarBattleOn : AllianceModel.Instance.HasLeague)
        && index.TryGetValue(id, out var teams) && teams.Contains(WarDefence);

    private List<int>? TeamsOf(Dictionary<long, List<int>> index, long id, bool isNormal)
    {
        if (!index.TryGetValue(id, out var teams) || !isNormal) return teams;
        return normalAmong.TryGetValue(teams, out var normal) ? normal : normalAmong[teams] = teams.FindAll(normalTeamList.Contains);
    }

    private void Index(Dictionary<long, List<int>> index, Func<TeamData, IEnumerable<long>> idsOf)
    {
        index.Clear();
        normalAmong.Clear();
        foreach (var team in teamDict.Values.OrderBy(team => team.teamId))
        {
            foreach (var id in idsOf(team).Where(id => id > 0).Distinct())
            {
                index.TryAdd(id, []);
                index[id].Add(team.teamId);
            }
        }
    }
}
