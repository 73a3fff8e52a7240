namespace Tessaroon.Server.Tests;

public sealed class WarTests : WarTest
{
    [Fact]
    public void A_war_goes_its_way_through_restarts_and_is_paid_once()
    {
        BothLogInAgain();
        Assert.Equal((Waiting, Server.Now + 120_000), (WarOf(Ada).warStatus, WarOf(Ada).nextTime));
        Server.Wait(TimeSpan.FromMinutes(2));
        Assert.Equal(Matching, Ada.Drain().OfType<SCLeagueWarUpdate>().Last().warStatus);

        // Nobody was online when the search ended, so it begins anew.
        Server.Restart(TimeSpan.FromMinutes(1));
        BothLogInAgain();
        Assert.Equal(Matching, Ada.Drain().OfType<SCLeagueWarUpdate>().Last().warStatus);
        Server.Wait(TimeSpan.FromMinutes(1));
        BothLogInAgain();
        var seats = Seats();
        Assert.Equal((Preparation, 2), (WarOf(Bob).warStatus, seats.Count));

        Server.Restart(TimeSpan.FromMinutes(5));
        BothLogInAgain();
        Assert.Equal(Battle, WarOf(Bob).warStatus);
        Assert.Equal(seats, Seats());

        var start = Begin(Ada, Bob.Human.id);
        Server.Restart(TimeSpan.FromMinutes(1));
        BothLogInAgain();
        var points = Ask<SCBattleResult>(Played(start)).attackerGetPoint;
        BothLogInAgain();
        Assert.InRange(points, 1, 40);
        Assert.Equal((points, 40 - points), (WarOf(Bob).logs.Single().point, CampOf(Bob).currentPoint));

        Server.Restart(TimeSpan.FromHours(24));
        BothLogInAgain();
        Assert.Equal(1, Ada.InitialData.OfType<SCLeagueWarReward>().Single().winStatus);
        Assert.Empty(Bob.InitialData.OfType<SCLeagueWarReward>());

        Server.Restart();
        BothLogInAgain();
        var gems = Ada.Human.diamond;
        Assert.Single(Ada.InitialData.OfType<SCLeagueWarReward>());
        Assert.True(Ask<SCObtainCountReward>(new CSObtainCountReward()).result);
        Assert.False(Ask<SCObtainCountReward>(new CSObtainCountReward()).result);
        BothLogInAgain();
        Assert.Equal((gems + 30, 30), (Ada.Human.diamond, WarOf(Ada).warChestAmount));
        Assert.Empty(Ada.InitialData.OfType<SCLeagueWarReward>());
    }

    [Fact]
    public void The_war_team_may_change_until_the_battle_begins()
    {
        SkipTo(Preparation);
        var places = CampOf(Ada).heros.ConvertAll(hero => new DTeamItem { heroId = hero.hero!.hero!.id, positionId = hero.hero.position });
        Defend(heroes: 1);
        Assert.Single(Bob.Drain().OfType<SCUpdateWarGrid>().Last().grids.Single().heros);

        SkipTo(Battle);
        Defend(heroes: 2);
        BothLogInAgain();
        Assert.Single(CampOf(Ada).heros);

        void Defend(int heroes) =>
            Ask(new CSSaveTeam { teams = { new() { teamType = Teams.WarDefence, items = [.. places.Take(heroes)] } } });
    }

    [Fact]
    public void A_hero_who_is_trained_before_the_battle_is_as_strong_in_the_camp()
    {
        Server.Command($"hero ada {HeroIds.Odo} 30 1", "give ada bread 5000");
        SkipTo(Preparation);
        var helper = Ada.InitialData.OfType<SCContractHeroInit>().Single().hero.Max(hero => hero.id);
        var pupil = CampOf(Ada).heros.Select(each => each.hero!.hero!).MinBy(hero => hero.level)!;

        var trained = Ask<SCCHeroUpgradeLevel>(new CSCHeroUpgradeLevel { heroId = pupil.id, itemIds = { helper } }).upgradeHero!;

        var shown = Bob.Drain().OfType<SCUpdateWarGrid>().Last().grids.Single().heros.Single(each => each.hero!.hero!.id == pupil.id);
        Assert.True(trained.level > pupil.level);
        Assert.Equal(trained.level, shown.hero!.hero!.level);
    }

    [Fact]
    public void Switching_wars_off_and_on_does_not_shorten_the_rest()
    {
        SkipTo(Result);
        Server.Command("war ada");
        BothLogInAgain();
        var rest = (Waiting, Server.Now + (48 * 3_600_000L));
        Assert.Equal(rest, (WarOf(Ada).warStatus, WarOf(Ada).nextTime));

        Ask(new CSSetJoinWar { joinWar = false });
        BothLogInAgain();
        Assert.Equal((false, Quiet), (WarOf(Ada).joinWar, WarOf(Ada).warStatus));
        Ask(new CSSetJoinWar { joinWar = true });
        BothLogInAgain();
        Assert.Equal(rest, (WarOf(Ada).warStatus, WarOf(Ada).nextTime));
    }

    [Fact]
    public void An_opponent_who_goes_before_the_battle_leaves_time_to_find_another()
    {
        SkipTo(Preparation);
        Bob.Ask(new CSLeagueLeave { leagueId = BobsAlliance });

        var news = Ada.Drain();
        Assert.Equal([Bob.Human.id], news.OfType<SCDeleteWarGrid>().Single().humanId);
        Assert.True(news.OfType<SCLeagueWarUpdate>().Last() is { warStatus: Matching, warInfos.Count: 0 });

        // The neighbours have not come yet.
        Server.Command("war ada");
        Assert.Equal((Nobody, Server.Now + 3_600_000), Stage());
        Server.Wait(TimeSpan.FromHours(1));
        Assert.Equal((Waiting, Server.Now + 120_000), Stage());

        (int, long) Stage() => Ada.Drain().OfType<SCLeagueWarUpdate>().Select(update => (update.warStatus, update.nextTime)).Last();
    }

    [Fact]
    public void An_alliance_that_is_renamed_during_a_war_shows_its_new_name_to_both_sides()
    {
        SkipTo(Battle);
        Ask(new CSLeagueChangeSetting { leagueId = AdasAlliance, name = "Late Risers" });

        Assert.Contains("Late Risers", Bob.Drain().OfType<SCLeagueWarUpdate>().Last().warInfos.Select(side => side.name));
        Assert.Contains("Late Risers", WarOf(Server.LogIn("bob")).warInfos.Select(side => side.name));
    }

    private List<(long Alliance, long Member)> Seats() =>
        [.. from side in WarOf(Ada).warInfos from grid in side.grids select (side.leagueId, grid.humanId)];
}
