namespace Tessaroon.Server.Tests;

public sealed class NeighbourAllianceTests : IDisposable
{
    private const int CoLeader = 2, Leader = 1;

    private readonly TestServer server = new();
    private readonly RawClient ada;

    public NeighbourAllianceTests()
    {
        server.LogIn();
        server.Command("give ada experience 5000");
        server.Command("give ada zest 40");
        server.Wait(TimeSpan.FromSeconds(3));
        ada = server.LogIn();
        ada.Drain();
    }

    public void Dispose()
    {
        Assert.Empty(server.Log);
        server.Dispose();
    }

    [Fact]
    public void Whoever_asks_neighbours_is_taken_in_greeted_and_co_leader_after_a_day_and_may_then_take_the_lead()
    {
        var union = Find("Snooze Union");
        ada.Send(new CSLeagueRequest { leagueId = union.leagueId, content = "Hello" });
        ada.Drain();
        Assert.Empty(After(TimeSpan.FromSeconds(9)).OfType<SCLeagueNotice>());
        Assert.Equal(["Snooze Union"], After(TimeSpan.FromSeconds(1)).OfType<SCLeagueNotice>().Single().msgParams);

        var chat = server.JoinChat(ada);
        server.Wait(TimeSpan.FromSeconds(5));
        var greeting = chat.Drain().OfType<SCZChatSendMessage>().Single().chatMessage.Single();
        Assert.Equal("Yawnathan*", greeting.uidInfo!.name);

        server.Wait(TimeSpan.FromHours(23));
        Assert.Equal(4, RankOfAda());
        server.Wait(TimeSpan.FromHours(1));
        Assert.Equal(CoLeader, RankOfAda());

        var yawnathan = Members().Single(member => member.rank == Leader);
        ada.Send(new CSLeagueDismiss { leagueId = union.leagueId, leaderId = yawnathan.humanId });
        Assert.True(ada.Drain().OfType<SCLeagueDismiss>().Single().result);
        Assert.Equal(Leader, RankOfAda());
    }

    [Fact]
    public void Neighbours_ask_a_small_alliance_while_its_leader_is_here_and_once_each()
    {
        Found(needsRequest: true);

        Assert.Empty(Requests(After(TimeSpan.FromSeconds(59))));
        var button = Requests(After(TimeSpan.FromSeconds(1))).Single();
        Assert.Equal("Button*", button.name);
        ada.Send(new CSLeagueRequestReject { leagueId = AllianceId(), humanId = button.humanId });
        Assert.Equal("Jam Jar*", Requests(After(TimeSpan.FromMinutes(5))).Single().name);

        ada.Dispose();
        Assert.True(SpinWait.SpinUntil(() => server.Local.Command("who") == "nobody", TimeSpan.FromSeconds(30)));
        server.Wait(TimeSpan.FromDays(30));
        Assert.Equal(["Jam Jar*"], server.LogIn().InitialData.OfType<SCLeagueInit>().Single().requests.Select(request => request.name));
    }

    [Fact]
    public void An_alliance_of_people_ends_with_its_last_person_and_its_neighbours_are_free()
    {
        Found(needsRequest: false);
        After(TimeSpan.FromMinutes(1));
        var button = Members().Single(member => member.name == "Button*").humanId;
        foreach (var rank in new[] { 3, CoLeader, Leader })
        {
            ada.Send(new CSLeagueChangeRank { leagueId = AllianceId(), humanId = button, rank = rank });
        }

        ada.Send(new CSLeagueLeave { leagueId = AllianceId() });
        Assert.True(ada.Drain().OfType<SCLeagueLeave>().Single().result);

        Assert.Empty(ada.Ask<SCLeagueSearch>(new CSLeagueSearch { name = "Night Shift" }).leagueInfo);
        Assert.Equal(0, ada.Ask<SCGetPlayerInfo>(new CSGetPlayerInfo { humanId = button }).result!.leagueId);
    }

    private static IEnumerable<DLeagueRequest> Requests(List<msg_base> news) =>
        news.OfType<SCLeagueUpdate>().SelectMany(update => update.updateInfo!.requestAdd);

    private void Found(bool needsRequest)
    {
        ada.Send(new CSCreateLeague
        {
            name = "Night Shift", description = "", bannerBackgroud = 101, banner = 214, language = 1, needRequest = needsRequest,
        });
        Assert.True(ada.Drain().OfType<SCCreateLeague>().Single().result);
    }

    private long AllianceId() => Find("Night Shift").leagueId;

    private DLeagueInfo Find(string name)
    {
        ada.Drain();
        return ada.Ask<SCLeagueSearch>(new CSLeagueSearch { name = name }).leagueInfo.Single();
    }

    private List<msg_base> After(TimeSpan time)
    {
        server.Wait(time);
        return ada.Drain();
    }

    private List<DLeagueMember> Members()
    {
        ada.Drain();
        var own = ada.Ask<SCGetPlayerInfo>(new CSGetPlayerInfo { humanId = ada.Human.id }).result!.leagueId;
        return ada.Ask<SCGetLeagueInfo>(new CSGetLeagueInfo { leagueId = own }).members;
    }

    private int RankOfAda() => Members().Single(member => member.humanId == ada.Human.id).rank;
}
