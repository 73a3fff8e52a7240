/*
 * Drives several position tweeners as one shake. OnAwake gathers them, takes the first one's
 * from.Y as the usual amplitude and stops them; Play sets their ends anew, starts them and books
 * two calls of Slow and one of Stop. The length and amplitude given to SetPlayShake stay in force
 * for a later direct Play.
 */
namespace Tessaroon.Client;

/// <summary>Shakes with the position tweeners on and below its object, and calms down in two steps before it stops.</summary>
public sealed class CameraShake : Component
{
    private const float Calming = 0.6f, CalmingStep = 0.1f;

    public float m_duration;

    private List<UTweenPosition> shakes = [];
    private float usualAmplitude, amplitude, length;

    /// <summary>A duration or an amplitude of 0 means the template's.</summary>
    public void SetPlayShake(float delayTime, float duration, float off_y)
    {
        length = duration == 0 ? m_duration : duration;
        amplitude = off_y == 0 ? usualAmplitude : off_y;
        Play(delayTime);
    }

    public void Play(float delay)
    {
        foreach (var (index, shake) in shakes.Index())
        {
            // The first two tweeners start on one side, the others on the opposite one.
            var start = index < 2 ? amplitude : -amplitude;
            shake.from.Y = start;
            shake.to.Y = -start;
            shake.m_delay = delay;
            shake.PlayForward();
        }

        // Calls left from an earlier shake would slow or stop this one too soon.
        CancelCalls();
        // A length of 1 without delay slows at 0.8 and 0.9 and stops at 1; an amplitude of 10
        // falls to 6, then to 3.6.
        CallLater(delay + length - 2 * CalmingStep, Slow);
        CallLater(delay + length - CalmingStep, Slow);
        CallLater(delay + length, Stop);
    }

    public void Slow()
    {
        foreach (var shake in shakes) (shake.from.Y, shake.to.Y) = (shake.from.Y * Calming, shake.to.Y * Calming);
    }

    public void Stop()
    {
        foreach (var shake in shakes)
        {
            shake.Enabled = false;
            shake.Transform.LocalPosition = Vector2.Zero;
        }
    }

    protected override void OnAwake()
    {
        shakes = SceneObject.GetAllBelow<UTweenPosition>();
        amplitude = usualAmplitude = shakes.FirstOrDefault()?.from.Y ?? 0;
        length = m_duration;
        Stop();
    }
}
