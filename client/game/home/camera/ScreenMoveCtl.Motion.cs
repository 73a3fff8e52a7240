namespace Tessaroon.Client;

public sealed partial class ScreenMoveCtl
{
    private const float FramesASecond = 60;

    private Vector2 inertiaMoveSpeed;

    /// <summary>The rate of each axis; 0 while it is not springing back.</summary>
    private Vector2 springbackSpeed;

    private float targetScale;
    private bool isSpringbackScale;

    /// <summary>The place under the pointer, in the space of the content's parent, that stays put while the wheel zooms.</summary>
    private Vector2? zoomCentre;

    public void OnLateUpdate()
    {
        if (isMovePosition) UpdatePosition(true, false);
        SpringBack(axis: 0);
        SpringBack(axis: 1);
        if (isSpringbackScale) ApproachScale();
    }

    /// <summary>Glides there, as far as the range allows.</summary>
    /// <param name="centre">The place that stays put, in the space of the content's parent.</param>
    public void ZoomTo(float scale, Vector2? centre)
    {
        targetScale = Clamp(scale, moveParam.scaleRange);
        zoomCentre = centre;
        isSpringbackScale = true;
    }

    private static float ShareOfFrame(float rate) => Math.Clamp(RunTimer.DeltaTime * rate, 0, 1);

    private void LerpMove()
    {
        // Aiming a little beyond the target gets there as soon as a jump over the last bit would, and without the jolt.
        var left = Vector2.Distance(point, targetPoint);
        var step = (left + moveParam.lerpMoveStopDistance) * ShareOfFrame(moveSpeed);
        if (step < left)
        {
            point = Vector2.Lerp(point, targetPoint, step / left);
        }
        else
        {
            point = targetPoint;
            isMovePosition = false;
            moveSpeed = moveParam.operateMoveSpeed;
        }
    }

    private void InertiaMove()
    {
        Coast(0, inertiaMoveSpeed.X != 0 ? IsExceedInertiaRangeX : IsExceedMoveRangeX);
        Coast(1, inertiaMoveSpeed.Y != 0 ? IsExceedInertiaRangeY : IsExceedMoveRangeY);
        isMovePosition = inertiaMoveSpeed != default;
    }

    private void Coast(int axis, bool isAtLimit)
    {
        if (isAtLimit || Math.Abs(inertiaMoveSpeed[axis]) <= 1)
        {
            CheckMoveSpringback(axis);
            inertiaMoveSpeed[axis] = 0;
            return;
        }

        inertiaMoveSpeed[axis] *= 1 - ShareOfFrame(moveParam.inertiaAccSpeed);
        point[axis] += inertiaMoveSpeed[axis] * RunTimer.DeltaTime * FramesASecond;
    }

    private void CheckMoveSpringback(int axis)
    {
        var inside = RectInnerLimit(point)[axis];
        if (springbackSpeed[axis] > 0 || inside == point[axis]) return;
        var rate = Math.Abs(inertiaMoveSpeed[axis]) * moveParam.springbackSpeedRate;
        var (least, most) = (moveParam.springbackMoveMinSpeed, moveParam.springbackMoveSpeed);
        springbackSpeed[axis] = rate <= 0.5f ? most : Clamp(rate, new(least, most));
        targetPoint[axis] = inside;
    }

    private void SpringBack(int axis)
    {
        if (springbackSpeed[axis] <= 0) return;
        point[axis] = float.Lerp(point[axis], targetPoint[axis], ShareOfFrame(springbackSpeed[axis]));
        if (Math.Abs(point[axis] - targetPoint[axis]) < 1)
        {
            point[axis] = targetPoint[axis];
            springbackSpeed[axis] = 0;
        }
        SetTargetPosition(false);
    }

    private void CheckScaleSpringback()
    {
        if (IsOutside(CurrentScale, moveParam.scaleRange)) ZoomTo(CurrentScale, null);
    }

    private void ApproachScale()
    {
        var before = CurrentScale;
        var beyond = point - RectInnerLimit(point);
        var scale = float.Lerp(before, targetScale, ShareOfFrame(moveParam.scaleSpeed));
        isSpringbackScale = IsScale && Math.Abs(scale - targetScale) >= 0.001f;
        SetScale(isSpringbackScale ? scale : targetScale);
        if (zoomCentre is not { } centre) return;

        // The range shrinks with the scale: zooming may leave the map as far outside as it was, and no farther.
        var zoomed = centre + (point - centre) * (CurrentScale / before);
        var allowed = RectInnerLimit(zoomed);
        point = Vector2.Clamp(zoomed, allowed + Vector2.Min(beyond, default), allowed + Vector2.Max(beyond, default));
        targetPoint = centre + (targetPoint - centre) * (CurrentScale / before);
        if (springbackSpeed != default) targetPoint = RectInnerLimit(point);
        else if (!isMovePosition) targetPoint = point;
        SetTargetPosition(false);
    }
}
