namespace Tessaroon.Server.Tests;

public sealed class WarTests : WarTest
{
    [Fact]
    public void A_war_goes_its_way_through_restarts_and_is_paid_once()
    {
        LogInAgain();
        Assert.Equal((Waiting, Server.Now + 120_000), (WarOf(Ada).warStatus, WarOf(Ada).nextTime));
        Server.Wait(TimeSpan.FromMinutes(2));
        Assert.Equal(Matching, Ada.Drain().OfType<SCLeagueWarUpdate>().Last().warStatus);

        // Nobody was there when the search ended, so it begins anew.
        Server.Restart(TimeSpan.FromMinutes(1));
        LogInAgain();
        Assert.Equal(Matching, Ada.Drain().OfType<SCLeagueWarUpdate>().Last().warStatus);
        Server.Wait(TimeSpan.FromMinutes(1));
        LogInAgain();
        var seats = Seats();
        Assert.Equal((Preparation, 2), (WarOf(Bob).warStatus, seats.Count));

        Server.Restart(TimeSpan.FromMinutes(5));
        LogInAgain();
        Assert.Equal(Battle, WarOf(Bob).warStatus);
        Assert.Equal(seats, Seats());

        var start = Begin(Ada, Bob.Human.id);
        Server.Restart(TimeSpan.FromMinutes(1));
        LogInAgain();
        var points = Ask(Ada, Played(start)).OfType<SCBattleResult>().Single().attackerGetPoint;
        LogInAgain();
        Assert.InRange(points, 1, 40);
        Assert.Equal((points, 40 - points), (WarOf(Bob).logs.Single().point, CampOf(Bob).currentPoint));

        Server.Restart(TimeSpan.FromHours(24));
        LogInAgain();
        Assert.Equal(1, Ada.InitialData.OfType<SCLeagueWarReward>().Single().winStatus);
        Assert.Empty(Bob.InitialData.OfType<SCLeagueWarReward>());

        Server.Restart();
        LogInAgain();
        var gems = Ada.Human.diamond;
        Assert.Single(Ada.InitialData.OfType<SCLeagueWarReward>());
        Assert.True(Ask(Ada, new CSObtainCountReward()).OfType<SCObtainCountReward>().Single().result);
        Assert.False(Ask(Ada, new CSObtainCountReward()).OfType<SCObtainCountReward>().Single().result);
        LogInAgain();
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
        LogInAgain();
        Assert.Single(CampOf(Ada).heros);

        void Defend(int heroes) => Ask(Ada, new CSSaveTeam { teams = { new() { teamType = Teams.WarDefence, items = [.. places.Take(heroes)] } } });
    }

    [Fact]
    public void Switching_wars_off_and_on_does_not_shorten_the_rest()
    {
        SkipTo(Result);
        Server.Command("war ada");
        LogInAgain();
        var rest = (Waiting, Server.Now + (48 * 3_600_000L));
        Assert.Equal(rest, (WarOf(Ada).warStatus, WarOf(Ada).nextTime));

        Ask(Ada, new CSSetJoinWar { joinWar = false });
        LogInAgain();
        Assert.Equal((false, Quiet), (WarOf(Ada).joinWar, WarOf(Ada).warStatus));
        Ask(Ada, new CSSetJoinWar { joinWar = true });
        LogInAgain();
        Assert.Equal(rest, (WarOf(Ada).warStatus, WarOf(Ada).nextTime));
    }

    [Fact]
    public void An_opponent_who_goes_before_the_battle_leaves_time_to_find_another()
    {
        SkipTo(Preparation);
        Ask(Bob, new CSLeagueLeave { leagueId = BobsAlliance });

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

    private List<(long Alliance, long Member)> Seats() =>
        [.. from side in WarOf(Ada).warInfos from grid in side.grids select (side.leagueId, grid.humanId)];
}
