namespace Tessaroon.Client;

/// <summary>
/// Closes the tips at the next press or turn of the wheel. The press still reaches what it lands on, except the backdrop of a window:
/// who taps beside a tip wants to close the tip, not the window below it as well.
/// </summary>
public sealed class TipBackdrop : Component, IHitFilter, IClickReceiver
{
    private bool isLookingBelow;

    bool IHitFilter.Accepts(Vector2 screenPoint)
    {
        // The look below asks this filter again.
        if (isLookingBelow) return false;
        isLookingBelow = true;
        var below = Pointer.ObjectAt(screenPoint);
        isLookingBelow = false;
        return below?.Name is "ModalBlocker" or "GameButton_BlackBg" or "Dim";
    }

    /// <summary>With a click of its own, the second click of a double click does not count for the window either.</summary>
    void IClickReceiver.OnPointerClick(PointerEvent pointer)
    {
    }

    protected override void OnFrame()
    {
        if (!Input.WasPressed(PointerButton.Primary) && Input.Wheel == default) return;
        var hit = Pointer.ObjectAt(Input.PointerPosition);
        var control = hit?.GetAbove<IClickReceiver>() as Component ?? hit?.GetAbove<IDragReceiver>() as Component;
        TipManager.Instance.OnPressed(control?.SceneObject);
    }
}
