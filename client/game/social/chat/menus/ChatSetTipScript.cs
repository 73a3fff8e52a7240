namespace Tessaroon.Client;

/// <summary>The menu of the public room: the room list and the block list.</summary>
public sealed class ChatSetTipScript : TipBubble
{
    [Child("chatRoomBtn")] private readonly GameButton chatRoomBtn = null!;
    [Child("blockPlayerBtn")] private readonly GameButton blockPlayerBtn = null!;

    public void InitCommonTipUI(Vector2 point) => PopUpAtWorld(point);

    protected override void OnAwake()
    {
        base.OnAwake();
        chatRoomBtn.Clicked += () => Show(WindowType.Window_ChatRoomList);
        blockPlayerBtn.Clicked += () => Show(WindowType.Window_ChatBlockList);
    }

    private static void Show(int window)
    {
        TipManager.Instance.HideChatSetTip();
        WindowManager.ShowWindow(window);
    }
}
