namespace Tessaroon.Client;

/// <summary>The panel from which an emoji is picked.</summary>
public sealed class ChatEmoji : Component
{
    public void InitCommonTipUI(Vector2 point) { }
}
