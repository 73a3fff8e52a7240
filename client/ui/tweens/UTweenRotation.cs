namespace Tessaroon.Client;

/// <summary>Turns an object, in degrees against the clock, in its parent or in the world.</summary>
public sealed class UTweenRotation : UTweenValue<float>
{
    public bool m_local = true;

    public void SetRotation(float degrees)
    {
        for (var above = Target.Parent; !m_local && above is not null; above = above.Parent) degrees -= above.Rotation;
        Target.Rotation = degrees;
    }

    protected override float Between(float start, float end, float progress) => float.Lerp(start, end, progress);

    protected override void Apply(float value) => SetRotation(value);
}
