namespace Tessaroon.Server.Tests;

public sealed class ChatTests() : ServerTest(new Clubs())
{
    private const uint Town = 1, Alliance = 2;

    /// <summary>The club of each player, by name.</summary>
    private Dictionary<string, long> Members => Server.Feature<Clubs>().Members;

    [Fact]
    public void Two_players_see_each_other_and_a_third_finds_the_line_after_a_restart()
    {
        var ada = Join("ada");
        var bob = Join("bob");

        ada.Send(Line("Grüß dich, du IDIOT!"));

        foreach (var listener in new[] { ada, bob })
        {
            var line = listener.Expect<SCZChatSendMessage>().chatMessage.Single();
            Assert.Equal(("ada", "Grüß dich, du *****!"), (line.uidInfo!.name, line.content));
        }

        Server.Restart();
        Assert.Equal(["Grüß dich, du *****!"], History(Join("cy")));
    }

    [Fact]
    public void A_line_stays_in_its_room_and_a_room_may_ask_for_a_level()
    {
        var ada = Join("ada");
        var bob = Join("bob");
        var german = bob.Ask<SCZChatGainRoomListMessage>(new CSZChatGainRoomListMessage()).roomInfos.FindAll(room => room.roomType == 102);

        foreach (var closed in new[] { german[1].roomId, "1000#1" })
        {
            Assert.Equal(0, bob.Ask<SCZChatChangeChatRoom>(new CSZChatChangeChatRoom { roomId = closed }).resultCode);
        }

        var welcome = bob.Ask(new CSZChatChangeChatRoom { roomId = german[0].roomId });
        Assert.Equal(1, welcome.OfType<SCZChatChangeChatRoom>().Single().resultCode);
        Assert.Equal(german[0].roomId, welcome.OfType<SCZChatGainMessage>().Single().chatRoom!.roomId);

        ada.Ask<SCZChatSendMessage>(Line("anybody?"));
        Assert.Empty(bob.Drain());
    }

    [Fact]
    public void A_room_keeps_its_last_fifty_lines()
    {
        var ada = Join("ada");
        Server.AwaitNeighbours();
        Assert.Equal("Toastmaster*", ada.Expect<SCZChatSendMessage>().chatMessage.Single().uidInfo!.name);
        for (var number = 1; number <= 52; number++)
        {
            ada.Ask<SCZChatSendMessage>(Line($"{number}"));
            Server.Wait(TimeSpan.FromSeconds(1));
        }

        Assert.Equal(Enumerable.Range(3, 50).Select(number => $"{number}"), History(ada));
    }

    [Fact]
    public void A_player_who_writes_too_fast_has_to_wait_and_nobody_else_has()
    {
        var ada = Join("ada");
        for (var number = 0; number < 6; number++) ada.Ask<SCZChatSendMessage>(Line("me"));

        Assert.Equal("chat_too_fast", ada.Ask<SCInformMsg>(Line("me")).content);
        Join("bob").Ask<SCZChatSendMessage>(Line("hush"));
        ada.Drain();

        Server.Wait(TimeSpan.FromSeconds(1));
        ada.Ask<SCZChatSendMessage>(Line("sorry"));
    }

    [Fact]
    public void A_clock_that_is_set_back_silences_nobody()
    {
        var ada = Join("ada");
        ada.Ask<SCZChatSendMessage>(Line("me"));

        Server.Wait(TimeSpan.FromHours(-1));
        ada.Ask<SCZChatSendMessage>(Line("me"));
    }

    [Theory]
    [InlineData("", 1, Town)]
    [InlineData("<br>\u202E ", 2, Town)]
    [InlineData("a", 121, Town)]
    [InlineData("語", 1920, Town)]
    [InlineData("<sprite=chat/Smile>", 100, Town)]
    [InlineData("a", 5, Alliance)]
    public void An_empty_or_endless_line_or_one_without_a_room_reaches_nobody(string piece, int times, uint roomType)
    {
        var ada = Join("ada");
        var bob = Join("bob");

        ada.Ask<SCInformMsg>(Line(string.Concat(Enumerable.Repeat(piece, times)), roomType));

        Assert.Empty(bob.Drain());
    }

    [Fact]
    public void A_history_that_is_larger_than_a_frame_is_cut_to_its_newest_lines()
    {
        Members["ada"] = 1;
        var ada = Join("ada");
        for (var number = 0; number < 50; number++) Say(new string('語', 1920) + number);
        ada.Drain();

        var lines = History(ada, Alliance);

        Assert.InRange(lines.Count, 10, 49);
        Assert.EndsWith("49", lines[^1]);
    }

    [Fact]
    public void Only_members_read_the_room_of_an_alliance_and_only_while_they_are()
    {
        Members["ada"] = Members["bob"] = 1;
        Members["cy"] = 2;
        var ada = Join("ada");
        var bob = Join("bob");
        var cy = Join("cy");
        var dot = Join("dot");

        var sender = ada.Ask<SCZChatSendMessage>(Line("plan", Alliance)).chatMessage.Single().uidInfo!;
        TellNews();

        Assert.Equal("Club 1", sender.leagueName);
        var heard = bob.Drain().Cast<SCZChatSendMessage>().Select(push => push.chatMessage.Single());
        Assert.Equal([(0u, "plan"), (2u, """{"type":"Won","params":["ada",3]}""")], heard.Select(line => (line.contentType, line.content)));
        Assert.Empty(cy.Drain().Concat(dot.Drain()));
        Assert.Empty(History(cy, Alliance).Concat(History(bob)));

        Members.Remove("bob");
        TellNews();
        Assert.Equal(1u, bob.Ask<SCZChatGainMessage>(new CSZChatGainMessage { roomType = Alliance }).ret);
    }

    [Fact]
    public void The_result_of_a_hunt_comes_from_nobody_so_that_no_block_hides_it()
    {
        Members["ada"] = 1;
        var ada = Join("ada");

        Server.Do("ada", player => AllianceChat.NameAttackers(1, AllianceNotices.TitanAttacker, [(player, 900)]));

        Assert.Null(ada.Drain().Cast<SCZChatSendMessage>().Single().chatMessage.Single().uidInfo);
        Assert.Null(ada.Ask<SCZChatGainMessage>(new CSZChatGainMessage { roomType = Alliance }).chatMessage.Single().uidInfo);
    }

    [Fact]
    public void A_block_list_holds_each_other_player_once_and_outlives_a_restart()
    {
        var ada = Join("ada");
        var bob = (ulong)Server.LogIn("bob").Human.id;

        ada.Ask<SCZChatBlackList>(new CSZChatModifyBlackList { uid = bob });
        ada.Ask<SCZChatBlackList>(new CSZChatModifyBlackList { uid = bob });
        ada.Ask<SCInformMsg>(new CSZChatModifyBlackList { uid = bob - 1 });
        ada.Ask<SCInformMsg>(new CSZChatModifyBlackList { uid = ulong.MaxValue });
        Server.Restart();

        ada = Join("ada");
        Assert.Equal("bob", ada.Ask<SCZChatBlackList>(new CSZChatGainBlackList()).blackList.Single().name);
        Assert.Empty(ada.Ask<SCZChatBlackList>(new CSZChatModifyBlackList { modifyType = 1, uid = bob }).blackList);
    }

    [Theory]
    [InlineData(1, 4, 0)]
    [InlineData(1, 5, 1)]
    [InlineData(0, 1, 1)]
    [InlineData(77, 1, 1)]
    public void A_report_needs_another_player_and_a_reason(int idsAway, int reason, int ret)
    {
        Server.LogIn("bob");

        Assert.Equal(ret, Ada.Ask<SCReportChat>(new CSReportChat { targetId = Ada.Human.id + idsAway, reportType = reason }).ret);
    }

    [Fact]
    public void Nobody_chats_without_the_token_of_that_very_player()
    {
        var bob = Server.LogIn("bob");
        var stranger = Server.ConnectChat();

        stranger.Ask<SCSystemError>(Line("hello"));

        Assert.True(stranger.Ask<SCZChatLoginResult>(new CSZChatLogin { token = bob.Token, humanId = Ada.Human.id }).resultCode < 0);
        Assert.DoesNotContain(Server.TakeLog(), line => line.Contains(bob.Token));
    }

    private static CSZChatSendMessage Line(string text, uint roomType = Town) => new() { roomType = roomType, content = text };

    private static List<string> History(RawClient chat, uint roomType = Town) =>
        chat.Ask<SCZChatGainMessage>(new CSZChatGainMessage { roomType = roomType }).chatMessage.ConvertAll(line => line.content);

    private void Say(string text) => Server.Do("ada", player => player.SayToAlliance(text));

    private void TellNews() => Server.Do("ada", player => player.TellAlliance(1, "Won", "ada", 3));

    private RawClient Join(string name)
    {
        var chat = Server.JoinChat(Server.LogIn(name));
        chat.Drain();
        return chat;
    }

    /// <summary>Stands in for alliances: says to the chat who belongs to which.</summary>
    private sealed class Clubs : IFeature
    {
        public Dictionary<string, long> Members { get; } = [];

        public void Register(Registry on) =>
            on.AllianceSeat(player => Members.TryGetValue(player.Get<Profile>().Name, out var id) ? new(id, $"Club {id}", 1) : null);
    }
}
