namespace Tessaroon.Client;

/// <summary>The settings of the alliance's chat.</summary>
public sealed class AllianceChatSetTipScript : Component
{
    [Placeholder] public void InitCommonTipUI(Vector2 point) { }
}
