namespace Tessaroon.Server.Tests;

public sealed class AllianceRankTests : AllianceTest
{
    [Theory]
    [InlineData(Leader, "accept reject dismiss promote settings notice war labels hand-over")]
    [InlineData(CoLeader, "accept reject dismiss promote settings notice war labels leave")]
    [InlineData(Elder, "accept reject leave")]
    [InlineData(Member, "leave")]
    [InlineData(0, "")]
    public void A_rank_may_do_just_this(int rank, string allowed)
    {
        var actor = rank switch { Leader => Ada, 0 => Grown("actor"), _ => Joined("actor", rank) };
        var deputy = Joined("deputy", CoLeader);
        var doomed = Joined("doomed");
        var lucky = Joined("lucky");
        CloseTheDoor();
        var welcome = Grown("welcome");
        var unwelcome = Grown("unwelcome");
        Code(welcome, Asking());
        Code(unwelcome, Asking());

        (string Name, msg_base Request)[] attempts =
        [
            ("accept", new CSLeagueRequestAccept { leagueId = Birds, humanId = welcome.Human.id }),
            ("reject", new CSLeagueRequestReject { leagueId = Birds, humanId = unwelcome.Human.id }),
            ("dismiss", new CSLeagueKick { leagueId = Birds, humanId = doomed.Human.id }),
            ("promote", Ranking(lucky, Elder)),
            ("settings", new CSLeagueChangeSetting { leagueId = Birds, name = "Late Birds" }),
            ("notice", new CSLeagueChangeSetting { leagueId = Birds, leagueNotice = "Tea" }),
            ("war", new CSLeagueChangeSetting { leagueId = Birds, battleOpen = false }),
            ("labels", new CSLeagueChangeLabel { leagueId = Birds, labels = [1] }),
            ("dismiss-the-leader", new CSLeagueKick { leagueId = Birds, humanId = Ada.Human.id }),
            ("promote-oneself", Ranking(actor, Math.Max(rank - 1, Leader))),
            ("skip-a-rank", Ranking(lucky, Leader)),
            ("hand-over", Ranking(deputy, Leader)),
            ("leave", new CSLeagueLeave { leagueId = Birds }),
        ];

        // Who has handed over the lead is free to leave, so the leader does not try.
        var tried = attempts.Where(attempt => rank != Leader || attempt.Name != "leave");
        Assert.Equal(allowed, string.Join(' ', tried.Where(attempt => Code(actor, attempt.Request) == Granted).Select(each => each.Name)));
    }

    [Fact]
    public void Equals_cannot_touch_each_other_and_a_rank_has_only_so_many_places()
    {
        var deputies = new[] { "bob", "cy", "dot" }.Select(name => Joined(name, CoLeader)).ToList();

        Assert.Equal(4, Code(deputies[0], Ranking(deputies[1], Elder)));
        Assert.Equal(4, Code(deputies[0], new CSLeagueKick { leagueId = Birds, humanId = deputies[1].Human.id }));
        Assert.Equal(6, Code(Ada, Ranking(Joined("eve", Elder), CoLeader)));
        Assert.Equal(4, Code(Ada, Ranking(Joined("flo"), Member + 1)));
        Assert.Equal(3, Code(Ada, new CSLeagueLeave { leagueId = Birds }));
    }

    [Fact]
    public void Of_two_officers_who_promote_somebody_at_once_the_slower_one_is_not_denied_the_right()
    {
        var deputy = Joined("bob", CoLeader);
        var promotion = Ranking(Joined("lucky"), Elder);

        Assert.Equal([Granted, 1], [Code(Ada, promotion), Code(deputy, promotion)]);
    }

    [Fact]
    public void Requests_come_and_go_with_the_right_to_answer_them()
    {
        var bob = Joined("bob");
        CloseTheDoor();
        var cy = Grown("cy");
        Code(cy, Asking());
        Assert.Empty(Updates(bob).SelectMany(update => update.requestAdd));

        Code(Ada, Ranking(bob, Elder));
        Assert.Equal("Hello", Updates(bob).SelectMany(update => update.requestAdd).Single().requestContent);

        Code(Ada, Ranking(bob, Member));
        Assert.Equal([cy.Human.id], Updates(bob).SelectMany(update => update.requestDel));
    }

    [Fact]
    public void A_leader_who_has_slept_for_a_week_is_recalled_and_hears_of_it_once()
    {
        var recall = new CSLeagueDismiss { leagueId = Birds, leaderId = Ada.Human.id };
        Assert.Equal(5, Code(Joined("bob", CoLeader), recall));
        Joined("cy", Elder);

        Server.Restart(TimeSpan.FromDays(6));
        Assert.Equal(6, Code(Server.LogIn("bob"), recall));

        Server.Restart(TimeSpan.FromDays(1));
        Assert.Equal(4, Code(Server.LogIn("cy"), recall));
        Assert.Equal(Granted, Code(Server.LogIn("bob"), recall));

        LogInAgain();
        Assert.Equal([CoLeader, Leader, Elder], Ada.InitialData.OfType<SCLeagueInit>().Single().members.Select(member => member.rank));
        Assert.Equal(["bob"], Ada.Drain().OfType<SCLeagueNotice>().Single().msgParams);
        Assert.Empty(LogInAgain().Drain().OfType<SCLeagueNotice>());
    }

    [Fact]
    public void Members_see_a_new_name_at_once()
    {
        var bob = Joined("bob");

        Ask(new CSChangeName { name = "Adelaide" });

        Assert.Equal("Adelaide", Updates(bob).Last().memberMod.Single().name);
    }

    [Fact]
    public void Only_members_read_the_notice_and_the_room()
    {
        var bob = Joined("bob");
        var chat = Server.JoinChat(bob);
        Code(Ada, new CSLeagueChangeSetting { leagueId = Birds, leagueNotice = " Tea at\n\nfive,\u202E idiot" });

        var heard = bob.Drain();
        Assert.Equal("Tea at five, *****", heard.OfType<SCLeagueUpdate>().Last().updateInfo!.leagueInfo!.leagueNotice);
        Assert.Equal(4, heard.OfType<SCLeagueNotice>().Single().type);
        Assert.Equal("", Look(Grown("cy")).leagueInfo!.leagueNotice);

        Code(Ada, new CSLeagueKick { leagueId = Birds, humanId = bob.Human.id });
        Assert.Empty(chat.Drain().OfType<SCZChatGainMessage>().Last().chatMessage);
        Server.JoinChat(Ada).Send(new CSZChatSendMessage { roomType = 2, content = "At last" });
        Ada.Drain();
        Assert.Empty(chat.Drain());
    }
}
