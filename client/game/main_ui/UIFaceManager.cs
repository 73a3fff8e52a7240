namespace Tessaroon.Client;

/// <summary>The main interface that lies over the screens.</summary>
public static class UIFaceManager
{
    public static void Hide() { }
}
