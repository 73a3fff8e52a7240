namespace Tessaroon.Client;

/// <summary>Anything on a map that can be touched. It tells presses, long presses, drags and clicks apart, also for the camera.</summary>
public class HomeScreenElement : Component
{
    public const float CheckClickTime = 1.5f, CheckLongPressTime = 1.2f;

    /// <summary>The tag of a citizen's touch area.</summary>
    private const string Person = "person";

    private const float MoveDistance = 2, ClickDistance = 10;

    public Action<SceneObject>? OnClick, OnLongPress, OnClickNotOnUp;

    private bool isDown, isDrag, isLongPress;
    private float downTime;
    private Vector2 downPos;

    /// <summary>The object that is touched: the element's own, unless another is named before it wakes.</summary>
    [NotCopied]
    public SceneObject operateObj { get => field ?? SceneObject; set; }

    /// <summary>Whether a citizen who stands in front gets the click instead.</summary>
    protected virtual bool IsCheckClickPerson => false;

    protected virtual bool IsDownEvent => true;

    /// <summary>Whether a drag that ends on the element still counts for <see cref="OnClickNotOnUp"/>.</summary>
    protected virtual bool IsSweptUp => false;

    public void SetClickEvent(Action<SceneObject>? callback) => OnClick = callback;

    [Uncalled]
    public void SetClickNotOnUpEvent(Action<SceneObject>? callback) => OnClickNotOnUp = callback;

    protected override void OnAwake()
    {
        var listener = UIEventListener.Get(operateObj);
        listener.onDownEvent = onDownEvent;
        listener.onUpEvent = onUpEvent;
        listener.onBeginDrag = OnBeginDrag;
        listener.onDrag = OnDrag;
        listener.onClickEvent = ClickNotOnUp;
    }

    protected override void OnFrame()
    {
        if (!isDown || isDrag || isLongPress || OnLongPress is null || Time.Real - downTime <= CheckLongPressTime) return;
        isLongPress = true;
        ScreenMoveCtl.isElementOperate = false;
        OnLongPress(operateObj);
    }

    /// <summary>A hidden element never hears its release, and would take the press for a long one when it comes back.</summary>
    protected override void OnDisable() => isDown = isDrag = isLongPress = false;

    protected virtual void OnBeginDrag(SceneObject target) => isDrag = true;

    private void onDownEvent(SceneObject target, PointerEvent pointer)
    {
        if (pointer.Button != PointerButton.Primary) return;
        isDown = true;
        isDrag = false;
        isLongPress = false;
        downPos = pointer.PressPosition;

        // A late press is no click, even if it ends where it began.
        downTime = pointer.IsLate ? float.NegativeInfinity : Time.Real;
        ScreenMoveCtl.isElementOperate = true;
        if (WindowManager.IsActive(WindowType.Window_BuildingOperate) && !GuideManager.Instance.IsGuide)
            WindowManager.HideWindow(WindowType.Window_BuildingOperate);
        if (IsDownEvent) NotificationManager.Instance.NotifyImmediate(ApplicationCMD.SCREEN_DOWN_EVENT);
    }

    private void OnDrag(SceneObject target, PointerEvent pointer)
    {
        if (!isDown || !isDrag) return;
        var distance = Vector2.Distance(pointer.Position, downPos);

        // The map follows the finger, so the release is on this element again and would pass for a click.
        if (distance >= ClickDistance && !IsSweptUp) pointer.ClickTarget = null;
        if (distance > MoveDistance) NotificationManager.Instance.NotifyImmediate(ApplicationCMD.HOME_SCREEN_MOVE);
    }

    private void onUpEvent(SceneObject target, PointerEvent pointer)
    {
        if (pointer.Button != PointerButton.Primary) return;
        var isNear = !isDrag || Vector2.Distance(pointer.Position, downPos) < ClickDistance;
        var isClick = isDown && !isLongPress && !pointer.IsCancelled && isNear && Time.Real - downTime <= CheckClickTime;
        isDown = isDrag = isLongPress = false;
        if (!isClick || OnClick is null) return;
        ScreenMoveCtl.isClickElement = true;
        if (!CheckClickPerson(pointer)) OnClick(operateObj);
    }

    private bool CheckClickPerson(PointerEvent pointer)
    {
        if (!IsCheckClickPerson) return false;
        List<SceneObject> hits = [];
        HitTest.All(pointer.Position, hits, untouchableToo: true);
        if (hits.Find(hit => hit.Tag == Person || hit == operateObj || hit == pointer.PressHit) is not { Tag: Person } person) return false;
        UIEventListener.Get(person).OnPointerClick(pointer);
        return true;
    }

    private void ClickNotOnUp(SceneObject target, PointerEvent pointer) => OnClickNotOnUp?.Invoke(target);
}
