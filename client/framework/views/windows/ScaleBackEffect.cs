namespace Tessaroon.Client;

/// <summary>Lets a window spring up from three quarters of its size, also over a paused fight. It can be used at once.</summary>
public sealed class ScaleBackEffect : IEffect
{
    private const float StartShare = 0.75f, Seconds = 0.3f;

    private float? localScale;
    private Tween? motion;

    public void Show(SceneObject target, Action? onComplete, params object[] args)
    {
        var scale = localScale ??= target.Transform.Scale.X;
        motion?.Kill();
        motion = target.Transform.ScaleTo(scale, Seconds).From(new(StartShare * scale)).Eased(Ease.OutBack).Unscaled();
        onComplete?.Invoke();
    }

    public void Hide(SceneObject target, Action? onComplete, params object[] args) => onComplete?.Invoke();
}
