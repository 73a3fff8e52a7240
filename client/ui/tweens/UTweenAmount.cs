namespace Tessaroon.Client;

/// <summary>A tweener of a number that never leaves the range between its two values.</summary>
public abstract class UTweenAmount : UTweenValue<float>
{
    protected override bool ResetsAtOnce => false;

    protected override float Between(float start, float end, float progress) => float.Lerp(start, end, Math.Clamp(progress, 0, 1));
}
