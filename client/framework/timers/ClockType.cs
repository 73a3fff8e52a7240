/*
 * Gives each countdown a number of its own, which TimerManager turns into the text key of its
 * clock. Two constants with the same value would share one clock, and starting one would restart
 * the other.
 */
namespace Tessaroon.Client;

/// <summary>The ids of the clocks of <see cref="TimerManager"/>.</summary>
public static class ClockType
{
    /// <summary>
    /// The values run from 1 to 18 without a gap, so 19 is free.
    /// </summary>
    public const int SUPPORTER_CLOCK = 1;
    public const int BATTLE_CLOCK = 2;
    public const int WorldMap_CLOCK = 3;
    public const int MainUI_HideImageMengBan = 4;
    public const int WorldMap_ZoomClock = 5;
    public const int WorldMap_BackMapClock = 6;
    public const int ChapterLevel_UIDelayShow = 7;
    public const int TrainBuildingTimer = 8;
    public const int Raids_HideLoading = 9;
    public const int Raids_PvpBoxClock = 10;
    public const int TransparentCoverTime = 11;
    public const int AllianceTitanTimer = 12;
    public const int GameNoticeTimer = 13;
    public const int HideBattleMatchTimer = 14;
    public const int LoadBattleResCheckTimeout = 15;
    public const int Mine_HideLoading = 16;
    public const int MineTeam_HideLoading = 17;
    public const int GameSendCodeTimer = 18;
}
