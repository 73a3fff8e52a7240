namespace Tessaroon.Client;

/// <summary>The pages of emoji above the chat's foot. It stays open while the player picks.</summary>
public sealed class ChatEmoji : Component
{
    private const int mPageCount = 4;
    private const float AboveFoot = 236;

    [Child("Pages")] private readonly PageView pageView = null!;
    [Child("Pages/Viewport/Content")] private readonly SceneObject pages = null!;
    [Child("DotsRoot/Image_Now")] private readonly Transform currentDot = null!;
    [Child("DotsRoot")] private readonly SceneObject mDotsRootObj = null!;

    public int mPageIndex { get; private set; }

    /// <summary>It always stands in the same place, whatever the point.</summary>
    public void InitCommonTipUI(Vector2 point)
    {
        var foot = Transform.Parent!.Rect.Min.Y + SafeArea.Insets.Bottom + AboveFoot;
        Transform.LocalPosition = new(0, foot + (Transform.Height / 2));
        Layout.RebuildNow(Transform);

        // A drag that the chat's closing cuts off leaves them between two pages.
        pages.Transform.SetAnchorPositionX(0);
        TurnTo(0);
    }

    public void UpdateEmojiDot(int index) => currentDot.LocalPosition = Dot(index).Transform.LocalPosition;

    public void onHandleLoopTeam(int index)
    {
        mPageIndex = index;
        UpdateEmojiDot(index);
    }

    protected override void OnAwake()
    {
        pageView.SetPageViewNum(mPageCount);
        pageView.OnPageChanged += onHandleLoopTeam;
        foreach (var page in Enumerable.Range(0, mPageCount))
        {
            ChatEmojiItem.GetChatEmojiItem(pages, "Window_Chat/ChatEmojiItem").Init(page);

            // With a mouse, a click on a dot is easier than a swipe.
            Dot(page).Get<GameButton>()!.Clicked += () => TurnTo(page);
        }
    }

    private SceneObject Dot(int index) => mDotsRootObj.Find($"Image{index + 1}")!;

    private void TurnTo(int page)
    {
        pageView.SetIndexByOpen(page);
        onHandleLoopTeam(page);
    }
}
