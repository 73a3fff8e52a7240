namespace Tessaroon.Server;

/// <summary>The public chat rooms, each with its latest lines. Everybody starts in the first one.</summary>
internal sealed class ChatFeature : IFeature
{
    private const int KeptLines = 50;
    private const uint NotOpen = 1;

    // The client counts an emoji as a few characters and sends it as a long tag.
    private const int RoomForTags = 16;

    public void Register(Registry on)
    {
        on.ChatLogin(PushHistory);
        on.ChatRequest<CSZChatGainMessage>(AnswerHistory);
        on.ChatRequest<CSZChatSendMessage>(Say);
        on.ChatRequest<CSZChatGainRoomListMessage>(ListRooms);
        on.ChatRequest<CSZChatChangeChatRoom>(ChangeRoom, refused: _ => new SCZChatChangeChatRoom { resultCode = 0 });
    }

    private static bool IsAlliance(uint roomType) => roomType is 2 or 1000;

    private static ChatRoom RoomOf(Player player) =>
        ChatRoom.All.FirstOrDefault(room => room.Id == player.Get<Seat>().RoomId) ?? ChatRoom.All.First();

    private static void AnswerHistory(Player player, CSZChatGainMessage request)
    {
        if (IsAlliance(request.roomType))
        {
            player.PushChat(new SCZChatGainMessage { ret = NotOpen });
        }
        else
        {
            PushHistory(player);
        }
    }

    private static void PushHistory(Player player)
    {
        var room = RoomOf(player);
        var history = new SCZChatGainMessage { chatRoom = room.Info };
        history.chatMessage.AddRange(player.Change.Shared<History>(room.Id).Lines.Select(line => Show(player.Change, room, line)));
        player.PushChat(history);
    }

    private static void Say(Player player, CSZChatSendMessage request)
    {
        var longest = RoomForTags * GameRows.Shipped.ValueOf(GameConstants.CHAT_CHARACTER_NUMBER);
        Refusal.Unless(!IsAlliance(request.roomType) && !string.IsNullOrWhiteSpace(request.content) && request.content.Length <= longest);

        var room = RoomOf(player);
        var lines = player.Change.Shared<History>(room.Id).Lines;
        var line = new Line((lines.LastOrDefault()?.Order ?? 0) + 1, player.Id, request.content, player.Now);
        lines.Add(line);
        lines.RemoveRange(0, Math.Max(0, lines.Count - KeptLines));

        var push = new SCZChatSendMessage { chatRoom = room.Info, chatMessage = { Show(player.Change, room, line) } };
        foreach (var listener in player.Change.InChat.Where(other => RoomOf(other) == room))
        {
            listener.PushChat(push);
        }
    }

    private static void ListRooms(Player player, CSZChatGainRoomListMessage request)
    {
        var list = new SCZChatGainRoomListMessage();
        list.roomInfos.AddRange(ChatRoom.All.Select(room => room.Info));
        player.PushChat(list);
    }

    private static void ChangeRoom(Player player, CSZChatChangeChatRoom request)
    {
        Refusal.Unless(ChatRoom.All.Any(room => room.Id == request.roomId && room.Row.needLevel <= player.Get<Profile>().Level));
        player.Get<Seat>().RoomId = request.roomId;
        player.PushChat(new SCZChatChangeChatRoom { resultCode = 1 });
        PushHistory(player);
    }

    private static DZChatMessageInfo Show(Change change, ChatRoom room, Line line)
    {
        var sender = change.Player(line.SenderId).Get<Profile>();
        return new DZChatMessageInfo
        {
            roomId = room.Id,
            order = line.Order,
            content = line.Text,
            receivedTime = (ulong)line.Time,
            uidInfo = new DZChatUserInfo
            {
                uid = (ulong)line.SenderId,
                name = sender.Name,
                level = sender.Level,
                medal = sender.Medals,
                avatarInfo = sender.AvatarInfo,
            },
        };
    }

    private sealed record Line(ulong Order, long SenderId, string Text, long Time);

    private sealed class History
    {
        public List<Line> Lines { get; set; } = [];
    }

    private sealed class Seat
    {
        public string? RoomId { get; set; }
    }
}
