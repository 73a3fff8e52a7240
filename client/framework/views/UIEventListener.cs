namespace Tessaroon.Client;

/// <summary>Hands the pointer events of any object to delegates.</summary>
public sealed class UIEventListener : Component, IEnterReceiver, IExitReceiver, IDownReceiver, IUpReceiver, IClickReceiver,
    IBeginDragReceiver, IDragReceiver, ISelectReceiver, IDeselectReceiver, IMoveReceiver
{
    public VoidDelegate? onClick, onDown, onEnter, onExit, onUp, onSelect, onDeSelect, onMove, onBeginDrag;
    public Action<SceneObject, PointerEvent>? onDownEvent, onUpEvent, onDrag, onClickEvent;
    public ParamDelegate? onClickWithParam;

    /// <summary>Runs at the next click only, after the others.</summary>
    public VoidDelegate? onGuideClick;

    /// <summary>Leaves the next click to <see cref="onGuideClick"/> alone.</summary>
    public bool IsBanFunction;

    public object? Parameter;

    public delegate void VoidDelegate(SceneObject target);

    public delegate void ParamDelegate(SceneObject target, object? parameter);

    public static UIEventListener Get(SceneObject target)
    {
        var listener = target.GetOrAdd<UIEventListener>();
        listener.Enabled = true;
        return listener;
    }

    public static UIEventListener Get(SceneObject target, object? parameter)
    {
        var listener = Get(target);
        listener.Parameter = parameter;
        return listener;
    }

    /// <summary>Switches the listener off; it keeps its delegates for the next <see cref="Get(SceneObject)"/>.</summary>
    public static void remove(SceneObject target) => target.Get<UIEventListener>()?.Enabled = false;

    public void OnPointerEnter(PointerEvent pointer) => onEnter?.Invoke(SceneObject);

    public void OnPointerExit(PointerEvent pointer) => onExit?.Invoke(SceneObject);

    public void OnPointerDown(PointerEvent pointer)
    {
        onDown?.Invoke(SceneObject);
        onDownEvent?.Invoke(SceneObject, pointer);
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        onUp?.Invoke(SceneObject);
        onUpEvent?.Invoke(SceneObject, pointer);
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (!IsBanFunction)
        {
            onClick?.Invoke(SceneObject);
            if (!IsDestroyed) onClickWithParam?.Invoke(SceneObject, Parameter);
            if (!IsDestroyed) onClickEvent?.Invoke(SceneObject, pointer);
        }

        if (IsDestroyed || onGuideClick is not { } guide) return;

        // Cleared first, because the guide's next step may ask for a click on the same object.
        onGuideClick = null;
        IsBanFunction = false;
        guide(SceneObject);
    }

    /// <summary>A cell that only listens for clicks leaves the drag to its list.</summary>
    public bool WantsDrag(PointerEvent pointer) => onDrag is not null || onBeginDrag is not null;

    public void OnBeginDrag(PointerEvent pointer) => onBeginDrag?.Invoke(SceneObject);

    public void OnDrag(PointerEvent pointer) => onDrag?.Invoke(SceneObject, pointer);

    public void OnSelect() => onSelect?.Invoke(SceneObject);

    public void OnDeselect() => onDeSelect?.Invoke(SceneObject);

    public void OnMove(Vector2 direction) => onMove?.Invoke(SceneObject);
}
