namespace Tessaroon.Client;

/// <summary>Something that plays, and can start by itself at a moment that its template names.</summary>
public class AutoPlay : Component
{
    public PlayMoment m_playMoment;

    public enum PlayMoment
    {
        None = 0,
        OnCreate = 1,
        OnActivate = 2,
        OnFirstFrame = 3,
    }

    public virtual void Play() { }

    protected override void OnAwake() => PlayAt(PlayMoment.OnCreate);

    protected override void OnEnable() => PlayAt(PlayMoment.OnActivate);

    protected override void OnStart() => PlayAt(PlayMoment.OnFirstFrame);

    private void PlayAt(PlayMoment moment)
    {
        if (m_playMoment == moment) Play();
    }
}
