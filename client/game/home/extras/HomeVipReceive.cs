namespace Tessaroon.Client;

/// <summary>The plane that brings the daily gems of a pass.</summary>
public sealed class HomeVipReceive
{
    [Placeholder] public HomeVipReceive(SceneObject place) { }

    [Placeholder] public void OnOpen() { }

    [Placeholder] public void OnClose() { }

    [Placeholder] public void VipUpdate() { }
}
