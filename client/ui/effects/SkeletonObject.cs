namespace Tessaroon.Client;

/// <summary>Sits on a pooled figure and shifts its drawing order.</summary>
public sealed class SkeletonObject : Component
{
    private int curOrderLayer = -1;

    /// <summary>Each new value shifts on top of the earlier ones.</summary>
    public void setParticleSystemSortingLayerByActor(int order)
    {
        if (order == curOrderLayer) return;
        curOrderLayer = order;
        foreach (var graphic in SceneObject.Renderers()) graphic.Order = (graphic.Order ?? 0) + order;
    }
}
