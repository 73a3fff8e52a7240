namespace Tessaroon.Client;

/// <summary>Changes the height of a rectangle.</summary>
public sealed class UTweenHight : UTweenAmount
{
    public void SetHight(float height) => Target.Height = height;

    protected override void Apply(float value) => SetHight(value);
}
