namespace Tessaroon.Server.Tests;

public sealed class TeamTests : CityTest
{
    private const int Odo = 4, Aldo = 5, Troop = 101, RareTroop = 103, WaterTroop = 104, RareArtifact = 102, SmallSip = 3001;

    private static readonly Dictionary<string, (DTeam Team, string Tip)> Unsound = new()
    {
        ["somebody else's hero"] = (Team(2, Place(1, hero: 99)), HeroRefusals.Unknown),
        ["one hero twice"] = (Team(2, Place(1, Odo), Place(2, Odo)), HeroRefusals.Twice),
        ["too high a cost"] = (Team(2, Place(1, Aldo), Place(2, Odo), Place(3, 1), Place(4, 2), Place(5, 3)), TeamRefusals.TooCostly),
        ["one position twice"] = (Team(2, Place(1, Odo), Place(1, 1)), RefusalKeys.NotNow),
        ["a sixth position"] = (Team(2, Place(6, Odo)), RefusalKeys.NotNow),
        ["a foreign troop"] = (Team(2, Place(1, Odo, troop: 777)), ArmyRefusals.Unknown),
        ["one troop twice"] = (Team(2, Place(1, Odo, Troop), Place(2, 1, Troop)), TeamRefusals.GearTwice),
        ["a troop of too many stars"] = (Team(2, Place(1, Odo, RareTroop)), TeamRefusals.TroopUnfit),
        ["a troop of another element"] = (Team(2, Place(1, Odo, WaterTroop)), TeamRefusals.TroopUnfit),
        ["a foreign artifact"] = (Team(2, Place(1, Odo, artifact: 777)), ArmyRefusals.Unknown),
        ["an artifact of too many stars"] = (Team(2, Place(1, Odo, artifact: RareArtifact)), TeamRefusals.ArtifactUnfit),
        ["a team that is not bought"] = (Team(6, Place(1, Odo)), TeamRefusals.Unknown),
        ["the team of a war attack"] = (Team(202, Place(1, Odo)), TeamRefusals.Unknown),
        ["no defenders"] = (Team(1), TeamRefusals.Empty),
        ["coffee as a battle item"] = (new() { teamType = 2, itemSns = [ItemIds.Coffee] }, RefusalKeys.NotNow),
        ["one item twice"] = (new() { teamType = 2, itemSns = [SmallSip, SmallSip] }, RefusalKeys.NotNow),
        ["an endless name"] = (new() { teamType = 2, teamName = new('a', 500) }, TeamRefusals.BadName),
    };

    public TeamTests() => Server.Command(
        $"hero ada {HeroIds.Odo} 1 1", $"hero ada {HeroIds.Aldo} 1 1", "troop ada 30101 2", "troop ada 30103 1", "troop ada 30301 1",
        "artifact ada 40103 1", "artifact ada 40101 1");

    public static TheoryData<string> Faults => [.. Unsound.Keys];

    [Theory]
    [MemberData(nameof(Faults))]
    public void An_unsound_team_is_refused_and_so_is_all_that_came_with_it(string fault)
    {
        var answers = Ask(new CSSaveTeam { teams = [Team(3, Place(1, Odo)), Unsound[fault].Team] });

        Assert.Equal((false, Unsound[fault].Tip), (answers.OfType<SCSaveTeam>().Single().result, Tip(answers)));
        var kept = Assert.Single(LogInAgain().InitialData.OfType<SCTeamUpdate>().Single().teams);
        Assert.Equal([1, 2, 3], kept.items.Select(place => place.heroId));
    }

    [Fact]
    public void What_stands_in_a_team_goes_into_the_fight_and_the_team_is_offered_again()
    {
        var team = Team(2, Place(3, Odo, Troop), Place(5, hero: 2, troop: 3));
        team.itemSns.Add(SmallSip);
        Server.Command($"item ada {SmallSip} 9");
        Ask(new CSSaveTeam { teams = [team] });

        var sent = Ask(new CSStageLevelBattle { teamId = 2, levelId = 101 }).OfType<SCStageLevelBattle>().Single().battleTeam!;

        Assert.Equal([(3, 30101), (5, ElementIds.Water)], sent.battleHero.Select(hero => (hero.position, hero.soldierSn)));
        Assert.Equal(3, sent.battleItem.Single().count);
        Assert.Equal(2, LogInAgain().InitialData.OfType<SCLastbattleTeam>().Single().lastStageBattleTeam);
    }

    [Fact]
    public void A_team_from_the_days_when_any_troop_followed_any_hero_goes_on_with_the_default_troop()
    {
        Ask(new CSSaveTeam { teams = [Team(2, Place(1, Odo, Troop))] });
        Server.Restart(meanwhile: () => Assert.Equal(1L, Server.Execute(
            "UPDATE slices SET json = replace(json, '30101', '30103') WHERE name LIKE '%Troops'; SELECT changes();")));
        var shown = 0;
        Server.Do("ada", player => shown = player.LineUp(player.Team(2)).Single().troopSn);
        Assert.Equal(ElementIds.Fire, shown);

        var team = LogInAgain().InitialData.OfType<SCTeamUpdate>().Single().teams.Single(team => team.teamType == 2);

        Assert.Equal((Odo, 0), (team.items[0].heroId, team.items[0].troopId));
    }

    [Fact]
    public void Growing_gives_a_full_and_equipped_first_team()
    {
        Server.Command("grow ada");

        var team = LogInAgain().InitialData.OfType<SCTeamUpdate>().Single().teams.Single();
        Assert.Equal(5, team.items.Count(place => place.troopId > 0));
    }

    [Theory]
    [InlineData(2, ArmyRefusals.InTeam)]
    [InlineData(Teams.WarDefence, null)]
    public void A_troop_in_a_normal_team_is_not_used_up_and_one_in_the_war_defence_leaves_it(int teamId, string? tip)
    {
        Server.Command("grow ada");
        Ask(new CSSaveTeam { teams = [Team(1, Place(1, Odo)), Team(teamId, Place(1, Odo, Troop))] });

        var answers = Ask(new CSTroopUpgrade { targetId = Troop + 1, useIds = [Troop] });

        Assert.Equal(tip, Tip(answers));
        var kept = LogInAgain().InitialData.OfType<SCTeamUpdate>().Single().teams.Single(team => team.teamType == teamId);
        Assert.Equal(tip is null ? 0 : Troop, kept.items[0].troopId);
    }

    private static DTeam Team(int id, params DTeamItem[] places) => new() { teamType = id, items = [.. places] };

    private static DTeamItem Place(int position, long hero, int troop = 0, int artifact = 0) =>
        new() { positionId = position, heroId = hero, troopId = troop, equipmentId = artifact };
}
