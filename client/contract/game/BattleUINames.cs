/*
 * Holds picture names as compile-time constants, each built by nameof from its own identifier, so
 * that battle_aim_lock holds the text "battle_aim_lock". Renaming a member therefore also changes
 * the string that is asked for, without any compile error. Being constants, the values are copied
 * into the assemblies that use them, which need a rebuild after a change.
 */
namespace Tessaroon.Client;

/// <summary>Names of pictures that a patch may use for the battle.</summary>
public static class BattleUINames
{
    public const string battlegrid_green_square = nameof(battlegrid_green_square);
    public const string battlegrid_red_square = nameof(battlegrid_red_square);
    public const string battle_aim_lock = nameof(battle_aim_lock);
    public const string battle_element_selected = nameof(battle_element_selected);
    /// <summary>
    /// The avatar frames differ only in their last word, so a name can be put together from a
    /// colour; "top" sits in the same series but is no colour.
    /// </summary>
    public const string battle_frame_avatar_blue = nameof(battle_frame_avatar_blue);
    public const string battle_frame_avatar_gold = nameof(battle_frame_avatar_gold);
    public const string battle_frame_avatar_green = nameof(battle_frame_avatar_green);
    public const string battle_frame_avatar_purple = nameof(battle_frame_avatar_purple);
    public const string battle_frame_avatar_red = nameof(battle_frame_avatar_red);
    public const string battle_frame_avatar_top = nameof(battle_frame_avatar_top);
    /// <summary>
    /// Capitals inside a name are part of the string: an ordinal comparison with
    /// "battle_frame_barbg" fails.
    /// </summary>
    public const string battle_frame_barBg = nameof(battle_frame_barBg);
    /// <summary>
    /// The energy and health bars are numbered from 1, not from 0.
    /// </summary>
    public const string battle_frame_barEnergy1 = nameof(battle_frame_barEnergy1);
    public const string battle_frame_barEnergy2 = nameof(battle_frame_barEnergy2);
    public const string battle_frame_barHp1 = nameof(battle_frame_barHp1);
    public const string battle_frame_barHp2 = nameof(battle_frame_barHp2);
    public const string battle_frame_bottom_tutorial_left_top = nameof(battle_frame_bottom_tutorial_left_top);
    public const string battle_frame_bottom_tutorial_right_top = nameof(battle_frame_bottom_tutorial_right_top);
    /// <summary>
    /// Each of these three names begins with the one before it, so a search by prefix for the first
    /// also finds the other two; compare whole names.
    /// </summary>
    public const string battle_frame_button_auto = nameof(battle_frame_button_auto);
    public const string battle_frame_button_auto_on = nameof(battle_frame_button_auto_on);
    public const string battle_frame_button_auto_on_full = nameof(battle_frame_button_auto_on_full);
    public const string battle_frame_button_flee = nameof(battle_frame_button_flee);
    public const string battle_frame_end_defeat = nameof(battle_frame_end_defeat);
    public const string battle_frame_end_victory = nameof(battle_frame_end_victory);
    public const string battle_frame_hitNum = nameof(battle_frame_hitNum);
    public const string battle_frame_items_bg = nameof(battle_frame_items_bg);
    public const string battle_frame_items_frame = nameof(battle_frame_items_frame);
    public const string battle_frame_top_elemental_helper = nameof(battle_frame_top_elemental_helper);
    public const string battle_frame_top_loot_chest = nameof(battle_frame_top_loot_chest);
    public const string battle_frame_top_loot_resources = nameof(battle_frame_top_loot_resources);
    /// <summary>
    /// Has no prefix in common with its neighbours, so the set cannot be picked out by "battle".
    /// </summary>
    public const string color9 = nameof(color9);
    /// <summary>
    /// The markers run from 1 to 5 without a gap. A name made from an index that starts at 0 needs
    /// 1 added: index 0 gives enemy_collision_marker_1, and index 5 would give a name that is not
    /// listed here.
    /// </summary>
    public const string enemy_collision_marker_1 = nameof(enemy_collision_marker_1);
    public const string enemy_collision_marker_2 = nameof(enemy_collision_marker_2);
    public const string enemy_collision_marker_3 = nameof(enemy_collision_marker_3);
    public const string enemy_collision_marker_4 = nameof(enemy_collision_marker_4);
    public const string enemy_collision_marker_5 = nameof(enemy_collision_marker_5);
    /// <summary>
    /// The two dusts end in a letter of their own, while the potion has a bare name.
    /// </summary>
    public const string item_antidote_dust_b = nameof(item_antidote_dust_b);
    public const string item_antidote_dust_r = nameof(item_antidote_dust_r);
    public const string item_antidote_potion = nameof(item_antidote_potion);
    public const string item_hail_of_arrows = nameof(item_hail_of_arrows);
    public const string item_hail_of_spears = nameof(item_hail_of_spears);
}
