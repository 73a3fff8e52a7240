namespace Tessaroon.Client;

/// <summary>Plays the particles of an effect template, once or for good, and lets the effect be stopped by its id.</summary>
public sealed class ParticleManager : Component
{
    private const int FirstOrder = 10;

    public int Order;
    public string Id = nameof(ParticleManager);

    private bool isRegistered;

    /// <summary>Of the longest emitter that emits, in seconds.</summary>
    public float Dunration => Emitters.Where(emitter => emitter.Emits).Select(emitter => emitter.Duration).DefaultIfEmpty().Max();

    private static Dictionary<string, ParticleManager> particleMap => Singleton<Dictionary<string, ParticleManager>>.Instance;

    private List<ParticleEmitter> Emitters => SceneObject.GetAllBelow<ParticleEmitter>();

    public static void Stop(string id) => particleMap.GetValueOrDefault(id)?.End();

    public static void ClearAll()
    {
        foreach (var effect in particleMap.Values.ToArray()) effect.Clear();
    }

    /// <param name="modal">The end of the effect also lifts the dimmed backdrop of the effect layer.</param>
    public void Play(Action? onComplete = null, bool loop = false, bool modal = false)
    {
        // Before its first frame it would share the clock of every other effect without an id.
        Register();
        Emitters.ForEach(emitter => emitter.Play(withChildren: false));
        if (loop) return;
        TimerManager.Add(Id, Math.Max(Dunration, Time.Delta), owner: this).OnComplete += () =>
        {
            End();
            if (modal) LiftBackdrop(onComplete);
            onComplete?.Invoke();
        };
    }

    public void Stop() => Emitters.ForEach(emitter => emitter.Stop(withChildren: false));

    public void Clear()
    {
        Emitters.ForEach(emitter => emitter.Clear(withChildren: false));
        SceneObject.Destroy();
        TimerManager.Remove(Id);
        Unregister();
    }

    protected override void OnStart() => Register();

    protected override void OnDestroy() => Unregister();

    private static void LiftBackdrop(Action? onClick) => SceneObjectUtil
        .AddModalBlocker(LayerManager.GetLayerContainer(LayerType.EffectLayer), onClick, WindowNavigator.UsualModalAlpha)
        .SceneObject.Active = false;

    private void End()
    {
        Stop();
        Clear();
    }

    private void Register()
    {
        if (isRegistered) return;
        isRegistered = true;
        Emitters.ForEach(emitter => emitter.Order = Order);
        Order = particleMap.Count + FirstOrder;
        if (Id == nameof(ParticleManager))
        {
            // The count falls when an effect ends, so its number may still be in use.
            while (particleMap.ContainsKey($"{Id}{Order}")) Order++;
            Id += Order;
        }

        particleMap.TryAdd(Id, this);
    }

    private void Unregister()
    {
        if (particleMap.GetValueOrDefault(Id) == this) particleMap.Remove(Id);
    }
}
