namespace Tessaroon.Client.Tests;

public sealed class WarWindowTests : ShellTest
{
    private const long Enemy = MadeUpWar.FirstEnemy + 3;

    private static readonly SCLeagueBattleHandler Handler = new();

    private readonly List<string> calls = [];

    public WarWindowTests() : base(new MadeUpPlayer { Level = 40 })
    {
        MadeUpAlliance.Lead();
        MadeUpHeroes.Load();
        new MadeUpWar { Members = 5 }.Begin();
    }

    private static EditTeamNewModel Teams => EditTeamNewModel.Instance;

    [Fact]
    public void Closing_the_editor_lets_the_opponent_go_unless_the_fight_has_begun()
    {
        EditAttack();
        WindowManager.HideWindow(WindowType.Window_EditTeamAllianceWar);
        Host.Settle();
        Assert.Equal(["closed"], calls);

        EditAttack().Find<GameButton>("Window/Foot/Go")!.ExecuteClickEvent();
        Handler.OnSCLeagueWarBattle(new() { result = false });
        Host.Settle();
        Handler.OnSCLeagueWarBattle(new() { result = true, battleTeam = SampleFights.Team(LoadedRows.Instance, power: 500, seed: 1) });
        Host.Settle();
        WindowManager.HideWindow(WindowType.Window_EditTeamAllianceWar);
        Host.Settle();
        Assert.Equal(["closed", "asked", "begun"], calls);
    }

    [Fact]
    public void The_advised_power_is_that_of_the_opponents_who_are_still_awake()
    {
        var target = AllianceModel.Instance.MyAllianceData.AllinaceWarData.AllianceWarInfo.FindMember(Enemy)!;
        var heroes = SampleHeroes.Of(LoadedRows.Instance, power: 4000, seed: 1);
        target.SetWarHeroInfo(new()
        {
            humanId = Enemy,
            heroChange = true,
            heros = [.. heroes.Select((hero, index) => new DWarGridHero { hero = hero, hp = index == 0 ? 90 : 0 })],
        });
        var awake = target.WarHeroInfos.Single(hero => hero!.CurHp > 0)!.TeamPower;
        Assert.InRange(awake, 1, target.TeamPower / 2);
        Assert.Contains(EditAttack(fills: false).GetAllBelow<Text>(), text => text.Value == $"{awake} advised");
    }

    [Fact]
    public void The_attack_team_is_kept_without_those_who_have_fought()
    {
        EditAttack();
        WindowManager.HideWindow(WindowType.Window_EditTeamAllianceWar);
        Host.Settle();
        long[] team = [.. Teams.GetTeamData((int)TeamType.AllianceBattleAtkTeam).Heroes.Select(hero => hero.ID)];

        Handler.OnSCLeagueWarUpdate(new() { heroRecord = [team[1]] });
        Handler.OnSCLeagueWarUpdate(new() { heroRecordChange = true, heroRecord = [team[0], team[2]] });
        EditAttack(fills: false);

        Assert.Equal([team[1], .. team[3..]], Teams.GetShowTeamData((int)TeamType.AllianceBattleAtkTeam).Heroes.Select(hero => hero.ID));
    }

    [Fact]
    public void What_has_been_used_up_since_does_not_go_into_the_attack()
    {
        MadeUpArmy.Load();
        EditAttack();
        WindowManager.HideWindow(WindowType.Window_EditTeamAllianceWar);
        Host.Settle();
        var kept = Teams.GetTeamData((int)TeamType.AllianceBattleAtkTeam).SwitchWarBattleData();
        var trained = kept.Find(hero => hero.troopId > 0)!;
        var gone = kept.Find(hero => hero != trained)!;

        new SCTroopHandler().OnSCTroopUpdate(new() { del = { trained.troopId } });
        new SCCheroHandler().OnSCContractHeroUpdate(new() { del = { gone.id } });
        EditAttack(fills: false);

        var sent = Teams.GetShowTeamData((int)TeamType.AllianceBattleAtkTeam).SwitchWarBattleData();
        Assert.Equal(kept.Select(hero => hero.id).Where(id => id != gone.id), sent.Select(hero => hero.id));
        Assert.DoesNotContain(trained.troopId, sent.Select(hero => hero.troopId));
    }

    [Fact]
    public void Only_the_answer_about_the_shown_opponent_warns()
    {
        var war = AllianceModel.Instance.MyAllianceData.AllinaceWarData.AllianceWarInfo;
        var warning = Open(WindowType.Window_AllianceWarPlayerInfo, war.FindMember(Enemy)).Find("Text_Prompt")!;

        Handler.OnSCCanAttackTarget(new() { targetId = Enemy + 1 });
        Host.Settle();
        Assert.False(warning.Active);

        Handler.OnSCCanAttackTarget(new() { targetId = Enemy });
        Host.Settle();
        Handler.OnSCLeagueWarUpdate(new() { energy = 2 });
        Host.Settle();
        Assert.True(warning.Active);

        WindowManager.ShowWindow(WindowType.Window_AllianceWarPlayerInfo, war.FindMember(2));
        Host.Settle();
        var name = warning.Transform.Parent!.SceneObject.Find<Text>("Rect_Content/Rect_Info/PlayerName")!;
        Assert.Equal((false, "Old Spoon*"), (warning.Active, name.Value));
        Assert.Equal([Enemy], Sent.OfType<CSCanAttackTarget>().Select(request => request.targetId));
    }

    [Fact]
    public void An_alliance_that_was_tapped_in_a_war_leads_back_there_and_not_to_where_another_was_opened_before()
    {
        Window_AllianceInfoScript.Open(WindowType.Window_AllianceOption, null, allianceId: 2);
        Await(WindowType.Window_AllianceInfo);
        WindowManager.HideWindow(WindowType.Window_AllianceInfo);

        AllianceModel.Instance.MyAllianceData.AllinaceWarData.SCLeagueWarReward(new MadeUpWar().Result());
        var result = Open(WindowType.Window_AllianceWarResults);
        result.Find<GameButton>("Rect_Content/Rect_Contest/Item2/IconBg")!.ExecuteClickEvent();
        Await(WindowType.Window_AllianceInfo);
        WindowManager.HidePopWindow();
        Host.Settle();

        Assert.Equal([WindowType.Window_AllianceWarResults], WindowManager.Navigator.ActiveWindows);
    }

    private SceneObject EditAttack(bool fills = true)
    {
        WindowManager.ShowWindow(WindowType.Window_EditTeamAllianceWar, new EditTeamParamAllianceWar
        {
            playerId = Enemy,
            teamId = (int)TeamType.AllianceBattleAtkTeam,
            clearTeam = true,
            OnSendFight = _ => calls.Add("asked"),
            OnBeforeBattle = () => calls.Add("begun"),
            OnCloseWindow = () => calls.Add("closed"),
        });
        var view = Await(WindowType.Window_EditTeamAllianceWar);
        if (fills) view.Find<GameButton>("Window/Auto")!.ExecuteClickEvent();
        return view;
    }
}
