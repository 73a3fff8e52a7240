namespace Tessaroon.Client;

/// <summary>The public rooms by language. The player marks one and moves there.</summary>
[Window(WindowType.Window_ChatRoomList, "Window_Chat/Window_ChatRoomList", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_ChatRoomListScript : UIWindow
{
    [Child("content/Rect_Top/gameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("content/gameButton_OK")] private readonly GameButton GameButton_OK = null!;
    [Child("content/ScrollView_Room")] private readonly RecyclingList languageList = null!;
    [Child("content/ScrollView_RoomType")] private readonly RecyclingList roomList = null!;

    private List<DZChatRoomInfo> rooms = [];

    private static NewChatModel Chat => NewChatModel.Instance;

    private int currentRoomIndex => rooms.FindIndex(room => ChatWords.KeyOf(room) == Chat.currentSelectRoomSubType);

    protected override void OnInit()
    {
        Effect = new ScaleBackEffect();
        GameButton_Close.Clicked += Close;
        GameButton_OK.Clicked += OnSelectChatRoom;
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        if (Chat.roomInfo is { } room)
        {
            Chat.currentSelectRoomType = (int)room.roomType;
            Chat.currentSelectRoomSubType = ChatWords.KeyOf(room);
        }

        Listen(ApplicationCMD.CHAT_ROOM_LIST, OnGetRoomList);
        ChatNetManager.Instance.RequestGainChatRoomList();
        OnGetRoomList();
    }

    private void OnGetRoomList()
    {
        languageList.Show<int, ChatRoomListItem>(Chat.roomIds, ShowLanguage);
        languageList.MoveTo(Chat.roomIds.IndexOf(Chat.currentSelectRoomType));
        OnUpdateSubTypeList();
    }

    private void OnUpdateSubTypeList()
    {
        rooms = Chat.GetSubChatRoom();
        if (rooms.Count > 0 && currentRoomIndex < 0) Chat.currentSelectRoomSubType = NewChatModel.FirstRoomKey;
        roomList.Show<DZChatRoomInfo, ChatRoomListItem>(rooms, ShowRoom);
        roomList.MoveTo(currentRoomIndex);
    }

    private void ShowLanguage(ChatRoomListItem row, int language, int index) =>
        row.SetItemData(ChatWords.Language(language), language == Chat.currentSelectRoomType, () =>
        {
            Chat.currentSelectRoomType = language;
            languageList.RefreshShown();
            OnUpdateSubTypeList();
        });

    private void ShowRoom(ChatRoomListItem row, DZChatRoomInfo room, int index) =>
        row.SetItemData($"{ChatWords.NameOf(room)} {ChatWords.NumberOf(room)}", index == currentRoomIndex, () =>
        {
            Chat.currentSelectRoomSubType = ChatWords.KeyOf(room);
            roomList.RefreshShown();
        });

    private void OnSelectChatRoom()
    {
        var currentSelectRoomId = rooms.ElementAtOrDefault(currentRoomIndex)?.roomId;
        if (currentSelectRoomId != Chat.roomInfo?.roomId) ChatNetManager.Instance.RequestChangeChatRoom(currentSelectRoomId);
        Close();
    }
}
