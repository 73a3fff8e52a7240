namespace Tessaroon.Server.Tests;

public sealed class RankingTests : IDisposable
{
    private readonly TestServer server = new(options => options with { Features = [new Scores()] });

    public void Dispose() => server.Dispose();

    [Fact]
    public void Players_stand_by_medals_then_by_id_and_the_lists_end_where_they_should()
    {
        var players = Enumerable.Range(1, 55).Select(number => server.LogIn($"p{number}")).ToList();
        server.Command("medals p55 300");
        server.Command("medals p54 300");
        server.Command("medals p30 900");
        long[] order = [30, 54, 55, .. Enumerable.Range(1, 53).Where(id => id != 30).Select(id => (long)id)];

        foreach (var (id, place, first, last) in new[] { (30, 1, 1, 11), (20, 23, 13, 33), (53, 55, 45, 55) })
        {
            var answer = Ask(players[id - 1], 4);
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
        Founder("ada", "Early Birds");
        var bob = Founder("bob", "Night Owls");
        server.Command("medals ada 100");
        server.Command("medals bob 70");
        server.Command("glory bob 20");

        var answer = Ask(bob, 4);
        Assert.Equal([("Night Owls", "bob", 110), ("Early Birds", "ada", 100)],
            answer.leagueRankings2.Select(row => (row.name, row.leader, row.score)));
        Assert.Equal((2, 1), (answer.leagueRankings1!.id, answer.leagueRankings1.ranking));
        Assert.Equal("Early Birds", answer.rankings2[0].leagueName);
        Assert.Null(Ask(server.LogIn("cleo"), 3).leagueRankings1);
    }

    [Theory]
    [InlineData(1, 1, 0, 0)]
    [InlineData(2, 0, 1, 0)]
    [InlineData(3, 0, 0, 1)]
    [InlineData(9, 0, 0, 0)]
    public void An_answer_holds_only_what_was_asked_for(int type, int best, int near, int alliances)
    {
        var answer = Ask(Founder("ada", "Early Birds"), type);
        Assert.Equal((best, near, alliances), (answer.rankings2.Count, answer.rankings4.Count, answer.leagueRankings2.Count));
    }

    private static SCGainRanking Ask(RawClient player, int type)
    {
        player.Send(new CSGainRanking { rankingType = type });
        return player.Drain().OfType<SCGainRanking>().Single();
    }

    private RawClient Founder(string name, string alliance)
    {
        var player = server.LogIn(name);
        server.Command($"give {name} experience 5000");
        server.Command($"give {name} zest 50");
        player.Send(new CSCreateLeague { name = alliance, description = "", bannerBackgroud = 101, banner = 214, language = 1 });
        player.Drain();
        return player;
    }

    private sealed class Scores : IFeature
    {
        public void Register(Registry on)
        {
            on.Command("medals", "COUNT", "sets the medals", (player, words) => player.Get<Profile>().Medals = words.Number<int>());
            on.Command("glory", "POINTS", "sets titan and war score", (player, words) =>
                player.Alliance()!.TitanScore = player.Alliance()!.WarScore = words.Number<int>());
        }
    }
}
