namespace Tessaroon.Client;

/// <summary>The menu of a quest.</summary>
public sealed class QuestMenuTipScript : Component
{
    [Placeholder] public void InitUI(Vector2 point, Action? first, Action? second) { }
}
