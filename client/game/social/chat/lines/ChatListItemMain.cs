using System.Collections;

namespace Tessaroon.Client;

/// <summary>A line in one row of text, behind the sign of its room.</summary>
public sealed class ChatListItemMain : Component
{
    private const int ShortestTrimmed = 5;

    [Child("Text")] public readonly Text mNameText = null!;

    [Child("Icon")] private readonly Image icon = null!;

    public DZChatMessageInfo? mItemData { get; private set; }

    /// <param name="allianceWar">The alliance's sign, whichever tab the chat window was left on.</param>
    public void SetItemData(DZChatMessageInfo itemData, int index, bool allianceWar)
    {
        mItemData = itemData;
        mNameText.Value = itemData.contentType != (uint)ChatContentType.Words
            ? GameText.Of("chat_system_title_001", ChatListItemSystem.WordsOf(itemData, br: false))
            : GameText.Of(
                "chat_player_title_001",
                ChatWords.Name(itemData.uidInfo?.name),
                ChatWords.Shown(itemData.content).Replace(ChatText.LineBreak, " "));

        var isAlliance = allianceWar || NewChatModel.Instance.roomType == (int)ChatType.ALLIANCECHAT;
        icon.SetSprite(IconType.Chat, isAlliance ? "Ui_chat_frame_007" : "Ui_chat_frame_006");
    }

    /// <summary>Puts three dots in place of an emoji that ends a longer line.</summary>
    [Uncalled]
    public IEnumerator ShowText()
    {
        yield return Wait.Seconds(0.1f);

        var text = mNameText.Value.TrimEnd(Markup.FenceEnd);
        var beyondName = Markup.Strip(text).Length - ": ".Length - (mItemData?.uidInfo?.name?.Length ?? 0);
        var last = ConfEmoji.array.Select(row => ChatWords.Enlarged(row.spriteCode))
            .FirstOrDefault(tag => text.EndsWith(tag, StringComparison.Ordinal));
        if (beyondName >= ShortestTrimmed && last is not null) mNameText.Value = text[..^last.Length] + "...";

        mNameText.Colour = mNameText.Colour.WithAlpha(1);
        icon.Colour = Colour.White;
    }
}
