namespace Tessaroon.Server;

/// <summary>A public room: one of <see cref="ConfChatRoom"/> in one language of <see cref="ConfChatRoomLanguage"/>.</summary>
internal sealed record ChatRoom(int Language, ConfChatRoom Row)
{
    public static IEnumerable<ChatRoom> All =>
        from language in GameRows.Shipped.Of<ConfChatRoomLanguage>()
        from number in language.chatRoomId
        select new ChatRoom(language.sn, GameRows.Shipped.Get<ConfChatRoom>(number)!);

    /// <summary>The client reads the room's key behind the "#", and the number that it shows behind the "_".</summary>
    public string Id => $"{Language}#{Row.sn}_1";

    public DZChatRoomInfo Info => new() { roomId = Id, roomType = (uint)Language, roomSubType = (uint)Row.sn };
}
