namespace Tessaroon.Game.Tests;

public sealed class AllianceTests : GameTest
{
    private const long First = AllianceSteps.FirstOfPeople;
    private const string Yes = "Window_AllianceTwiceNotarize/GameButton_Notarize", Ok = "Window_AllianceTwiceNotarize/GameButton_OK";

    private readonly RawClient bob;

    public AllianceTests()
    {
        bob = Player.Neighbour();
        Player.Command("give me experience 5000", "points me 1", "give me zest 50", "give bob experience 5000");
        Player.AwaitNeighbours();
    }

    private static AllianceModel Model => AllianceModel.Instance;

    [Fact]
    public void A_founder_takes_in_who_asks_raises_them_hands_over_the_lead_and_leaves()
    {
        Player.Tap("Dock/Alliance");
        Player.Type("InputField_Search", "toast c");
        Player.Strike(Key.Enter);
        Assert.True(Player.Sees("No alliance to be found"));
        Player.Tap("Toggle_Menu/Item2");
        Player.Type("InputField_Name", "Toast Club");
        Player.Tap("Pattern/RightButton");
        Player.Drag("Symbol/Scroll View", new(140, 0));
        Player.Wait(1);
        Player.Tap("Items/Item1/RightButton");
        Player.Tap("GameButton_Create");
        Assert.Equal("50", Player.Text("Rect_Tok/Text_TokenNum"));
        Player.Tap("Window_TwiceTokenConfirm/GameButton_Confirm", times: 2);
        Player.Tap(Ok);
        Assert.Equal((10, 106), (PlayerModel.Instance.Serum, Model.MyAllianceInfo.IconBgId));
        Assert.InRange(Model.MyAllianceInfo.IconId, 201, 204);

        Bob(new CSLeagueRequest { leagueId = First, content = "<size=200>Let me in" });
        Assert.Equal("1", Player.Text("OptionButton/Num"));
        Player.Tap("Toggle_Menu/Content/Item2");
        Assert.Equal("1", Player.Text("OptionButton/Num"));
        Player.Tap("OptionButton");
        Player.TapText("Requests");
        Assert.True(Player.Sees("Let me in"));
        Player.TapText("Accept");
        Assert.True(Player.Sees("Nobody is waiting"));
        Player.Escape();
        Assert.True(Player.IsOpen(WindowType.Window_AllianceOption));
        Player.Escape();
        Player.Tap("Toggle_Menu/Content/Item1");

        foreach (var (yes, rank) in new[] { ("GameButton_Blue", "Elder"), ("GameButton_Blue", "Co-leader"), (Yes, "Leader") })
        {
            Player.Tap("Rect_Members/Item", beside: "bob");
            Player.TapText("Promote");
            Player.Tap(yes);
            Assert.Equal(rank, Player.Text("Text_Type", beside: "bob"));
        }

        Player.Tap("LeaveButton");
        Player.Tap(Yes);
        Player.AwaitText("Led by bob");
        Assert.False(Model.HasLeague);
    }

    [Fact]
    public void A_player_asks_is_accepted_while_away_and_talks_in_the_room()
    {
        BobFounds(needsRequest: true);
        Player.Tap("Dock/Alliance");
        AskTheOwls();
        Assert.Equal([Player.Words("alliance_application_tips_001")], Player.Tips);
        Assert.Equal("Asked", Player.Text("RequestJoinButton"));
        Player.Tap("RequestJoinButton");
        Assert.Equal([Player.Words("alliance_request_join_tips_003")], Player.Tips);

        Player.Quit();
        Player.Server.AwaitAbsence(Player.Id);
        bob.Ask(new CSLeagueRequestAccept { leagueId = First, humanId = Player.Id });
        Player.RestartGame();
        Player.AwaitText("Welcome to <b>Owls</b>.");
        Player.Tap(Ok);
        Assert.False(Player.Shows("OptionButton"));

        var chat = Player.Server.JoinChat(bob);
        chat.Send(new CSZChatSendMessage { roomType = 2, content = "Hoot" });
        chat.Send(new CSZChatSendMessage { roomType = 2, content = "Hoot hoot" });
        chat.Drain();
        Player.AwaitText("bob: Hoot hoot");
        Assert.Equal(2, RedDotManager.Instance.GetPoint(RedDotType.Alliance));
        Player.Tap("Rect_Chat");
        Player.Type("Window_Chat/inputField", "Morning");
        Player.Strike(Key.Enter);
        Player.Tap("Window_Chat/GameButton_Close");

        Assert.Equal("Morning", chat.Drain().OfType<SCZChatSendMessage>().Last().chatMessage.Single().content);
        Assert.True(Player.IsOpen(WindowType.Window_Alliance));
        Assert.Equal(0, RedDotManager.Instance.GetPoint(RedDotType.Alliance));

        Player.Do(() => PlayerModel.Instance.SetLanguageSetting("de"));
        Player.Tap("Rect_Chat");
        Assert.Equal("Leitung", Player.Text("ChatListItem/Sender/Alliance", index: 0));
    }

    [Fact]
    public void An_alliance_that_the_player_has_left_can_be_asked_again()
    {
        BobFounds(needsRequest: true);
        Player.Tap("Dock/Alliance");
        AskTheOwls();
        Bob(new CSLeagueRequestAccept { leagueId = First, humanId = Player.Id });
        Player.Tap(Ok);
        Player.Tap("LeaveButton");
        Player.Tap(Yes);

        AskTheOwls();
        Assert.Equal([Player.Words("alliance_application_tips_001")], Player.Tips);
    }

    [Theory]
    [InlineData("Rect_Members/Item")]
    [InlineData("MembersButton")]
    [InlineData("LeaveButton")]
    [InlineData("Rect_Chat")]
    public void A_member_who_is_dismissed_with_a_window_open_is_told_and_keeps_none_of_it(string opener)
    {
        JoinBob();
        Player.Tap(opener, index: 0);

        BobDismissesMe();

        Assert.True(Player.Sees("bob has dismissed you from <b>Owls</b>."));
        Player.Tap(Ok);
        Assert.Equal(WindowType.Window_AllianceCreated, WindowManager.CurrentWindow);
        Assert.False(Player.IsOpen(WindowType.Window_Alliance));
    }

    [Fact]
    public void A_member_who_is_dismissed_in_the_town_s_chat_does_not_come_back_to_the_alliance()
    {
        JoinBob();
        Player.Tap("Rect_Chat");
        Player.Tap("Toggle_Global");

        BobDismissesMe();
        Player.Escape();

        Player.AwaitText("bob has dismissed you");
        Assert.False(Player.IsOpen(WindowType.Window_Alliance));
        Assert.Empty(NewChatModel.Instance.allianceChatList);
    }

    [Fact]
    public void Two_officers_edit_at_once_and_neither_loses_a_word()
    {
        JoinBob();
        Bob(new CSLeagueChangeRank { leagueId = First, humanId = Player.Id, rank = 3 });
        Player.Tap("OptionButton");
        Player.TapDisabled("Items/Item1");
        Assert.Equal([Player.Words("without_permission_tips_001")], Player.Tips);

        Bob(new CSLeagueChangeRank { leagueId = First, humanId = Player.Id, rank = 2 });
        Player.TapText("Labels");
        foreach (var label in new[] { "Chatty", "Night owls", "New here", "Ambitious" }) Player.TapText(label, times: 2);
        Player.TapText("Save");
        Player.TapText("Settings");
        Player.Type("InputField_Message", "Tea at <i>five</i>");
        Bob(new CSLeagueChangeSetting { leagueId = First, description = "We hoot" });
        Player.TapText("Save");
        Player.Escape();
        Assert.Equal([3, 2, 6], Model.MyAllianceInfo.LabelList);
        Assert.True(Player.Sees("We hoot"));

        Player.Tap("OptionButton");
        Player.TapText("Labels");
        Player.TapText("Night owls");
        Bob(new CSLeagueChangeLabel { leagueId = First, labels = [2, 6, 1] });
        Player.TapText("Save");
        Player.Escape();
        Assert.Equal([6, 1], Model.MyAllianceInfo.LabelList);

        Player.TapText("Tea at <i>five</i>");
        Player.TapText("Edit");
        Assert.True(Focus.WantsText);
        Player.Type("InputField_Message", "Tea at six");
        Bob(new CSLeagueChangeSetting { leagueId = First, requiredTrophies = 100 });
        Player.TapText("Save");
        Assert.Equal("Tea at six", Player.Text("Rect_Desc/Scroll View"));
        Assert.Equal("Tea at six", bob.Drain().OfType<SCLeagueUpdate>().Last().updateInfo!.leagueInfo!.leagueNotice);
    }

    [Fact]
    public void A_co_leader_is_offered_the_recall_only_of_a_leader_who_has_slept_for_a_week()
    {
        JoinBob();
        Bob(new CSLeagueChangeRank { leagueId = First, humanId = Player.Id, rank = 3 });
        Bob(new CSLeagueChangeRank { leagueId = First, humanId = Player.Id, rank = 2 });
        Player.Tap("Rect_Members/Item", beside: "bob");
        Assert.False(Player.Shows("GameButton_LeagueDismiss"));
        Player.Escape();

        bob.Dispose();
        Player.Server.AwaitAbsence(bob.Human.id);
        Player.Settle();
        Player.Until(() => Model.AllianceMemberOnlineStatus.Count == 1);
        Player.Skip(TimeSpan.FromDays(7.1));
        Player.Tap("Rect_Members/Item", beside: "bob");
        Player.TapText("Recall");
        Player.Tap(Yes);

        Assert.Equal("Co-leader", Player.Text("Text_Type", beside: "bob"));
        Assert.True(Model.MyAllianceMemberInfo.IsLeader());
    }

    [Fact]
    public void A_refusal_is_put_into_words_and_the_form_keeps_what_was_typed()
    {
        BobFounds();
        Player.Tap("Dock/Alliance");
        Player.Tap("Toggle_Menu/Item2");
        Player.Type("InputField_Name", "<B>owls</B>");
        Player.Tap("GameButton_Create");
        Player.Tap("Window_TwiceTokenConfirm/GameButton_Confirm");
        Assert.True(Player.Sees(Player.Words("alliance_name_erroe_desc_003")));
        Player.Tap(Ok);
        Assert.Equal("<B>owls</B>", Player.Find("InputField_Name").Get<TextInput>()!.Value);

        Player.Tap("Toggle_Menu/Item1");
        Player.TapText("View", beside: "<b>Owls</b>");
        Bob(new CSLeagueLeave { leagueId = First });
        Player.Tap("JoinButton");
        Assert.Equal([Player.Words("alliance_join_error_tips_003")], Player.Tips);
        Assert.Equal(50, PlayerModel.Instance.Serum);
    }

    [Fact]
    public void A_new_notice_is_a_badge_until_it_is_read()
    {
        JoinBob();
        Bob(new CSLeagueChangeSetting { leagueId = First, leagueNotice = "Tea" });
        Assert.Equal(1, RedDotManager.Instance.GetPoint(RedDotType.Alliance));

        Player.LogInAgain();
        Assert.Equal(1, RedDotManager.Instance.GetPoint(RedDotType.Alliance));
        Player.Tap("Dock/Alliance");
        Player.Tap("Notice/Rect_Content");
        Assert.False(Player.Shows("Image_Redact"));
        Player.Escape();

        Assert.Equal(0, RedDotManager.Instance.GetPoint(RedDotType.Alliance));
        Player.LogInAgain();
        Assert.Equal(0, RedDotManager.Instance.GetPoint(RedDotType.Alliance));
    }

    [Fact]
    public void The_chat_opens_where_its_badge_counts()
    {
        JoinBob();
        Player.Escape();
        Bob(new CSLeagueChangeSetting { leagueId = First, leagueNotice = "Tea" });

        Player.Tap("Chat/Button");

        Assert.True(Player.Shows("Window_Chat/Alliance_ScrollView_Chat"));
    }

    [Fact]
    public void The_notice_of_each_alliance_pops_up_once()
    {
        Player.JoinTheEarlyBirds();
        Assert.True(RoomShowsNotice());
        Player.SwitchAccount("Alma");
        Player.SwitchAccount();
        Assert.False(RoomShowsNotice());

        Player.Do(() => Model.CSLeagueLeave(Model.MyAllianceInfo.Id));
        BobFounds();
        Bob(new CSLeagueChangeSetting { leagueId = First, leagueNotice = "Tea" });
        Player.Do(() => Model.CSLeagueRequest(First, ""));
        Assert.True(RoomShowsNotice());

        bool RoomShowsNotice()
        {
            Player.Do(WindowManager.HideAllWindow);
            Player.Do(() => Window_ChatScript.Open(ChatType.ALLIANCECHAT));
            return Player.IsOpen(WindowType.Window_AllianceNotice);
        }
    }

    [Fact]
    public void A_face_in_the_chat_leads_to_the_player_and_on_to_their_alliance()
    {
        BobFounds();
        Player.Tap("Chat/Button");
        Player.Command("say bob Morning");
        Player.Tap("ChatListItem/Head", beside: "bob");
        Player.TapText("View");
        Assert.Equal("<b>Owls</b>", Player.Text("Text_AllianceName"));
        Assert.Equal(3, OtherPlayerInfoModel.Instance.Team.Count(hero => hero is not null));

        Player.Tap("gameButton_View");
        Player.Escape();
        Player.Tap("gameButton_Ok");
        Assert.Equal(WindowType.Window_Chat, WindowManager.CurrentWindow);

        Player.Do(() => WindowManager.ShowWindow(WindowType.WINDOW_PLAYERINFO, new Window_RaidPlayerInfo.Param(404)));
        Player.Until(() => Player.Tips.Contains(Player.Words("player_info_not_found")), seconds: 5);
        Assert.False(Player.IsOpen(WindowType.WINDOW_PLAYERINFO));
    }

    private void Bob(msg_base request) => Player.Do(() => bob.Ask(request));

    private void BobFounds(bool needsRequest = false) => Player.Do(() => Player.Server.FoundAlliance(bob, "<b>Owls</b>", needsRequest));

    private void AskTheOwls()
    {
        Player.Type("InputField_Search", "owls");
        Player.Strike(Key.Enter);
        Player.TapText("View");
        Assert.Equal("Ask to join", Player.Text("RequestJoinButton"));
        Player.Tap("RequestJoinButton");
        Player.Strike(Key.Enter);
    }

    private void BobDismissesMe() => Bob(new CSLeagueKick { leagueId = First, humanId = Player.Id });

    private void JoinBob()
    {
        BobFounds();
        Player.Tap("Dock/Alliance");
        Player.TapText("View", beside: "<b>Owls</b>");
        Player.Tap("JoinButton");
        Player.Tap(Ok);
        Assert.Equal(WindowType.Window_Alliance, WindowManager.CurrentWindow);
    }
}
