using System.Runtime.InteropServices;

namespace Tessaroon.Engine;

/// <summary>Places the active children of its object. It anchors them at its upper left corner.</summary>
public abstract class LayoutGroup : LayoutComponent
{
    private static readonly Vector2 UpperLeft = new(0, 1);

    private readonly List<LayoutParts> members = [];

    public Edges Padding { get; set => Set(ref field, value); }

    /// <summary>Where the children gather when there is room to spare.</summary>
    public Alignment Alignment { get; set => Set(ref field, value); }

    /// <summary>Along the axis that was measured last, padding included.</summary>
    internal Demand Demand { get; private set; }

    private protected ReadOnlySpan<LayoutParts> Members => CollectionsMarshal.AsSpan(members);

    /// <summary>From the innermost groups outwards, finds what each asks for.</summary>
    internal void Measure(Axis axis)
    {
        if (axis == Axis.Horizontal) Gather();
        foreach (var member in Members) member.Group?.Measure(axis);
        Demand = MeasureMembers(axis) + Demand.Exactly(Padding.Total[(int)axis]);
    }

    /// <summary>From this group inwards, hands out the room.</summary>
    internal void Arrange(Axis axis)
    {
        ArrangeMembers(axis, axis == Axis.Horizontal ? Padding.Left : Padding.Top, (Transform.Size - Padding.Total)[(int)axis]);
        foreach (var member in Members) member.Group?.Arrange(axis);
    }

    protected override void OnResized() => Layout.MarkReshaped(Transform);

    protected override void OnChildrenChanged() => Layout.MarkReshaped(Transform);

    private protected abstract Demand MeasureMembers(Axis axis);

    /// <param name="start">Where the room inside the padding starts, counted from the left or the top.</param>
    private protected abstract void ArrangeMembers(Axis axis, float start, float room);

    /// <summary>The share of spare room that lies before the children.</summary>
    private protected float Lead(Axis axis) => axis == Axis.Horizontal ? Alignment.ToShares().X : 1 - Alignment.ToShares().Y;

    private protected static void Put(Transform child, Axis axis, float start, float length)
    {
        if (child.IsDestroyed) return;
        var place = axis == Axis.Horizontal ? start + length * child.Pivot.X : -start - length * (1 - child.Pivot.Y);
        var position = child.AnchoredPosition.WithElement((int)axis, place);
        var size = child.Size.WithElement((int)axis, length);
        if (size != child.Size || child.AnchorMin != UpperLeft || child.AnchorMax != UpperLeft)
            child.Place(UpperLeft, UpperLeft, child.Pivot, position, size);
        else if (position != child.AnchoredPosition)
            child.AnchoredPosition = position;
    }

    private void Gather()
    {
        members.Clear();
        foreach (var child in Transform.Children)
            if (child.SceneObject.Active && new LayoutParts(child) is { IsIgnored: false } member) members.Add(member);
    }
}
