namespace Tessaroon.Server.Tests;

public sealed class CastTests : IDisposable
{
    private readonly TestServer server = new(options => options with { Features = [new Strength()] });

    public void Dispose() => server.Dispose();

    [Fact]
    public void Two_logins_at_once_bring_the_forty_once()
    {
        Parallel.Invoke(() => server.LogIn(), () => server.LogIn("bob"));
        Assert.Equal(2, Ranking().Count);

        Arrive();
        server.Restart();
        var names = Ranking().ConvertAll(row => row.name!);
        Arrive();

        Assert.Equal(42, names.Count);
        Assert.Equal(["Toastmaster*", "Yawnathan*", "Steamy*"], names[..3]);
        Assert.Equal(40, names.Distinct().Count(name => name.EndsWith('*')));
        Assert.Equal(names, Ranking().Select(row => row.name));
        Assert.Empty(server.Log);
    }

    [Fact]
    public void They_form_a_ladder_of_which_every_alliance_holds_the_same_share()
    {
        server.LogIn();
        Arrive();

        var alliances = server.LogIn().Ask<SCLeagueSearch>(new CSLeagueSearch { name = "" }).leagueInfo;
        Assert.Equal(
            ["Early Birds", "Kettle's On", "Slipper Guard", "Snooze Union"], alliances.Select(alliance => alliance.name!).Order());
        Assert.All(alliances, alliance => Assert.Equal((8, 2), (alliance.memberAmount, alliance.labels.Count)));

        server.Command("strength ada");
        Assert.Equal([386, 742, 1235, 2223, 3041], new[] { 1, 10, 20, 30, 40 }.Select(number => Strength.Ladder[number - 1]));
        Assert.Equal(Strength.Ladder.Order(), Strength.Ladder);
        Assert.All(Strength.Sums, sum => Assert.InRange(sum, 11_800, 11_950));
    }

    [Fact]
    public void Their_alliances_follow_the_rules_for_everybody_and_no_two_members_look_alike()
    {
        server.LogIn();
        Arrive();
        var ada = server.LogIn();

        for (var id = 1; id <= 4; id++)
        {
            server.Command($$"""as *{{41 - id}} CSLeagueChangeSetting {"leagueId":{{id}},"battleOpen":false}""");
            var members = ada.Ask<SCGetLeagueInfo>(new CSGetLeagueInfo { leagueId = id }).members;
            Assert.Equal(8, members.Select(member => member.imageId).Distinct().Count());
        }
    }

    [Fact]
    public void A_neighbour_looks_like_a_player_who_was_never_here()
    {
        server.LogIn();
        Arrive();
        var host = Ranking()[0];
        var ada = server.LogIn();

        var info = ada.Ask<SCGetPlayerInfo>(new CSGetPlayerInfo { humanId = host.id }).result!;

        Assert.Equal((51, 3200, 5, 1), (info.level, info.medal, info.heros.Count, info.rank));
        Assert.False(info.lastActiveTimeSpecified);
        Assert.Equal(-2, server.Connect().ExchangeKeys().LogInAccount("*40"));
    }

    [Fact]
    public void The_first_letter_explains_them_and_names_a_host_for_newcomers()
    {
        var ada = server.LogIn();
        Arrive();
        var letter = ada.Drain().OfType<SCNewMailNotifyMessage>().Single().mailMessage.Single().content!.content!;

        Assert.Contains("Neighbours with a * come with the game. No person plays them.", letter);
        var code = letter.Split(' ').Single(word => word.Length == 6 && word.All(char.IsDigit));
        Assert.True(ada.Ask<SCFriendInviteReport>(new CSFriendInviteReport { inviteUid = code }).result);
        ada.Drain();
        Assert.Equal("Toastmaster*", server.LogIn().InitialData.OfType<SCInviteInfoMsg>().Single().introducerName);
        Assert.Single(server.LogIn().InitialData.OfType<SCGainOperatorMailMessage>().Single().mailMessage);
    }

    [Fact]
    public void An_alliance_of_people_keeps_its_name()
    {
        var ada = server.LogIn();
        server.Command("give ada experience 5000");
        server.Command("give ada zest 40");
        ada.Send(new CSCreateLeague { name = "early birds", description = "", bannerBackgroud = 101, banner = 214, language = 1 });
        ada.Drain();

        Arrive();
        ada.Drain();

        Assert.Equal(["early birds"], Named("early birds"));
        Assert.Equal(["Toastmaster's"], Named("toast"));

        IEnumerable<string?> Named(string name) =>
            ada.Ask<SCLeagueSearch>(new CSLeagueSearch { name = name }).leagueInfo.Select(alliance => alliance.name);
    }

    private void Arrive() => server.Wait(TimeSpan.FromSeconds(3));

    private List<DHumanRankingInfo> Ranking() => server.LogIn().Ask<SCGainRanking>(new CSGainRanking { rankingType = 1 }).rankings2;

    private sealed class Strength : IFeature
    {
        public static List<int> Ladder { get; private set; } = [];

        public static List<int> Sums { get; private set; } = [];

        public void Register(Registry on) => on.Command("strength", "", "measures the neighbours", (player, _) =>
        {
            var all = player.Change.AllNeighbours();
            Ladder = [.. all.Select(PowerOf)];
            Sums = [.. all.GroupBy(each => each.Alliance()?.Id).Select(circle => circle.Sum(PowerOf))];
        });

        private static int PowerOf(Player player) => player.PowerOf(player.DefenceTeam());
    }
}
