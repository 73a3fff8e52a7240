namespace Tessaroon.Server.Tests;

public sealed class NeighbourRaidTests : ServerTest
{
    public NeighbourRaidTests()
    {
        Server.AwaitNeighbours();
        Server.Command("grow ada");
    }

    [Theory]
    [InlineData(2.9, 0)]
    [InlineData(3.1, 1)]
    [InlineData(3.9, 2)]
    [InlineData(30, 2)]
    public void However_long_a_player_is_away_two_raids_at_most_await_him(double days, int raids)
    {
        var left = Server.Now;
        Server.Restart(pause: TimeSpan.FromDays(days));

        var arrival = LogInAgain().InitialData;
        var report = arrival.OfType<SCBattleLogUpdate>().SelectMany(update => update.adds).ToList();

        Assert.Equal(raids, report.Count);
        Assert.Equal(new[] { false, true }.Take(raids), report.Select(log => log.isWin));
        Assert.All(report, log => Assert.True(log.isRobot && log.createTime > left && log.createTime <= Server.Now));
        Assert.Empty(LogInAgain().InitialData.OfType<SCBattleLogUpdate>());
    }

    [Fact]
    public void Who_came_first_stands_first_also_when_somebody_else_came_in_between()
    {
        Server.Restart(pause: TimeSpan.FromDays(5));
        Server.Command("raid ada");

        var report = LogInAgain().InitialData.OfType<SCBattleLogUpdate>().SelectMany(update => update.adds).OrderBy(log => log.id).ToList();

        Assert.Equal(3, report.Count);
        Assert.Equal(report.OrderBy(log => log.createTime), report);
    }

    [Fact]
    public void An_ally_never_comes_and_the_alliance_is_known_before_its_medals_change()
    {
        Ask(new CSLeagueRequest { leagueId = 1 });
        Server.Restart(pause: TimeSpan.FromDays(5));

        var arrival = LogInAgain().InitialData;

        var allies = arrival.OfType<SCLeagueInit>().Single().members.Select(member => member.humanId);
        Assert.Empty(arrival.OfType<SCBattleLogUpdate>().Single().adds.Select(log => log.targetId).Intersect(allies));
        Assert.True(arrival.FindIndex(message => message is SCLeagueInit) < arrival.FindIndex(message => message is SCLeagueUpdate));
    }

    [Fact]
    public void An_hour_after_a_raid_the_neighbour_is_as_he_was()
    {
        var before = Medals();
        Server.Command("raid ada");
        var log = Ada.Drain().OfType<SCBattleLogUpdate>().Single().adds.Single();
        Assert.Equal((false, 1), (log.isWin, log.revengeAmount));
        Assert.NotEqual(before, Medals());

        Server.Wait(TimeSpan.FromMinutes(61));

        Assert.Equal(before, Medals());
    }

    /// <summary>The medals of all neighbours.</summary>
    private List<int> Medals()
    {
        var best = Ask<SCGainRanking>(new CSGainRanking { rankingType = 1 }).rankings2;
        return [.. best.Where(row => row.id != Ada.Human.id).Select(row => row.score)];
    }
}
