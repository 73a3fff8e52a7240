/*
 * Counts time for the tweeners built on it. Play resets the clock; OnFrame then advances it, calls
 * PlayStart once the delay is over and OnUpdate in each running frame. At delay plus duration, a
 * single play ends through PlayEnd, while the other styles begin a new cycle. During the first
 * delay m_bRunning is already true and m_bPlaying still false.
 */
namespace Tessaroon.Client;

/// <summary>A clock that waits for a delay and then runs for a duration: once, over and over, or to and fro.</summary>
public class AutoRun : AutoPlay
{
    private const float NoDelay = 0.00001f;

    public Style m_style;
    public bool m_reverse;
    public bool m_ignoreTimeScale;
    public float m_delay;
    public float m_duration = 1;

    /// <summary>
    /// Counts the calls of Play, so that PlayEnd can notice a restart made inside OnPlayEnd and not
    /// stop the new run.
    /// </summary>
    private int plays;

    public enum Style
    {
        Once = 0,
        Loop = 1,
        PingPong = 2,
    }

    /// <summary>Since the start of this cycle, its delay included.</summary>
    public float m_time { get; protected set; }

    /// <summary>The first delay is over.</summary>
    public bool m_bPlaying { get; private set; }

    public bool m_bRunning { get; private set; }
    public bool m_bBackward { get; protected set; }

    public override void Play()
    {
        Enabled = true;
        plays++;
        m_time = 0;
        m_bPlaying = false;
        m_bRunning = true;
        m_bBackward = false;
        // Without a delay the start happens inside this call, so a subclass can show its first
        // value before the next frame.
        if (m_delay < NoDelay) PlayStart();
    }

    public virtual void Stop()
    {
        m_bPlaying = false;
        m_bRunning = false;
        // A clock that plays on activation stays enabled; the others are switched off until Play
        // enables them. OnPlayEnd may have destroyed the object by now, as the listener in
        // DriftLine does.
        if (m_playMoment != PlayMoment.OnActivate && !IsDestroyed) Enabled = false;
    }

    /// <summary>
    /// Keeps m_time, so Resume goes on from the same point, even within the delay.
    /// </summary>
    public virtual void Pause() => m_bRunning = false;

    public virtual void Resume() => m_bRunning = true;

    public virtual void PlayEnd()
    {
        var ending = plays;
        OnPlayEnd();

        // A listener may have called Play again.
        if (plays == ending) Stop();
    }

    public void PlayStart()
    {
        m_bPlaying = true;
        OnPlayStart();
    }

    public void SetReverse(bool reverse) => m_reverse = reverse;

    /// <summary>
    /// Two reversals cancel out: a reversed PingPong runs forward on its way back.
    /// </summary>
    public bool IsInverse() => m_bBackward != m_reverse;

    protected virtual void OnPlayStart() { }

    protected virtual void OnPlayEnd() { }

    protected virtual void OnUpdate() { }

    protected override void OnFrame()
    {
        if (!m_bRunning) return;
        m_time += m_ignoreTimeScale ? Time.UnscaledDelta : Time.Delta;
        if (!m_bPlaying && m_time >= m_delay) PlayStart();
        OnUpdate();
        if (m_time < m_delay + m_duration) return;
        if (m_style == Style.Once)
        {
            PlayEnd();
        }
        else
        {
            // The delay counts again in each cycle, so a delay of 0.5 and a duration of 1 repeat
            // every 1.5 seconds or slightly more, since time past the end is dropped. PlayStart is
            // not called again, as m_bPlaying stays true.
            m_time = 0;
            m_bBackward = m_bBackward != (m_style == Style.PingPong);
        }
    }
}
