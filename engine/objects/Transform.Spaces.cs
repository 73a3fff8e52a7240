using System.Runtime.CompilerServices;

namespace Tessaroon.Engine;

// Four spaces: local (from the pivot), canvas (from the middle of the screen), world (the same in world units)
// and screen (pixels from the lower left corner). In all of them y points up.
public sealed partial class Transform
{
    private static readonly Matrix3x2 Unmoved = Matrix3x2.Identity;

    private Vector2 scale = Vector2.One;
    private float rotation;
    private Vector2 turn = Vector2.UnitX;
    private Matrix3x2 matrix;

    /// <summary>Whenever this is set it is set for all below too, which lets marking stop early.</summary>
    private bool stale = true;

    /// <summary>A negative value mirrors.</summary>
    public Vector2 Scale
    {
        get => scale;
        set
        {
            scale = value;
            Invalidate();
        }
    }

    /// <summary>Degrees against the clock, relative to the parent.</summary>
    public float Rotation
    {
        get => rotation;
        set
        {
            rotation = value;
            (turn.Y, turn.X) = float.SinCosPi(value / 180);
            Invalidate();
        }
    }

    /// <summary>The pivot in world units.</summary>
    public Vector2 WorldPosition
    {
        get => Matrix.Translation / Units.PerWorldUnit;
        set => LocalPosition = Parent?.WorldToLocal(value) ?? value * Units.PerWorldUnit;
    }

    /// <summary>From local to canvas space.</summary>
    public ref readonly Matrix3x2 Matrix
    {
        [MethodImpl(MethodImplOptions.AggressiveInlining)]
        get
        {
            if (stale) Recompute();
            return ref matrix;
        }
    }

    public Vector2 LocalToCanvas(Vector2 point) => Vector2.Transform(point, Matrix);

    /// <summary>An object that is scaled to nothing has no inside: every point is then its pivot.</summary>
    public Vector2 CanvasToLocal(Vector2 point) => Matrix3x2.Invert(Matrix, out var inverse) ? Vector2.Transform(point, inverse) : default;

    public Vector2 LocalToWorld(Vector2 point) => LocalToCanvas(point) / Units.PerWorldUnit;

    public Vector2 WorldToLocal(Vector2 point) => CanvasToLocal(point * Units.PerWorldUnit);

    public Vector2 LocalToScreen(Vector2 point) => Display.CanvasToScreen(LocalToCanvas(point));

    public Vector2 ScreenToLocal(Vector2 point) => CanvasToLocal(Display.ScreenToCanvas(point));

    /// <summary>The upright box around this rectangle in another's space, or with null in canvas space.</summary>
    public Rect BoundsIn(Transform? other) =>
        Rect.Transformed(other is not null && Matrix3x2.Invert(other.Matrix, out var inverse) ? Matrix * inverse : Matrix);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private void Invalidate()
    {
        if (stale) return;
        stale = true;
        if (children is not null) InvalidateChildren();
    }

    private void InvalidateChildren()
    {
        foreach (var child in Children) child.Invalidate();
    }

    private void Recompute()
    {
        // Row by row, which stays in vector registers: this runs for everything that moves, in every frame.
        ref readonly var outer = ref Parent is null ? ref Unmoved : ref Parent.Matrix;
        var across = outer.X;
        var up = outer.Y;
        var position = anchorPoint + anchoredPosition;
        matrix = Matrix3x2.Create(
            (across * turn.X + up * turn.Y) * scale.X,
            (up * turn.X - across * turn.Y) * scale.Y,
            across * position.X + up * position.Y + outer.Z);
        stale = false;
    }

    private void Restore(Matrix3x2 placement, Vector2 oldSize)
    {
        Size = oldSize;
        if (!Matrix3x2.Invert(Parent?.Matrix ?? Matrix3x2.Identity, out var inverse)) return;
        var local = placement * inverse;
        var across = new Vector2(local.M11, local.M12);
        var up = new Vector2(local.M21, local.M22);

        // A mirror image is told as a negative x scale, the way that figures are turned around.
        var side = local.GetDeterminant() < 0 ? -1 : 1;
        Scale = new(across.Length() * side, up.Length());
        Rotation = float.RadiansToDegrees(MathF.Atan2(across.Y * side, across.X * side));
        LocalPosition = local.Translation;
    }
}
