/*
 * Restarts its clock at each activation and derives the opacity and the dots' heights in every
 * frame from the time since then, so nothing builds up between frames.
 */
namespace Tessaroon.Client;

/// <summary>Hopping dots that fade in after a moment, so that a short wait is never seen.</summary>
public sealed class WaitSign : Component
{
    private const float FadeSeconds = 0.2f, HopHeight = 18, Pace = 7, Lag = 0.9f;

    public float Delay = 0.4f;

    [Child("Dots")] private readonly Transform[] dots = null!;
    [Child(".")] private readonly CanvasGroup group = null!;

    private float since;

    protected override void OnEnable()
    {
        since = Time.Unscaled;
        group.Alpha = 0;
    }

    protected override void OnFrame()
    {
        var seconds = Time.Unscaled - since - Delay;
        // Negative until Delay is over, hence the clamp; with a Delay of 0.4, half a second after
        // activation gives 0.1 / 0.2 = 0.5.
        group.Alpha = Math.Clamp(seconds / FadeSeconds, 0, 1);
        // Each dot trails the one before it by Lag radians, and the negative half of the sine
        // becomes 0, so a dot rests between hops.
        for (var i = 0; i < dots.Length; i++)
            dots[i].AnchoredPosition = dots[i].AnchoredPosition with { Y = HopHeight * Math.Max(MathF.Sin(seconds * Pace - i * Lag), 0) };
    }
}
