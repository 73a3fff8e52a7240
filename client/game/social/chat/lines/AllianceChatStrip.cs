namespace Tessaroon.Client;

/// <summary>The latest line of the alliance's room, for any window to embed. It keeps itself current; a tap opens the room.</summary>
public sealed class AllianceChatStrip : Component
{
    [Child(".")] public readonly ChatListItemMain Line = null!;

    protected override void OnAwake()
    {
        Get<GameButton>()!.Clicked += () => Window_ChatScript.Open(ChatType.ALLIANCECHAT);
        NotificationManager.Instance.Add(ApplicationCMD.CHAT_ROOM_ALLIANCE_GAIN_MESSAGE_LIST, Refresh);
        NotificationManager.Instance.Add(ApplicationCMD.CHAT_ROOM_ALLIANCE_ADD_MESSAGE, Refresh);
        NotificationManager.Instance.Add(ApplicationCMD.CHAT_ROOM_BLACK_LIST, Refresh);
        NotificationManager.Instance.Add(ApplicationCMD.AllianceWarUpdate, Refresh);
    }

    protected override void OnEnable() => Refresh();

    private void Refresh()
    {
        if (!IsRunning) return;

        var lines = NewChatModel.Instance.allianceChatList;
        var latest = lines.FindLastIndex(HasWords);
        if (latest >= 0 && !IsOfLastWar(lines[latest])) Line.SetItemData(lines[latest], latest, allianceWar: true);
        else Line.mNameText.Value = GameText.Of("chat_strip_empty");
    }

    private static bool HasWords(DZChatMessageInfo line) =>
        line.contentType == (uint)ChatContentType.Words || ChatListItemSystem.WordsOf(line, br: false) != "";

    /// <summary>The result of a war is old news as soon as the next one has its sides, and so is all that was said before it.</summary>
    private static bool IsOfLastWar(DZChatMessageInfo line) =>
        AllianceModel.Instance.MyAllianceData.AllinaceWarData.AllianceWarInfo.WarStage
            is AllianceWarStage.BattleBefore or AllianceWarStage.BattleBegan
        && line.contentType == (uint)ChatContentType.Command && AllianceLine.Parse(line.content).Type == AllianceNotices.WarAttacker;
}
