namespace Tessaroon.Client;

public sealed partial class ScreenMoveCtl
{
    private const float PinchPixelsANotch = 70;

    private readonly VelocityTracker tracker = new();
    private Vector2 downPos;
    private float fingerDistance;
    private bool wasFollowing;

    public void OnUpdate()
    {
        var listens = !GuideManager.Instance.IsGuide;
        var follows = listens && isElementOperate;
        if (follows) UseTouch();
        wasFollowing = follows;
        if (listens && Input.Wheel.Y != 0) UseWheel();

        // Also after a press that was not followed, or the next one on a window would drag the map behind it.
        if (Input.Touches is [] or [{ Ended: true }] or [{ Ended: true }, { Ended: true }] && (isElementOperate || isClickElement))
            isElementOperate = isClickElement = false;
    }

    /// <summary>The mouse counts as a finger.</summary>
    private void UseTouch()
    {
        if (Input.Touches is [var first, var second, ..]) UseTwo(first, second);
        else if (Input.Touches is [var only]) UseOne(only);
    }

    private void UseOne(Touch touch)
    {
        // The click has been heard earlier in this frame, and may have started a glide.
        if (touch.Ended && isClickElement)
        {
            if (!isMovePosition) Release(default);
            return;
        }

        if (touch.Began || !wasFollowing) Grab(touch.Position - touch.Delta, force: true);
        if (touch.Delta != default) OnMove(touch.Position);
        if (touch.Ended) SetIntertia();
    }

    private void UseTwo(Touch first, Touch second)
    {
        var middle = (first.Position + second.Position) / 2;
        var distance = Vector2.Distance(first.Position, second.Position);
        if (first.Began || second.Began || !wasFollowing) Grab(middle, force: true);
        else if (first.Delta != default || second.Delta != default) CalculateGesture(middle, distance - fingerDistance);
        fingerDistance = distance;

        if (first.Ended && second.Ended) SetIntertia();
        else if (first.Ended || second.Ended) Grab(first.Ended ? second.Position : first.Position, force: false);
    }

    private void UseWheel()
    {
        if (!IsScale || !IsCanMove || Input.Pinch == 1 || Pointer.ObjectAt(Input.PinchCentre) is not { } hit) return;
        if (!hit.Transform.IsWithin(TargetTf) && hit.GetAbove<HomeScreenElement>() is null) return;
        var step = Input.Wheel.Y * PinchPixelsANotch * moveParam.scaleDelta;
        ZoomTo((isSpringbackScale ? targetScale : CurrentScale) + step, TargetTf.Parent?.ScreenToLocal(Input.PinchCentre));
    }

    private void Grab(Vector2 position, bool force)
    {
        downPos = position;
        tracker.Clear();
        tracker.Add(position);
        StopMove(force);
        if (IsCanMove) springbackSpeed = default;
    }

    private void CalculateGesture(Vector2 middle, float spread)
    {
        if (Math.Abs(spread) > moveParam.scaleStartParam) SetScale(CurrentScale + spread * moveParam.scaleDelta);
        OnMove(middle);
    }

    private void OnMove(Vector2 position)
    {
        if (!IsCanMove) return;
        tracker.Add(position);
        var resistance = moveParam.exceedRangeMoveRate;
        var step = position - downPos;
        if (IsExceedMoveRangeX) step.X *= resistance;
        if (IsExceedMoveRangeY) step.Y *= resistance;
        if (step.LengthSquared() <= 0.0001f) return;
        targetPoint += step;
        downPos = position;
        SetMoveData(lerpMove);
    }

    /// <summary>The speed is that of the last moments, so a finger that came to rest leaves the map at rest.</summary>
    private void SetIntertia()
    {
        // The last step of the drag may have come in the same frame as the release.
        if (IsCanMove && isMovePosition && moveFunction == lerpMove) point = targetPoint;
        Release(tracker.Velocity / FramesASecond);
    }

    private void Release(Vector2 velocity)
    {
        CheckScaleSpringback();
        if (!IsCanMove) return;
        var speed = velocity.Length();
        inertiaMoveSpeed = speed > 0 ? velocity / speed * Clamp(speed, moveParam.inertiaStartSpeedRange) : default;
        SetMoveData(inertiaMove);
    }
}
