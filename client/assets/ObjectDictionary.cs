namespace Tessaroon.Client;

/// <summary>The sprites of one icon set, and which windows draw from it.</summary>
public sealed class ObjectDictionary
{
    public static void PushWindow(int windowId) { }

    public static void DestroyWindowIcons(int windowId) { }
}
