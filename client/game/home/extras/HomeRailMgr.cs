namespace Tessaroon.Client;

/// <summary>Shows the rails that belong to the areas won.</summary>
public sealed class HomeRailMgr
{
    [Placeholder] public HomeRailMgr(SceneObject container) { }

    [Placeholder] public void OnOpen() { }

    [Placeholder] public void OnClose() { }
}
