namespace Tessaroon.Engine;

/// <summary>What all widgets share: they can be locked, take the focus, and show that they are pressed.</summary>
public class Selectable : Component, IDownReceiver, IUpReceiver, IEnterReceiver, IExitReceiver, ISelectReceiver, IDeselectReceiver
{
    public bool Interactable { get; set; } = true;

    /// <summary>Running and interactable.</summary>
    public bool IsUsable => IsRunning && Interactable;

    public bool HasFocus => IsRunning && Focus.Current == SceneObject;

    public void TakeFocus()
    {
        if (IsUsable) Focus.Set(SceneObject);
    }

    public virtual void OnPointerDown(PointerEvent pointer) { }

    public virtual void OnPointerUp(PointerEvent pointer) { }

    public virtual void OnPointerEnter(PointerEvent pointer) { }

    public virtual void OnPointerExit(PointerEvent pointer) { }

    public virtual void OnSelect() { }

    public virtual void OnDeselect() { }
}
