namespace Tessaroon.Client;

/// <summary>What a server with a month race reports of it. The race's own window comes with a patch.</summary>
internal static class MonthRacePopUps
{
    [PopUp(MessageQueueType.MonthRaceReward)]
    private static void ShowResults(object? results = null) => WindowManager.ShowWindow(WindowType.Window_MonthRaceResults, results);

    [PopUp(MessageQueueType.MonthRacePassReward)]
    private static void ShowPassReward(SCAllPassReward reward) => RewardPopUp.Show(
        reward.dropInfo, FromType.FROM_DIAMOND_GIFT_BAG, title: GameText.Of("event_quest_tier_completed_txt"));
}
