namespace Tessaroon.Engine;

/// <summary>Hears of the wheel turning over its object, which is then no pinch.</summary>
public interface IScrollReceiver
{
    void OnScroll(PointerEvent pointer);
}
