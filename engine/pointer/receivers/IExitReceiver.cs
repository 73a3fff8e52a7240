namespace Tessaroon.Engine;

/// <summary>Hears that a pointer left its object, which a lifted finger does too.</summary>
public interface IExitReceiver
{
    void OnPointerExit(PointerEvent pointer);
}
