using static Tessaroon.Client.ChatListItemSystem;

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
        var oldNews = HasNextWarBegun ? lines.FindLastIndex(IsResultOfWar) : -1;
        var latest = Enumerable.Range(0, lines.Count).LastOrDefault(index => IsSaid(lines[index]) || (index > oldNews && HasWords(lines[index])), -1);
        if (latest >= 0) Line.SetItemData(lines[latest], latest, allianceWar: true);
        else Line.mNameText.Value = GameText.Of("chat_strip_empty");
    }

    /// <summary>The result of the last war is old news then, and so are all notices before it.</summary>
    private static bool HasNextWarBegun => AllianceModel.Instance.MyAllianceData.AllinaceWarData.AllianceWarInfo.WarStage
        is AllianceWarStage.BattleBefore or AllianceWarStage.BattleBegan;

    private static bool IsSaid(DZChatMessageInfo line) => line.contentType == (uint)ChatContentType.Words;

    private static bool IsResultOfWar(DZChatMessageInfo line) => line.contentType == (uint)ChatContentType.Command
        && NewChatModel.TypeOf(line) == AllianceNotices.WarAttacker;
}
