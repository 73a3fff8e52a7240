namespace Tessaroon.Client;

/// <summary>Daily quests, with the time until they begin anew.</summary>
public sealed class BattlePassChallengsItem2 : BattlePassQuestRow
{
    [Child("Rect_Title/Time/Text")] private readonly TimeLeftText Text_Time = null!;

    protected override void Tick()
    {
        var sinceMidnight = PlayerInfoModel.Instance.CurrentTimestampMiSecond % TimeSpan.MillisecondsPerDay;
        Text_Time.Show(
            (TimeSpan.MillisecondsPerDay - sinceMidnight) / 1000,
            static time => GameText.Of("ui_battlepass_challenges_daily_tasks_time", time));
    }
}
