namespace Tessaroon.Server.Tests;

public sealed class ChatTests : IDisposable
{
    private readonly TestServer server = new();

    [Fact]
    public void Two_players_see_each_other_and_a_third_finds_the_line_after_a_restart()
    {
        var (ada, bob) = (Join("ada"), Join("bob"));
        ada.Send(Line("Grüß dich!"));

        foreach (var listener in new[] { ada, bob })
        {
            var line = listener.Expect<SCZChatSendMessage>().chatMessage.Single();
            Assert.Equal(("ada", "Grüß dich!"), (line.uidInfo!.name, line.content));
        }

        server.Restart();
        Assert.Equal("Grüß dich!", server.JoinChat(server.LogIn("cy")).Expect<SCZChatGainMessage>().chatMessage.Single().content);
    }

    [Fact]
    public void A_line_stays_in_its_room_and_a_room_may_ask_for_a_level()
    {
        var (ada, bob) = (Join("ada"), Join("bob"));
        var rooms = bob.Ask<SCZChatGainRoomListMessage>(new CSZChatGainRoomListMessage()).roomInfos;
        var german = rooms.FindAll(room => room.roomType == 102);

        bob.Ask<SCInformMsg>(new CSZChatChangeChatRoom { roomId = german[1].roomId });
        Assert.Equal(0, bob.Expect<SCZChatChangeChatRoom>().resultCode);
        bob.Drain();
        Assert.Equal(1, bob.Ask<SCZChatChangeChatRoom>(new CSZChatChangeChatRoom { roomId = german[0].roomId }).resultCode);
        Assert.Equal(german[0].roomId, bob.Expect<SCZChatGainMessage>().chatRoom!.roomId);
        ada.Ask<SCZChatSendMessage>(Line("anybody?"));
        Assert.Empty(bob.Drain());
    }

    [Fact]
    public void A_room_keeps_its_last_fifty_lines()
    {
        var ada = Join("ada");
        for (var number = 1; number <= 52; number++)
        {
            ada.Ask<SCZChatSendMessage>(Line($"{number}"));
        }

        var lines = ada.Ask<SCZChatGainMessage>(new CSZChatGainMessage { roomType = 1 }).chatMessage;
        Assert.Equal(Enumerable.Range(3, 50).Select(number => $"{number}"), lines.Select(line => line.content));
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(5000, 1)]
    [InlineData(5, 2)]
    public void An_empty_or_endless_line_or_one_for_an_alliance_reaches_nobody(int length, uint roomType)
    {
        var (ada, bob) = (Join("ada"), Join("bob"));
        ada.Ask<SCInformMsg>(new CSZChatSendMessage { roomType = roomType, content = new string('a', length) });

        Assert.Empty(bob.Drain());
    }

    [Fact]
    public void Nobody_chats_without_the_token_of_that_very_player()
    {
        var (ada, bob, stranger) = (server.LogIn(), server.LogIn("bob"), server.ConnectChat());

        stranger.Ask<SCSystemError>(Line("hello"));
        Assert.True(stranger.Ask<SCZChatLoginResult>(new CSZChatLogin { token = bob.Token, humanId = ada.Human.id }).resultCode < 0);
        Assert.DoesNotContain(server.Log, line => line.Contains(bob.Token));
    }

    public void Dispose() => server.Dispose();

    private static CSZChatSendMessage Line(string text) => new() { roomType = 1, content = text };

    private RawClient Join(string name)
    {
        var chat = server.JoinChat(server.LogIn(name));
        chat.Expect<SCZChatGainMessage>();
        return chat;
    }
}
