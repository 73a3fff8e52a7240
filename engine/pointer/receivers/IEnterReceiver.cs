namespace Tessaroon.Engine;

/// <summary>Hears that a pointer came over its object.</summary>
public interface IEnterReceiver
{
    void OnPointerEnter(PointerEvent pointer);
}
