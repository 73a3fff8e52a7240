using static Tessaroon.Client.MadeUpChat;

namespace Tessaroon.Client.Tests;

public sealed class ChatWindowTests : ShellTest
{
    private readonly List<string?> sent = [];
    private readonly SceneObject window;
    private int said;

    public ChatWindowTests() : base(new MadeUpPlayer())
    {
        NewChatNet.SendWait = (request, _) => sent.Add((request as CSZChatSendMessage)?.content);
        Fill(Square, Lines(390));
        window = Open(WindowType.Window_Chat);
    }

    private RecyclingList List => window.Find<RecyclingList>("ScrollView_Chat")!;

    private TextInput Field => window.Find<TextInput>("bottom/inputField")!;

    private ChatArrow Arrow => window.Find<ChatArrow>("arrow")!;

    [Fact]
    public void All_lines_of_one_push_appear()
    {
        Hear(Lines(5));

        Assert.NotNull(RowOf("395"));
        Assert.False(Arrow.SceneObject.Active);
    }

    [Theory]
    [InlineData(3)]
    [InlineData(30)]
    public void A_reader_stays_at_their_line_while_new_ones_come_and_old_ones_go(int count)
    {
        List.MoveTo(350, offset: 37);
        Host.Step();
        var place = RowOf("352")!.Transform.WorldPosition.Y;

        Hear(Lines(count));

        Assert.Equal(place, RowOf("352")!.Transform.WorldPosition.Y, tolerance: 0.01);
        Assert.True(Arrow.isFlicker);
        Hand.Tap(Arrow.SceneObject);
        Assert.NotNull(RowOf($"{said}"));
    }

    [Fact]
    public void A_long_alliance_name_takes_no_letter_from_the_name_of_the_player()
    {
        Hear(Line(User(7, "Madame Marmela", alliance: "The Second Helping"), "Good morning"));

        var name = RowOf("Good morning")!.SceneObject.Find<Text>("Sender/Name")!;
        Assert.True(name.Transform.Width >= name.PreferredWidth);
    }

    [Fact]
    public void The_widest_name_of_ones_own_stays_on_the_page()
    {
        Hear(Line(User((ulong)PlayerModel.Instance.ID, new('W', 14), alliance: "The Second Helping"), "mine", minutesAgo: 50));

        var sender = RowOf("mine")!.SceneObject.Find("Sender")!.Transform;
        Assert.True(sender.Children[0].BoundsIn(sender).Min.X >= sender.Rect.Min.X);
    }

    [Fact]
    public void An_own_line_leads_back_to_the_end()
    {
        List.MoveTo(100);

        Hear(Line(Me, "mine"));

        Assert.True(List.IsAtEnd);
    }

    [Fact]
    public void The_field_is_as_high_as_two_whole_lines()
    {
        Field.Value = "one\ntwo";

        Assert.Equal(Field.Label!.PreferredHeight, Field.Label.Transform.Height);
    }

    [Fact]
    public void Enter_sends_once_and_the_echo_takes_only_what_was_sent()
    {
        Hand.Tap(Field.SceneObject);
        Hand.Type("one");
        Hand.Strike(Key.Enter, KeyModifiers.Shift);
        Hand.Type("<size=99>two</size>");
        Hand.Strike(Key.Enter);
        Hand.Strike(Key.Enter);
        Hand.Type("three");

        Hear(Line(Me, "one<br> two"));

        Assert.Equal(["one<br> two"], sent);
        Assert.Equal("three", Field.Value);
    }

    [Fact]
    public void After_a_click_on_Send_typing_goes_on_in_the_field()
    {
        Hand.Tap(Field.SceneObject);
        Hand.Type("one");
        Hand.Tap(window.Find("bottom/gameButton_Send")!);
        Hand.Type(" two");

        Assert.Equal(["one"], sent);
        Assert.Equal("one two", Field.Value);
    }

    [Fact]
    public void What_one_account_left_unsent_is_gone_for_the_next()
    {
        Hand.Tap(Field.SceneObject);
        Hand.Type("one");
        Hand.Strike(Key.Escape);
        Hand.Strike(Key.Escape);
        new MadeUpPlayer().LogIn(human => human.id = 43);

        Assert.Same(window, Open(WindowType.Window_Chat));
        Assert.Equal("", Field.Value);
    }

    [Fact]
    public void The_rows_stand_still_while_the_menu_of_a_line_is_open()
    {
        Hand.Tap(RowOf("390")!.SceneObject.Find("Head")!);
        Hear(Lines(1));
        Assert.Null(RowOf("391"));

        TipManager.Instance.HideChatTip();
        Host.Step();
        Assert.NotNull(RowOf("391"));
    }

    [Theory]
    [InlineData("<size=9>", false)]
    [InlineData("<size=9>a", true)]
    public void The_send_button_is_on_while_something_would_be_left_to_send(string typed, bool isOn)
    {
        Hand.Tap(Field.SceneObject);
        Hand.Type(typed);

        Assert.Equal(isOn, window.Find<GameButton>("bottom/gameButton_Send")!.IsButtonEnable);
    }

    [Fact]
    public void Neither_pasting_nor_an_emoji_gets_past_the_limit()
    {
        Clipboard.Text = new string('語', 500);
        Hand.Tap(Field.SceneObject);
        Hand.Strike(Key.V, KeyModifiers.Control);
        NotificationManager.Instance.NotifyImmediate(ApplicationCMD.CHAT_CLICK_EMOJI, 1);

        Assert.Equal(120, Field.Value.Length);
        Assert.Equal("Letters left: 0", window.Find<Text>("bottom/char_left/Text")!.Value);
    }

    [Fact]
    public void After_a_picked_emoji_typing_goes_on_in_the_field()
    {
        Hand.Tap(window.Find("bottom/emoji")!);
        Hand.Tap(TipManager.Instance.Shown(TipsType.ChatEmoji)!.GetBelow<ChatEmojiItem>()!.SceneObject.Find("Slot1")!);
        Assert.Equal("<sprite=chat/Smile>", Field.Value);

        Hand.Type("one");
        Hand.Strike(Key.Enter);

        Assert.Equal(["<sprite=chat/Smile>one"], sent);
        Assert.Null(TipManager.Instance.Shown(TipsType.ChatEmoji));
    }

    [Fact]
    public void Backspace_takes_a_picked_emoji_away_as_a_whole()
    {
        ConfEmoji.Table.Fill([new ConfEmoji { spriteCode = "<sprite=x>" }, new ConfEmoji { imageTxt = ":y:" }, .. ConfEmoji.array]);
        Hand.Tap(Field.SceneObject);
        Hand.Type("one");
        Hand.Tap(window.Find("bottom/emoji")!);
        Hand.Tap(TipManager.Instance.Shown(TipsType.ChatEmoji)!.GetBelow<ChatEmojiItem>()!.SceneObject.Find("Slot1")!);

        Hand.Strike(Key.Backspace);
        Assert.Equal("one", Field.Value);

        Hand.Strike(Key.Backspace);
        Assert.Equal("on", Field.Value);
    }

    [Fact]
    public void The_emoji_begin_with_a_whole_page_after_a_drag_that_Escape_has_cut_off()
    {
        var button = window.Find("bottom/emoji")!;
        Hand.Tap(button);
        var pages = TipManager.Instance.Shown(TipsType.ChatEmoji)!.Find<ScrollView>("Pages")!;
        Hand.Press(pages.SceneObject);
        Hand.MoveTo(Hand.Position - new Vector2(250, 0), seconds: 0.3f);
        Hand.Strike(Key.Escape);
        Hand.Release();
        Assert.True(pages.HorizontalPosition > 0.05f);

        Open(WindowType.Window_Chat);
        Hand.Tap(button);
        Assert.Equal(0, pages.HorizontalPosition, tolerance: 0.001f);
    }

    [Fact]
    public void What_was_typed_is_the_same_after_the_field_was_left_and_goes_on_at_its_end()
    {
        const string typed = "<b>I <lt> you :y: :love: ";
        ConfEmoji.Table.Fill([new ConfEmoji { imageTxt = ":y:" }, .. ConfEmoji.array]);
        Hand.Tap(Field.SceneObject);
        Hand.Type(typed);

        Focus.Clear();
        Assert.Contains("<sprite=chat/Love>", Field.Value);
        Hand.Tap(Field.SceneObject);
        Hand.Type("so");

        Assert.Equal(typed + "so", Field.Value);
    }

    [Fact]
    public void A_banned_player_sends_nothing_and_keeps_the_text()
    {
        var ban = new DBaninfo { banType = (int)BanType.CHAT, banTime = BanModel.Permanent };
        BanModel.Instance.SCHumanBaninfoUpdate(new() { baninfos = { ban } });
        Hand.Tap(Field.SceneObject);
        Hand.Type("hello");
        Hand.Strike(Key.Enter);

        Assert.Empty(sent);
        Assert.Equal("hello", Field.Value);
    }

    [Fact]
    public void A_strip_follows_the_alliance_and_leads_into_its_room_and_back()
    {
        WindowManager.ShowWindow(WindowType.Window_Email);
        var strip = CellTemplates.Add<AllianceChatStrip>("Window_Chat/AllianceChatStrip", Await(WindowType.Window_Email));
        Push(Alliance, Line(User(1, "Bob"), "Up<br>early"), Line(Me, """{"type":"RemoveNotice"}""", contentType: 2));
        Host.StepSeconds(0.1f);
        Assert.Equal("Bob: Up early", strip.Line.mNameText.Value);

        Hand.Tap(strip.SceneObject);
        var room = Await(WindowType.Window_Chat).Find<RecyclingList>("Alliance_ScrollView_Chat")!;
        Assert.True(room.SceneObject.Active);
        Assert.Single(room.ShownItems);
        Assert.Equal(0, RedDotManager.Instance.GetPoint(RedDotType.AllianceChat));

        Hand.Strike(Key.Escape);
        Await(WindowType.Window_Email);
    }

    [Fact]
    public void A_strip_forgets_the_result_of_a_war_when_the_next_one_begins()
    {
        var strip = CellTemplates.Add<AllianceChatStrip>("Window_Chat/AllianceChatStrip", window);
        var result = new AllianceLine(AllianceNotices.WarAttacker, [new AllianceLine.Attacker("Ada", 6)]).ToJson();
        var olderNews = new AllianceLine(AllianceNotices.TitanAttacker, [new AllianceLine.Attacker("Ada", 900)]).ToJson();
        Push(Alliance, Line(User(1, "Bob"), "Well done"), Line(Me, olderNews, contentType: 2), Line(Me, result, contentType: 2));
        Push(Alliance, Line(Me, "unreadable", contentType: 2));
        Host.StepSeconds(0.1f);
        Assert.Equal("News: The war is over. The points: 1. Ada: 6", Markup.Strip(strip.Line.mNameText.Value));

        AllianceModel.Instance.MyAllianceData.AllinaceWarData.AllianceWarInfo.SCLeagueWarUpdate(
            new() { warStatus = (int)AllianceWarStage.BattleBefore });
        Host.StepSeconds(0.1f);
        Assert.Equal("Bob: Well done", strip.Line.mNameText.Value);
        Assert.All(TakeErrors(), error => Assert.Contains("malformed", error));
    }

    private List<DZChatMessageInfo> Lines(int count) => [.. Enumerable.Range(0, count).Select(_ => Line(User(1, "Bob"), $"{++said}"))];

    private void Hear(params IEnumerable<DZChatMessageInfo> lines)
    {
        Push(Square, lines);
        Host.StepSeconds(0.1f);
    }

    private RecyclingItem? RowOf(string content) =>
        List.ShownItems.FirstOrDefault(row => row.Get<ChatListItem>()?.mItemData?.content == content);
}
