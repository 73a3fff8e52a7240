namespace Tessaroon.Client;

/// <summary>Offers to skip the wait for a mission chest.</summary>
public sealed class MissionBoxTipsScript : Component
{
    [Placeholder] public void InitCommonTipUI(string title, Vector2 point, Action? callBack, int diamond) { }
}
