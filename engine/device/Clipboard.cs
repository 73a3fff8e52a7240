namespace Tessaroon.Engine;

/// <summary>The system's clipboard while a window is open, and one of our own without.</summary>
public static class Clipboard
{
    private static (Func<string> Read, Action<string> Write)? system;
    private static string own = "";

    public static string Text
    {
        get => system?.Read() ?? own;
        set
        {
            own = value;
            system?.Write(value);
        }
    }

    /// <summary>For the window; the connection ends with the host.</summary>
    public static void Connect(Func<string> read, Action<string> write)
    {
        system = (read, write);
        Host.Current.Ended += () => system = null;
    }
}
