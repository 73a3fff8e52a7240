namespace Tessaroon.Screen;

/// <summary>A small window of the system's own, for when the game cannot open its window.</summary>
public static class MessageBox
{
    private const uint ErrorSign = 0x10;

    /// <summary>Returns when the player has closed it, or at once where there is no screen.</summary>
    public static void Show(string text) => Sdl.ShowMessageBox(ErrorSign, "Tessaroon", text, 0);
}
