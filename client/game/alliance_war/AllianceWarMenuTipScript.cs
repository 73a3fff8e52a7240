namespace Tessaroon.Client;

/// <summary>The menu of the war map.</summary>
public sealed class AllianceWarMenuTipScript : Component
{
    [Placeholder] public void InitUI(Vector2 point, Action? first, Action? second, Action? third) { }
}
