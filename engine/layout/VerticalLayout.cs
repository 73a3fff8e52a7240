namespace Tessaroon.Engine;

/// <summary>A column of children, from top to bottom.</summary>
public sealed class VerticalLayout : StackLayout
{
    private protected override Axis Direction => Axis.Vertical;
}
