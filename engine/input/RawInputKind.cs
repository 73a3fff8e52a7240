namespace Tessaroon.Engine;

/// <summary>What a device can report.</summary>
internal enum RawInputKind
{
    PointerDown,
    PointerMove,
    PointerUp,
    Wheel,
    KeyDown,
    KeyUp,
    Typed,
    Composing,
    LetGo,
}
