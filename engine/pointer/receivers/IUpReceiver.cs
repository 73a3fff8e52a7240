namespace Tessaroon.Engine;

/// <summary>Hears that a press on its object is over: released anywhere, or taken by a drag of another object.</summary>
public interface IUpReceiver
{
    void OnPointerUp(PointerEvent pointer);
}
