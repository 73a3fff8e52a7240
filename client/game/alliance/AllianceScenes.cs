namespace Tessaroon.Client;

/// <summary>The alliance's windows and another player's profile, with made-up answers in place of the server's.</summary>
internal static class AllianceScenes
{
    [Scene("alliance/search")]
    private static void Search(SceneContext scene) => Outside(scene, WindowType.Window_AllianceCreated);

    [Scene("alliance/create")]
    private static void Create(SceneContext scene) =>
        ((Window_AllianceCreatedScript)Outside(scene, WindowType.Window_AllianceCreated))
            .SetMenuState(Window_AllianceCreatedScript.MenuType.Create);

    [Scene("alliance/other")]
    private static void Other(SceneContext scene) => Outside(scene, WindowType.Window_AllianceInfo, new Window_AllianceInfoScript.Param(2));

    [Scene("alliance/ask")]
    private static void Ask(SceneContext scene) =>
        Outside(scene, WindowType.Window_AllianceRequestJoin, AllianceInfo.From(MadeUpAlliance.Info(2)));

    [Scene("alliance/members")]
    private static void Members(SceneContext scene) => Inside(scene, WindowType.Window_Alliance);

    [Scene("alliance/options")]
    private static void Options(SceneContext scene) => Inside(scene, WindowType.Window_AllianceOption);

    [Scene("alliance/settings")]
    private static void Settings(SceneContext scene) => Inside(scene, WindowType.Window_AllianceOptionStting);

    [Scene("alliance/labels")]
    private static void Labels(SceneContext scene) => Inside(scene, WindowType.Window_AllianceOptionLabel);

    [Scene("alliance/requests")]
    private static void Requests(SceneContext scene) => Inside(scene, WindowType.Window_AllianceApplyForList);

    [Scene("alliance/rights")]
    private static void Rights(SceneContext scene) => Inside(scene, WindowType.Window_AllianceJurisdictionExplain);

    [Scene("alliance/notice")]
    private static void Notice(SceneContext scene) => Inside(scene, WindowType.Window_AllianceNotice);

    [Scene("alliance/profile")]
    private static void Profile(SceneContext scene) => Inside(
        scene,
        WindowType.WINDOW_PLAYERINFO,
        new Window_RaidPlayerInfo.Param(3, OpenRaidPlayerInfoType: OpenRaidPlayerInfoType.FromAlliance));

    [Scene("alliance/question")]
    private static void Question(SceneContext scene)
    {
        Members(scene);
        AllianceNotificationModel.Instance.Ask(
            GameText.Of("alliance_leave_panel_desc_001", "Early Birds"), "alliance_main_panel_btn_002", () => { });
    }

    [Scene("alliance/choice")]
    private static void Choice(SceneContext scene) => Inside(
        scene,
        WindowType.Window_AllianceTwiceNotarize1,
        new Window_AllianceTwiceNotarize1Script.Param(TwiceNotarizeType.Three, "Breakfast", "Tea or coffee?", "Tea", RightText2: "Coffee"));

    [Scene("alliance/ranking-row")]
    private static void RankingRow(SceneContext scene)
    {
        LogIn(scene);
        MadeUpAlliance.Lead();
        var row = new DLeagueRankingInfo
        {
            id = 1, name = "Early Birds", leader = "Toastmaster", bannerBackgroud = 105, banner = 205, score = 48_210, ranking = 1,
        };
        scene.Show("Window_Alliance/AllianceRankItem").Get<AllianceRankItem>()!.SetItemData(row, 0);
    }

    private static UIWindow Outside(SceneContext scene, int window, object? data = null)
    {
        LogIn(scene);
        return scene.ShowWindow(window, data);
    }

    private static void Inside(SceneContext scene, int window, object? data = null)
    {
        LogIn(scene);
        MadeUpAlliance.Lead();
        MadeUpChat.Fill(MadeUpChat.Alliance, MadeUpChat.Line(MadeUpChat.User(3, "Old Spoon"), "After my coffee."));
        scene.ShowWindow(window, data);
    }

    private static void LogIn(SceneContext scene)
    {
        scene.Boot();
        new MadeUpPlayer().LogIn(human => human.serum = 120);
        Net.SendWait = (request, _) => MainThread.Post(scene, () => Answer(request));
    }

    private static void Answer(msg_base request)
    {
        switch (request)
        {
            case CSLeagueSearch:
                AllianceModel.Instance.SCLeagueSearch(new() { leagueInfo = MadeUpAlliance.All });
                break;
            case CSGetLeagueInfo asked:
                AllianceModel.Instance.SCGetLeagueInfo(
                    new() { leagueInfo = MadeUpAlliance.Info((int)asked.leagueId), members = MadeUpAlliance.Members() });
                break;
            case CSGetPlayerInfo asked:
                OtherPlayerInfoModel.Instance.SetPlayerInfo(
                    ProfileOf(MadeUpAlliance.Members().Find(member => member.humanId == asked.humanId)));
                break;
        }
    }

    private static DPlayerInfo? ProfileOf(DLeagueMember? member) => member is null ? null : new()
    {
        id = member.humanId,
        name = member.name,
        level = member.level,
        medal = member.medal,
        imageId = member.imageId,
        avatarInfo = member.avatarInfo,
        globalRank = 5,
        lastActiveTime = MadeUpPlayer.Now - 20 * TimeSpan.MillisecondsPerMinute,
        heros = [.. MadeUpHeroes.Load(5).Select((hero, index) => new DMatchHero { hero = hero.DContractHero, position = index + 1 })],
        leagueId = 1,
        leagueName = "Early Birds",
        bannerBack = 105,
        banner = 205,
        rank = member.rank,
        joinTime = member.joinTime,
    };
}
