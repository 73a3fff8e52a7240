namespace Tessaroon.Client;

/// <summary>The player's teams as the server last sent them, and a copy of each that the editor is changing.</summary>
public sealed partial class EditTeamNewModel : Singleton<EditTeamNewModel>, ISessionState
{
    public const int INIT_TEAM_COUNT = TeamRules.FreeTeams;

    private const int WarDefence = (int)TeamType.AllianceBattleDefTeam, WarAttack = (int)TeamType.AllianceBattleAtkTeam;
    private const int LastBoughtTeam = 100;

    private readonly Dictionary<int, TeamData> teamDict = [], editTeamDict = [];
    private bool dropsCopiesWhenSaved, savesWarDefence;

    public static int LastRaidTeamId { get; set; }

    /// <summary>The free teams, then the bought ones.</summary>
    public List<int> normalTeamList
    {
        get;
        private set
        {
            field = value;
            normalAmong.Clear();
        }
    } = FreeTeams();

    public int BuyTeamCount { get; set; }

    /// <summary>The teams of the ore field, ascending.</summary>
    public List<int> vureRevTeamList { get; private set; } = [];

    public int curVureRevSelectId { get; set; } = (int)TeamType.VureRevFirstTeam;

    /// <summary>By the number of teams on the ore field, the lowest level of the rail mine that sends them.</summary>
    public Dictionary<int, int> VureRevTeamCountToArtifactFurnaceLevel { get; } = [];

    /// <summary>The defence team that was chosen in the editor and is not saved yet; below 1 for none.</summary>
    public int TempDefendTeamId { get; set; } = -1;

    public int DefendTeamId { get; set => field = Math.Max(1, value); } = 1;

    public int LastPveAttackTeamId { get; set => field = Math.Max(1, value); } = 1;

    public int LastPvpAttackTeamId { get; set => field = Math.Max(1, value); } = 1;

    public int LastTitanAttackTeamId { get; set => field = Math.Max(1, value); } = 1;

    /// <summary>The first changed team that the server would not save for its cost. That of a war attack is never sent.</summary>
    public TeamData? TooCostlyEdit =>
        editTeamDict.Values.FirstOrDefault(copy => copy.teamId != WarAttack && IsChanged(copy) && copy.IsTooCostly);

    /// <summary>The saved team; an empty one if the server has sent none.</summary>
    public TeamData GetTeamData(int teamId) => teamDict.TryGetValue(teamId, out var team) ? team : teamDict[teamId] = new(teamId);

    /// <summary>The edited copy if there is one, else the saved team.</summary>
    public TeamData GetShowTeamData(int teamId) => editTeamDict.GetValueOrDefault(teamId) ?? GetTeamData(teamId);

    /// <summary>The copy to change, which is made if there is none.</summary>
    public TeamData GetEditTeamData(int teamId) =>
        editTeamDict.TryGetValue(teamId, out var copy) ? copy : editTeamDict[teamId] = new(GetTeamData(teamId));

    public void DeleteEditTeamData() => editTeamDict.Clear();

    /// <summary>Whether any copy differs from its saved team.</summary>
    public bool IsEditTeam() => editTeamDict.Values.Any(IsChanged);

    public void CheckTeamInvalidHeroAndTroop(int teamId)
    {
        if (!editTeamDict.ContainsKey(teamId)) teamDict.GetValueOrDefault(teamId)?.CheckTeamInvalidHeroAndTroop();
    }

    public bool IsBuyTeam(int teamId) => teamId is > INIT_TEAM_COUNT and <= LastBoughtTeam;

    /// <summary>Forgets the bought teams when the server has switched them off.</summary>
    public void RefreshTeamAddData()
    {
        if (ApplicationModel.Instance.TeamAddSwitch || normalTeamList.Count <= INIT_TEAM_COUNT) return;
        normalTeamList = FreeTeams();
        BuyTeamCount = 0;
        teamDict.Keys.Where(IsBuyTeam).ToList().ForEach(teamId => teamDict.Remove(teamId));
        SetHeroAndTroopTeamInfo();
    }

    /// <summary>Sends the copies that differ from their saved teams, and says whether anything was sent.</summary>
    /// <param name="isDeleteEditTeamData">Drops all copies once they are saved. After a refusal they are still there.</param>
    /// <param name="defendTeamId">Below 1 leaves the defence team as it is.</param>
    public bool CSSaveTeam(bool isDeleteEditTeamData, int defendTeamId)
    {
        if (defendTeamId <= 0 && editTeamDict.Count == 0)
        {
            if (!isDeleteEditTeamData) NotificationManager.Instance.Notify(ApplicationCMD.EDITTEAM_CLOSE_UI);
            return false;
        }

        var changed = editTeamDict.Values.Where(copy => copy.teamId != WarAttack && IsChanged(copy)).ToList();
        if (changed.Exists(copy => IsBuyTeam(copy.teamId)) && !ApplicationModel.Instance.TeamAddSwitch)
        {
            TellBoughtTeamsAreOff();
            return false;
        }

        if (changed.Count == 0 && defendTeamId <= 0)
        {
            if (isDeleteEditTeamData) DeleteEditTeamData();
            return false;
        }

        var request = new CSSaveTeam { teams = changed.ConvertAll(copy => copy.SwitchProtoData()) };
        if (defendTeamId > 0) request.defendTeam = defendTeamId;
        dropsCopiesWhenSaved = isDeleteEditTeamData;
        savesWarDefence = changed.Exists(copy => copy.teamId == WarDefence);
        Net.Send(request, true);
        return true;
    }

    /// <summary>A refusal comes with a tip of the server that says why.</summary>
    public void SCSaveTeam(SCSaveTeam message)
    {
        if (!message.result) return;
        if (dropsCopiesWhenSaved) DeleteEditTeamData();
        if (savesWarDefence && AllianceModel.Instance.IsWarBattleOn) TipManager.Instance.ShowErrorTip("alliance_war_defence_late");
        NotificationManager.Instance.Notify(ApplicationCMD.EDITTEAM_CLOSE_UI);
        AllianceModel.Instance.UpdateWarRedPoint();
    }

    /// <summary>Teams that the message does not name stay as they are. All copies are dropped.</summary>
    public void SCTeamUpdate(SCTeamUpdate? message)
    {
        if (message is null) return;
        message.teams.ForEach(record => GetTeamData(record.teamType).SetTeamInfo(record));
        SetHeroAndTroopTeamInfo();
        DeleteEditTeamData();
        TempDefendTeamId = -1;
        if (ApplicationModel.Instance.TeamAddSwitch) normalTeamList = [.. normalTeamList.Union(message.buyTeams)];
        BuyTeamCount = normalTeamList.Count - INIT_TEAM_COUNT;
        if (message.mineTeams.Count > 0) vureRevTeamList = [.. message.mineTeams.Order()];
        NotifyChange();
    }

    public void SCLastbattleTeam(SCLastbattleTeam message)
    {
        if (message.lastStageBattleTeamSpecified) LastPveAttackTeamId = message.lastStageBattleTeam;
        if (message.lastPvpBattleTeamSpecified) LastPvpAttackTeamId = message.lastPvpBattleTeam;
        if (message.lastBossBattleTeamSpecified) LastTitanAttackTeamId = message.lastBossBattleTeam;
    }

    /// <summary>Forgets the teams and their copies.</summary>
    public new void Clear()
    {
        normalTeamList = FreeTeams();
        teamDict.Clear();
        DeleteEditTeamData();
        SetHeroAndTroopTeamInfo();
    }

    public void OnSessionEnded()
    {
        Clear();
        CancelEditTeamOperate();
        allianceWarHeroRecord = questChampionEventHeroRecord = null;
        vureRevTeamList = [];
        curVureRevSelectId = (int)TeamType.VureRevFirstTeam;
        TempDefendTeamId = -1;
        DefendTeamId = LastPveAttackTeamId = LastPvpAttackTeamId = LastTitanAttackTeamId = 1;
        BuyTeamCount = LastRaidTeamId = 0;
        dropsCopiesWhenSaved = savesWarDefence = false;
    }

    internal static ItemData? BagItem(int sn) => ItemModel.Instance.HasItemData(sn) ? ItemModel.Instance.GetDataByKey(sn) : null;

    private static List<int> FreeTeams() => [.. Enumerable.Range(1, INIT_TEAM_COUNT)];

    private static void NotifyChange() => NotificationManager.Instance.Notify(ApplicationCMD.REFRESH_EDIT_TEAM);

    private static void CloseDialog() => WindowManager.HideWindow(WindowType.Window_TwiceNotarize);

    private static void TellBoughtTeamsAreOff()
    {
        CloseDialog();
        WindowManager.ShowWindow(WindowType.Window_TwiceNotarize, new Window_TwiceNotarizeScript.Param(
            GameText.Of("Function_close_title"), GameText.Of("Function_close_text_tips"), OK: CloseBoth,
            CloseAc: CloseBoth, OKID: "UI_Window_HeroLevelUpResult_04", OpenType: OpenTwiceNotarizeType.OneOK));

        static void CloseBoth()
        {
            CloseDialog();
            WindowManager.HideWindow(WindowType.Window_EditTeam);
        }
    }

    private bool IsChanged(TeamData copy) => !teamDict.TryGetValue(copy.teamId, out var saved) || !copy.Equals(saved);
}
