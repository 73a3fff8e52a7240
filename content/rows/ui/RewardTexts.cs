namespace Tessaroon.Rows;

/// <summary>What the reward windows and the tip of a new level say.</summary>
internal sealed class RewardTexts : RowSet
{
    protected override void Write()
    {
        Text("common_rewards_title_txt", "Rewards", "Belohnungen");
        Text("get_reward_panel_title_001", "For you!", "Für dich!");
        Text("get_reward_panel_desc_001", "Look what came.", "Gerade angekommen.");
        Text("video_panel_title_001", "A present!", "Ein Geschenk!");
        Text("ad_key9", "With best wishes for your city.", "Mit besten Wünschen für deine Stadt.");
        Text("signIn7_14", "Today's gift", "Geschenk des Tages");
        Text("raid_get_reward_title_001", "Raid box", "Raubzugtruhe");
        Text("titan_hunt_panel_btn_001", "Rewards", "Belohnungen");
        Text(
            "reward_no_address",
            "With an e-mail or a linked account, you can find your city again after logging out.",
            "Mit einer E-Mail oder einem gekoppelten Konto findest du nach dem Abmelden in deine Stadt zurück.");
        Text("level_up_tip", "Level {0}!", "Stufe {0}!");
    }
}
