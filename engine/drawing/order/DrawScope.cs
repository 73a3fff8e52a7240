namespace Tessaroon.Engine;

/// <summary>What the canvases, groups and masks above a graphic add up to.</summary>
internal struct DrawScope
{
    public static readonly Rect Everywhere = new(new(float.MinValue), new(float.MaxValue));

    public int Order;
    public float Alpha;
    public bool InCanvas;

    /// <summary>Whether the nearest canvas has a hit tester.</summary>
    public bool IsTested;

    /// <summary>Whether a group lets the pointer pass.</summary>
    public bool IsUntouchable;

    /// <summary>What upright rectangular masks leave, in canvas space.</summary>
    public Rect Clip;

    /// <summary>The innermost of the other masks.</summary>
    public MaskShape? Shape;

    public static DrawScope Top => new() { Alpha = 1, IsTested = true, Clip = Everywhere };
}
