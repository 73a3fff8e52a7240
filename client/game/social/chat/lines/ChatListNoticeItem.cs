namespace Tessaroon.Client;

/// <summary>The entry among the public lines that leads to the rules.</summary>
public sealed class ChatListNoticeItem : Component
{
    [Child("Frame")] private readonly GameButton showBtn = null!;

    public void Init() => showBtn.Clicked += ShowChatTip;

    public void ShowChatTip() => WindowManager.ShowWindow(WindowType.Window_ChatRule);
}
