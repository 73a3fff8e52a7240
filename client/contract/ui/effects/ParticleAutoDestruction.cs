/*
 * Play stores the callback and the time and switches the object on; OnFrame then watches for the
 * end and calls Stop, which runs the callback and hides the object if asked to. With an exitTime
 * above 0 only the clock counts, otherwise the emitters gathered in OnStart.
 */
namespace Tessaroon.Client;

/// <summary>Shows an effect and reports its end: after a fixed time or, without one, when its last particle has gone.</summary>
public sealed class ParticleAutoDestruction : Component
{
    public float exitTime = 1.5f;

    private List<ParticleEmitter> emitters = [];
    private Action? callback;
    private string effectName = "";
    private float timeLeft;
    private bool hidesAtEnd, isPlaying;

    public int resultCode { get; private set; }

    public string GetEffectName() => effectName;

    public void Play(Action? complete, bool autoDisable, int resultCode = 0)
    {
        timeLeft = exitTime;
        callback = complete;
        hidesAtEnd = autoDisable;
        this.resultCode = resultCode;
        isPlaying = true;
        SceneObject.Active = true;
    }

    public void Play(string name, Action? complete, bool autoDisable)
    {
        effectName = name;
        Play(complete, autoDisable);
    }

    public void Stop()
    {
        isPlaying = false;
        EventHelper.Do(callback);
        // The callback may have called Play again; isPlaying is then true once more, and the
        // object must stay visible.
        if (hidesAtEnd && !isPlaying) SceneObject.Active = false;
    }

    protected override void OnStart() => emitters = SceneObject.GetAllBelow<ParticleEmitter>();

    protected override void OnFrame()
    {
        if (!isPlaying) return;
        if (exitTime > 0) timeLeft -= Time.Delta;
        var isOver = exitTime > 0 ? timeLeft <= 0 : !emitters.Exists(static emitter => emitter.IsPlaying);
        if (isOver) Stop();
    }
}
