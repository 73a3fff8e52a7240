namespace Tessaroon.Client;

/// <summary>A blocked player, and the button that unblocks them.</summary>
public sealed class ChatBlockListItem : Component
{
    private DZChatUserInfo shown = new();

    public PlayerHead head { get; set; } = null!;
    public Text mNameText { get; set; } = null!;
    public GameButton mUnBlockBtn { get; set; } = null!;

    public void SetItemData(DZChatUserInfo user)
    {
        shown = user;
        mNameText.Value = ChatWords.Name(user.name);
        head.Show(user.imageId, user.avatarInfo, user.level);
    }

    protected override void OnAwake() => mUnBlockBtn.Clicked += () => BlockQuestion.Ask(BlockListChange.Unblock, shown);
}
