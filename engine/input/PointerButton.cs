namespace Tessaroon.Engine;

/// <summary>A button of the mouse. A finger is always <see cref="Primary"/>.</summary>
public enum PointerButton
{
    Primary,
    Secondary,
    Middle,
}
