namespace Tessaroon.Client;

/// <summary>A movement that is set up in a template and started by code or by itself.</summary>
public partial class UTweener : AutoRun
{
    /// <summary>Turns the even progress into the one that is shown.</summary>
    public Curve? curve;

    /// <summary>The end of a single play, when the end value stands.</summary>
    public Action? onFinished;

    public static Vector2 Lerp(Vector2 from, Vector2 to, float t) => Vector2.Lerp(from, to, t);

    public override void Play() => Play(false);

    public virtual void Play(bool resetToBeginning)
    {
        if (resetToBeginning) ResetToBeginning();
        base.Play();
    }

    public virtual void PlayForward()
    {
        SetReverse(false);
        Play();
    }

    public virtual void PlayBackward()
    {
        SetReverse(true);
        Play();
    }

    public virtual void ResetToBeginning() { }

    public virtual void ResetToEnd() { }

    public float GetTime() => m_time;

    protected virtual void OnUpdate(float progress) { }

    protected override void OnUpdate()
    {
        if (m_time < m_delay) return;
        var progress = m_duration > 0 ? Math.Min((m_time - m_delay) / m_duration, 1) : 1;
        OnUpdate(curve is { KeyCount: > 0 } ? curve.At(progress) : progress);
    }

    protected override void OnPlayEnd()
    {
        ResetToEnd();
        EventHelper.Do(onFinished);
    }
}
