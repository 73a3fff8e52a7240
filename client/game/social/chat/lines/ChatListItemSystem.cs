using System.Runtime.CompilerServices;

namespace Tessaroon.Client;

/// <summary>A line from the game in the alliance's room. A link in it shows the player that it is about.</summary>
public sealed class ChatListItemSystem : Component, IClickReceiver
{
    private const float AroundText = 92;

    /// <summary>Each notice is read once for this: it takes a while, and one that cannot be read is logged each time.</summary>
    private static readonly ConditionalWeakTable<DZChatMessageInfo, object> Worded = [];

    [Child("Frame/Time")] private readonly Text mTimeText = null!;
    [Child("Frame/Text")] private readonly Text mContentText = null!;

    private string? language;

    public DZChatMessageInfo? mItemData { get; private set; }

    /// <summary>Whether there is anything to show: a player's line always has words, one from the game only with a text.</summary>
    public static bool HasWords(DZChatMessageInfo line) => line.contentType == (uint)ChatContentType.Words
        || (bool)Worded.GetValue(line, static line => WordsOf(line, br: false) != "");

    /// <summary>Empty for what is no command, and for a command without a text.</summary>
    public static string WordsOf(DZChatMessageInfo line, bool br) =>
        line.contentType == (uint)ChatContentType.Command ? CommonUtil.CreateAllianceChatSysMsg(line.content, br) : "";

    public void SetItemData(DZChatMessageInfo itemData)
    {
        mTimeText.Value = ChatWords.Age(itemData);
        if (itemData == mItemData && language == PlayerModel.Instance.LanguageSetting) return;

        mItemData = itemData;
        language = PlayerModel.Instance.LanguageSetting;
        mContentText.Value = WordsOf(itemData, br: true);
        Transform.Height = mContentText.PreferredHeight + AroundText;
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (mContentText.LinkAt(pointer.Position) is null) return;

        SoundManager.Instance.PlaySound(SoundType.MUSIC_Click);
        ChatTipScript.ShowPlayer(mItemData?.uidInfo);
    }
}
