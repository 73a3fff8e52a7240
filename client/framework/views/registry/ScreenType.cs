namespace Tessaroon.Client;

/// <summary>The ids by which screens are opened.</summary>
public static class ScreenType
{
    public const int LOADING_SCREEN = 1;
    public const int BATTLE_SCREEN = 2;
    public const int HOME_SCREEN = 3;
    public const int SELECT_GATE = 4;
    public const int SELECT_GATE_S2 = 5;
    public const int SCREEN_QUEST = 6;
    public const int SCREEN_ALLIANCE_WAR = 7;
    public const int SELECT_GATE_S3 = 8;
}
