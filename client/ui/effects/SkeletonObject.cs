namespace Tessaroon.Client;

/// <summary>Sits on a pooled figure and shifts its drawing order.</summary>
public sealed class SkeletonObject : Component
{
    public void setParticleSystemSortingLayerByActor(int order) { }
}
