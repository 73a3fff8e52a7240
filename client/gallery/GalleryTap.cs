namespace Tessaroon.Client;

/// <summary>Tells where on the screen its object was tapped.</summary>
public sealed class GalleryTap : Component, IClickReceiver
{
    public event Action<Vector2>? Tapped;

    public void OnPointerClick(PointerEvent pointer) => Tapped?.Invoke(pointer.Position);
}
