namespace Tessaroon.Engine;

/// <summary>Lines children up in a row or a column. Unless it controls a size, each child keeps its own.</summary>
public abstract class StackLayout : LayoutGroup
{
    private readonly List<Demand> demands = [];
    private Demand total;

    public float Spacing { get; set => Set(ref field, value); }

    /// <summary>Children get the width that they ask for, less when room is short, more when they are flexible.</summary>
    public bool ControlsWidth { get; set => Set(ref field, value); }

    public bool ControlsHeight { get; set => Set(ref field, value); }

    /// <summary>All children share the spare width: as size where that is controlled, else as room around them.</summary>
    public bool ExpandsWidth { get; set => Set(ref field, value); }

    public bool ExpandsHeight { get; set => Set(ref field, value); }

    private protected abstract Axis Direction { get; }

    private protected override Demand MeasureMembers(Axis axis)
    {
        var expands = axis == Axis.Horizontal ? ExpandsWidth : ExpandsHeight;
        demands.Clear();
        total = axis == Direction ? Demand.Exactly(Spacing * Math.Max(Members.Length - 1, 0)) : default;
        foreach (var member in Members)
        {
            // A child without an opinion keeps its size, unless that came from expanding and could then never shrink.
            var kept = expands ? 0 : member.Transform.Size[(int)axis];
            var demand = Controls(axis)
                ? member.Demand(axis) ?? Demand.Exactly(kept)
                : Demand.Exactly(member.OwnLength(axis));
            if (expands) demand = demand with { Flexible = Math.Max(demand.Flexible, 1) };
            demands.Add(demand);
            total = axis == Direction ? total + demand : Demand.Max(total, demand);
        }

        return total;
    }

    private protected override void ArrangeMembers(Axis axis, float start, float room)
    {
        if (axis == Direction) ArrangeAlong(axis, start, room);
        else ArrangeAcross(axis, start, room);
    }

    private bool Controls(Axis axis) => axis == Axis.Horizontal ? ControlsWidth : ControlsHeight;

    private void ArrangeAlong(Axis axis, float start, float room)
    {
        var ease = total.Preferred > total.Min ? Math.Clamp((room - total.Min) / (total.Preferred - total.Min), 0, 1) : 1;
        var spare = room - float.Lerp(total.Min, total.Preferred, ease);
        var perWeight = spare > 0 && total.Flexible > 0 ? spare / total.Flexible : 0;
        if (perWeight == 0) start += spare * Lead(axis);

        for (var index = 0; index < demands.Count; index++)
        {
            var demand = demands[index];
            var slot = float.Lerp(demand.Min, demand.Preferred, ease) + demand.Flexible * perWeight;
            var length = Controls(axis) ? slot : demand.Preferred;
            Put(Members[index].Transform, axis, start + (slot - length) * Lead(axis), length);
            start += slot + Spacing;
        }
    }

    private void ArrangeAcross(Axis axis, float start, float room)
    {
        for (var index = 0; index < demands.Count; index++)
        {
            var demand = demands[index];
            var length = Math.Max(demand.Min, Controls(axis) && demand.Flexible > 0 ? room : Math.Min(room, demand.Preferred));
            Put(Members[index].Transform, axis, start + (room - length) * Lead(axis), length);
        }
    }
}
