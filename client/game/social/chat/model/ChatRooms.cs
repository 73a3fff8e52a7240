namespace Tessaroon.Client;

/// <summary>What both chat models keep: the lines of the public room and of the alliance's, the block list and the room list.</summary>
/// <remarks>Every list stays the same object for good, so a screen may keep it.</remarks>
public abstract class ChatRooms<T> : Singleton<T>, ISessionState where T : ChatRooms<T>, new()
{
    /// <summary>The room id of the entry that leads to the rules.</summary>
    public const string NoticeMsgId = "-100";

    /// <summary>The room type of the alliance's room.</summary>
    public const int AllianceChat = (int)ChatRoomType.Alliance;

    public const string FirstRoomKey = "1_1";

    /// <summary>Above the most, the oldest lines go until the least are left. So rows seldom shift under a reader.</summary>
    public const int LeastKept = 300, MostKept = 400;

    /// <summary>The <see cref="ChatType"/> that the chat window shows and writes to.</summary>
    public int roomType { get; set; } = (int)ChatType.ROOMCHAT;

    /// <summary>The language that is marked in the room list.</summary>
    public int currentSelectRoomType { get; set; }

    /// <summary>The key of the room that is marked there.</summary>
    public string currentSelectRoomSubType { get; set; } = FirstRoomKey;

    /// <summary>The public room; null until its first lines have come.</summary>
    public DZChatRoomInfo? roomInfo { get; private set; }

    public List<DZChatMessageInfo> oriRoomChatList { get; } = [];

    /// <summary>Without blocked senders.</summary>
    public List<DZChatMessageInfo> chatRoomMessageInfoList { get; } = [];

    /// <summary>Also without the entry of the rules.</summary>
    public List<DZChatMessageInfo> mainUIChatMsgList { get; } = [];

    public List<DZChatUserInfo> blackUserList { get; } = [];
    public List<DZChatRoomInfo> roomList { get; } = [];

    /// <summary>The languages that have rooms, ascending.</summary>
    public List<int> roomIds { get; } = [];

    public List<DZChatMessageInfo> allianceOriChatList { get; } = [];

    /// <summary>Without blocked senders.</summary>
    public List<DZChatMessageInfo> allianceChatList { get; } = [];

    /// <summary>The public lines do not hold the entry of the rules yet.</summary>
    public bool isFirstInChat { get; set; } = true;

    public bool isNeedRequest { get; protected set; }

    protected static NotificationManager Events => NotificationManager.Instance;

    public void FilterChatMsg()
    {
        Refill(chatRoomMessageInfoList, oriRoomChatList.Where(IsVisible));
        Refill(mainUIChatMsgList, chatRoomMessageInfoList.Where(line => line.roomId != NoticeMsgId));
    }

    public void FilterAllianceChatMsg() => Refill(allianceChatList, allianceOriChatList.Where(IsVisible));

    public bool CheckUserInBlackList(ulong uid) => blackUserList.Exists(user => user.uid == uid);

    [Uncalled]
    public DZChatMessageInfo GetItemDataByIndex(int index) => chatRoomMessageInfoList[index];

    [Uncalled]
    public DZChatMessageInfo GetMainChatMsgItemDataByIndex(int index) => mainUIChatMsgList[index];

    /// <summary>The rooms of the marked language that the player's level admits.</summary>
    public List<DZChatRoomInfo> GetSubChatRoom() =>
    [
        .. from room in roomList
           where room.roomType == currentSelectRoomType && ConfChatRoom.Get((int)room.roomSubType)?.needLevel <= PlayerModel.Instance.Level
           orderby room.roomSubType
           select room,
    ];

    public void ClearAllData()
    {
        oriRoomChatList.Clear();
        allianceOriChatList.Clear();
        blackUserList.Clear();
        roomList.Clear();
        roomIds.Clear();
        FilterChatMsg();
        FilterAllianceChatMsg();
        isNeedRequest = true;
    }

    public virtual void OnSessionEnded()
    {
        ClearAllData();
        roomInfo = null;
        roomType = (int)ChatType.ROOMCHAT;
    }

    protected bool IsVisible(DZChatMessageInfo line) => line.uidInfo is not { } sender || !CheckUserInBlackList(sender.uid);

    /// <returns>Whether a room's lines were replaced.</returns>
    protected bool Replace(DZChatRoomInfo? room, IEnumerable<DZChatMessageInfo> lines, uint ret)
    {
        var isOpen = ret != (uint)ChatHistoryResult.NotOpen;
        if (!isOpen) Events.Notify(ApplicationCMD.CHAT_ROOM_NOT_OPEN);
        if (!isOpen || room is null) return false;

        var latest = lines.OrderBy(line => line.order).TakeLast(MostKept);
        if (room.roomType == AllianceChat)
        {
            Refill(allianceOriChatList, latest);
            FilterAllianceChatMsg();
            Events.Notify(ApplicationCMD.CHAT_ROOM_ALLIANCE_GAIN_MESSAGE_LIST);
        }
        else
        {
            roomInfo = room;
            isFirstInChat = true;
            Refill(oriRoomChatList, latest);
            FilterChatMsg();
            Events.Notify(ApplicationCMD.CHAT_ROOM_GAIN_MESSAGE_LIST);
        }

        isNeedRequest = false;
        return true;
    }

    protected void Append(DZChatRoomInfo room, List<DZChatMessageInfo> lines)
    {
        var visible = lines.FindAll(IsVisible);
        if (room.roomType == AllianceChat)
        {
            allianceChatList.AddRange(visible);
            if (AddAndCut(allianceOriChatList, lines)) FilterAllianceChatMsg();
            Events.Notify(ApplicationCMD.CHAT_ROOM_ALLIANCE_ADD_MESSAGE);
        }
        else
        {
            roomInfo = room;
            chatRoomMessageInfoList.AddRange(visible);
            mainUIChatMsgList.AddRange(visible);
            if (AddAndCut(oriRoomChatList, lines)) FilterChatMsg();
            Events.Notify(ApplicationCMD.CHAT_ROOM_ADD_MESSAGE);
        }
    }

    protected void SetBlocked(IEnumerable<DZChatUserInfo>? users)
    {
        if (users is not null) Refill(blackUserList, users);
        FilterChatMsg();
        FilterAllianceChatMsg();
        Events.Notify(ApplicationCMD.CHAT_ROOM_BLACK_LIST);
    }

    protected void SetRooms(IEnumerable<DZChatRoomInfo>? rooms)
    {
        if (rooms is not null) Refill(roomList, rooms);
        Refill(roomIds, rooms is null ? [] : roomList.Select(room => (int)room.roomType).Distinct().Order());
        Events.Notify(ApplicationCMD.CHAT_ROOM_LIST);
    }

    private static bool AddAndCut(List<DZChatMessageInfo> kept, List<DZChatMessageInfo> lines)
    {
        kept.AddRange(lines);
        if (kept.Count <= MostKept) return false;

        kept.RemoveRange(0, kept.Count - LeastKept);
        return true;
    }

    private static void Refill<TItem>(List<TItem> list, IEnumerable<TItem> items)
    {
        list.Clear();
        list.AddRange(items);
    }
}
