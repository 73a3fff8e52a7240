namespace Tessaroon.Client;

/// <summary>The plane that brings the daily gems of a pass.</summary>
public sealed class HomeVipReceive
{
    public HomeVipReceive(SceneObject place) { }

    public void OnOpen() { }

    public void OnClose() { }

    public void VipUpdate() { }
}
