namespace Tessaroon.Server.Tests;

public sealed class NeighbourWarTests : WarTest
{
    public NeighbourWarTests()
    {
        // Without Bob's alliance, only neighbours can be the opponents.
        Server.AwaitNeighbours();
        Bob.Ask(new CSLeagueLeave { leagueId = BobsAlliance });
    }

    [Fact]
    public void Neighbours_send_no_more_than_they_meet_and_attack_by_themselves()
    {
        SkipTo(Battle);
        var neighbour = Assert.Single(WarOf(Ada).warInfos[1].grids);
        Assert.EndsWith("*", neighbour.name);

        Server.Wait(TimeSpan.FromMinutes(1));
        var news = Ada.Drain();
        var flight = news.OfType<SCAttackTargetMovie>().Single();
        Assert.Equal((neighbour.humanId, Ada.Human.id), (flight.attackerId, flight.defenderId));
        var points = news.OfType<SCLeagueWarUpdate>().Last().warInfos[1].warPoint;
        Assert.Equal(points, news.OfType<SCAddWarLog>().Single().addLogs.Single().point);

        Server.Restart(TimeSpan.FromHours(13));
        BothLogInAgain();
        Assert.Equal((6, 6), (WarOf(Ada).logs.Count, WarOf(Ada).energy));
    }

    [Fact]
    public void A_beaten_team_gets_up_after_half_an_hour()
    {
        SkipTo(Battle);
        var camp = WarOf(Ada).warInfos[1].grids[0];
        Ask(Played(Begin(Ada, camp.humanId)));
        BothLogInAgain();
        var beaten = WarOf(Ada).warInfos[1].grids[0];
        Assert.Equal((3, 0, Server.Now + 1_800_000), (beaten.status, beaten.currentPoint, beaten.resurgenceTime));
        Assert.Equal(WarRefusals.Beaten, Ask<SCInformMsg>(new CSLockTarget { targetId = camp.humanId }).content);

        Server.Wait(TimeSpan.FromMinutes(30));
        var risen = Ada.Drain().OfType<SCUpdateWarGrid>().SelectMany(update => update.grids).Single(grid => grid.resurgenceMovie);
        Assert.Equal((camp.humanId, camp.currentPoint), (risen.humanId, risen.currentPoint));
        Assert.Equal(camp.heros.Sum(hero => hero.hp), risen.heros.Sum(hero => hero.hp));
    }

    [Fact]
    public void Won_wars_fill_the_chest_which_opens_once()
    {
        for (SkipTo(Battle); !WarOf(Ada).warChestComplete; SkipTo(Battle))
        {
            Assert.True(Ask<SCBattleResult>(Played(Begin(Ada, WarOf(Ada).warInfos[1].grids[0].humanId))).win);
            SkipTo(Result);
        }

        Server.Restart();
        BothLogInAgain();
        var points = WarOf(Ada).warChestAmount;
        var answers = new[] { 1, 2 }.Select(_ => Ask<SCObtainChestReward>(new CSObtainChestReward())).ToList();
        Assert.Equal([true, false], answers.Select(answer => answer.result));
        Assert.Contains(answers[0].dropInfo, bonus => bonus.type == RewardTypes.Artifact);
        BothLogInAgain();
        Assert.Equal((100, 20), (points, WarOf(Ada).warChestAmount));
    }
}
