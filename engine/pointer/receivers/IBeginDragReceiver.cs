namespace Tessaroon.Engine;

/// <summary>Hears that its object has been given a drag.</summary>
public interface IBeginDragReceiver
{
    void OnBeginDrag(PointerEvent pointer);
}
