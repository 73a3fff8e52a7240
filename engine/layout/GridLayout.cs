namespace Tessaroon.Engine;

/// <summary>Gives all children one size and puts them in columns and rows.</summary>
public sealed class GridLayout : LayoutGroup
{
    private int cellsAtFirst;

    public Vector2 CellSize { get; set => Set(ref field, value); } = new(100);
    public Vector2 Spacing { get; set => Set(ref field, value); }

    /// <summary>Horizontal fills row after row, vertical column after column.</summary>
    public Axis StartAxis { get; set => Set(ref field, value); }

    public GridConstraint Constraint { get; set => Set(ref field, value); }

    /// <summary>The fixed number of columns or rows.</summary>
    public int ConstraintCount { get; set => Set(ref field, Math.Max(value, 1)); } = 2;

    /// <summary>The axis along which the number of cells is given; along the other the grid grows.</summary>
    private Axis BoundAxis => Constraint switch
    {
        GridConstraint.FixedColumns => Axis.Horizontal,
        GridConstraint.FixedRows => Axis.Vertical,
        _ => StartAxis,
    };

    private protected override Demand MeasureMembers(Axis axis)
    {
        if (axis != BoundAxis) return Demand.Exactly(Span(axis, Lines(BoundCells())));
        if (Constraint != GridConstraint.Flexible) return Demand.Exactly(Span(axis, ConstraintCount));
        return new(Span(axis, Math.Min(Members.Length, 1)), Span(axis, (int)MathF.Ceiling(MathF.Sqrt(Members.Length))));
    }

    private protected override void ArrangeMembers(Axis axis, float start, float room)
    {
        if (Members.IsEmpty) return;
        var perLine = Math.Min(BoundAxis == StartAxis ? BoundCells() : Lines(BoundCells()), Members.Length);
        var cells = axis == StartAxis ? perLine : Lines(perLine);

        start += (room - Span(axis, cells)) * Lead(axis);
        for (var index = 0; index < Members.Length; index++)
        {
            var cell = axis == StartAxis ? index % perLine : index / perLine;
            Put(Members[index].Transform, axis, start + cell * Pitch(axis), CellSize[(int)axis]);
        }

        // Widths are settled before heights, so columns that follow from the height need another round once that is known.
        if (axis == Axis.Horizontal) cellsAtFirst = BoundCells();
        else if (cellsAtFirst != BoundCells()) Layout.MarkDirty(Transform);
    }

    private int BoundCells()
    {
        if (Constraint != GridConstraint.Flexible) return ConstraintCount;
        var room = (Transform.Size - Padding.Total + Spacing)[(int)StartAxis];
        return Pitch(StartAxis) > 0 ? Math.Max((int)((room + 0.01f) / Pitch(StartAxis)), 1) : Math.Max(Members.Length, 1);
    }

    private int Lines(int perLine) => Members.IsEmpty ? 0 : (Members.Length - 1) / perLine + 1;

    private float Pitch(Axis axis) => (CellSize + Spacing)[(int)axis];

    private float Span(Axis axis, int cells) => cells == 0 ? 0 : cells * Pitch(axis) - Spacing[(int)axis];
}
