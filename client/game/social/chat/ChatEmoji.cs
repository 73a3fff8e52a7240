namespace Tessaroon.Client;

/// <summary>The panel from which an emoji is picked.</summary>
public sealed class ChatEmoji : Component
{
    [Placeholder] public void InitCommonTipUI(Vector2 point) { }
}
