namespace Tessaroon.Client;

/// <summary>A tip that springs up at a point and is then pushed to where it fits.</summary>
public abstract class PlacedTip : Component
{
    /// <param name="point">In world units.</param>
    /// <param name="fit">From the anchored position of that point to the one that the tip takes.</param>
    protected void PopUp(Vector2 point, Func<Vector2, Vector2> fit)
    {
        Transform.WorldPosition = point;
        Transform.AnchoredPosition = fit(Transform.AnchoredPosition);
        Tweens.Kill(Transform);
        Transform.ScaleTo(1, 0.2f).From(new(0.85f)).Eased(Ease.InOutBack);
    }
}
