namespace Tessaroon.Screen;

/// <summary>What an event of the window says.</summary>
internal enum SdlWindowChange : byte
{
    Minimised = 7,
    Maximised,
    Restored,
    PointerCame,
    FocusGained = 12,
    FocusLost,
}
