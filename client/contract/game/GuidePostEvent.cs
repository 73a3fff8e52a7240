namespace Tessaroon.Client;

/// <summary>Lies above the interface, hands one tap or drag on to what is beneath, and then switches its object off.</summary>
public sealed class GuidePostEvent : Component, IDownReceiver, IUpReceiver, IBeginDragReceiver, IDragReceiver
{
    private GameButton? pressed;

    public void OnPointerDown(PointerEvent pointer)
    {
        TipManager.HideAllTips();
        foreach (var hit in Beneath(pointer).Where(hit => !IsPartOfTheCity(hit)))
        {
            pressed = GuideHits.ButtonOf(hit);
            Pointer.Send(pressed?.SceneObject ?? hit, PointerEventKind.Down, pointer);
            if (pressed is not null) return;
        }
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        StepAside(pointer);
        foreach (var hit in Beneath(pointer))
        {
            if (GuideHits.ButtonOf(hit) is { } button)
            {
                button.ResetButton();
                button.ExecuteClickEvent();
                return;
            }

            if (hit.Get<Toggle>() is { } toggle) toggle.IsOn = true;
            else Pointer.Send(hit, PointerEventKind.Up, pointer);
        }
    }

    public bool WantsDrag(PointerEvent pointer) => true;

    public void OnBeginDrag(PointerEvent pointer) => HandOnDrag(PointerEventKind.BeginDrag, pointer);

    public void OnDrag(PointerEvent pointer) => HandOnDrag(PointerEventKind.Drag, pointer);

    private static bool IsPartOfTheCity(SceneObject hit) =>
        (hit.Get<HomeScreenElement>() ?? hit.Transform.Parent?.SceneObject.Get<HomeScreenElement>()) is not null;

    private IEnumerable<SceneObject> Beneath(PointerEvent pointer) => GuideHits.Under(pointer).Where(hit => hit != SceneObject);

    private void HandOnDrag(PointerEventKind kind, PointerEvent pointer)
    {
        StepAside(pointer);
        foreach (var hit in Beneath(pointer))
        {
            // A list hears the pointer on its own object, which need not have a picture to be hit.
            if (hit.Name == "Viewport" && hit.Transform.Parent?.SceneObject is { } list && list.Get<ScrollViewLoop>() is not null)
            {
                pointer.DragTarget = list;
                Pointer.Send(list, PointerEventKind.BeginDrag, pointer);
            }
            else
            {
                Pointer.Send(hit, kind, pointer);
            }
        }
    }

    /// <summary>Lets go of the pressed button too, wherever the pointer is by now.</summary>
    private void StepAside(PointerEvent pointer)
    {
        SceneObject.Active = false;
        if (pressed.IsAlive) pressed.OnPointerUp(pointer);
        pressed = null;
    }
}
