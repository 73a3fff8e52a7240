/*
 * Checks the forty neighbours that come with the game, whose names end in a star, and their four
 * alliances. They arrive some time after a login, so the tests call AwaitNeighbours before they
 * look at them. What a player can see is read through ordinary requests, while powers are worked
 * out inside the server with Server.Do.
 */
namespace Tessaroon.Server.Tests;

public sealed class CastTests : ServerTest
{
    [Fact]
    public void Two_logins_at_once_bring_the_forty_once()
    {
        // The race needs a server that nobody has logged in to yet. Right after it the ranking
        // holds just the two people.
        using var empty = new TestServer();
        Parallel.Invoke(() => empty.LogIn(), () => empty.LogIn("bob"));
        Assert.Equal(2, RankingOf(empty.LogIn()).Count);

        empty.AwaitNeighbours();
        empty.Restart();
        var names = RankingOf(empty.LogIn()).ConvertAll(row => row.name!);
        // The names were read before this second wait. The ranking must stay the same after it, so
        // the restart brings no second forty.
        empty.AwaitNeighbours();

        Assert.Equal(42, names.Count);
        Assert.Equal(["Toastmaster*", "Yawnathan*", "Steamy*"], names[..3]);
        Assert.Equal(40, names.Distinct().Count(name => name.EndsWith('*')));
        Assert.Equal(names, RankingOf(empty.LogIn()).Select(row => row.name));
        Assert.Empty(empty.Log);
    }

    [Fact]
    public void They_form_a_ladder_of_which_every_alliance_holds_the_same_share()
    {
        Server.AwaitNeighbours();

        var alliances = Ask<SCLeagueSearch>(new CSLeagueSearch { name = "" }).leagueInfo;
        Assert.Equal(
            ["Early Birds", "Kettle's On", "Slipper Guard", "Snooze Union"], alliances.Select(alliance => alliance.name!).Order());
        Assert.All(alliances, alliance => Assert.Equal((8, 2), (alliance.memberAmount, alliance.labels.Count)));

        List<int> powers = [], sums = [];
        Server.Do("ada", player =>
        {
            var all = player.Change.AllNeighbours();
            powers = [.. all.Select(PowerOf)];
            // Four alliances of eight leave eight of the forty outside. These form a group with a
            // null key, and their sum has to lie in the same range.
            sums = [.. all.GroupBy(each => each.Alliance()?.Id).Select(members => members.Sum(PowerOf))];
        });
        // Neighbours are numbered from 1, so number 40 is powers[39], with 3041.
        Assert.Equal([386, 742, 1235, 2223, 3041], new[] { 1, 10, 20, 30, 40 }.Select(number => powers[number - 1]));
        Assert.Equal(powers.Order(), powers);
        Assert.All(sums, sum => Assert.InRange(sum, 11_800, 11_950));

        static int PowerOf(Player player) => player.PowerOf(player.DefenceTeam());
    }

    [Fact]
    public void Their_alliances_follow_the_rules_for_everybody_and_no_two_members_look_alike()
    {
        Server.AwaitNeighbours();

        for (var id = 1; id <= 4; id++)
        {
            // The request goes out in the name of *40 for alliance 1, down to *37 for alliance 4.
            Server.Command($$"""as *{{41 - id}} CSLeagueChangeSetting {"leagueId":{{id}},"battleOpen":false}""");
            var members = Ask<SCGetLeagueInfo>(new CSGetLeagueInfo { leagueId = id }).members;
            Assert.Equal(8, members.Select(member => member.imageId).Distinct().Count());
        }
    }

    [Fact]
    public void A_neighbour_looks_like_a_player_who_was_never_here()
    {
        Server.AwaitNeighbours();
        var host = RankingOf(Ada)[0];

        var info = Ask<SCGetPlayerInfo>(new CSGetPlayerInfo { humanId = host.id }).result!;

        Assert.Equal((51, 3200, 5, 1), (info.level, info.medal, info.heros.Count, info.rank));
        Assert.False(info.lastActiveTimeSpecified);
        // Nobody can log in to the account of a neighbour.
        Assert.Equal(-2, Server.Connect().ExchangeKeys().LogInAccount("*40"));
    }

    [Fact]
    public void The_first_letter_explains_them_and_names_a_host_for_newcomers()
    {
        Server.AwaitNeighbours();
        var letter = Ada.Drain().OfType<SCNewMailNotifyMessage>().Single().mailMessage.Single().content!.content!;

        Assert.Contains("Neighbours with a * come with the game. No person plays them.", letter);
        // The code has to stand between spaces, and a second word of six digits would make Single
        // throw.
        var code = letter.Split(' ').Single(word => word.Length == 6 && word.All(char.IsDigit));
        Assert.True(Ask<SCFriendInviteReport>(new CSFriendInviteReport { inviteUid = code }).result);
        Assert.Equal("Toastmaster*", LogInAgain().InitialData.OfType<SCInviteInfoMsg>().Single().introducerName);
        Assert.Single(LogInAgain().InitialData.OfType<SCGainOperatorMailMessage>().Single().mailMessage);
    }

    [Fact]
    public void An_alliance_of_people_keeps_its_name()
    {
        // Founded before the neighbours come and written without capitals, so the clash with their
        // "Early Birds" must be found regardless of case. Their alliance is then called
        // "Toastmaster's".
        Server.FoundAlliance(Ada, "early birds");

        Server.AwaitNeighbours();

        Assert.Equal(["early birds"], Named("early birds"));
        Assert.Equal(["Toastmaster's"], Named("toast"));

        IEnumerable<string?> Named(string name) =>
            Ask<SCLeagueSearch>(new CSLeagueSearch { name = name }).leagueInfo.Select(alliance => alliance.name);
    }

    private static List<DHumanRankingInfo> RankingOf(RawClient player) =>
        player.Ask<SCGainRanking>(new CSGainRanking { rankingType = 1 }).rankings2;
}
