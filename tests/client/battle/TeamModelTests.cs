using static Tessaroon.Client.EditModelItemTouch.DragDirection;

namespace Tessaroon.Client.Tests;

public sealed class TeamModelTests : ShellTest
{
    private const int RareFireArtifact = MadeUpArmy.FirstId, RareFireTroop = MadeUpArmy.FirstId;
    private const int WarDefence = (int)TeamType.AllianceBattleDefTeam;

    private static readonly Dictionary<string, (Action<TeamData> Edit, bool IsChange)> Edits = new()
    {
        ["a default troop by its id"] = (team => team.troopDict[1] = 2, false),
        ["an emptied place that was empty"] = (team => team.heroDict[4] = 0, false),
        ["no name for an empty one"] = (team => team.teamName = null, false),
        ["an owned troop"] = (team => team.troopDict[1] = 107, true),
        ["an artifact"] = (team => team.artifactDict[2] = 101, true),
        ["a hero taken off"] = (team => team.heroDict[2] = 0, true),
        ["an item"] = (team => team.itemList.Add(3001), true),
        ["a name"] = (team => team.TeamName = "Owls", true),
    };

    public TeamModelTests() : base(new MadeUpPlayer())
    {
        MadeUpHeroes.Load(MadeUpHeroes.Record(1, HeroIds.Brunna), MadeUpHeroes.Record(2, HeroIds.Odo));
        MadeUpArmy.Load();
        Teams.SCTeamUpdate(new() { teams = [Saved(1), Saved(6), Saved(WarDefence)], buyTeams = [6] });
    }

    public static TheoryData<string> EditNames => [.. Edits.Keys];

    private static EditTeamNewModel Teams => EditTeamNewModel.Instance;

    [Theory]
    [MemberData(nameof(EditNames))]
    public void Only_what_the_server_would_keep_differently_counts_as_a_change(string edit)
    {
        Edits[edit].Edit(Teams.GetEditTeamData(1));

        Assert.Equal(Edits[edit].IsChange, Teams.IsEditTeam());
    }

    [Fact]
    public void Switching_bought_teams_off_forgets_only_those()
    {
        Assert.Equal([1, 6], Teams.GetHeroInTeamList(1, isNormal: true));

        new SCCommonHandler().OnSCGameSwitchList(new() { switchs = [new() { switchKey = "buy_team_team_close", switchValue = "1" }] });

        Assert.Equal([1, WarDefence], Teams.GetHeroInTeamList(1, isNormal: false));
        Assert.Equal(0, Teams.BuyTeamCount);
    }

    [Theory]
    [InlineData(1, 2)]
    [InlineData(2, 1)]
    public void An_artifact_that_is_swapped_to_a_hero_of_too_few_stars_comes_off_after_a_question(int first, int second)
    {
        Teams.SetTeamArtifactInfo(1, 1, RareFireArtifact);

        Teams.SwitchArtifactInfo(1, first, second);
        var question = Await(WindowType.Window_TwiceNotarize);
        Assert.NotNull(Teams.GetShowTeamData(1).GetArtifactData(1));
        Host.Step(0.7f);
        question.Find<GameButton>("GameButton_Notarize")!.ExecuteClickEvent();

        Assert.All(Teams.GetShowTeamData(1).artifactDict.Values, id => Assert.Equal(0, id));
    }

    [Fact]
    public void A_troop_that_its_new_hero_cannot_carry_gives_way_to_the_default_one()
    {
        Teams.SetTeamTroopInfo(1, 1, RareFireTroop);
        Teams.SetTeamHeroInfo(1, 1, upHeroId: 1);
        Assert.Equal(RareFireTroop, Teams.GetEditTeamData(1).GetTroopData(1)!.ID);
        Teams.SetTeamHeroInfo(1, 1, upHeroId: 2);
        Assert.True(Teams.GetEditTeamData(1).GetTroopData(1)!.IsDefault);

        Teams.SetTeamHeroInfo(1, 1, upHeroId: 1);
        Teams.SetTeamTroopInfo(1, 1, RareFireTroop);
        Teams.SwitchTroopInfo(1, 1, 2);
        Assert.All(Teams.GetEditTeamData(1).troopDict.Values, id => Assert.Equal(0, id));
    }

    [Fact]
    public void The_artifact_of_a_hero_who_is_gone_does_not_count_in_the_next_attack_of_a_war()
    {
        const int WarAttack = (int)TeamType.AllianceBattleAtkTeam;
        Teams.SetTeamHeroInfo(WarAttack, 1, upHeroId: 1);
        Teams.SetTeamArtifactInfo(WarAttack, 1, RareFireArtifact);
        Teams.KeepWarAttackTeam();
        Teams.DeleteEditTeamData();
        MadeUpHeroes.Load(MadeUpHeroes.Record(2, HeroIds.Odo));

        Teams.DropSpentHeroes(WarAttack);
        Teams.GetShowTeamData(WarAttack).GetTeamCostAndPower(out _, out var power);

        Assert.Equal(0, power);
    }

    [Theory]
    [InlineData(60, 10, Left)]
    [InlineData(-60, 10, Right)]
    [InlineData(10, 120, Up)]
    [InlineData(60, 120, UpLeft)]
    [InlineData(-60, -120, DownRight)]
    [InlineData(49, 99, None)]
    public void A_drag_has_a_direction_from_half_of_the_place_on(float x, float y, EditModelItemTouch.DragDirection direction) =>
        Assert.Equal(direction, EditModelItemTouch.checkTouchDirection(new() { Position = new Vector2(x, y) }, new(100, 200)));

    private static DTeam Saved(int id) =>
        new() { teamType = id, teamName = "", items = [new() { positionId = 1, heroId = 1 }, new() { positionId = 2, heroId = 2 }] };
}
