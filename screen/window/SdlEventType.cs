namespace Tessaroon.Screen;

/// <summary>The kinds of event that the game listens to.</summary>
internal enum SdlEventType
{
    Quit = 0x100,
    LowMemory = 0x102,
    Window = 0x200,
    KeyDown = 0x300,
    KeyUp,
    Composing,
    Typed,
    LongComposing = 0x305,
    MouseMove = 0x400,
    MouseDown,
    MouseUp,
    Wheel,
    FingerDown = 0x700,
    FingerUp,
    FingerMove,
}
