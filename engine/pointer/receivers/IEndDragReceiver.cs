namespace Tessaroon.Engine;

/// <summary>Hears that the drag of its object is over.</summary>
public interface IEndDragReceiver
{
    void OnEndDrag(PointerEvent pointer);
}
