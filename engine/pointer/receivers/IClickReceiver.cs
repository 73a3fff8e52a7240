namespace Tessaroon.Engine;

/// <summary>Hears of a press that began and ended on its object.</summary>
public interface IClickReceiver
{
    void OnPointerClick(PointerEvent pointer);
}
