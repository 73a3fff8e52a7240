/*
 * Passes pointer events to the overloads without a pointer, which scale the target's transform by
 * the pressed factor or back to full size.
 */
namespace Tessaroon.Client;

/// <summary>Shrinks while it is pressed, for an object that is no button.</summary>
public sealed class ButtonScale1 : ScaleResponse, IDownReceiver, IUpReceiver, IEnterReceiver
{
    public SceneObject? target;
    public Vector2 pressed = new(0.9f);

    protected override Transform? Scaled => target?.Transform;

    public void OnPointerDown() => ScaleBy(pressed);

    public void OnPointerUp() => ScaleBy(Vector2.One);

    public void OnPointerDown(PointerEvent pointer) => OnPointerDown();

    public void OnPointerUp(PointerEvent pointer) => OnPointerUp();

    /// <summary>
    /// Entry resets the scale like a release.
    /// </summary>
    public void OnPointerEnter(PointerEvent pointer) => OnPointerUp();
}
