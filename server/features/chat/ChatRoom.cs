using System.Text;

namespace Tessaroon.Server;

/// <summary>A room with its latest lines: a <see cref="ConfChatRoom"/> in one language, or that of an alliance.</summary>
internal sealed record ChatRoom(string Id, uint Type, uint SubType = 0, int NeedLevel = 0)
{
    private const uint AllianceType = (uint)ChatRoomType.Alliance;

    private const int KeptLines = 50;

    /// <summary>Half a frame: whatever the lines hold, the history must fit into one.</summary>
    private const int MostHistoryBytes = FrameCutter.LongestFrame / 2;

    /// <summary>The client reads a room's key behind the "#", and the number that it shows behind the "_".</summary>
    public static IReadOnlyList<ChatRoom> Public { get; } =
    [
        .. from language in GameRows.Shipped.Of<ConfChatRoomLanguage>()
           from number in language.chatRoomId
           let row = GameRows.Shipped.Get<ConfChatRoom>(number)!
           select new ChatRoom($"{language.sn}#{row.sn}_1", (uint)language.sn, (uint)row.sn, row.needLevel),
    ];

    public DZChatRoomInfo Info => new() { roomId = Id, roomType = Type, roomSubType = SubType };

    /// <summary>Until they choose a room, players sit in the first one of their language.</summary>
    public static ChatRoom Of(Player player) =>
        Public.FirstOrDefault(room => room.Id == player.Get<ChatFeature.Seat>().RoomId)
        ?? Public.FirstOrDefault(room => room.Speaks(player.Get<Locale>()))
        ?? Public[0];

    public static ChatRoom? OfAlliance(Player player) => SeatOf(player) is { } seat ? OfAlliance(seat.AllianceId) : null;

    public static ChatRoom OfAlliance(long allianceId) => new($"{AllianceType}#{allianceId}", AllianceType);

    /// <summary>Always from the server's records, so nobody writes under another's name.</summary>
    /// <param name="room">Where the player is shown. Who has left an alliance has no rank in its room, even as a leader elsewhere.</param>
    public static DZChatUserInfo Describe(Player player, ChatRoom? room = null)
    {
        var seat = SeatOf(player);
        return new DZChatUserInfo
        {
            uid = (ulong)player.Id,
            leagueId = seat?.AllianceId ?? 0,
            leagueName = seat?.AllianceName ?? "",
            leagueRank = room is { Type: AllianceType } && !room.Seats(player) ? 0 : seat?.Rank ?? 0,
        }.Showing(player);
    }

    /// <summary>Stores a line as it is, and tells all who sit here.</summary>
    public void Add(Player sender, string text, ChatContentType type = ChatContentType.Words) => Add(sender.Change, sender.Id, text, type);

    /// <param name="senderId">0 for a line that is about nobody, which no block list hides.</param>
    public void Add(Change change, long senderId, string text, ChatContentType type)
    {
        var lines = LinesIn(change);
        var line = new ChatFeature.Line((lines.LastOrDefault()?.Order ?? 0) + 1, senderId, text, change.Now, (uint)type);
        lines.Add(line);
        lines.KeepLatest(KeptLines);

        var push = new SCZChatSendMessage { chatRoom = Info, chatMessage = { Show(change, line) } };
        foreach (var listener in change.InChat.Where(Seats)) listener.PushChat(push);
    }

    public void PushHistory(Player player)
    {
        var bytes = 0;
        var newest = Enumerable.Reverse(LinesIn(player.Change))
            .TakeWhile(line => (bytes += Encoding.UTF8.GetByteCount(line.Text)) <= MostHistoryBytes);

        player.PushChat(new SCZChatGainMessage
        {
            chatRoom = Info, chatMessage = [.. newest.Reverse().Select(line => Show(player.Change, line))],
        });
    }

    private static AllianceSeat? SeatOf(Player player) => player.Change.World.Registry.AllianceSeatOf(player);

    private bool Speaks(Locale locale) => GameRows.Shipped.Get<ConfChatRoomLanguage>((int)Type)!.serverId.Contains(locale.Code);

    private bool Seats(Player player) => this == (Type == AllianceType ? OfAlliance(player) : Of(player));

    private List<ChatFeature.Line> LinesIn(Change change) => change.Shared<ChatFeature.History>(Id).Lines;

    private DZChatMessageInfo Show(Change change, ChatFeature.Line line) => new()
    {
        roomId = Id,
        order = line.Order,
        content = line.Text,
        contentType = line.ContentType,
        receivedTime = (ulong)line.Time,
        uidInfo = line.SenderId == 0 ? null : Describe(change.Player(line.SenderId), this),
    };
}
