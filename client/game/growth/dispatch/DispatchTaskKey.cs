namespace Tessaroon.Client;

/// <summary>The keys of the texts that the errands' windows fill in by code. Their fixed texts stand in the templates.</summary>
public static partial class DispatchTaskKey
{
    public const string task_detail_level_display_subtitle = "UI_dispatch_update_002";
    public const string task_detail_level_display_level_format = "UI_Window_HeroAscension_02";
    public const string task_detail_hero_be_dispatched = "UI_dispatch_desc_003";
    public const string task_detail_score_key = "UI_dispatch_desc_001";
    public const string task_detail_hero_full = "UI_dispatch_tips_002";
    public const string task_detail_cannot_dispatch = "UI_dispatch_tips_003";
    public const string task_detail_exp_tips = "UI_dispatch_tips_001";
    public const string task_detail_onekey_error = "UI_dispatch_tips_008";
    public const string task_list_time_title = "UI_dispatch_refresh_001";
    public const string task_list_btn_level = "UI_Windows_Vurerev_mine_info_level";
    public const string task_list_refresh_title = "errand_renew_title";
    public const string task_list_refresh_description = "UI_dispatch_refresh_002";
}
