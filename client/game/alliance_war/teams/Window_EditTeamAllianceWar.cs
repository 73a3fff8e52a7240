namespace Tessaroon.Client;

/// <summary>The editor for the two teams of a war. Before an attack it also shows whom the attack is for.</summary>
[Window(WindowType.Window_EditTeamAllianceWar, "Window_EditTeam/Window_EditTeamAllianceWar", Level = 2, Modal = true)]
public sealed class Window_EditTeamAllianceWar : Window_EditTeam
{
    [Child("Window/Hint")] private readonly Text hint = null!;
    [Child("Window/Opponent")] private readonly GameButton opponent = null!;
    [Child("Window/Opponent/Name")] private readonly Text opponentName = null!;
    [Child("Window/Opponent/Power")] private readonly Text opponentPower = null!;
    [Child("Window/Side")] private readonly SceneObject side = null!;
    [Child("Window/Side/Enemy")] private readonly EditTeamAllianceWarEnemy enemy = null!;

    private EditTeamParamAllianceWar asked;
    private bool hasAsked, hasBegun;

    protected override EditTeamParamMain Param => new(0, 0, asked.teamId, isFillItem: false, Offer);

    private static AllianceWarInfo War => AllianceModel.Instance.MyAllianceData.AllinaceWarData.AllianceWarInfo;

    private WarMemberInfo? Target => War.EnemyWarButtleInfo.GetWarMemberInfo(asked.playerId);

    private IEnumerable<WarHeroInfo> Awake => Target?.WarHeroInfos.OfType<WarHeroInfo>().Where(hero => hero.CurHp > 0) ?? [];

    private FightOffer? Offer => asked.playerId == 0 ? null : new(Ask)
    {
        Power = Awake.Sum(hero => hero.TeamPower),
        FoeElements = [.. Awake.Select(hero => hero.HeroData!.ConfContract.relation)],
    };

    /// <summary>The back key takes the opponent's panel away first. The editor's cross stays in sight, and means the editor.</summary>
    public override void OnBack()
    {
        if (Input.BackPressed && enemy.IsIn) enemy.OnClickBack();
        else base.OnBack();
    }

    protected override bool Takes(object data) => data is EditTeamParamAllianceWar;

    protected override void OnInit()
    {
        base.OnInit();
        opponent.Clicked += () =>
        {
            // Somebody else may have attacked him since the editor opened.
            enemy.Open(asked.playerId);
            enemy.PlayTween(forward: true);
        };

        // The answer may come after the window has gone, and the attack counts by then.
        NotificationManager.Instance.Add(ApplicationCMD.BEFORE_BATTLEUT, Begin, this);
    }

    protected override void OnData()
    {
        asked = Data as EditTeamParamAllianceWar? ?? default;
        hasAsked = hasBegun = false;
        if (asked.clearTeam) Teams.DropSpentHeroes(asked.teamId);
        base.OnData();
        ShowOpponent(Target);
    }

    protected override void OnClose()
    {
        Teams.KeepWarAttackTeam();
        base.OnClose();
        if (!hasBegun) EventHelper.Do(asked.OnCloseWindow);
    }

    protected override void ShowTeam(bool fromTop)
    {
        base.ShowTeam(fromTop);

        // What may take the tapped place is listed under the opponent's panel.
        if (Teams.OperatePosition > 0 && enemy.IsIn) enemy.OnClickBack();
    }

    private void ShowOpponent(WarMemberInfo? target)
    {
        opponent.SceneObject.Active = target is not null;
        side.Active = target is not null;
        var hintKey = asked.teamId == (int)TeamType.AllianceBattleDefTeam ? "alliance_war_hint_defence" : "alliance_war_hint_attack";
        hint.Value = target is null ? GameText.Of(hintKey) : "";
        if (target is null) return;

        opponentName.Value = target.Name;
        opponentPower.Value = NumHelper.ToNumberString(target.TeamPower);
        enemy.Open(target.Id);
    }

    private void Ask(int teamId)
    {
        hasAsked = true;
        EventHelper.Do(asked.OnSendFight, Teams.GetShowTeamData(teamId));
    }

    private void Begin()
    {
        if (!hasAsked || BattleServerModel.Instance.Fight?.Start.Type != BattleType.War) return;

        hasAsked = false;
        hasBegun = true;
        EventHelper.Do(asked.OnBeforeBattle);
    }
}
