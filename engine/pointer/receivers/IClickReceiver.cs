namespace Tessaroon.Engine;

/// <summary>Hears of a press that began and ended on its object. Only a finger and the primary button click.</summary>
public interface IClickReceiver
{
    void OnPointerClick(PointerEvent pointer);
}
