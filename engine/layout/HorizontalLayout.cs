namespace Tessaroon.Engine;

/// <summary>A row of children, from left to right.</summary>
public sealed class HorizontalLayout : StackLayout
{
    private protected override Axis Direction => Axis.Horizontal;
}
