namespace Tessaroon.Engine;

/// <summary>Hears that a finger or a mouse button came down on its object.</summary>
public interface IDownReceiver
{
    void OnPointerDown(PointerEvent pointer);
}
