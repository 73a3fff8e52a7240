namespace Tessaroon.Client;

/// <summary>Eases an object to a multiple of the scale that it had at first, and back.</summary>
internal sealed class ScaleSpring(Transform target, float seconds = ScaleSpring.UsualSeconds)
{
    public const float UsualSeconds = 0.2f;

    private readonly Vector2 resting = target.Scale;
    private Tween? running;

    public void To(Vector2 factor)
    {
        running?.Kill();
        running = target.ScaleTo(resting * factor, seconds).Eased(Ease.InOutCircular).Unscaled();
    }

    public void Back() => To(Vector2.One);
}
