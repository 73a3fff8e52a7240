namespace Tessaroon.Client;

/// <summary>Scales an object. A curve that overshoots shows.</summary>
public sealed class UTweenScale : UTweenValue<Vector2>
{
    /// <summary>For a window that staggers several of them: it adds this to the delay that it gives.</summary>
    public float extraDelay;

    public void SetScale(Vector2 scale) => Target.Scale = scale;

    protected override Vector2 Between(Vector2 start, Vector2 end, float progress) => Lerp(start, end, progress);

    protected override void Apply(Vector2 value) => SetScale(value);
}
