namespace Tessaroon.Client;

/// <summary>Shows the rails that belong to the areas won.</summary>
public sealed class HomeRailMgr
{
    public HomeRailMgr(SceneObject container) { }

    public void OnOpen() { }

    public void OnClose() { }
}
