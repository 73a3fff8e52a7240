namespace Tessaroon.Client;

/// <summary>The menu of one chat message.</summary>
public sealed class ChatTipScript : Component
{
    [Placeholder] public void InitCommonTipUI(Vector2 point, DZChatMessageInfo itemData) { }
}
