namespace Tessaroon.Game.Tests;

internal static class RewardSteps
{
    public static void CloseRewards(this TestPlayer player)
    {
        player.Window(WindowType.Window_SummonBoxGetReward);
        player.Tap("Window_SummonBoxGetReward/GameButton_Close");
    }
}
