namespace Tessaroon.Client;

/// <summary>The paid reward of one level, as the banner below the list shows it.</summary>
public sealed class PassLookAheadCard : Component
{
    [Child("Prize")] private readonly PrizeCell prize = null!;
    [Child("Text_Value")] private readonly Text words = null!;

    public void Show(BattlepassLevelInfo level)
    {
        var name = RewardLook.Of((RootType)level.BattlePassRewardType, level.BattlePassRewardId)?.Name;
        words.Value = GameText.Of("ui_battlepass_rewards_levelreview", level.Level, name, level.BattlePassRewardCount);
        prize.Show(level.BattlePassRewardType, level.BattlePassRewardId, level.BattlePassRewardCount);
    }
}
