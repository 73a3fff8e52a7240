using System.Text;

namespace Tessaroon.Server;

/// <summary>Reading, writing and changing the room.</summary>
internal sealed class ChatFeature : IFeature
{
    /// <summary>Enough for a line of nothing but emoji, whose tags are longer than what is typed for them.</summary>
    private const int MostBytes = 1024;

    /// <summary>A player may write one line a second, and up to this many at once.</summary>
    private const int LineMilliseconds = 1000, Burst = 6;

    private static GameRows Rows => GameRows.Shipped;

    public void Register(Registry on)
    {
        // The client asks for its lines itself, but may not have heard of its alliance by then.
        on.ChatLogin(player => ChatRoom.OfAlliance(player)?.PushHistory(player));
        on.Deed<LanguageChosen>((player, _) => ChatRoom.Of(player).PushHistory(player));
        on.ChatRequest<CSZChatGainMessage>(AnswerHistory);
        on.ChatRequest<CSZChatSendMessage>(Say);
        on.ChatRequest<CSZChatGainRoomListMessage>(ListRooms);
        on.ChatRequest<CSZChatChangeChatRoom>(
            ChangeRoom, refused: _ => new SCZChatChangeChatRoom { resultCode = (int)SocialResult.Refused });
        on.Command("say", "TEXT", "writes a chat line", (player, words) => ChatRoom.Of(player).Add(player, Checked(words.Rest)));
    }

    /// <param name="roomType">A <see cref="ChatType"/>. Only answers name a room by its <see cref="ChatRoomType"/>.</param>
    private static ChatRoom? RoomFor(Player player, uint roomType) =>
        roomType == (uint)ChatType.ALLIANCECHAT ? ChatRoom.OfAlliance(player) : ChatRoom.Of(player);

    private static void AnswerHistory(Player player, CSZChatGainMessage request)
    {
        if (RoomFor(player, request.roomType) is { } room) room.PushHistory(player);
        else player.PushChat(new SCZChatGainMessage { ret = (uint)ChatHistoryResult.NotOpen });
    }

    private static void Say(Player player, CSZChatSendMessage request)
    {
        player.RefuseWithout(PlayerAuthority.CHAT);
        player.RefuseIfBanned(BanType.CHAT);
        var room = RoomFor(player, request.roomType) ?? throw new Refusal("chat_room_not_open");

        var seat = player.Get<Seat>();

        // Further ahead than a burst it is only once the clock was set back.
        if (seat.TalksUntil - player.Now > Burst * LineMilliseconds) seat.TalksUntil = player.Now;

        seat.TalksUntil = Math.Max(seat.TalksUntil, player.Now) + LineMilliseconds;
        Refusal.Unless(seat.TalksUntil - player.Now <= Burst * LineMilliseconds, "chat_too_fast");

        room.Add(player, Checked(request.content ?? ""));
    }

    private static string Checked(string content)
    {
        var emoji = Rows.Of<ConfEmoji>();
        Refusal.Unless(Encoding.UTF8.GetByteCount(content) <= MostBytes, "chat_too_long");
        Refusal.Unless(ChatText.CountSigns(content, emoji) <= Rows.ValueOf(GameConstants.CHAT_CHARACTER_NUMBER), "chat_too_long");

        var text = ChatText.Rewrite(content, emoji, words => WordFilter.Mask(words, Rows.Of<ConfFilterWord>())).Trim();
        Refusal.Unless(!string.IsNullOrWhiteSpace(text.Replace(ChatText.LineBreak, "")));
        return text;
    }

    private static void ListRooms(Player player, CSZChatGainRoomListMessage request)
    {
        player.PushChat(new SCZChatGainRoomListMessage { roomInfos = [.. ChatRoom.Public.Select(room => room.Info)] });
    }

    private static void ChangeRoom(Player player, CSZChatChangeChatRoom request)
    {
        var room = ChatRoom.Public.FirstOrDefault(each => each.Id == request.roomId);
        Refusal.Unless(room is not null && room.NeedLevel <= player.Get<Profile>().Level, SocialResult.Refused);

        player.Get<Seat>().RoomId = room.Id;
        player.PushChat(new SCZChatChangeChatRoom { resultCode = (int)SocialResult.Done });
        room.PushHistory(player);
    }

    internal sealed record Line(ulong Order, long SenderId, string Text, long Time, uint ContentType = 0);

    internal sealed class History
    {
        public List<Line> Lines { get; set; } = [];
    }

    internal sealed class Seat
    {
        public string? RoomId { get; set; }

        /// <summary>Each line moves this on by a second. How far it is ahead of now shows how fast they write.</summary>
        public long TalksUntil { get; set; }
    }
}
