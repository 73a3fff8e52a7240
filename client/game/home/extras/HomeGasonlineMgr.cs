namespace Tessaroon.Client;

/// <summary>The gas station and its balloon.</summary>
public sealed class HomeGasonlineMgr
{
    public HomeGasonlineMgr(SceneObject place) { }

    public void OnOpen() { }

    public void HarvestRes() { }

    public void SetGasVisible(bool visible) { }
}
