/*
 * Copies the sorting order of m_baseBg to the emitters of its own or a given object when called.
 * Without a living canvas it only logs a warning and leaves their orders unchanged.
 */
namespace Tessaroon.Client;

/// <summary>Gives particles the order of a canvas.</summary>
public sealed class ParticleDepthAdjuster : AutoPlay
{
    public Canvas? m_baseBg;

    public override void Play() => RefreshDepth();

    public void RefreshDepth() => RefreshDepth(SceneObject);

    public void RefreshDepth(SceneObject target)
    {
        if (!m_baseBg.IsAlive) EngineLog.Warning("ParticleDepthAdjuster base bg is null.");
        else foreach (var emitter in target.GetAllBelow<ParticleEmitter>()) emitter.Order = SortingOrder.Of(m_baseBg.SceneObject);
    }
}
