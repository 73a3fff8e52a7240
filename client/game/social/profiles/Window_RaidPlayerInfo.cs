using static Tessaroon.Client.OpenRaidPlayerInfoType;

namespace Tessaroon.Client;

/// <summary>Another player: who they are, their defence team and their alliance.</summary>
[Window(WindowType.WINDOW_PLAYERINFO, "Window_Raids/Window_RaidsPlayerInfo", Level = 2)]
public sealed class Window_RaidPlayerInfo : AllianceSideWindow
{
    private const string P = "Rect_Player/", A = P + "player_alliance_panel/Rect_AllianceInfo/";
    private const float PatienceSeconds = 15;

    [Child("Rect_Loading")] private readonly SceneObject loadingObj = null!;
    [Child("Rect_Player")] private readonly SceneObject playerObj = null!;
    [Child(P + "gameButton_Ok")] private readonly GameButton GameButton_Ok = null!;
    [Child(P + "Name")] private readonly Text playerNameText = null!;
    [Child(P + "Alliance")] private readonly Text playerAllianceText = null!;
    [Child(P + "IconPanel/icon_bg")] private readonly PlayerHead head = null!;
    [Child(P + "IconPanel/icon_bg/medal")] private readonly Image medalIcon = null!;
    [Child(P + "IconPanel/medal_panel/Text")] private readonly Text playerCupText = null!;
    [Child(P + "IconPanel/global_rank_num/Text")] private readonly Text gbRankText = null!;
    [Child(P + "defense_team")] private readonly Text teamTitleText = null!;
    [Child(P + "GameButton_TeamPower")] private readonly GameButton GameButton_TeamPower = null!;
    [Child(P + "GameButton_TeamPower/team_power_num")] private readonly Text teamPowerText = null!;
    [Child(P + "GameButton_TeamCost")] private readonly GameButton GameButton_TeamCost = null!;
    [Child(P + "GameButton_TeamCost/team_cost_num")] private readonly Text costText = null!;
    [Child(P + "player_list_bg/Content")] private readonly SceneObject heroRow = null!;
    [Child(P + "team_empty")] private readonly SceneObject teamEmpty = null!;
    [Child(P + "player_alliance_panel/empty")] private readonly SceneObject empty = null!;
    [Child(P + "player_alliance_panel/Rect_AllianceInfo")] private readonly SceneObject Rect_AllianceInfo = null!;
    [Child(A + "Image_AllianceIcon")] private readonly AllianceBanner banner = null!;
    [Child(A + "Text_AllianceName")] private readonly Text Text_AllianceName = null!;
    [Child(A + "Text_AllianceRank")] private readonly Text Text_AllianceRank = null!;
    [Child(A + "Text_Joined")] private readonly Text Text_Joined = null!;
    [Child(A + "gameButton_View")] private readonly GameButton gameButton_View = null!;
    [Child(A + "Rect_Button")] private readonly SceneObject Rect_Button = null!;

    private OfficerButtons officerButtons = null!;

    private static OtherPlayerInfoModel Other => OtherPlayerInfoModel.Instance;

    private Param Asked => Data as Param? ?? default;

    private bool IsFromAlliance => Asked.OpenRaidPlayerInfoType == FromAlliance;

    public static void OpenFromAlliance(int openerId, object? openerData, long playerId) =>
        OpenFrom(openerId, openerData, WindowType.WINDOW_PLAYERINFO, new Param(playerId, OpenRaidPlayerInfoType: FromAlliance));

    protected override void OnInit()
    {
        base.OnInit();
        officerButtons = new(Rect_Button);
        GameButton_Ok.Clicked += GoBack;
        GameButton_TeamPower.Clicked += () =>
            SignTip.Show(GameButton_TeamPower.Transform, "ui_tips_title_TeamPower", "ui_tips_content_TeamPower");
        GameButton_TeamCost.Clicked += () =>
            SignTip.Show(GameButton_TeamCost.Transform, "ui_tips_title_TeamCost", "ui_tips_content_TeamCost");
        gameButton_View.Clicked += () => Window_AllianceInfoScript.Open(Id, Data, Other.leagueId);
    }

    protected override void OnData() => SetLoadingState(true);

    protected override void OnOpen()
    {
        base.OnOpen();
        Listen(ApplicationCMD.GetOtherPlayerInfo, GetOtherPlayerInfo);
        Listen(ApplicationCMD.ALLIANCE_REFRESH, OnAllianceChanged);
        sendCSGetPlayerInfo();
        SetTimeout(GiveUpIfWaiting, PatienceSeconds);
    }

    // Other openers do not use the window memory, which may still hold a way back from an earlier opening.
    protected override void GoBack()
    {
        if (IsFromAlliance) base.GoBack();
        else Close();
    }

    private static string Ago(long time) => TimeHelper.GetDateText3(TimeHelper.JavaLongTimeToDateTime(time));

    private void sendCSGetPlayerInfo()
    {
        var request = new CSGetPlayerInfo { humanId = Asked.targetId, isRobot = Asked.isRobot };
        if (Asked.OpenRaidPlayerInfoType == FromeMonthRace) request.teamId = Asked.teamId;
        var isOfTower = Asked.OpenRaidPlayerInfoType == FromeBabylonTower;
        Net.Send(isOfTower ? new CSGetBabelRankHumanInfo { humanId = Asked.targetId } : request, isWait: false);
    }

    /// <summary>Asks for the profile again when ranks have changed, since rank and buttons may be old.</summary>
    private void OnAllianceChanged(object? message)
    {
        if (message is SCLeagueUpdate { updateInfo: { hasLeague: true, memberMod: [], memberDel: [], memberAdd: [] } }) return;

        sendCSGetPlayerInfo();
    }

    private void SetLoadingState(bool isLoading)
    {
        loadingObj.Active = isLoading;
        playerObj.Active = !isLoading;
    }

    private void GiveUpIfWaiting()
    {
        if (!loadingObj.Active) return;

        TipManager.Instance.ShowErrorTip("player_info_not_found");
        GoBack();
    }

    private void GetOtherPlayerInfo()
    {
        if (Other.id == 0)
        {
            GiveUpIfWaiting();
        }
        else if (Other.id == Asked.targetId)
        {
            BlackTransitionsManager.AwaitPictures();
            SetLoadingState(false);
            InitPlayerInfo();
            InitTeamHeroList();
            initAllianceInfo();
        }
    }

    private void InitPlayerInfo()
    {
        head.Show(Other.imageId, Other.avatarInfo, Other.level);
        CommonUtil.SetPlayerMedalImg(medalIcon, CommonUtil.CalculateMedalLv(Other.medal));
        playerNameText.Value = ChatWords.Name(Other.name);
        playerCupText.Value = NumHelper.ToNumberString(Other.medal);
        gbRankText.Value = CommonUtil.SetGlobalRankFormat(Other.globalRank);
        playerAllianceText.SceneObject.Active = Other.lastActiveTime >= 0;
        playerAllianceText.Value = GameText.Of("player_info_panel_desc_001")
            + (Other.lastActiveTime > 0 ? Ago(Other.lastActiveTime) : GameText.Of("player_info_panel_desc_007"));
    }

    private void InitTeamHeroList()
    {
        var isSpecial = Asked.OpenRaidPlayerInfoType is FromeMonthRace or FromeBabylonTower;
        teamTitleText.Value = GameText.Of(isSpecial ? "special_team_title_txt_001" : "UI_Window_EditTeamScript_04");
        teamPowerText.Value = NumHelper.ToNumberString(Other.teamPower);
        costText.Value = GameText.Of("player_info_team_cost", $"{Other.teamCost}/{ConfHuman.Get(Other.level)?.teamCost ?? 0}");
        teamEmpty.Active = Other.Team.TrueForAll(hero => hero is null);
        EngineUtil.ClearChildrenImmediate(heroRow.Transform);
        foreach (var (index, hero) in Other.Team.Index().Where(place => place.Item is not null))
        {
            RaidHeroTroopInfoScript.GetListItemBox(heroRow).InitUi(index, hero);
        }
    }

    private void initAllianceInfo()
    {
        Rect_AllianceInfo.Active = Other.leagueId != 0;
        empty.Active = Other.leagueId == 0;
        Rect_Button.Active = IsFromAlliance && officerButtons.setButtonState();
        GameButton_Ok.SceneObject.Active = !Rect_Button.Active;
        if (empty.Active) return;

        banner.Show(Other.bannerBack, Other.banner);
        Text_AllianceName.Value = ChatWords.Name(Other.leagueName);
        Text_AllianceRank.Value = AllianceWords.Rank(Other.rank);
        Text_Joined.Value = GameText.Of("player_info_alliance_join_desc_001", Ago(Other.joinTime));
        gameButton_View.SceneObject.Active = Model.IsOpenAlliance();
    }

    /// <summary>The player to show. The team counts only for <see cref="FromeMonthRace"/>; the battle type is not read.</summary>
    public record struct Param(
        long targetId, int teamId = 0, bool isRobot = false, OpenRaidPlayerInfoType OpenRaidPlayerInfoType = default,
        int pvpBattleType = 0);
}
