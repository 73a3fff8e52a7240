namespace Tessaroon.Engine;

// Finger, wheel and what comes after them.
public partial class ScrollView : IPressCatcher, IBeginDragReceiver, IDragReceiver, IEndDragReceiver, IScrollReceiver
{
    /// <summary>Slower than this, the player can aim at a row, and a press is meant for it.</summary>
    private const float CatchSpeed = 250;

    private (int Id, Vector2 Finger, Vector2 Content)? drag;
    private Vector2 wheelWay;

    public bool IsDragging => drag is not null;

    /// <summary>Moves the content without disturbing a drag or a glide, for a list that moves its rows the other way.</summary>
    public void Shift(Vector2 by)
    {
        if (Content is null) return;
        if (drag is { } running) drag = running with { Content = running.Content + by };
        SetContentPosition(Content.AnchoredPosition + by);
    }

    public virtual bool CatchesPress(PointerEvent pointer)
    {
        if (Content is null || pointer.Button != PointerButton.Primary) return false;
        var wasGliding = (Velocity * Axes).Length() > CatchSpeed && Overshoot(Content.AnchoredPosition) == default;
        StopMovement();
        return wasGliding;
    }

    public virtual bool WantsDrag(PointerEvent pointer) => Axes[(int)pointer.DragAxis] != 0;

    public virtual void OnBeginDrag(PointerEvent pointer)
    {
        if (Content is null || pointer.Button != PointerButton.Primary) return;
        StopMovement();
        var stretch = Movement == ScrollMovement.Elastic ? Overshoot(Content.AnchoredPosition) : default;
        var pull = new Vector2(ScrollPhysics.Pull(stretch.X, Viewport.Width), ScrollPhysics.Pull(stretch.Y, Viewport.Height));

        // From where the finger has only just become a drag, so that the content neither jumps nor loses a fast first move.
        var way = pointer.Position - pointer.PressPosition;
        var start = pointer.PressPosition + (way.Length() > Pointer.DragThreshold ? Vector2.Normalize(way) * Pointer.DragThreshold : way);
        drag = (pointer.Id, Viewport.ScreenToLocal(start), Content.AnchoredPosition - stretch + pull);
    }

    /// <summary>Places the content from where the drag began, whatever has moved it since, except <see cref="Shift"/>.</summary>
    public virtual void OnDrag(PointerEvent pointer)
    {
        if (drag is not { } running || !Holds(pointer)) return;
        var wanted = running.Content + Viewport.ScreenToLocal(pointer.Position) - running.Finger;
        var pull = Overshoot(wanted);
        var stretch = new Vector2(ScrollPhysics.Stretch(pull.X, Viewport.Width), ScrollPhysics.Stretch(pull.Y, Viewport.Height));
        SetContentPosition(wanted - pull + (Movement == ScrollMovement.Elastic ? stretch : default));
    }

    public virtual void OnEndDrag(PointerEvent pointer)
    {
        if (!Holds(pointer)) return;
        drag = null;
        if (!Inertia || Content is null) return;
        var speed = Viewport.ScreenToLocal(pointer.Position + pointer.Velocity) - Viewport.ScreenToLocal(pointer.Position);
        speed = Vector2.Clamp(speed * Axes, new(-ScrollPhysics.TopSpeed), new(ScrollPhysics.TopSpeed));

        // Stretched content was not keeping up with the finger, and must not be thrown farther out.
        var outwards = speed * Overshoot(Content.AnchoredPosition);
        if (outwards.X > 0) speed.X = 0;
        if (outwards.Y > 0) speed.Y = 0;
        Velocity = speed;
    }

    /// <summary>A turn that this view has no way for goes to the view around it; a row on its own takes the upright wheel.</summary>
    public virtual void OnScroll(PointerEvent pointer)
    {
        var way = -pointer.Wheel * WheelStep;
        var hasWay = Movement == ScrollMovement.Unrestricted ? way * Axes != default : way * Axes * Range.Size != default;
        var outer = Transform.Parent?.SceneObject.GetAbove<ScrollView>();
        if (!hasWay && Pointer.Send(outer?.SceneObject, PointerEventKind.Scroll, pointer)) return;

        if (!Vertical && MathF.Abs(way.Y) > MathF.Abs(way.X)) way.X = -way.Y;
        if (IsDragging) return;
        Velocity = default;
        wheelWay += way * Axes;
    }

    private bool Holds(PointerEvent pointer) => pointer.Id == drag?.Id && pointer.Button == PointerButton.Primary;

    /// <summary>How far a position of the content lies beyond its ends.</summary>
    private Vector2 Overshoot(Vector2 position) =>
        Movement == ScrollMovement.Unrestricted ? default : (position - Vector2.Clamp(position, Range.Min, Range.Max)) * Axes;

    private void Coast(Vector2 from, float seconds)
    {
        var overshoot = Overshoot(from);
        if (Velocity == default && wheelWay == default && overshoot == default) return;

        var position = from;
        var velocity = Inertia || overshoot != default ? Velocity : default;
        for (var axis = 0; axis < 2; axis++)
        {
            if (overshoot[axis] != 0 && Movement == ScrollMovement.Elastic)
            {
                (var stretch, velocity[axis]) = ScrollPhysics.Spring(overshoot[axis], velocity[axis], seconds);
                position[axis] = Math.Clamp(from[axis], Range.Min[axis], Range.Max[axis]) + stretch;
                wheelWay[axis] = 0;
                continue;
            }

            var turned = ScrollPhysics.WheelStep(wheelWay[axis], seconds);
            (var glided, velocity[axis]) = ScrollPhysics.Glide(velocity[axis], seconds);
            wheelWay[axis] -= turned;
            position[axis] += glided + turned;

            // Only a glide may run past an elastic end.
            if (Overshoot(position)[axis] == 0 || (Movement == ScrollMovement.Elastic && turned == 0)) continue;
            position[axis] = Math.Clamp(position[axis], Range.Min[axis], Range.Max[axis]);
            velocity[axis] = 0;
            wheelWay[axis] = 0;
        }

        Velocity = velocity;
        SetContentPosition(position);
    }
}
