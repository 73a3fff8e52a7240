/*
 * Resizes the scroll view along one axis between zero and a full size that m_constraint selects,
 * and repositions it at each size so that one edge stays put. Expand and Contract run a tween that
 * feeds UpdateSize; the two resets stop the tween and call it directly. OnAwake records the
 * template's size and then collapses the list, so it starts closed. The tween and the sign of
 * growth together tell whether it is expanding or contracting.
 */
namespace Tessaroon.Client;

/// <summary>A scroll list that grows out of one edge and shrinks back into it.</summary>
public sealed class UIExpandableList : Component
{
    private Vector2 initialSize;
    private Tween? move;
    /// <summary>
    /// Signed way of the last move; it counts only while the tween plays.
    /// </summary>
    private float growth;

    public enum Direction
    {
        Left,
        Right,
        Up,
        Down,
    }

    /// <summary>What decides the full size: the template, the cells or the container.</summary>
    public enum Constraint
    {
        Fixed,
        Adaptive,
        Contain,
    }

    public Direction m_direction { get; set; }
    public Constraint m_constraint { get; set; }
    public ScrollView? m_scrollRect { get => field ??= SceneObject.GetBelow<ScrollView>(inactiveToo: true); set; }
    public GridLayout? m_gridLayout { get => field ??= SceneObject.GetBelow<GridLayout>(inactiveToo: true); set; }
    public bool m_ignoreTimeScale { get; set; }
    public float m_duration { get; set; } = 1;
    public Transform? m_container { get; set; }
    public Edges m_boundary { get; set; }

    public Transform ScrollRectTran => m_scrollRect!.Transform;

    private bool IsSideways => m_direction is Direction.Left or Direction.Right;
    private bool IsMoving => move is { IsPlaying: true };

    public void Expand(float time = 0, Action? onFinish = null) => MoveTo(GetMaxSize(), time, onFinish);

    public void Contract(float time = 0, Action? onFinish = null) => MoveTo(0, time, onFinish);

    public void ResetToMax() => JumpTo(GetMaxSize());

    public void ResetToMin() => JumpTo(0);

    public bool IsExpanding() => IsMoving && growth > 0;

    public bool IsContracting() => IsMoving && growth < 0;

    public bool IsExpanded() => !IsMoving && MathF.Abs(GetCurSize() - GetMaxSize()) < 0.01f;

    public float GetMaxSize() => m_constraint switch
    {
        Constraint.Contain => GetContainerSize(),
        Constraint.Adaptive => GetAdaptiveSize(),
        _ => GetInitSize(),
    };

    public float GetMinSize() => 0;

    public float GetInitSize() => Along(initialSize);

    public float GetCurSize() => Along(ScrollRectTran.Size);

    public float GetContainerSize() => m_container is null ? 0 : Along(m_container.Rect.Inset(m_boundary).Size);

    public float GetAdaptiveSize()
    {
        if (m_gridLayout is not { Constraint: not GridConstraint.Flexible } grid) return GetInitSize();
        // Fixed columns give the count sideways, fixed rows give it vertically. The other axis
        // rounds up, so 7 cells in 3 columns take (7 + 2) / 3 = 3 rows.
        var isFixedAlong = IsSideways == (grid.Constraint == GridConstraint.FixedColumns);
        var cells = isFixedAlong ? grid.ConstraintCount : (grid.Transform.ChildCount + grid.ConstraintCount - 1) / grid.ConstraintCount;
        var insets = GetCurSize() - Along(m_scrollRect!.Viewport.Size);
        // Three rows of 100 with gaps of 10 and insets of 20 come to 340.
        var size = Along(grid.CellSize) * cells + Along(grid.Spacing) * Math.Max(cells - 1, 0) + insets;
        return m_container is null ? size : Math.Min(size, GetContainerSize());
    }

    public void UpdateSize(float size)
    {
        ScrollRectTran.SetSize(IsSideways ? Axis.Horizontal : Axis.Vertical, size);
        // With a central pivot this holds one edge: growing right to 200 with a left boundary of
        // 10 gives 110, so the left edge stays at 10.
        ScrollRectTran.LocalPosition = ScrollRectTran.LocalPosition.WithElement(IsSideways ? 0 : 1, m_direction switch
        {
            Direction.Left => -size / 2 - m_boundary.Right,
            Direction.Right => size / 2 + m_boundary.Left,
            Direction.Up => size / 2 + m_boundary.Bottom,
            _ => -size / 2 - m_boundary.Top,
        });
    }

    public void UpdateSettingByDirection(Direction direction)
    {
        m_direction = direction;
        if (m_gridLayout is not { } grid) return;
        grid.StartAxis = IsSideways ? Axis.Horizontal : Axis.Vertical;
        var side = direction switch
        {
            Direction.Left => Alignment.Left,
            Direction.Right => Alignment.Right,
            Direction.Up => Alignment.Top,
            _ => Alignment.Bottom,
        };
        // An alignment that already fits along the axis of growth is kept, and with it the
        // alignment across that axis.
        if (Along(grid.Alignment.ToShares()) != Along(side.ToShares())) grid.Alignment = side;
    }

    protected override void OnAwake()
    {
        // Must come before UpdateSize(0), which sets the size along the axis to zero.
        initialSize = ScrollRectTran.Size;
        UpdateSettingByDirection(m_direction);
        UpdateSize(0);
    }

    private float Along(Vector2 size) => IsSideways ? size.X : size.Y;

    private void JumpTo(float size)
    {
        // A tween left running would overwrite the size.
        move?.Kill();
        UpdateSize(size);
    }

    private void MoveTo(float size, float time, Action? onFinish)
    {
        // A given time is kept for later calls too; zero reuses the last one, so it does not mean
        // at once.
        if (time > 0) m_duration = time;
        move?.Kill();
        // Taken from the current size, so turning round midway starts where the list stands.
        growth = size - GetCurSize();
        move = Tweens.Value(this, GetCurSize(), size, m_duration, UpdateSize).Eased(Ease.Linear);
        if (m_ignoreTimeScale) move.Unscaled();
        if (onFinish is not null) move.Then(onFinish);
    }
}
