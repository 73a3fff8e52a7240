namespace Tessaroon.Client;

/// <summary>The widgets of the face layer.</summary>
public static class UIFaceType
{
    public const int HEADER = 1;
    public const int MAINMENU = 2;
    public const int BOTTOM = 3;
    public const int TOP_MENU = 4;
    public const int SIDEBAR_MENU = 5;
    public const int LEFT_BOTTOM_MENU = 6;
}
