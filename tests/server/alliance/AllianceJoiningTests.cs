namespace Tessaroon.Server.Tests;

public sealed class AllianceJoiningTests : AllianceTest
{
    private const int Forged = -1;

    public static TheoryData<string, Action<CSCreateLeague>, int> BadFoundings => new()
    {
        { "short name", request => request.name = " a\u200B\u200B ", 3 },
        { "long name", request => request.name = new('a', 15), 3 },
        { "wide name", request => request.name = new('語', 8), 3 },
        { "rude name", request => request.name = "Idiots", 3 },
        { "long description", request => request.description = new('a', 101), 4 },
        { "taken name", request => request.name = " early  BIRDS", 5 },
        { "sign as cloth", request => request.bannerBackgroud = 214, Forged },
        { "unknown language", request => request.language = 99, Forged },
        { "negative medals", request => request.requiredTrophies = -1, Forged },
        { "label twice", request => request.labels = [1, 1], Forged },
        { "four labels", request => request.labels = [1, 2, 3, 4], Forged },
    };

    [Theory]
    [MemberData(nameof(BadFoundings))]
    public void A_founding_that_is_refused_costs_nothing(string fault, Action<CSCreateLeague> spoil, int code)
    {
        var request = TestServer.Founding("Night Shift");
        spoil(request);

        Assert.Equal((fault, code), (fault, Code(Grown("bob"), request)));
        Assert.Equal(80, Server.LogIn("bob").Human.serum);
    }

    [Fact]
    public void Founding_needs_the_level_and_the_zest_and_is_paid_once()
    {
        Assert.Equal(Forged, Code(Server.LogIn("young"), TestServer.Founding("Night Shift")));
        Assert.Equal(Forged, Code(Server.LogIn("young"), Asking()));

        var limited = Grown("limited");
        Server.Command("sub limited");
        Assert.Equal(Forged, Code(limited, TestServer.Founding("Night Shift")));

        var poor = Grown("poor");
        Server.Command("give poor zest -41");
        Assert.Equal(2, Code(poor, TestServer.Founding("Night Shift")));

        Assert.Equal(1, Code(Ada, TestServer.Founding("Night Shift")));
        Assert.Equal(40, LogInAgain().Human.serum);
    }

    [Fact]
    public void Of_two_who_take_the_last_place_at_once_one_is_told_that_it_is_full()
    {
        for (var number = 2; number < 30; number++) Joined($"member{number}").Dispose();
        RawClient[] rivals = [Grown("bob"), Grown("cy")];

        foreach (var rival in rivals) rival.Send(Asking());

        Assert.Equal([Granted, 5], rivals.Select(rival => CodeIn(rival.Drain(), Asking())).Order());
        Assert.Equal(30, Look(Ada).members.Count);
    }

    [Fact]
    public void A_player_who_is_accepted_while_away_hears_of_it_and_waits_nowhere_else()
    {
        CloseTheDoor();
        var bob = Grown("bob");
        var cy = Grown("cy");
        var closed = TestServer.Founding("Night Shift");
        closed.needRequest = true;
        Code(cy, closed);
        Assert.Equal([Granted, Granted, 2], new[] { Asking(), Asking(2), Asking() }.Select(request => Code(bob, request)));

        Server.Restart();
        LogInAgain();
        var accept = new CSLeagueRequestAccept { leagueId = Birds, humanId = bob.Human.id };
        Assert.Equal("bob", Ada.InitialData.OfType<SCLeagueInit>().Single().requests.Single().name);
        Assert.Equal([Granted, 3], new[] { accept, accept }.Select(request => Code(Ada, request)));

        Assert.Empty(Server.LogIn("cy").InitialData.OfType<SCLeagueInit>().Single().requests);
        var news = Server.LogIn("bob").Drain();
        Assert.Equal(["Early Birds"], news.OfType<SCLeagueNotice>().Single().msgParams);
        Assert.Equal([Ada.Human.id, bob.Human.id], Updates(Ada).Last().onlineMember);
    }

    [Fact]
    public void The_medals_that_an_alliance_asks_for_keep_a_player_out()
    {
        Code(Ada, new CSLeagueChangeSetting { leagueId = Birds, requiredTrophies = 100 });

        Assert.Equal(6, Code(Grown("bob"), Asking()));
    }

    [Fact]
    public void An_alliance_ends_with_its_last_member_and_frees_its_name_and_who_waited()
    {
        CloseTheDoor();
        var bob = Grown("bob");
        Code(bob, Asking());

        Assert.Equal(Granted, Code(Ada, new CSLeagueLeave { leagueId = Birds }));

        Assert.Null(Look(bob).leagueInfo);
        Assert.Equal(4, Code(bob, Asking()));
        Assert.Equal(Granted, Code(bob, TestServer.Founding("Early Birds")));
        Assert.Equal(1, Code(bob, new CSLeagueLeave { leagueId = Birds }));
        Assert.Equal([2L], Ask<SCLeagueSearch>(new CSLeagueSearch { name = "bIRD" }).leagueInfo.Select(found => found.leagueId));
    }
}
