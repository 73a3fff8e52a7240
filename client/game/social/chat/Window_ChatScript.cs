namespace Tessaroon.Client;

/// <summary>The chat: the public room and the alliance's under two tabs, and the field to write in.</summary>
[Window(WindowType.Window_Chat, "Window_Chat/Window_Chat")]
[PlacedButton(MainPlace.Chat, Badge = RedDotType.AllianceChat, Opener = nameof(OpenAsLeft))]
public sealed class Window_ChatScript : UIWindow
{
    private const float LoadingSeconds = 0.3f;

    [Child("GameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("gameButton_Setting")] private readonly GameButton GameButton_Setting = null!;
    [Child("Toggle_Group_Top/Toggle_Global")] private readonly Toggle globalToggle = null!;
    [Child("Toggle_Group_Top/Toggle_Alliance")] private readonly Toggle allianceToggle = null!;
    [Child("Toggle_Group_Top/Toggle_Alliance")] private readonly GameButton GameButton_Alliance = null!;
    [Child("select")] private readonly SceneObject roomLanguagePanel = null!;
    [Child("select/room")] private readonly GameButton GameButton_Room = null!;
    [Child("select/room/Text")] private readonly Text roomText = null!;
    [Child("ScrollView_Chat")] private readonly ChatLines mLoopListView = null!;
    [Child("Alliance_ScrollView_Chat")] private readonly ChatLines mAllianceListView = null!;
    [Child("text_NoBlock")] private readonly SceneObject noBlockText = null!;
    [Child("Rect_Loading")] private readonly SceneObject loadingObj = null!;
    [Child("arrow")] private readonly ChatArrow arrow = null!;
    [Child("bottom")] private readonly ChatInput input = null!;

    public override bool IsFullScreen => true;

    public override bool IsAutoClose => false;

    private static NewChatModel Chat => NewChatModel.Instance;

    private static bool OnAllianceTab => Chat.roomType == (int)ChatType.ALLIANCECHAT;

    private ChatLines ShownLines => OnAllianceTab ? mAllianceListView : mLoopListView;

    /// <summary>Opens the chat at a tab. A page that has to make way for it comes back when the chat is closed.</summary>
    public static void Open(ChatType tab)
    {
        Chat.roomType = (int)tab;
        var page = WindowManager.CurrentWindow;

        // A building's ring is no page: its building is let go with it, and its options may have changed.
        if (page == WindowType.Window_BuildingOperate) page = WindowNavigator.None;
        WindowMemoryManager.ShowWindow(page, (WindowManager.GetWindow(page) as UIView)?.Data, WindowType.Window_Chat, null);
    }

    public override void OnBack() => closeUI();

    [Uncalled]
    public void SendGetChatMsg() => ChatNetManager.Instance.RequestGainChatMessage((uint)Chat.roomType);

    protected override void OnInit()
    {
        GameButton_Close.Clicked += closeUI;
        GameButton_Setting.Clicked += OnClickSetting;
        GameButton_Room.Clicked += OnClickLanguageSelect;
        GameButton_Alliance.Clicked += OnAllianceToggleClick;
        globalToggle.Chosen += () => OnTabChosen(ChatType.ROOMCHAT);
        allianceToggle.Chosen += () => OnTabChosen(ChatType.ALLIANCECHAT);
        arrow.Get<GameButton>()!.Clicked += () => ShownLines.Refill();
        mLoopListView.Missed += OnMissed;
        mAllianceListView.Missed += OnMissed;
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        RunTimer.Instance.AddUpdate(OnUpdate, WhileOpen);
        Listen(ApplicationCMD.CHAT_ROOM_GAIN_MESSAGE_LIST, OnGetAllRoomMsgInfo);
        Listen(ApplicationCMD.CHAT_ROOM_ADD_MESSAGE, mLoopListView.NoteNews);
        Listen(ApplicationCMD.CHAT_ROOM_ALLIANCE_GAIN_MESSAGE_LIST, OnGetAllianceAllRoomMsgInfo);
        Listen(ApplicationCMD.CHAT_ROOM_ALLIANCE_ADD_MESSAGE, mAllianceListView.NoteNews);
        Listen(ApplicationCMD.CHAT_ROOM_BLACK_LIST, UpdateChatMsgList);
        Listen(ApplicationCMD.CHAT_ROOM_CHANGED, OnChatRoomChange);
        Listen(ApplicationCMD.CHAT_ROOM_NOT_OPEN, () => TipManager.Instance.ShowErrorTip("chat_room_not_open"));
        Listen(ApplicationCMD.CHAT_CLEAR_INPUT_MESSAGE, OnClearChatInput);
        Listen<int>(ApplicationCMD.CHAT_CLICK_EMOJI, input.OnClickEmoji);

        input.OnOpen();
        loadingObj.Active = false;
        allianceToggle.FlipsOnTap = AllianceModel.Instance.HasLeague;
        (OnAllianceTab ? allianceToggle : globalToggle).SetSilently(true);
        ShowTab();
    }

    protected override void OnLaterOpen()
    {
        if (SDKManager.Instance.IsDriftScreen()) ViewRoot!.GetOrAdd<DriftScreenBottomHelper>().UpdateDrift();
        ShowNewNotice();
    }

    protected override void OnClose()
    {
        base.OnClose();
        CommonUtil.SetPreChatType(Chat.roomType);
        NotificationManager.Instance.Notify(ApplicationCMD.CHAT_UPDATE_MAIN_MSG);
        RedDotManager.Instance.SetPoint(RedDotType.AllianceMeeageChat, 0);
        ClearUnread();
        TipManager.Instance.HideWifiTips();
    }

    /// <summary>The badge counts only what is new in the alliance, so it leads there.</summary>
    private static void OpenAsLeft() =>
        Open(RedDotManager.Instance.GetPoint(RedDotType.AllianceChat) > 0 ? ChatType.ALLIANCECHAT : (ChatType)CommonUtil.GetPreChatType());

    private static void closeUI() => WindowMemoryManager.HideWindow(WindowType.Window_Chat);

    private static void ClearUnread()
    {
        Chat.UnreadAllianceLines = 0;
        RedDotManager.Instance.SetPoint(RedDotType.AllianceChat, 0);
        NotificationManager.Instance.Notify(ApplicationCMD.ALLIANCE_CHAT_RED, 0);
    }

    /// <summary>Each notice of the alliance pops up once.</summary>
    private static void ShowNewNotice()
    {
        if (!OnAllianceTab || AllianceModel.Instance is not { HasLeague: true, MyAllianceInfo.IsNewNotice: true }) return;
        if (Settings.GetInt(NewChatModel.NoticePopUpKey) != 0) return;

        Settings.Set(NewChatModel.NoticePopUpKey, 1);
        WindowManager.ShowWindow(WindowType.Window_AllianceNotice);
    }

    private static void OnClickLanguageSelect()
    {
        if (Chat.roomInfo is not null) WindowManager.ShowWindow(WindowType.Window_ChatRoomList);
    }

    private void OnUpdate()
    {
        arrow.SceneObject.Active = !ShownLines.IsAtEnd;
        noBlockText.Active = !loadingObj.Active && (OnAllianceTab ? Chat.allianceChatList : Chat.mainUIChatMsgList).Count == 0;
    }

    private void OnMissed()
    {
        arrow.SceneObject.Active = true;
        arrow.SetFlicker(true);
    }

    private void OnTabChosen(ChatType tab)
    {
        Chat.roomType = (int)tab;
        ShowTab();
        ShowNewNotice();
    }

    private void ShowTab()
    {
        roomLanguagePanel.Active = !OnAllianceTab;
        mLoopListView.SceneObject.Active = !OnAllianceTab;
        mAllianceListView.SceneObject.Active = OnAllianceTab;
        if (OnAllianceTab) ClearUnread();
        UpdateChatMsgList();
    }

    private void UpdateChatMsgList()
    {
        if (!OnAllianceTab)
        {
            UpdateRoomTypeText();
            Chat.AddNoticeOnce();
        }

        ShownLines.Refill();
        OnUpdate();
    }

    private void UpdateRoomTypeText() => roomText.Value = Chat.roomInfo is { } room
        ? GameText.Of("chat_main_panel_room_title_001", ChatWords.Language((int)room.roomType), ChatWords.NameOf(room))
            + ChatWords.NumberOf(room)
        : GameText.Of("chat_room_awaited");

    private void OnChatRoomChange()
    {
        mLoopListView.Clear();
        loadingObj.Active = true;
    }

    /// <summary>The lines have come: of a new room, or again after the chat server was away.</summary>
    private void OnGetAllRoomMsgInfo()
    {
        TipManager.Instance.HideWifiTips();
        if (!OnAllianceTab) UpdateChatMsgList();
        SetTimeout(() => loadingObj.Active = false, LoadingSeconds);
    }

    private void OnGetAllianceAllRoomMsgInfo()
    {
        allianceToggle.FlipsOnTap = AllianceModel.Instance.HasLeague;
        if (OnAllianceTab) UpdateChatMsgList();
    }

    private void OnClearChatInput()
    {
        TipManager.Instance.HideWifiTips();
        input.OnClearChatInput();
    }

    private void OnClickSetting()
    {
        var below = GameButton_Setting.Transform.WorldPosition - Vector2.UnitY;
        if (OnAllianceTab) TipManager.Instance.ShowAllianceChatSetTip(below);
        else TipManager.Instance.ShowChatSetTip(below);
    }

    private void OnAllianceToggleClick()
    {
        if (AllianceModel.Instance.HasLeague)
        {
            // The badge on the open tab is a notice that has come since.
            ShowNewNotice();
            return;
        }

        var below = allianceToggle.Transform.WorldPosition - new Vector2(0, 0.8f);
        RewardDetails.ShowWords("player_info_panel_desc_005", "alliance_chat_error_desc_001", below);
    }
}
