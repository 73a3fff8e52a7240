namespace Tessaroon.Client;

/// <summary>Closes the tips at the next press or turn of the wheel. It only watches, and takes neither away.</summary>
public sealed class TipBackdrop : Component
{
    protected override void OnFrame()
    {
        if (!Input.WasPressed(PointerButton.Primary) && Input.Wheel == default) return;
        var hit = Pointer.ObjectAt(Input.PointerPosition);
        var control = hit?.GetAbove<IClickReceiver>() as Component ?? hit?.GetAbove<IDragReceiver>() as Component;
        TipManager.Instance.OnPressed(control?.SceneObject);
    }
}
