namespace Tessaroon.Client;

/// <summary>Lines and rooms without a server, for scenes, tests and benchmarks.</summary>
public static class MadeUpChat
{
    public static DZChatRoomInfo Square => new() { roomId = "101#1_1", roomType = 101, roomSubType = 1 };

    public static DZChatRoomInfo Alliance => new() { roomId = "1000#1", roomType = NewChatModel.AllianceChat };

    public static DZChatUserInfo Me => User((ulong)PlayerModel.Instance.ID, PlayerModel.Instance.Name ?? "", medals: 320);

    public static DZChatUserInfo User(ulong uid, string name, int medals = 0, string alliance = "") => new()
    {
        uid = uid,
        name = name,
        level = 11 + (int)(uid * 7 % 35),
        medal = medals,
        imageId = MadeUpFaces.Address((int)uid),
        leagueName = alliance,
        avatarInfo = (101 + (long)(uid % 5)) << 32,
    };

    public static DZChatMessageInfo Line(DZChatUserInfo sender, string content, int minutesAgo = 0, uint contentType = 0) => new()
    {
        roomId = "",
        uidInfo = sender,
        content = content,
        contentType = contentType,
        receivedTime = (ulong)(MadeUpPlayer.Now - (minutesAgo * TimeSpan.MillisecondsPerMinute)),
    };

    public static void Fill(DZChatRoomInfo room, params IEnumerable<DZChatMessageInfo> lines)
    {
        var history = new SCZChatGainMessage { chatRoom = room };
        history.chatMessage.AddRange(lines);
        NewChatModel.Instance.OnSCGainChatMessage(history);
    }

    public static void Push(DZChatRoomInfo room, params IEnumerable<DZChatMessageInfo> lines)
    {
        var push = new SCZChatSendMessage { chatRoom = room };
        push.chatMessage.AddRange(lines);
        NewChatModel.Instance.SCSendChatMessage(push);
    }
}
