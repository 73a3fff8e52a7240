namespace Tessaroon.Client;

/// <summary>One entry of the recent rewards. It grows by a line for each further row of cells.</summary>
public sealed class RecentActivityItemScript : Component
{
    private const int Columns = 7;
    private const float HeadHeight = 138, LineHeight = 150, CellScale = 0.8f;

    [Child("Text_Time")] private readonly Text Text_Time = null!;
    [Child("Text_Name")] private readonly Text Text_Name = null!;
    [Child("Rewards")] private readonly SceneObject Rect_AwardContent = null!;

    private readonly List<AwardItemScript1> cells = [];

    /// <summary>Empty for a source that this version does not know.</summary>
    public static string GetStringKeyByRewardType(int rewardType) => (RewardHeading)rewardType switch
    {
        RewardHeading.Titan => "setting_reward_show_panel_titan_reward_desc",
        RewardHeading.War => "setting_reward_show_panel_reward_desc_002",
        RewardHeading.Campaign => "setting_reward_show_panel_reward_desc_001",
        RewardHeading.Mission => "setting_reward_show_panel_reward_desc_003",
        RewardHeading.SignIn => "setting_reward_show_panel_reward_desc_004",
        RewardHeading.Shop => "setting_reward_show_panel_reward_desc_006",
        RewardHeading.Present => "setting_reward_show_panel_reward_desc_005",
        RewardHeading.City => "defeated_panel_btn_001",
        RewardHeading.Tarot => "setting_reward_show_panel_reward_desc_007",
        RewardHeading.Artifact => "summon_artifact_name_001",
        RewardHeading.Errand => "setting_reward_show_panel_reward_desc_008",
        RewardHeading.Raid => "recent_activity_source_receivedpvpeventrewards",
        RewardHeading.RareTitan => "setting_reward_show_mythic_titan_reward_desc",
        _ => "",
    };

    public void SetData(DRewardRecord record)
    {
        Text_Name.Value = GameText.Of(GetStringKeyByRewardType(record.rewardType));
        Text_Time.Value = TimeHelper.GetDateText3(TimeHelper.JavaLongTimeToDateTime(record.rewardTime));
        while (cells.Count < record.rewards.Count) cells.Add(AwardItemScript1.Create(Rect_AwardContent));
        Loot.Show([.. cells], record.rewards, CellScale);
        Transform.Height = HeadHeight + LineHeight * ((record.rewards.Count + Columns - 1) / Columns);
    }
}
