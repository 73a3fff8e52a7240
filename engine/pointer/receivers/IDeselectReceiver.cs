namespace Tessaroon.Engine;

/// <summary>Hears that its object has lost the <see cref="Focus"/>.</summary>
public interface IDeselectReceiver
{
    void OnDeselect();
}
