namespace Tessaroon.Client;

/// <summary>The settings of the chat.</summary>
public sealed class ChatSetTipScript : Component
{
    [Placeholder] public void InitCommonTipUI(Vector2 point) { }
}
