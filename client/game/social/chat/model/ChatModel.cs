namespace Tessaroon.Client;

/// <summary>The chat as the game server tells it, kept in the records of the chat server. No window shows it.</summary>
public sealed class ChatModel : ChatRooms<ChatModel>
{
    public void OnSCGainChatMessage(SCGainChatMessage? message)
    {
        if (message is not null) Replace(Convert(message.chatRoom), message.chatMessage.Select(Convert), message.ret);
    }

    public void SCSendChatMessage(SCSendChatMessage? message)
    {
        if (Convert(message?.chatRoom) is { } room) Append(room, message!.chatMessage.ConvertAll(Convert));
    }

    public void SCBlackList(SCBlackList? message) => SetBlocked(message?.blackList.Select(user => Convert(user)!));

    public void SCGainRoomListMessage(SCGainRoomListMessage? message) => SetRooms(message?.roomInfos.Select(room => Convert(room)!));

    private static DZChatRoomInfo? Convert(DChatRoomInfo? room) =>
        room is null ? null : new() { roomId = room.roomId, roomType = room.roomType, roomSubType = room.roomSubType };

    private static DZChatMessageInfo Convert(DChatMessageInfo line) => new()
    {
        roomId = line.roomId,
        order = line.order,
        uidInfo = Convert(line.uidInfo),
        content = line.content,
        contentType = line.contentType,
        receivedTime = line.receivedTime,
    };

    private static DZChatUserInfo? Convert(DChatUserInfo? user) => user is null ? null : new()
    {
        uid = user.uid,
        name = user.name,
        level = user.level,
        medal = user.medal,
        imageId = user.imageId,
        leagueId = user.leagueId,
        leagueName = user.leagueName,
        leagueRank = user.leagueRank,
    };
}
