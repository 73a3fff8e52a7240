namespace Tessaroon.Client;

/// <summary>One page of emoji. Each of its children is a slot.</summary>
public sealed class ChatEmojiItem : Component
{
    public static ChatEmojiItem GetChatEmojiItem(SceneObject parent, string template) => CellTemplates.Add<ChatEmojiItem>(template, parent);

    public void Init(int pageIndex)
    {
        for (var index = 0; index < Transform.ChildCount; index++)
        {
            var slot = new ChatEmojiItemElem(Transform.Children[index].SceneObject);
            var emoji = ConfEmoji.Get((pageIndex * Transform.ChildCount) + index + 1);
            slot.mRootObj.Active = emoji is not null;
            if (emoji is null) continue;

            slot.image.SetSprite(IconType.Chat, emoji.imageName);
            slot.button.Clicked += () => NotificationManager.Instance.Notify(ApplicationCMD.CHAT_CLICK_EMOJI, emoji.sn);
        }
    }

    private sealed record ChatEmojiItemElem(SceneObject mRootObj)
    {
        public Image image => mRootObj.Find<Image>("Image")!;

        public GameButton button => mRootObj.Get<GameButton>()!;
    }
}
