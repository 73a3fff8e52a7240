namespace Tessaroon.Engine;

/// <summary>Keeps its object in one shape, such as a backdrop that covers screens of any height.</summary>
public sealed class AspectFit : SelfSizing
{
    public AspectMode Mode { get; set => Set(ref field, value); }

    /// <summary>Width over height.</summary>
    public float Ratio { get; set => Set(ref field, value > 0 ? Math.Clamp(value, 0.001f, 1000) : 1); } = 1;

    private bool FollowsParent => Mode is AspectMode.InsideParent or AspectMode.CoverParent;

    internal override float? Length(Axis axis, Demand? content)
    {
        if (!FollowsParent)
        {
            return (Mode, axis) switch
            {
                (AspectMode.WidthDecides, Axis.Vertical) => Transform.Width / Ratio,
                (AspectMode.HeightDecides, Axis.Horizontal) => Transform.Height * Ratio,
                _ => null,
            };
        }

        if (Transform.Parent is not { } parent) return null;

        // Stretched, it is resized whenever the parent is, and so hears of it.
        if (Transform.AnchorMin != Vector2.Zero || Transform.AnchorMax != Vector2.One) Transform.Stretch();
        var byWidth = parent.Width;
        var byHeight = parent.Height * Ratio;
        var width = Mode == AspectMode.InsideParent ? Math.Min(byWidth, byHeight) : Math.Max(byWidth, byHeight);
        return axis == Axis.Horizontal ? width : width / Ratio;
    }

    // Also for a rebuild's own doing: widths are settled first, so a width that follows a height needs another round.
    protected override void OnResized() => Layout.MarkDirty(Transform);
}
