namespace Tessaroon.Client;

/// <summary>A blocked player, and the button that unblocks them.</summary>
public sealed class ChatBlockListItem : Component
{
    [Child("Head")] private readonly PlayerHead head = null!;
    [Child("Name")] private readonly Text mNameText = null!;
    [Child("Unblock")] private readonly GameButton mUnBlockBtn = null!;

    private DZChatUserInfo shown = new();

    public void SetItemData(DZChatUserInfo user)
    {
        shown = user;
        mNameText.Value = ChatWords.Name(user.name);
        head.Show(user.imageId, user.avatarInfo, user.level);
    }

    protected override void OnAwake() => mUnBlockBtn.Clicked += () => BlockQuestion.Ask(BlockListChange.Unblock, shown);
}
