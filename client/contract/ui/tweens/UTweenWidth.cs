namespace Tessaroon.Client;

/// <summary>Changes the width of a rectangle.</summary>
public sealed class UTweenWidth : UTweenAmount
{
    public void SetWidth(float width) => Target.Width = width;

    protected override void Apply(float value) => SetWidth(value);
}
