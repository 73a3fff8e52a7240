namespace Tessaroon.Client;

/// <summary>The lines of one room in a list. It follows the newest line, unless the player has scrolled back to read.</summary>
public sealed class ChatLines : Component
{
    /// <summary>Within this distance from the end, the list follows new lines.</summary>
    private const float NearEnd = 80;

    private const float SecondsBetweenAges = 30;

    /// <summary>A copy, because the model changes a frame before its event says so, and rows are asked for by index.</summary>
    private readonly List<DZChatMessageInfo> lines = [];

    private bool hasNews;
    private double agesShown;

    /// <summary>Lines of others have come below what the player is reading.</summary>
    public event Action? Missed;

    public ChatType Room { get; set; } = ChatType.ROOMCHAT;

    public bool IsAtEnd => List.Position >= List.ContentSize - List.ViewSize - NearEnd;

    private RecyclingList List => field ??= Get<RecyclingList>()!;

    /// <summary>Even an empty row would leave a gap.</summary>
    private List<DZChatMessageInfo> Source =>
        (Room == ChatType.ROOMCHAT ? NewChatModel.Instance.chatRoomMessageInfoList : NewChatModel.Instance.allianceChatList)
        .FindAll(ChatListItemSystem.HasWords);

    /// <summary>Shows the model's lines at their end.</summary>
    public void Refill() => Refill(Source);

    public void Clear() => Take([]);

    /// <summary>However many lines come in one frame, the rows change once.</summary>
    public void NoteNews() => hasNews = true;

    protected override void OnFrame()
    {
        // The menu of a line stands beside its sender, so the rows wait for it.
        if (hasNews && TipManager.Instance.Shown(TipsType.ChatTips) is null) TakeNews();
        if (Time.Unscaled - agesShown < SecondsBetweenAges) return;

        agesShown = Time.Unscaled;
        List.RefreshShown();
    }

    private void Refill(List<DZChatMessageInfo> source)
    {
        Take(source);
        List.MoveTo(lines.Count);
    }

    private void Take(List<DZChatMessageInfo> source)
    {
        hasNews = false;
        var keepsRows = lines.Count > 0 && source.Count >= lines.Count && source[lines.Count - 1] == lines[^1];
        lines.Clear();
        lines.AddRange(source);
        if (List.IsInitialised) List.SetCount(lines.Count, resetPosition: !keepsRows);
        else List.Init(lines.Count, RowAt);
    }

    private void TakeNews()
    {
        var source = Source;
        var known = lines.Count == 0 ? 0 : source.LastIndexOf(lines[^1]) + 1;
        var news = source[known..];
        if (IsAtEnd || news.Exists(line => line.contentType == (uint)ChatContentType.Words && NewChatModel.IsOwn(line)))
        {
            Refill(source);
            return;
        }

        if (known == lines.Count) Take(source);
        else TakeShifted(source);

        if (news.Count > 0) Missed.Raise();
    }

    /// <summary>The model has let its oldest lines go. The one being read stays where it is, if it is still there.</summary>
    private void TakeShifted(List<DZChatMessageInfo> source)
    {
        var top = List.ShownItems.FirstOrDefault(row => OffsetOf(row) >= 0) ?? List.ShownItems[^1];
        var read = lines[top.Index];
        var offset = OffsetOf(top);
        Take(source);
        if (lines.IndexOf(read) is >= 0 and var index) List.MoveTo(index, offset - List.Padding);
    }

    private float OffsetOf(RecyclingItem row) => List.Viewport.Rect.Max.Y - row.Transform.BoundsIn(List.Viewport).Max.Y;

    private RecyclingItem RowAt(RecyclingList list, int index)
    {
        var line = lines[index];
        var row = list.NewItem(TemplateOf(line));
        if (!row.IsInitialised)
        {
            row.IsInitialised = true;
            row.Get<ChatListItem>()?.Init();
            row.Get<ChatListNoticeItem>()?.Init();
        }

        row.Get<ChatListItem>()?.SetItemData(line, index, Room);
        row.Get<ChatListItemSystem>()?.SetItemData(line);
        return row;
    }

    private static string TemplateOf(DZChatMessageInfo line)
    {
        if (line.roomId == NewChatModel.NoticeMsgId) return nameof(ChatListNoticeItem);
        if (line.contentType != (uint)ChatContentType.Words) return nameof(ChatListItemSystem);
        return NewChatModel.IsOwn(line) ? "ChatListItemOwn" : nameof(ChatListItem);
    }
}
