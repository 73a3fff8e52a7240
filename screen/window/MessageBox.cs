using System.Runtime.InteropServices;

namespace Tessaroon.Screen;

/// <summary>A small window of the system's own, for when the game cannot go on.</summary>
public static partial class MessageBox
{
    private const string Title = "Tessaroon";
    private const uint ErrorSign = 0x10;

    /// <summary>Returns when the player has closed it, or at once where there is no screen.</summary>
    public static void Show(string text)
    {
        if (OperatingSystem.IsWindows())
        {
            ShowOnWindows(0, text, Title, ErrorSign);
            return;
        }

        try
        {
            Sdl.ComeForward();
            Sdl.ShowMessageBox(ErrorSign, Title, text, 0);
        }
        catch (DllNotFoundException)
        {
            // The library may be the very thing that the text is about. Then only the console has it.
        }
    }

    [LibraryImport("user32.dll", EntryPoint = "MessageBoxW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int ShowOnWindows(nint window, string text, string title, uint kind);
}
