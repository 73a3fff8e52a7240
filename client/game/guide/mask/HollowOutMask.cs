namespace Tessaroon.Client;

/// <summary>A plain colour with a rectangular hole, through which the pointer may reach what lies beneath.</summary>
public sealed class HollowOutMask : Graphic
{
    private static readonly int[] Frame = [4, 0, 1, 4, 1, 5, 5, 1, 2, 5, 2, 6, 6, 2, 3, 6, 3, 7, 7, 3, 0, 7, 0, 4];

    private Transform? _target;
    private Rect hole;
    private bool isRayPenetration = true;

    public HollowOutMask() => Touchable = true;

    /// <summary>Cuts the hole where the target is now; without one it closes.</summary>
    public void SetTarget(Transform? target)
    {
        _target = target;
        hole = target?.BoundsIn(Transform) ?? default;
    }

    public void SetRayPenetration(bool value) => isRayPenetration = value;

    public override bool Hits(Vector2 local) => base.Hits(local) && !(isRayPenetration && _target is not null && hole.Contains(local));

    public override void Draw(Brush brush)
    {
        var outer = Transform.Rect;

        // Cut to the mask: around a hole that sticks out, the triangles would lie on each other and darken twice.
        var inner = hole.Intersect(outer);
        if (inner.IsEmpty)
        {
            brush.Quad(null, outer);
            return;
        }

        Span<BrushPoint> points = stackalloc BrushPoint[8];
        PutCorners(outer, points[..4]);
        PutCorners(inner, points[4..]);
        brush.Triangles(null, points, Frame);
    }

    /// <summary>Clockwise from the top left.</summary>
    private static void PutCorners(Rect rect, Span<BrushPoint> corners)
    {
        corners[0] = new(new(rect.Min.X, rect.Max.Y), default);
        corners[1] = new(rect.Max, default);
        corners[2] = new(new(rect.Max.X, rect.Min.Y), default);
        corners[3] = new(rect.Min, default);
    }
}
