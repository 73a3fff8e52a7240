namespace Tessaroon.Client;

/// <summary>Lines that only an authoring tool shows; the game drops them.</summary>
public static class EditorLog
{
    public const string LogHeadColor = "#00AA00FF";

    public static void Log(string format, params ReadOnlySpan<object?> args) { }
}
