namespace Tessaroon.Engine;

/// <summary>Takes the drags that start on or below its object. Begin and end go to the same object.</summary>
public interface IDragReceiver
{
    void OnDrag(PointerEvent pointer);

    /// <summary>Asked when the direction is known. A drag that it does not want goes to the next one above that does, if any.</summary>
    bool WantsDrag(PointerEvent pointer) => true;
}
