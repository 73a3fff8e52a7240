namespace Tessaroon.Client;

/// <summary>Sits on a pooled effect: shifts its drawing order, and returns it to its pool when it has run out.</summary>
public sealed class EffectObject : Component
{
    public void setParticleSystemSortingLayerByActor(int order) { }
}
