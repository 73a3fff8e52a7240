namespace Tessaroon.Engine;

/// <summary>Decides the size of its own object, wherever the group above does not.</summary>
public abstract class SelfSizing : LayoutComponent
{
    /// <summary>The length that it gives the object, or null where it leaves this axis alone.</summary>
    internal abstract float? Length(Axis axis, Demand? content);
}
