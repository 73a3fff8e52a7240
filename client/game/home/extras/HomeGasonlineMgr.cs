namespace Tessaroon.Client;

/// <summary>The gas station and its balloon.</summary>
public sealed class HomeGasonlineMgr
{
    [Placeholder] public HomeGasonlineMgr(SceneObject place) { }

    [Placeholder] public void OnOpen() { }

    [Placeholder] public void HarvestRes() { }

    [Placeholder] public void SetGasVisible(bool visible) { }
}
