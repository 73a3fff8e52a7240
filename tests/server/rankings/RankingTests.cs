namespace Tessaroon.Server.Tests;

public sealed class RankingTests : ServerTest
{
    [Fact]
    public void Players_stand_by_medals_then_by_id_and_the_lists_end_where_they_should()
    {
        List<RawClient> players = [Ada, .. Enumerable.Range(2, 54).Select(number => Server.LogIn($"p{number}"))];
        SetMedals("p55", 300);
        SetMedals("p54", 300);
        SetMedals("p30", 900);
        long[] order = [30, 54, 55, .. Enumerable.Range(1, 53).Where(id => id != 30).Select(id => (long)id)];

        foreach (var (id, place, first, last) in new[] { (30, 1, 1, 11), (20, 23, 13, 33), (53, 55, 45, 55) })
        {
            var answer = RankingsFor(players[id - 1], 4);
            Assert.Equal(order[..50], answer.rankings2.Select(row => row.id));
            Assert.Equal(order[(first - 1)..last], answer.rankings4.Select(row => row.id));
            Assert.Equal(Enumerable.Range(first, last - first + 1), answer.rankings4.Select(row => row.ranking));
            Assert.Equal(($"p{id}", place, place), (answer.rankings1!.name, answer.rankings1.ranking, answer.rankings3!.ranking));
            Assert.Equal(place, players[id - 1].Ask<SCGetPlayerInfo>(new CSGetPlayerInfo { humanId = id }).result!.globalRank);
        }
    }

    [Fact]
    public void Alliances_stand_by_medals_titans_and_wars_together()
    {
        var bob = Server.LogIn("bob");
        Server.FoundAlliance(Ada, "Early Birds");
        Server.FoundAlliance(bob, "Night Owls");
        SetMedals("ada", 100);
        SetMedals("bob", 70);
        Server.Do("bob", player => player.Alliance()!.TitanScore = player.Alliance()!.WarScore = 20);

        var answer = RankingsFor(bob, 4);
        Assert.Equal([("Night Owls", "bob", 110), ("Early Birds", "ada", 100)],
            answer.leagueRankings2.Select(row => (row.name, row.leader, row.score)));
        Assert.Equal((2, 1), (answer.leagueRankings1!.id, answer.leagueRankings1.ranking));
        Assert.Equal("Early Birds", answer.rankings2[0].leagueName);
        Assert.Null(RankingsFor(Server.LogIn("cleo"), 3).leagueRankings1);
    }

    [Theory]
    [InlineData(1, 1, 0, 0)]
    [InlineData(2, 0, 1, 0)]
    [InlineData(3, 0, 0, 1)]
    [InlineData(9, 0, 0, 0)]
    public void An_answer_holds_only_what_was_asked_for(int type, int best, int near, int alliances)
    {
        Server.FoundAlliance(Ada, "Early Birds");
        var answer = RankingsFor(Ada, type);
        Assert.Equal((best, near, alliances), (answer.rankings2.Count, answer.rankings4.Count, answer.leagueRankings2.Count));
    }

    [Fact]
    public void Everybody_else_hears_of_a_login_from_the_first_ten()
    {
        List<RawClient> players = [Ada, .. Enumerable.Range(2, 10).Select(number => Server.LogIn($"p{number}"))];
        SetMedals("p11", 900);
        players.ForEach(player => player.Drain());

        Server.LogIn("p10");
        Assert.Empty(Ada.Drain().OfType<SCGetTopPalyer>());
        var star = Server.LogIn("p11");
        var told = Assert.Single(Ada.Drain().OfType<SCGetTopPalyer>()).result!;
        Assert.Equal((11, "p11", 900), (told.humanId, told.name, told.medal));
        Assert.Empty(star.InitialData.OfType<SCGetTopPalyer>());
    }

    private static SCGainRanking RankingsFor(RawClient player, int type) =>
        player.Ask<SCGainRanking>(new CSGainRanking { rankingType = type });

    private void SetMedals(string name, int medals) => Server.Do(name, player => player.Get<Profile>().Medals = medals);
}
