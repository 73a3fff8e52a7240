/*
 * Maps the places in the dispatch windows to the keys of their texts, so that windows name a place
 * and not a key. Several places share a key, and a changed text then shows in all of them.
 */
namespace Tessaroon.Client;

// The keys of the fixed texts. Those that no window shows have no text yet; it comes with the patch that shows them.
public static partial class DispatchTaskKey
{
    public const string task_detail_exp_title = "UI_dispatch_update_003";
    public const string task_detail_exp_description = "UI_dispatch_update_004";
    /// <summary>
    /// Has the same key as task_level_up_title, so the detail window and the level-up window read
    /// alike.
    /// </summary>
    public const string task_detail_level_title = "UI_dispatch_update_001";
    /// <summary>
    /// The key is named after another feature, raids, so a change to its text may show there too.
    /// </summary>
    public const string task_detail_force_key = "raids_rank_panel_desc_005";
    public const string task_detail_reward_title = "mission_list_desc_002";
    /// <summary>
    /// Shares its key with task_item_button_dispatch.
    /// </summary>
    public const string task_detail_btn_send = "dispatch_btn_02";
    public const string task_detail_btn_onekey = "dispatch_btn_03";
    public const string task_detail_hero_list_title = "UI_dispatch_desc_002";
    public const string task_list_btn_refresh = "dispatch_btn_01";
    public const string task_list_title = "dispatch_panel_title";
    public const string task_item_button_reward = "reward_box_btn_001";
    public const string task_item_button_dispatch = "dispatch_btn_02";
    public const string task_level_up_title = "UI_dispatch_update_001";
    public const string task_level_up_subtitle = "UI_dispatch_update_005";
    public const string task_get_reward_title = "dispatch_panel_title_02";
    public const string task_get_reward_subtitle = "get_reward_panel_desc_00";
}
