using static Tessaroon.Client.MadeUpChat;

namespace Tessaroon.Client.Tests;

public sealed class ChatModelTests() : ShellTest(new MadeUpPlayer { Level = 9 })
{
    private static NewChatModel Chat => NewChatModel.Instance;

    private static DZChatUserInfo Bob => User(1, "Bob");

    [Fact]
    public void The_login_describes_the_player_in_a_fixed_form() => Assert.Equal(
        """{"name":null,"imageId":null,"level":12,"medal":300,"avatarInfo":0}""", new ChatLoginData(null, null, 12, 300, 0).ToJson());

    [Fact]
    public void A_whole_list_is_sorted_and_keeps_the_order_of_equals()
    {
        Fill(Square, [new() { order = 5, content = "c" }, new() { order = 3, content = "a" }, new() { order = 3, content = "b" }]);

        Assert.Equal(["a", "b", "c"], Chat.chatRoomMessageInfoList.Select(line => line.content));
    }

    [Fact]
    public void Only_visible_news_of_others_count_as_unread_and_a_new_notice_is_noted()
    {
        MadeUpAlliance.Lead();
        Settings.Set(NewChatModel.NoticePopUpKey, 1);
        Chat.SCBlackList(new() { blackList = { User(2, "Pest") } });

        Push(
            Alliance,
            Line(Bob, "counts"),
            Line(Bob, """{"type":"Won"}""", contentType: 2),
            Line(Me, "own"),
            Line(User(2, "Pest"), "blocked"),
            Line(Bob, "[no json", contentType: 2),
            Line(Bob, """{"type":"SetNewNotice"}""", contentType: 2));

        Assert.Equal(2, RedDotManager.Instance.GetPoint(RedDotType.AllianceChat));
        Assert.Equal(1, RedDotManager.Instance.GetPoint(RedDotType.AllianceMeeageChat));
        Assert.Equal(0, Settings.GetInt(NewChatModel.NoticePopUpKey));
        Assert.Equal(5, Chat.allianceChatList.Count);

        Push(Alliance, Line(Me, """{"type":"SetNewNotice"}""", contentType: 2));
        Assert.Equal(1, Settings.GetInt(NewChatModel.NoticePopUpKey));
    }

    [Fact]
    public void A_room_keeps_only_its_latest_lines()
    {
        for (var number = 1; number <= 1000; number++) Push(Square, Line(Bob, $"{number}"));

        Assert.InRange(Chat.oriRoomChatList.Count, NewChatModel.LeastKept, NewChatModel.MostKept);
        Assert.Equal(Chat.oriRoomChatList, Chat.mainUIChatMsgList);
        Assert.Equal("1000", Chat.chatRoomMessageInfoList[^1].content);
    }

    [Fact]
    public void The_room_list_offers_what_the_level_admits()
    {
        var german = Square;
        var backRoom = Square;
        var unknown = Square;
        german.roomType = 102;
        backRoom.roomSubType = 2;
        unknown.roomSubType = 77;

        Chat.SCGainRoomListMessage(new() { roomInfos = { german, backRoom, unknown, Square } });

        Assert.Equal([101, 102], Chat.roomIds);
        Assert.Equal(1u, Chat.GetSubChatRoom().Single().roomSubType);
    }

    [Fact]
    public void The_lines_of_the_game_server_stay_apart_and_run_no_command()
    {
        var command = new DChatMessageInfo { contentType = 2, content = """{"type":"SetNewNotice"}""" };

        new SCChatHandler().OnSCSendChatMessage(new() { chatRoom = new() { roomType = 1000 }, chatMessage = { command } });

        Assert.Single(ChatModel.Instance.allianceChatList);
        Assert.Empty(Chat.allianceChatList);
        Assert.Equal(0, RedDotManager.Instance.GetPoint(RedDotType.AllianceMeeageChat));
    }
}
