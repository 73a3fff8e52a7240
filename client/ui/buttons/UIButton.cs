namespace Tessaroon.Client;

/// <summary>A button that can be held: a short press is a click, a long one repeats <see cref="onPress"/> until it is let go.</summary>
public sealed class UIButton : Button, IBeginDragReceiver, IDragReceiver, IEndDragReceiver
{
    private const float Pressed = 0.95f, StillDistance = 10;

    /// <summary>The longest press that is a click. One that comes sooner after the last is a click too, but cannot be held.</summary>
    public float clickIntervalTime = 0.25f;

    public float longPressTriggerTime = 0.5f;
    public float longPressIntervalTime = 0.1f;
    public bool IsSoundOn = true;
    public bool IsScale = true;

    private ScaleSpring? spring;
    private bool isDown, isDrag, isLongPress;
    private float downTime = float.NegativeInfinity, longPressTime;

    /// <summary>On the clock that forgives a long frame, or a short tap would be taken for a press that is neither click nor hold.</summary>
    private float pressedAt;

    private Vector2 downPos;
    private int longPressIndex;

    /// <summary>True with 1, 2, 3 … while it is held, then false with 0.</summary>
    public event Action<bool, int>? onPress;

    /// <summary>Takes a step at a click, and one after another while the button is held.</summary>
    public void Repeat(Action step)
    {
        Clicked += step;
        onPress += (isHeld, _) =>
        {
            if (isHeld) step();
        };
    }

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        if (pointer.Button != PointerButton.Primary || !IsUsable) return;
        pressedAt = Time.Attentive;
        downPos = pointer.Position;

        // A late press may have left the button long ago.
        if (pointer.IsLate || Time.Real - downTime < clickIntervalTime) return;
        longPressIndex = 0;
        isDown = true;
        isLongPress = false;
        downTime = Time.Real;
        if (IsScale) (spring ??= new(Transform)).To(new(Pressed));
        if (IsSoundOn) SoundManager.Instance.PlaySound(SoundType.MUSIC_Click);
    }

    public override void OnPointerUp(PointerEvent pointer)
    {
        Rise();

        // A mouse that has dragged sends neither a click nor an exit, and the repeats would never end.
        if (isDrag) EndLongPress();
        base.OnPointerUp(pointer);
    }

    public override void OnPointerExit(PointerEvent pointer)
    {
        LetGo();
        base.OnPointerExit(pointer);
    }

    public override void OnPointerClick(PointerEvent pointer)
    {
        var wasLong = isLongPress;
        LetGo();
        var isStill = !isDrag || Vector2.Distance(pointer.Position, downPos) < StillDistance;
        if (!wasLong && isStill && Time.Attentive - pressedAt <= clickIntervalTime) base.OnPointerClick(pointer);
    }

    public void OnBeginDrag(PointerEvent pointer) => isDrag = true;

    public void OnDrag(PointerEvent pointer) { }

    public void OnEndDrag(PointerEvent pointer) => isDrag = false;

    protected override void OnFrame()
    {
        var isDue = isLongPress ? Time.Real - longPressTime > longPressIntervalTime : isDown && Time.Real - downTime > longPressTriggerTime;
        if (!IsUsable || !isDue) return;
        isLongPress = true;
        longPressTime = Time.Real;
        EventHelper.Do(onPress, true, ++longPressIndex);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        LetGo();
    }

    private void LetGo()
    {
        Rise();
        EndLongPress();
    }

    private void Rise()
    {
        if (isDown) spring?.Back();
        isDown = false;
    }

    private void EndLongPress()
    {
        if (!isLongPress) return;
        isLongPress = false;
        longPressIndex = 0;
        if (IsUsable) EventHelper.Do(onPress, false, 0);
    }
}
