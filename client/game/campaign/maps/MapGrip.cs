namespace Tessaroon.Client;

/// <summary>Lets the camera follow any press that begins on the map, also on a chapter or a chest.</summary>
/// <remarks>It receives the drags so that they cancel the click: the map moves with the finger, so a drag ends where it began.</remarks>
public sealed class MapGrip : Component, IDragReceiver
{
    /// <summary>To be called in each frame before the camera reads the pointer.</summary>
    public void Watch(ScreenMoveCtl camera)
    {
        if (!camera.IsListening || Input.Touches is not [{ Began: true } touch, ..]) return;
        ScreenMoveCtl.isElementOperate = Pointer.ObjectAt(touch.Position - touch.Delta)?.Transform.IsWithin(Transform) ?? false;
    }

    public void OnDrag(PointerEvent pointer)
    {
    }
}
