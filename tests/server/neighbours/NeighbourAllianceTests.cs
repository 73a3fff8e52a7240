namespace Tessaroon.Server.Tests;

public sealed class NeighbourAllianceTests : ServerTest
{
    private const int CoLeader = 2, Leader = 1;

    public NeighbourAllianceTests()
    {
        Server.Command("give ada experience 5000");
        Server.AwaitNeighbours();
    }

    [Fact]
    public void Whoever_asks_neighbours_is_taken_in_greeted_and_co_leader_after_a_day_and_may_then_take_the_lead()
    {
        var union = Find("Snooze Union");
        Ask(new CSLeagueRequest { leagueId = union.leagueId, content = "Hello" });
        Assert.Empty(After(seconds: 9).OfType<SCLeagueNotice>());
        Assert.Equal(["Snooze Union"], After(seconds: 1).OfType<SCLeagueNotice>().Single().msgParams);

        var chat = Server.JoinChat(Ada);
        Server.Wait(TimeSpan.FromSeconds(5));
        var greeting = chat.Drain().OfType<SCZChatSendMessage>().Single().chatMessage.Single();
        Assert.Equal("Yawnathan*", greeting.uidInfo!.name);
        Assert.StartsWith("Welcome!", greeting.content);

        Server.Wait(TimeSpan.FromHours(23));
        Assert.Equal(4, RankOfAda());
        Server.Wait(TimeSpan.FromHours(1));
        Assert.Equal(CoLeader, RankOfAda());

        var yawnathan = Members().Single(member => member.rank == Leader);
        Assert.True(Ask<SCLeagueDismiss>(new CSLeagueDismiss { leagueId = union.leagueId, leaderId = yawnathan.humanId }).result);
        Assert.Equal(Leader, RankOfAda());
    }

    [Fact]
    public void Everybody_reads_in_their_own_language_what_an_alliance_of_neighbours_says_of_itself()
    {
        var birds = Find("Early Birds");
        Assert.StartsWith("Up at five", birds.description);
        Ask(new CSLeagueRequest { leagueId = birds.leagueId, content = "Hello" });
        Ada.Drain();

        Ada.Send(new CSSetConfig { lang = "de" });

        Assert.StartsWith("Der Kessel pfeift", Ada.Expect<SCLeagueUpdate>().updateInfo!.leagueInfo!.leagueNotice);
        Assert.StartsWith("Auf um fünf", Find("Early Birds").description);
    }

    [Fact]
    public void Neighbours_ask_a_small_alliance_while_its_leader_is_here_and_once_each()
    {
        Server.FoundAlliance(Ada, "Night Shift", needsRequest: true);

        Assert.Empty(Requests(After(seconds: 59)));
        var button = Requests(After(seconds: 1)).Single();
        Assert.Equal("Button*", button.name);
        Ask(new CSLeagueRequestReject { leagueId = AllianceId(), humanId = button.humanId });
        var jamJar = Requests(After(TimeSpan.FromMinutes(5))).Single();
        Assert.Equal("Jam Jar*", jamJar.name);
        Assert.NotEqual(button.requestContent, jamJar.requestContent);

        Ada.Dispose();
        Server.AwaitAbsence(Ada.Human.id);
        Server.Wait(TimeSpan.FromDays(30));
        Assert.Equal(["Jam Jar*"], LogInAgain().InitialData.OfType<SCLeagueInit>().Single().requests.Select(request => request.name));
    }

    [Fact]
    public void Neighbours_ask_whoever_has_become_the_leader_while_online()
    {
        Server.FoundAlliance(Ada, "Night Shift", needsRequest: true);
        var bob = Server.LogIn("bob");
        Server.Command("give bob experience 5000");
        bob.Ask(new CSLeagueRequest { leagueId = AllianceId() });
        Ask(new CSLeagueRequestAccept { leagueId = AllianceId(), humanId = bob.Human.id });
        After(TimeSpan.FromMinutes(2));
        foreach (var rank in new[] { 3, CoLeader, Leader })
        {
            Ask(new CSLeagueChangeRank { leagueId = AllianceId(), humanId = bob.Human.id, rank = rank });
        }

        bob.Drain();
        Server.Wait(TimeSpan.FromMinutes(5));
        Assert.NotEmpty(Requests(bob.Drain()));
    }

    [Fact]
    public void An_alliance_of_people_ends_with_its_last_person_and_its_neighbours_are_free()
    {
        Server.FoundAlliance(Ada, "Night Shift");
        After(TimeSpan.FromMinutes(1));
        var button = Members().Single(member => member.name == "Button*").humanId;
        foreach (var rank in new[] { 3, CoLeader, Leader })
        {
            Ask(new CSLeagueChangeRank { leagueId = AllianceId(), humanId = button, rank = rank });
        }

        Assert.True(Ask<SCLeagueLeave>(new CSLeagueLeave { leagueId = AllianceId() }).result);

        Assert.Empty(Ask<SCLeagueSearch>(new CSLeagueSearch { name = "Night Shift" }).leagueInfo);
        Assert.Equal(0, Ask<SCGetPlayerInfo>(new CSGetPlayerInfo { humanId = button }).result!.leagueId);
    }

    private static IEnumerable<DLeagueRequest> Requests(List<msg_base> news) =>
        news.OfType<SCLeagueUpdate>().SelectMany(update => update.updateInfo!.requestAdd);

    private long AllianceId() => Find("Night Shift").leagueId;

    private DLeagueInfo Find(string name) => Ask<SCLeagueSearch>(new CSLeagueSearch { name = name }).leagueInfo.Single();

    private List<DLeagueMember> Members()
    {
        var own = Ask<SCGetPlayerInfo>(new CSGetPlayerInfo { humanId = Ada.Human.id }).result!.leagueId;
        return Ask<SCGetLeagueInfo>(new CSGetLeagueInfo { leagueId = own }).members;
    }

    private int RankOfAda() => Members().Single(member => member.humanId == Ada.Human.id).rank;
}
