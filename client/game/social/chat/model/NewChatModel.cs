using System.Text.Json;

namespace Tessaroon.Client;

/// <summary>The chat as the chat server tells it. This is the one that the windows show.</summary>
public sealed class NewChatModel : ChatRooms<NewChatModel>
{
    private const int FirstLanguage = 101;

    public NewChatModel()
    {
        currentSelectRoomType = FirstLanguage;
        isNeedRequest = true;
    }

    /// <summary>The setting that is 1 once the player has closed the banner of the alliance's notice.</summary>
    public static string NoticeBannerKey => $"AllianceMeeage_{PlayerModel.Instance.ID}";

    /// <summary>The setting that is 1 once the chat has shown that notice.</summary>
    public static string NoticePopUpKey => $"AllianceMeeageChat_{PlayerModel.Instance.ID}";

    public bool isChatLoginResult { get; set; }

    /// <summary>Since the player last saw the alliance's room or closed the chat.</summary>
    public int UnreadAllianceLines { get; set; }

    public bool IsReadingAlliance => roomType == (int)ChatType.ALLIANCECHAT && WindowManager.IsOpen(WindowType.Window_Chat);

    public static bool IsOwn(DZChatMessageInfo line) => line.uidInfo?.uid == (ulong)PlayerModel.Instance.ID;

    /// <summary>The alliance's notice is new to the player: its banner unfolds, and the chat shows it once.</summary>
    public static void RenewNotice()
    {
        Settings.Set(NoticeBannerKey, 0);
        Settings.Set(NoticePopUpKey, 0);
    }

    public static void HideWaitTip()
    {
        if (WindowManager.IsOpen(WindowType.Window_Chat)) TipManager.Instance.HideWaitTips();
    }

    public void OnSCGainChatMessage(SCZChatGainMessage? message)
    {
        if (message is null) return;
        if (Replace(message.chatRoom, message.chatMessage, message.ret)) Events.Notify(ApplicationCMD.CHAT_UPDATE_MAIN_MSG);
    }

    public void SCSendChatMessage(SCZChatSendMessage? message)
    {
        if (message?.chatRoom is not { } room) return;

        // A line of the game that is about the player is no echo of what they typed.
        foreach (var line in message.chatMessage)
        {
            if (line.contentType == (uint)ChatContentType.Words && IsOwn(line)) Events.Notify(ApplicationCMD.CHAT_CLEAR_INPUT_MESSAGE);
        }

        Append(room, message.chatMessage);
        if (room.roomType == AllianceChat && AllianceModel.Instance.HasLeague) CountAllianceLines(message.chatMessage);
        HideWaitTip();
    }

    public void SCBlackList(SCZChatBlackList? message) => SetBlocked(message?.blackList);

    public void SCGainRoomListMessage(SCZChatGainRoomListMessage? message) => SetRooms(message?.roomInfos);

    public void OnSCChatChangeChatRoom(SCZChatChangeChatRoom? message)
    {
        if (message is null) return;
        if (message.resultCode < (int)SocialResult.Done) TipManager.Instance.ShowErrorTip("already full");
        else Events.Notify(ApplicationCMD.CHAT_ROOM_CHANGED);
    }

    /// <summary>Puts the entry that leads to the rules behind the public lines, once for each whole list.</summary>
    public void AddNoticeOnce()
    {
        if (!isFirstInChat) return;

        isFirstInChat = false;
        var notice = new DZChatMessageInfo { roomId = NoticeMsgId, uidInfo = new() };
        oriRoomChatList.Add(notice);
        chatRoomMessageInfoList.Add(notice);
    }

    public override void OnSessionEnded()
    {
        base.OnSessionEnded();
        isChatLoginResult = false;
        UnreadAllianceLines = 0;
    }

    /// <summary>Empty for what cannot be read.</summary>
    public static string TypeOf(DZChatMessageInfo line)
    {
        try
        {
            return AllianceLine.Parse(line.content ?? "").Type;
        }
        catch (JsonException)
        {
            return "";
        }
    }

    /// <returns>Whether the line is news to read, and not only a command.</returns>
    private static bool Obey(DZChatMessageInfo line)
    {
        if (line.contentType != (uint)ChatContentType.Command) return true;

        var type = TypeOf(line);
        if (type is not (AllianceLine.SetNewNotice or AllianceLine.RemoveNotice)) return type != "";

        var isNew = type == AllianceLine.SetNewNotice;
        if (!isNew || WindowManager.CurrentWindow != WindowType.Window_AllianceNotice) RenewNotice();

        // Who writes a notice has seen it.
        if (isNew && IsOwn(line)) Settings.Set(NoticePopUpKey, 1);

        RedDotManager.Instance.SetPoint(RedDotType.AllianceMeeageChat, isNew && !IsOwn(line) ? 1 : 0);
        return false;
    }

    private void CountAllianceLines(List<DZChatMessageInfo> lines)
    {
        var unread = 0;
        foreach (var line in lines)
        {
            var isNews = Obey(line);
            if (isNews && IsVisible(line) && !IsOwn(line) && !IsReadingAlliance) unread++;
        }

        RedDotManager.Instance.SetPoint(RedDotType.AllianceChat, unread, RedDotManager.Add);
        UnreadAllianceLines += unread;
        Events.Notify(ApplicationCMD.ALLIANCE_CHAT_RED, UnreadAllianceLines);
    }
}
