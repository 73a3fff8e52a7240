namespace Tessaroon.Engine;

/// <summary>Takes one press from down over drag to up and click.</summary>
internal sealed class Press(PointerEvent pointer)
{
    private readonly VelocityTracker tracker = new();

    /// <summary>The mouse hovers without a press too, so its hover is kept elsewhere.</summary>
    private readonly Hover? hover = pointer.IsTouch ? new() : null;

    private SceneObject? upTarget;

    /// <summary>False if it belongs to a quick run of clicks that was meant for something else.</summary>
    private bool isMeant;

    public PointerEvent Event => pointer;

    /// <param name="previous">The press before this one in a quick run of clicks at one place.</param>
    public void Begin(PointerEvent? previous)
    {
        var hit = pointer.PressHit = pointer.Hit = Pointer.ObjectAt(pointer.Position);
        tracker.Add(pointer.Position);
        hover?.MoveTo(hit, pointer);
        pointer.DragTarget = Receivers.Nearest<IDragReceiver>(hit) ?? Receivers.Nearest<IBeginDragReceiver>(hit);

        // A run of clicks is meant for what its first press has met, and nothing else that comes under the pointer takes any of them. What takes
        // no clicks, such as the cover while the server is asked, neither starts nor interrupts a run.
        var target = Receivers.Nearest<IClickReceiver>(hit);
        pointer.Aim = previous?.Aim ?? target;
        isMeant = target is null || target == pointer.Aim;
        pointer.UnansweredSince = isMeant ? null : previous?.UnansweredSince ?? Time.Attentive;
        if (IsCaughtAbove(hit) || !isMeant) hit = null;
        if (isMeant && pointer.Button == PointerButton.Primary) Focus.FollowPress(hit);
        upTarget = Receivers.Nearest<IUpReceiver>(hit);
        pointer.ClickTarget = Receivers.Nearest<IClickReceiver>(hit);
        Pointer.SendToNearest(hit, PointerEventKind.Down, pointer);
    }

    public void Move(Vector2 position, SceneObject? hit)
    {
        pointer.Delta = position - pointer.Position;
        pointer.Position = position;
        pointer.Hit = hit;
        tracker.Add(position);
        hover?.MoveTo(hit, pointer);

        var isFarEnough = pointer.DragsAtOnce || Vector2.Distance(position, pointer.PressPosition) >= Pointer.DragThreshold;
        if (!pointer.IsDragging && pointer.DragTarget is { ActiveInHierarchy: true } && isFarEnough) BeginDrag();
        if (pointer.IsDragging) Pointer.Send(pointer.DragTarget, PointerEventKind.Drag, pointer);
    }

    public void End(bool cancelled)
    {
        // Asked before up, because a button that springs back there may slip from under the finger.
        pointer.Hit = Pointer.ObjectAt(pointer.Position);
        var clicks = !cancelled && pointer.Button == PointerButton.Primary
            && Receivers.Nearest<IClickReceiver>(pointer.Hit) == pointer.ClickTarget;
        if (!isMeant) Pointer.IgnoredAt = Time.Attentive;
        pointer.IsCancelled = cancelled;
        pointer.Delta = default;
        pointer.Velocity = cancelled ? default : tracker.Velocity;

        Pointer.Send(upTarget, PointerEventKind.Up, pointer);
        if (clicks) Pointer.Send(pointer.ClickTarget, PointerEventKind.Click, pointer);
        if (pointer.IsDragging) Pointer.Send(pointer.DragTarget, PointerEventKind.EndDrag, pointer);
        pointer.IsDragging = false;
        hover?.MoveTo(null, pointer);
    }

    private bool IsCaughtAbove(SceneObject? hit)
    {
        var caught = false;
        for (var each = hit; each is not null; each = each.Transform.Parent?.SceneObject)
            caught |= Receivers.Ask<IPressCatcher, PointerEvent>(each, pointer, static (catcher, press) => catcher.CatchesPress(press));
        return caught;
    }

    private void BeginDrag()
    {
        var step = pointer.Delta;
        pointer.Delta = pointer.Position - pointer.PressPosition;
        if (!pointer.DragsAtOnce) pointer.DragTarget = FirstWhoWantsIt() ?? pointer.DragTarget;

        // The press now belongs to the drag: a button in a list lets go, and does not click.
        if (pointer.ClickTarget != pointer.DragTarget) pointer.ClickTarget = null;
        if (upTarget != pointer.DragTarget)
        {
            Pointer.Send(upTarget, PointerEventKind.Up, pointer);
            upTarget = null;
        }

        // A drag is no click of the run: its target hears the press after all.
        if (!isMeant && Pointer.Send(pointer.DragTarget, PointerEventKind.Down, pointer)) upTarget = pointer.DragTarget;

        pointer.IsDragging = true;
        Pointer.Send(pointer.DragTarget, PointerEventKind.BeginDrag, pointer);
        pointer.Delta = step;
    }

    private SceneObject? FirstWhoWantsIt()
    {
        for (var each = pointer.DragTarget; each is not null; each = each.Transform.Parent?.SceneObject)
            if (Receivers.Ask<IDragReceiver, PointerEvent>(each, pointer, static (receiver, drag) => receiver.WantsDrag(drag))) return each;
        return null;
    }
}
