using static Tessaroon.Client.TeamMark.Kind;

namespace Tessaroon.Client;

/// <summary>
/// Puts teams together, and saves them or sends one into a fight. It opens with an <see cref="EditTeamParamMain"/> or with nothing.
/// A window that derives from it has the piece "TeamEditor" in its template.
/// </summary>
[Window(WindowType.Window_EditTeam, "Window_EditTeam/Window_EditTeam", Level = 2, Modal = true)]
public partial class Window_EditTeam : UIWindow
{
    [Child("Window/Top/Ribbon/Title")] private readonly Text title = null!;
    [Child("Window/Close")] private readonly GameButton close = null!;
    [Child("Naming")] private readonly SceneObject naming = null!;
    [Child("Window/Auto")] private readonly GameButton auto = null!;
    [Child("Window/Places")] private readonly SceneObject[] heroPlaces = null!;
    [Child("Window/Items")] private readonly SceneObject[] itemPlaces = null!;
    [Child("Window/Shelf")] private readonly SceneObject shelfView = null!;

    private TeamPlaces places = null!;
    private TeamShelf shelf = null!;
    private EditTeamChangeName nameEditor = null!;
    private EditTeamParamMain param;
    private TeamMark mark;

    protected static EditTeamNewModel Teams => EditTeamNewModel.Instance;

    protected static int TeamId => Teams.OperateTeamId;

    protected static TeamData Team => Teams.GetShowTeamData(TeamId);

    /// <summary>What the window was opened with.</summary>
    protected virtual EditTeamParamMain Param => Data as EditTeamParamMain? ?? default;

    /// <summary>The teams of a war are edited alone, without tabs, name or items.</summary>
    private static bool IsNormal => Teams.normalTeamList.Contains(TeamId);

    protected override bool Takes(object data) => data is EditTeamParamMain;

    protected override void OnInit()
    {
        places = new(heroPlaces, itemPlaces, tapped => Mark(tapped == mark ? default : tapped));
        shelf = new(shelfView, () => Mark(default));
        nameEditor = new(naming);
        close.Clicked += OnBack;
        auto.Clicked += FillUp;
        ConnectTabs();
        go.Clicked += Go;
    }

    protected override void OnData()
    {
        param = Param;
        if (IsOpen) Begin();
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Listen(ApplicationCMD.REFRESH_EDIT_TEAM, Refresh);
        Listen(ApplicationCMD.SCHumanUpdate, ShowFoot);
        Listen(ApplicationCMD.EDITTEAM_CLOSE_UI, saving.OnSaved);
        nameEditor.OnOpen(Rename, title);
        places.PutBack();
        Begin();
    }

    protected override void OnClose()
    {
        base.OnClose();
        nameEditor.OnClose();
        Teams.DeleteEditTeamData();
        Teams.CancelEditTeamOperate();
        Teams.TempDefendTeamId = -1;
        WindowMemoryManager.Forget(Id);
    }

    /// <summary>Runs after every change. A derived window adds what it shows of its own.</summary>
    protected virtual void ShowTeam(bool fromTop)
    {
        // A troop or an artifact has no place without its hero.
        if (mark.Part is Troop or Artifact && Team.GetHeroData(mark.Position) is null) mark = default;
        Teams.OperatePosition = mark.Part == Item ? 0 : mark.Position;
        Teams.OperateDataId = mark.Part switch
        {
            Troop => Team.troopDict.GetValueOrDefault(mark.Position),
            Artifact => Team.artifactDict.GetValueOrDefault(mark.Position),
            _ => 0,
        };
        title.Value = Teams.GetAllianceWarTeamName(TeamId) is { Length: > 0 } ofWar ? ofWar : Team.TeamName;
        places.Show(mark);
        shelf.Show(mark, fromTop);
        ShowTabs();
        ShowFoot();
    }

    private void Begin()
    {
        offer = param.Data as FightOffer ?? LevelStart.OfferOf(ConfLevelInfo.Get(param.CombatLevelsID));
        saving.Forget();
        untouched.Clear();
        shelf.Reset();
        var wanted = param.teamId > 0 ? param.teamId : Teams.LastPveAttackTeamId;
        var isSwitchedOff = Teams.IsBuyTeam(wanted) && !Teams.normalTeamList.Contains(wanted);
        Choose(isSwitchedOff ? (int)TeamType.NormalTeam : wanted);
        ScrollToTab();
        naming.Active = itemPlaces[0].Transform.Parent!.SceneObject.Active = IsNormal;

        // Auto takes only token heroes into the defence of a war.
        auto.SceneObject.Active = TeamId != (int)TeamType.AllianceBattleDefTeam || HeroModel.Instance.NftHeroCount() > 0;
    }

    private void Choose(int teamId)
    {
        Teams.OperateTeamId = teamId;
        Teams.CheckTeamInvalidHeroAndTroop(teamId);

        // Items are a change too, and for a team that costs too much the server would then refuse to save any.
        if (param.isFillItem && IsNormal && !Team.TeamHeroIsEmpty() && !Team.IsTooCostly) Teams.FillItem(teamId);
        untouched.TryAdd(teamId, new(Team));
        mark = default;
        ShowTeam(fromTop: true);
    }

    private void Refresh() => ShowTeam(fromTop: false);

    private void Mark(TeamMark marked)
    {
        var isOtherList = marked.Part != mark.Part && (marked.Part > Hero || mark.Part > Hero);
        mark = marked;
        ShowTeam(fromTop: isOtherList || marked.Part is Troop or Artifact);
    }

    private void Rename(string name)
    {
        if (name == Team.TeamName) return;
        Teams.SetTeamName(TeamId, name.Trim());
        Refresh();
    }

    /// <summary>
    /// Heroes, then the strongest free troops and artifacts, then items. A full team makes room for a stronger one, and a team that costs
    /// too much for the strongest who fit.
    /// </summary>
    private void FillUp()
    {
        var before = PowerOf(Team);
        var wasFull = Team.TeamHeroIsFull();
        var wasTooCostly = Team.IsTooCostly;
        Strengthen();
        if (wasFull || wasTooCostly) TakeStrongest();
        if (!wasTooCostly && PowerOf(Team) <= before) TipManager.Instance.ShowErrorTip("team_auto_full");
        if (IsNormal) Teams.FillItem(TeamId);
        Mark(default);
    }

    private static void Strengthen()
    {
        Teams.AutoFillHeroAndTroop(TeamId);
        Teams.TakeBetterGear(TeamId);
    }

    /// <summary>All stay if they may, and those who would come in their place are not stronger.</summary>
    private static void TakeStrongest()
    {
        var before = new TeamData(Team);
        foreach (var position in TeamData.Positions) Teams.SetTeamHeroInfo(TeamId, position, 0);
        Strengthen();
        if (before.IsTooCostly || PowerOf(Team) > PowerOf(before)) return;

        foreach (var position in TeamData.Positions)
        {
            Teams.SetTeamHeroInfo(TeamId, position, before.heroDict.GetValueOrDefault(position));
            Teams.SetTeamTroopInfo(TeamId, position, before.troopDict.GetValueOrDefault(position));
            Teams.SetTeamArtifactInfo(TeamId, position, before.artifactDict.GetValueOrDefault(position));
        }
    }

    private static int PowerOf(TeamData team)
    {
        team.GetTeamCostAndPower(out _, out var power);
        return power;
    }
}
