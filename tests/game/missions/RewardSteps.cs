namespace Tessaroon.Game.Tests;

internal static class RewardSteps
{
    /// <summary>When all have come, for until then the button only shows the rest.</summary>
    public static void CloseRewards(this TestPlayer player)
    {
        player.Window(WindowType.Window_SummonBoxGetReward);
        player.Until(() => !player.Shows("Window_SummonBoxGetReward/GameButton_EffectBg"));
        player.Tap("Window_SummonBoxGetReward/GameButton_Close");
    }
}
