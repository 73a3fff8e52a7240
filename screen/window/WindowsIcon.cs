using System.Runtime.InteropServices;

namespace Tessaroon.Screen;

/// <summary>Gives a window on Windows the icon of the program's file, which is drawn for each size.</summary>
internal static partial class WindowsIcon
{
    private const uint SetIcon = 0x80;
    private const int Small = 0, Large = 1;

    /// <summary>Takes away what MonoGame has set. A picture of ours in its place would be shrunk without any smoothing.</summary>
    public static void TakeFromProgram(nint sdlWindow)
    {
        var info = new Sdl.SystemWindow { Major = 2 };
        if (Sdl.GetSystemWindow(sdlWindow, ref info) == 0) return;
        SendMessage(info.Handle, SetIcon, Small, 0);
        SendMessage(info.Handle, SetIcon, Large, 0);
    }

    [LibraryImport("user32.dll", EntryPoint = "SendMessageW")]
    private static partial nint SendMessage(nint window, uint message, nint size, nint icon);
}
