/*
 * Tracks two states, a drag and a gesture, and raises the matching callbacks as pointer events
 * arrive. The first touch is a press; another one starts a gesture, and while that lasts a drag
 * only raises onGesture, without its delta. A release closes an open drag first, then the gesture,
 * then the press.
 */
namespace Tessaroon.Client;

/// <summary>The touch surface of the battle: it turns the pointer into presses, drags and two-finger gestures.</summary>
public sealed class TouchEvent : SingletonComponent<TouchEvent>, IDragReceiver, IDownReceiver, IUpReceiver, IClickReceiver
{
    public Action<Vector2>? onDrag;
    public Action? onDragBegin, onDragEnd, onGesture, onGestureBegin, onGestureEnd;
    public Action<bool>? onPress, onPressRight;
    public Action<bool, PointerEvent>? onPressEx;

    private bool isGesture, isDrag;
    private bool couldClickBuild = true;

    public void SetCouldClickBuild(bool could) => couldClickBuild = could;

    public void OnPointerDown(PointerEvent pointer)
    {
        if (Input.TouchCount < 2) Press(true, pointer);
        else if (!isGesture) Gesture(true);
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (isGesture)
        {
            EventHelper.Do(onGesture);
            return;
        }

        if (!isDrag) EventHelper.Do(onDragBegin);
        isDrag = true;
        EventHelper.Do(onDrag, pointer.Delta);
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        // A drag that was open when a gesture began is still ended here.
        if (isDrag) EventHelper.Do(onDragEnd);
        isDrag = false;
        if (isGesture && Input.TouchCount <= 2) Gesture(false);
        if (Input.TouchCount < 2) Press(false, pointer);
    }

    /// <summary>Takes the click, so that no parent gets it.</summary>
    public void OnPointerClick(PointerEvent pointer) { }

    /// <summary>A notch of the wheel is a whole gesture; listeners read <see cref="Input.Pinch"/> either way.</summary>
    protected override void OnFrame()
    {
        // A pinch of 1 changes nothing, and the wheel counts only over this very object.
        if (isGesture || Input.Pinch == 1 || Pointer.ObjectAt(Input.PinchCentre) != SceneObject) return;
        Gesture(true);
        EventHelper.Do(onGesture);
        Gesture(false);
    }

    private void Gesture(bool begins)
    {
        isGesture = begins;
        EventHelper.Do(begins ? onGestureBegin : onGestureEnd);
    }

    private void Press(bool isDown, PointerEvent pointer)
    {
        // Both halves of a press are dropped while this is off, but drags and gestures go on.
        if (!couldClickBuild) return;
        var isRight = pointer.Button == PointerButton.Secondary;
        EventHelper.Do(isRight ? onPressRight : onPress, isDown);
        // Follows onPress for the same event; the secondary button has no counterpart.
        if (!isRight) EventHelper.Do(onPressEx, isDown, pointer);
    }
}
