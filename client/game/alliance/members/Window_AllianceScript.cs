namespace Tessaroon.Client;

/// <summary>The page of the player's alliance. Its War tab goes while wars are closed.</summary>
[Window(WindowType.Window_Alliance, "Window_Alliance/Window_Alliance")]
public sealed class Window_AllianceScript : AlliancePage
{
    [Child("Rect_Top/Toggle_Menu/Content")] private readonly Toggle[] tabs = null!;
    [Child("Rect_Top/Toggle_Menu/Content/Item3")] private readonly GameButton GameButton_MenuWar = null!;
    [Child("Rect_Top/Toggle_Menu/Content/Item3/Lock")] private readonly LevelLock warLock = null!;
    [Child("Rect_Top/Rect_BossEnergy")] private readonly GameButton GameButton_BossEnergy = null!;
    [Child("Rect_Top/Rect_BossEnergy/Icon")] private readonly Image energyIcon = null!;
    [Child("Rect_Top/Rect_BossEnergy/Text")] private readonly Text Text_BossEnergy = null!;
    [Child("Rect_Info")] private readonly SceneObject Rect_Info = null!;
    [Child("Rect_Info/Image_Bg2/OptionButton")] private readonly GameButton GameButton_Option = null!;
    [Child("Rect_Info/Image_Bg2/OptionButton/Num")] private readonly RedDot optionDot = null!;
    [Child("Rect_Info/Image_Bg2/LeaveButton")] private readonly GameButton GameButton_Levave = null!;
    [Child("Rect_Brief")] private readonly SceneObject Rect_Brief = null!;
    [Child("Rect_Brief/IconBg")] private readonly AllianceBanner briefBanner = null!;
    [Child("Rect_Brief/Name")] private readonly Text briefName = null!;
    [Child("Rect_Brief/OptionButton")] private readonly GameButton briefOption = null!;
    [Child("Rect_Brief/OptionButton/Num")] private readonly RedDot briefOptionDot = null!;
    [Child("Rect_Members")] private readonly SceneObject Rect_Members = null!;
    [Child("Rect_Titans")] private readonly SceneObject Rect_Titans = null!;
    [Child("Rect_War")] private readonly SceneObject Rect_War = null!;
    [Child("Rect_Chat")] private readonly SceneObject Rect_Chat = null!;
    [Child("Rect_Alliances")] private readonly SceneObject Rect_Alliances = null!;
    [Child("Rect_Alliances/LeaderboardButton")] private readonly GameButton GameButton_LeaderboardButton = null!;

    private AllianceInfoScript m_AllianceInfoScript = null!;
    private AllianceSearchScript m_AllianceSearch = null!;
    private Dictionary<MenuType, (SceneObject Panel, UIInlineView View)> pages = [];
    private MenuType m_MenuType = MenuType.Members;

    /// <summary>The tabs, from left to right.</summary>
    public enum MenuType
    {
        Members = 1,
        Titans = 2,
        War = 3,
        Alliances = 4,
    }

    /// <summary>One on the plate of the Members tab, and one on the line that the tabs Titan and War have in its place.</summary>
    private GameButton[] Gears => [GameButton_Option, briefOption];

    protected override IEnumerable<UIInlineView> Views => [m_AllianceInfoScript, .. pages.Values.Select(page => page.View)];

    public static void Open(MenuType tab) => WindowManager.ShowWindow(WindowType.Window_Alliance, new Param((int)tab));

    protected override void OnInit()
    {
        m_AllianceInfoScript = new(Rect_Info, Id);
        m_AllianceSearch = new(Rect_Alliances, Id);
        pages = new()
        {
            [MenuType.Members] = (Rect_Members, new AllianceMemberListScript(Rect_Members, Id)),
            [MenuType.Titans] = (Rect_Titans, new AllianceTitansScript(Rect_Titans, Id)),
            [MenuType.War] = (Rect_War, new AllianceWarsScript(Rect_War, Id)),
            [MenuType.Alliances] = (Rect_Alliances, m_AllianceSearch),
        };
        base.OnInit();

        foreach (var tab in pages.Keys) TabOf(tab).Chosen += () => SetMenuState(tab);
        TabOf(MenuType.War).FlipsOnTap = false;
        GameButton_MenuWar.Clicked += OnWarClick;

        // Who is too young may still watch a war in which the alliance is not.
        warLock.OpensAt = () => Model.MyAllianceInfo.IsWar ? GameConstants.ALLIANCE_WAR_NEED_HUMAN_LEVEL.Value : 0;
        GameButton_BossEnergy.Clicked += ExplainEnergy;
        foreach (var gear in Gears) gear.Clicked += () => WindowManager.ShowWindow(WindowType.Window_AllianceOption);
        GameButton_Levave.Clicked += OnLevaveClick;
        GameButton_LeaderboardButton.Clicked += OpenRanking;
    }

    protected override void OnData()
    {
        base.OnData();
        var asked = (MenuType)((Data as Param?)?.MenuType ?? 0);
        var tab = IsOffered(asked) ? asked : MenuType.Members;

        // The warning of a war asks for its tab while the page may be open at another.
        if (IsOpen && tab != m_MenuType) SetMenuState(tab);
        else m_MenuType = tab;
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Listen(ApplicationCMD.REFRESH_TOKEN, UpdateTokenView);
        Listen(ApplicationCMD.ALLIANCE_UPDATE, UpdateView);
        Listen(ApplicationCMD.AllianceWarUpdate, UpdateView);
        Listen(ApplicationCMD.ALLIANCE_LEAVE, Close);
        foreach (var tab in pages.Keys) TabOf(tab).SceneObject.Active = IsOffered(tab);
        SetMenuState(m_MenuType);
    }

    // The chat comes back to this page also when the player was dismissed meanwhile.
    protected override void OnLaterOpen()
    {
        if (Model.HasLeague) base.OnLaterOpen();
        else WindowManager.ShowWindow(WindowType.Window_AllianceCreated);
    }

    private static bool IsOffered(MenuType tab) => tab == MenuType.War ? !Model.IsWarClose : Enum.IsDefined(tab);

    private static void OnLevaveClick()
    {
        if (PlayerAuthorityModel.Instance.NoAuthority(PlayerAuthority.ALLIANCE_CHANGE)) return;

        var notifications = AllianceNotificationModel.Instance;
        var allianceId = Model.MyAllianceInfo.Id;
        var name = ChatWords.Name(Model.MyAllianceInfo.Name);
        var leads = Model.MyAllianceMemberInfo.IsLeader();
        if (leads && Model.MyAllianceInfo.CurMemberNum > 1)
        {
            notifications.Tell(GameText.Of("alliance_leave_panel_desc_003", name));
            return;
        }

        var question = GameText.Of(leads ? "alliance_leave_panel_desc_002" : "alliance_leave_panel_desc_001", name);
        var war = Model.MyAllianceData.AllinaceWarData.AllianceWarInfo;
        if (war is { WarStage: AllianceWarStage.BattleBegan, Spectator: false }) question += " " + GameText.Of("alliance_leave_war");
        notifications.Ask(question, "alliance_main_panel_btn_002", () => Model.CSLeagueLeave(allianceId));
    }

    private Toggle TabOf(MenuType tab) => tabs[(int)tab - 1];

    private void SetMenuState(MenuType menuType)
    {
        m_MenuType = menuType;

        // The chat remembers the page with its data, and brings it back at this tab.
        Data = new Param((int)menuType);
        TabOf(menuType).SetSilently(true);
        foreach (var (tab, page) in pages) page.Panel.Active = tab == menuType;
        Rect_Brief.Active = menuType is MenuType.Titans or MenuType.War;
        Rect_Info.Active = menuType == MenuType.Members;
        Rect_Chat.Active = menuType != MenuType.Alliances;
        if (menuType == MenuType.Alliances) m_AllianceSearch.ShowAll();
        UpdateView();
    }

    private void UpdateView()
    {
        UpdateTokenView();
        if (m_MenuType == MenuType.Alliances) return;

        m_AllianceInfoScript.OnUpdateView();
        briefBanner.Show(Model.MyAllianceInfo.IconBgId, Model.MyAllianceInfo.IconId);
        briefName.Value = ChatWords.Name(Model.MyAllianceInfo.Name);
        pages[m_MenuType].View.OnUpdateView();
        foreach (var gear in Gears) gear.SceneObject.Active = Model.MyAllianceMemberInfo.Type != AllianceMemberType.Member;
        foreach (var dot in new[] { optionDot, briefOptionDot }) dot.RefreshPoint(Model.MyAllianceData.GetMemberRequestCount());
    }

    private void UpdateTokenView()
    {
        var war = Model.MyAllianceData.AllinaceWarData.AllianceWarInfo;
        var player = PlayerModel.Instance;
        GameButton_BossEnergy.SceneObject.Active = m_MenuType != MenuType.War || war is { Spectator: false, MaxEnergy: > 0 };
        energyIcon.Sprite = AssetManager.Instance.LoadSpriteItem("icons", m_MenuType == MenuType.War ? "Sword" : "Horn");
        Text_BossEnergy.Value = m_MenuType == MenuType.War
            ? $"{war.CurEnergy}/{war.MaxEnergy}"
            : $"{player.BossEnergy}/{player.Max_BossEnergy}";
    }

    private void ExplainEnergy()
    {
        var sign = GameButton_BossEnergy.Transform;
        if (m_MenuType == MenuType.War) SignTip.Show(sign, "alliance_war_energy_title", "alliance_war_energy_desc");
        else SignTip.ShowResource(sign, ResourceIds.TitanHorns);
    }

    private void OnWarClick()
    {
        if (m_MenuType == MenuType.War) return;

        if (Model.IsWarNoticeVersion)
        {
            SignTip.Show(GameButton_MenuWar.Transform, "alliance_main_panel_pag_003", "alliance_war_not_open_tips_001");
        }
        else if (!Model.ShowAllianceWarTwiceNotarize())
        {
            SetMenuState(MenuType.War);
        }
    }

    private void OpenRanking() => WindowMemoryManager.ShowWindow(
        Id, new Param((int)m_MenuType), WindowType.Window_Rank, new Window_RankScript.Param(RankType.ALLIANCERANK));

    /// <summary>The tab to open at, a <see cref="Window_AllianceScript.MenuType"/>.</summary>
    public record struct Param(int MenuType);
}
