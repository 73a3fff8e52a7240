namespace Tessaroon.Client.Tests;

public sealed class AllianceWindowTests() : ShellTest(new MadeUpPlayer())
{
    [Fact]
    public void The_search_shows_no_row_before_the_answer()
    {
        var page = Open(WindowType.Window_AllianceCreated);
        Assert.Empty(page.GetAllBelow<AllianceInfoItemScript>());

        AllianceModel.Instance.SCLeagueSearch(new() { leagueInfo = MadeUpAlliance.All });
        Host.Settle();
        Assert.NotEmpty(page.GetAllBelow<AllianceInfoItemScript>());
    }

    [Fact]
    public void The_button_of_a_full_alliance_is_grey_but_still_asks_the_server()
    {
        var full = MadeUpAlliance.Info(3);
        var page = Open(WindowType.Window_AllianceInfo, new Window_AllianceInfoScript.Param(full.leagueId));
        AllianceModel.Instance.SCGetLeagueInfo(new() { leagueInfo = full });
        Host.Settle();

        var button = page.Find("Rect_JoinButtons/JoinButton")!;
        Assert.All(button.GetAllBelow<Image>(), image => Assert.Equal(Material.Grey, image.Material));
        Hand.Tap(button);
        Assert.Equal(full.leagueId, Assert.Single(Sent.OfType<CSLeagueRequest>()).leagueId);

        full.memberAmount--;
        AllianceModel.Instance.SCGetLeagueInfo(new() { leagueInfo = full });
        Host.Settle();
        Assert.All(button.GetAllBelow<Image>(), image => Assert.Equal(Material.Normal, image.Material));
    }

    [Fact]
    public void A_Hebrew_name_keeps_its_direction_to_itself()
    {
        var page = Open(WindowType.Window_AllianceCreated);
        var alliance = MadeUpAlliance.Info(1);
        alliance.leaderName = "דוד\u2069";
        AllianceModel.Instance.SCLeagueSearch(new() { leagueInfo = { alliance } });
        Host.Settle();

        var words = page.GetBelow<AllianceInfoItemScript>()!.SceneObject.GetAllBelow<Text>().Select(text => text.Value);
        Assert.Contains(LanguageManager.Instance.GetLanguageText("alliance_leader_name_001", "\u2068דוד\u2069"), words);
    }

    [Theory]
    [InlineData(5, "without_permission_tips_001")]
    [InlineData(6, "alliance_promote_error_tips_001")]
    public void A_refused_rank_has_its_reason(int code, string textKey)
    {
        AllianceModel.Instance.SCLeagueChangeRank(new() { errorCode = code });
        var tip = TipManager.Instance.Shown(TipsType.ErrorTips)!.GetBelow<Text>()!;
        Assert.Equal(LanguageManager.Instance.GetLanguageText(textKey), tip.Value);
    }

    [Fact]
    public void The_log_names_the_refused_answers_that_have_a_form_behind_them_and_no_others()
    {
        List<string> lines = [];
        EngineLog.Written += Keep;
        Log.ShowLog = true;
        AllianceModel.Instance.SCCreateLeague(new() { errorCode = 5 });
        AllianceModel.Instance.SCLeagueRequest(new() { errorCode = 77 });
        AllianceModel.Instance.SCLeagueKick(new() { errorCode = 1 });
        EngineLog.Written -= Keep;

        Assert.Equal(["SCCreateLeague  errorCode:5", "SCLeagueRequest  errorCode:77"], lines.Where(line => line.Contains("errorCode")));

        void Keep(LogLine line) => lines.Add(line.Text);
    }

    [Fact]
    public void A_dismissal_with_one_name_names_nobody()
    {
        AllianceNotificationModel.Instance.ShowAllianceTwiceNotarize(
            new() { type = (int)AllianceNoticeType.Dismissed, msgParams = { "Early Birds" } });
        var words = Await(WindowType.Window_AllianceTwiceNotarize).GetAllBelow<Text>().Select(text => text.Value);
        Assert.Contains(LanguageManager.Instance.GetLanguageText("alliance_kick_panel_desc_002", "", ""), words);
    }

    [Fact]
    public void A_request_to_join_can_be_answered_in_a_row_of_its_own()
    {
        var request = new AllianceMemberRequestInfo();
        request.SetAllianceMemberRequestInfo(new() { humanId = 11 });
        var row = AllianceApplyItemScript.GetAllianceApplyItem(LayerManager.GetLayerContainer(LayerType.TipLayer).SceneObject);
        row.InitUI(request, () => { });

        Hand.Tap(row.SceneObject.Find("GameButton_Accept")!);

        Assert.Equal(11, Assert.Single(Sent.OfType<CSLeagueRequestAccept>()).humanId);
    }

    [Fact]
    public void A_tap_beside_a_side_window_leads_back_as_its_cross_does()
    {
        Open(WindowType.Window_AllianceOption);
        AllianceSideWindow.OpenFrom(WindowType.Window_AllianceOption, null, WindowType.Window_AllianceJurisdictionExplain, null);
        Await(WindowType.Window_AllianceJurisdictionExplain);
        Assert.False(WindowManager.IsOpen(WindowType.Window_AllianceOption));

        WindowManager.Navigator.OnModalClick();
        Host.Settle();
        Assert.True(WindowManager.IsOpen(WindowType.Window_AllianceOption));
    }
}
