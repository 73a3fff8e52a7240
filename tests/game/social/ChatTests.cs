namespace Tessaroon.Game.Tests;

public sealed class ChatTests : GameTest
{
    private const string Field = "Window_Chat/inputField";

    private readonly RawClient bob;

    public ChatTests()
    {
        bob = Player.Server.JoinChat(Player.Neighbour());
        Player.Tap("Chat/Button");
        Player.Window(WindowType.Window_Chat);
    }

    [Fact]
    public void Two_players_talk_with_words_and_emoji()
    {
        BobSays("<b>Morning</b> {0}");
        Assert.True(Player.Sees("<b>Morning</b> {0}"));

        Player.Type(Field, "Toast  :wink:");
        Player.Strike(Key.Enter);
        Player.Type("and jam");
        Player.Tap("bottom/emoji");
        Player.Tap("DotsRoot/Image3");
        Player.Tap(TipManager.Instance.Shown(TipsType.ChatEmoji)!.GetAllBelow<ChatEmojiItem>()[2].SceneObject.Find("Slot1")!);
        Player.Tap("gameButton_Send");

        Assert.Equal(["Toast <sprite=chat/Wink>", "and jam<sprite=chat/Heart>"], BobHeard().Skip(1));
        Assert.Equal("", Player.Find(Field).Get<TextInput>()!.Value);
    }

    [Fact]
    public void A_blocked_player_stays_hidden_after_a_new_start_and_is_back_when_unblocked()
    {
        BobSays("Buy slippers");
        Player.Tap("ChatListItem/Head");
        Player.TapText("Block");
        Player.TapText("Yes");
        Assert.False(Player.Sees("Buy slippers"));

        Player.RestartGame();
        Player.Tap("Chat/Button");
        Assert.False(Player.Sees("Buy slippers"));

        Player.Tap("gameButton_Setting");
        Player.TapText("Blocked players");
        Player.TapText("Unblock", beside: "bob");
        Player.TapText("Yes");
        Player.TapText("OK");
        Assert.True(Player.Sees("Buy slippers"));
    }

    [Fact]
    public void A_report_needs_a_reason_is_thanked_for_and_blocks()
    {
        BobSays("Buy slippers");
        Player.Tap("ChatListItem/Head");
        Player.TapText("Report");
        Player.TapDisabled("gameButton_Report");
        Player.Tap("reasons/Harassment");
        Player.Tap("gameButton_Report");

        var report = Player.Sent.OfType<CSReportChat>().Single();
        Assert.Equal((2, "Buy slippers"), (report.reportType, report.chatContent));
        Assert.Equal([Player.Words("report_user_tips_desc_001")], Player.Tips);
        Assert.False(Player.Sees("Buy slippers"));
    }

    [Fact]
    public void Another_room_has_other_lines()
    {
        BobSays("Morning");
        Player.Tap("select/room");
        Player.TapText("Deutsch");
        Player.TapText("Enter");
        Player.AwaitText("Deutsch · Market Square 1");

        Player.Type(Field, "Moin");
        Player.Strike(Key.Enter);

        Assert.True(Player.Sees("Moin"));
        Assert.False(Player.Sees("Morning"));
        Assert.Equal(["Morning"], BobHeard());
    }

    [Fact]
    public void What_was_said_while_the_chat_server_was_away_comes_later_and_an_unsent_line_is_kept()
    {
        Player.ChatLine.IsDown = true;
        Player.Command("drop me chat");
        Player.Type(Field, "Anybody?");
        Player.Strike(Key.Enter);
        BobSays("Meanwhile");
        Assert.False(Player.Sees("Meanwhile"));

        Player.ChatLine.IsDown = false;
        Player.AwaitText("Meanwhile");
        Player.Wait(1);
        Player.Strike(Key.Enter);

        Assert.Equal(["Meanwhile", "Anybody?"], BobHeard());
    }

    [Fact]
    public void Without_an_alliance_its_tab_only_says_why()
    {
        Player.Tap("Toggle_Alliance");

        Assert.True(Player.Sees(Player.Words("alliance_chat_error_desc_001")));
        Assert.True(Player.Shows("select/room"));
    }

    private void BobSays(string text)
    {
        Player.Command($"say bob {text}");
        Player.Wait(0.1f);
    }

    private IEnumerable<string?> BobHeard() => bob.Drain().OfType<SCZChatSendMessage>().Select(push => push.chatMessage.Single().content);
}
