namespace Tessaroon.Client;

/// <summary>A player's line: head, medal, name and age, and a bubble as large as its words.</summary>
public sealed class ChatListItem : Component
{
    private const float WidestText = 700, NarrowestText = 56, LeastTextHeight = 56, WidestName = 420;

    private static readonly Vector2 AroundText = new(88, 46), TipOffset = new(0, -0.5f);

    /// <summary>The room that the row needs besides its bubble.</summary>
    public float AroundBubble;

    [Child("Sender/Name")] private readonly Text mNameText = null!;
    [Child("Sender/Alliance")] private readonly Text mAllianceText = null!;
    [Child("Head")] private readonly PlayerHead head = null!;
    [Child("Sender/Medal")] private readonly Image mMedalImg = null!;
    [Child("Sender/Time")] private readonly Text mTimeText = null!;
    [Child("Bubble/Text")] private readonly Text mContentText = null!;
    [Child("Head")] private readonly GameButton showBtn = null!;

    /// <summary>The bubble.</summary>
    [Child("Bubble")] private readonly Transform content = null!;

    /// <summary>That in which the sender's rank stands.</summary>
    private string? language;

    public int mItemDataIndex { get; private set; } = -1;
    public DZChatMessageInfo? mItemData { get; private set; }

    public void Init() => showBtn.Clicked += ShowChatTip;

    public void SetItemData(DZChatMessageInfo itemData, int index, ChatType chatType)
    {
        mItemDataIndex = index;
        mTimeText.Value = ChatWords.Age(itemData);
        KeepWhole(mTimeText);
        if (itemData == mItemData && language == PlayerModel.Instance.LanguageSetting) return;

        mItemData = itemData;
        language = PlayerModel.Instance.LanguageSetting;
        ShowSender(itemData.uidInfo ?? new(), chatType);
        mContentText.Value = ChatWords.Shown(itemData.content);

        content.Width = Math.Clamp(mContentText.PreferredWidth + 2, NarrowestText, WidestText) + AroundText.X;
        content.Height = Math.Max(mContentText.PreferredHeight, LeastTextHeight) + AroundText.Y;
        Transform.Height = content.Height + AroundBubble;
    }

    public void ShowChatTip()
    {
        if (mItemData is not { uidInfo: not null } line || NewChatModel.IsOwn(line)) return;

        TipManager.Instance.ShowChatTip(showBtn.Transform.WorldPosition + TipOffset, line);
    }

    /// <summary>Where the line above the bubble is full, the name of the alliance gives way, and after it the end of a very wide name.</summary>
    private static void KeepWhole(Text text, float widest = float.PositiveInfinity) =>
        text.SceneObject.GetOrAdd<LayoutItem>().MinWidth = Math.Min(text.PreferredWidth, widest);

    private void ShowSender(DZChatUserInfo user, ChatType chatType)
    {
        mNameText.Value = ChatWords.Name(user.name);
        KeepWhole(mNameText, WidestName);
        mAllianceText.Value = chatType == ChatType.ALLIANCECHAT
            ? GameText.Of(ConfAllianceRank.Get(user.leagueRank)?.name)
            : ChatWords.Name(user.leagueName);
        mAllianceText.SceneObject.Active = mAllianceText.Value != "";
        head.Show(user.imageId, user.avatarInfo, user.level);
        CommonUtil.SetPlayerMedalImg(mMedalImg, CommonUtil.CalculateMedalLv(user.medal));
    }
}
