namespace Tessaroon.Engine;

/// <summary>The events that carry a <see cref="PointerEvent"/>.</summary>
public enum PointerEventKind
{
    Down,
    Up,
    Click,
    Enter,
    Exit,
    BeginDrag,
    Drag,
    EndDrag,
    Scroll,
}
