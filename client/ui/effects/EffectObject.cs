namespace Tessaroon.Client;

/// <summary>Sits on a pooled effect: starts it anew whenever it is shown, and returns it to its pool when it has run out.</summary>
public sealed class EffectObject : Component
{
    private const int NoShift = -1;

    private List<ParticleEmitter> emitters = [];
    private int curOrderLayer = NoShift;

    /// <summary>The estimated length in seconds; <see cref="ParticleManagers.Endless"/> for a loop.</summary>
    public float time { get; private set; }

    /// <summary>Shifts the order of all that the effect draws, only once in its life.</summary>
    public void setParticleSystemSortingLayerByActor(int order)
    {
        if (curOrderLayer != NoShift || order == NoShift) return;
        curOrderLayer = order;
        SortingOrder.Raise(SceneObject, order);
    }

    [Uncalled]
    public void setParticleSystemSortingLayerByActor2(int order)
    {
        foreach (var graphic in SceneObject.Renderers()) graphic.Order = order;
    }

    public void ResourceEffectEnd()
    {
        if (this.IsAlive && SceneObject.Active) PoolInstantiater.UnSpawn(true, SceneObject);
    }

    protected override void OnAwake()
    {
        emitters = SceneObject.GetAllBelow<ParticleEmitter>();
        time = ParticleManagers.Instance.GetParticleTimeLength(Transform);
    }

    protected override void OnEnable()
    {
        foreach (var emitter in emitters)
        {
            emitter.Stop(withChildren: false);
            emitter.Clear(withChildren: false);
            emitter.Play(withChildren: false);
        }

        if (time > 0) CallLater(time, ResourceEffectEnd);
    }

    protected override void OnDisable() => CancelCalls();
}
