/*
 * Numbers the icon sets and, through the member names, also says which asset holds each set.
 * ObjectDictionary.NameOf uses the number as an index into the list of lower-case names, which is
 * sorted by value. This works only while the values run from 0 without a gap or a duplicate, as
 * they do here up to 294. The resulting name serves both as the key in the icon cache and as the
 * asset name to load, so renaming a member makes it ask for another asset.
 */
namespace Tessaroon.Client;

/// <summary>The icon sets. A set is named after its member in lower case; tables store the numbers.</summary>
public enum IconType
{
    /// <summary>
    /// Counting on from 0, HeroIcon is 10 and HeroPhoto 37. NameOf turns HeroPhoto into "heroicon",
    /// so the two share one cached set.
    /// </summary>
    None = 0, ArtifactIcon, Buff, BuildingIcon, BuildingFunction, MainUI, BattleUI, BattlePassIcon, TroopsIcon, MissionIcon, HeroIcon,
    HeroIconGuide, HeroSmallImage, HeroFrame, HeroCardBg, HeroSkillIcon, HeroTypeIcon, Token, Item, WorldMap, MonsterIcon, Monthly,
    MonthlyBg, Shop, BattleUIMatch, FightAres, Raids, TrainIcon, Alliance, CountryIcon, Summon, SummonMonthAdd, Chat, Setting, Gift,
    Friend, Public, HeroPhoto, Talent, HeadBgIcon, HeadPinIcon, Tarot, MineBattle, BabylonTower,

    /// <summary>
    /// The number written at the start of each group is the one that would follow anyway:
    /// BabylonTower is 43. A member added before it without a number would also become 44. C#
    /// accepts such a duplicate, but the list of names would then be one longer and every later
    /// number would find the wrong name.
    /// </summary>
    SummonMonthAdd_5406 = 44, SummonMonthAdd_5101, SummonMonthAdd_5204, SummonMonthAdd_5305, SummonMonthAdd_5505, SummonMonthAdd_5413,
    SummonMonthAdd_5115, SummonMonthAdd_5215, SummonMonthAdd_5514, SummonMonthAdd_5319, SummonMonthAdd_5218, SummonMonthAdd_5122,
    SummonMonthAdd_5219, SummonMonthAdd_5416, SummonMonthAdd_5519, SummonMonthAdd_5322, SummonMonthAdd_5326, SummonMonthAdd_5422,

    /// <summary>
    /// SummonMonthAddEvent_16 is 75, so the MythicTitanBgAdd members take 76 to 80.
    /// </summary>
    SummonMonthAddEvent_3 = 62, SummonMonthAddEvent_4, SummonMonthAddEvent_5, SummonMonthAddEvent_6, SummonMonthAddEvent_7,
    SummonMonthAddEvent_8, SummonMonthAddEvent_9, SummonMonthAddEvent_10, SummonMonthAddEvent_11, SummonMonthAddEvent_12,
    SummonMonthAddEvent_13, SummonMonthAddEvent_14, SummonMonthAddEvent_15, SummonMonthAddEvent_16, MythicTitanBgAdd_700001,
    MythicTitanBgAdd_700002, MythicTitanBgAdd_700003, MythicTitanBgAdd_700004, MythicTitanBgAdd_700005,

    /// <summary>
    /// This group fills 81 to 208. The letter after "bm_" is part of the name and tells sets apart:
    /// bm_y_beach_1 is 99 and bm_g_beach_1 is 178. Capitals are lost in the set's name, so
    /// bm_b_ChristmasTown_1 loads "bm_b_christmastown_1", and two members must not differ in letter
    /// case alone.
    /// </summary>
    bm_b_graveyard_1 = 81, bm_b_nightForest_1, bm_b_snowForest_1, bm_b_snowStone_1, bm_b_underground_1, bm_g_canyon_1, bm_g_castle_1,
    bm_g_castleRuin_1, bm_g_creek_1, bm_g_forest_1, bm_g_lake_1, bm_g_stonehenge_1, bm_g_village_1, bm_p_bridge_1, bm_p_darkSea_1,
    bm_p_deadWood_1, bm_r_flameCity_1, bm_r_lava_1, bm_y_beach_1, bm_y_dutchVillage_1, bm_y_relic_1, bm_y_trojanWar_1, bm_g_greenSnow_1,
    bm_g_hills_1, bm_g_landscape_1, bm_b_glacier_1, bm_b_snowTown_1, bm_p_marsh_1, bm_y_colorBridge_1, bm_y_arena_1, bm_y_pyramid_1,
    bm_y_temple_1, bm_g_arthur_1, bm_g_hercules_1, bm_b_lostTemple_1, bm_p_dragon_1, bm_y_banquet_1, bm_b_ChristmasTown_1,
    bm_p_nightMarket_1, bm_g_battlefield_1, bm_g_garden_1, bm_b_valhalla_1, bm_g_forestRelics_1, bm_p_cave_1, bm_p_darkCanyon_1,
    bm_p_enchantedForest_1, bm_y_port_1, bm_b_cape_1, bm_g_easter_1, bm_p_valleyAltar_1, bm_g_wetlands_1, bm_p_buried_1,
    bm_r_ancientBattlefield_1, bm_r_midsummerFestival_1, bm_y_oasis_1, bm_b_underwater_1, bm_b_vortex_1, bm_g_seaTemple_1,
    bm_p_worldTree_1, bm_y_cliffMountains_1, bm_y_pirateShip_1, bm_p_halloween_1, bm_y_plague_1, bm_b_highway_1, bm_b_school_1,
    bm_b_supermarket_1, bm_b_classroom_1, bm_b_police_1, bm_y_playground_1, bm_g_ruins_1, bm_g_park_1, bm_g_square_1,
    bm_r_militaryBase_1, bm_g_parking_1, bm_y_library_1, bm_p_gas_1, bm_g_zoo_1, bm_g_residential_1, bm_g_wedding_1,
    bm_y_nuclearPowerPlant_1, bm_g_hospital_1, bm_b_casino_1, bm_p_militaryBase_1, bm_g_street_1, bm_y_restaurant_1, bm_g_laboratory_1,
    bm_g_smallSquare_1, bm_y_field_1, bm_g_market_1, bm_b_cathedral_1, bm_b_cityHall_1, bm_b_playground_1, bm_p_bathroom_1,
    bm_y_exerciseYard_1, bm_p_garbage_1, bm_b_bank_1, bm_y_lobby_1, bm_g_beach_1, bm_g_kitchen_1, bm_y_postOffice_1, bm_r_slagArena_1,
    bm_r_spikedArena_1, bm_g_subway_1, bm_p_stoneArena_1, bm_p_gasArena_1, bm_y_burnArena_1, bm_b_riverside_1, bm_b_villageWharf_1,
    bm_g_wildForest_1, bm_p_cemetery_1, bm_p_hunterCamp_1, bm_p_stream_1, bm_y_wildernessVillage_1, bm_b_ridge_1, bm_y_valley_1,
    bm_y_office_1, bm_y_halloweenbar_1, bm_r_crater_1, bm_g_sawmill_1, bm_g_cave_1, bm_b_mountainbase_1, bm_b_undergroundgarden_1,
    bm_b_parkpath_1, bm_p_mine_1, bm_p_miningfarm_1, bm_p_relicsofcivilization_1, bm_y_wilderness_1, bm_y_powerplant_1,

    /// <summary>
    /// Up to step_20 the value is the step plus 208, so step_20 is 228.
    /// </summary>
    UI_guide_scene_step_1 = 209, UI_guide_scene_step_2, UI_guide_scene_step_3, UI_guide_scene_step_4, UI_guide_scene_step_5,
    UI_guide_scene_step_6, UI_guide_scene_step_7, UI_guide_scene_step_8, UI_guide_scene_step_9, UI_guide_scene_step_10,
    UI_guide_scene_step_11, UI_guide_scene_step_12, UI_guide_scene_step_13, UI_guide_scene_step_14, UI_guide_scene_step_15,
    UI_guide_scene_step_16, UI_guide_scene_step_17, UI_guide_scene_step_18, UI_guide_scene_step_19, UI_guide_scene_step_20,
    /// <summary>
    /// Step 22 stands before step 21, so they are 229 and 230. Sorting them would swap the numbers
    /// that tables store. From step_23, which is 231, the value is the step plus 208 again.
    /// </summary>
    UI_guide_scene_step_22, UI_guide_scene_step_21, UI_guide_scene_step_23, UI_guide_scene_step_24, UI_guide_scene_step_25,
    UI_guide_scene_step_26, UI_guide_scene_step_27, UI_guide_scene_step_28, UI_guide_scene_step_29, UI_guide_scene_step_30,
    UI_guide_scene_step_31, UI_guide_scene_step_32, UI_guide_scene_step_33, UI_guide_scene_step_34, UI_guide_scene_step_35,
    UI_guide_scene_step_36, UI_guide_scene_step_37, UI_guide_scene_step_38, UI_guide_scene_step_39, UI_guide_scene_step_40,
    UI_guide_scene_step_41, UI_guide_scene_step_42, UI_guide_scene_step_43, UI_guide_scene_step_44, UI_guide_scene_step_45,
    /// <summary>
    /// The zeros belong to the name: step_001 is 256 and a different set from step_1, which is 209.
    /// This second run ends with step_037 at 292.
    /// </summary>
    UI_guide_scene_step_46, UI_guide_scene_step_47, UI_guide_scene_step_001, UI_guide_scene_step_002, UI_guide_scene_step_003,
    UI_guide_scene_step_004, UI_guide_scene_step_005, UI_guide_scene_step_006, UI_guide_scene_step_007, UI_guide_scene_step_008,
    UI_guide_scene_step_009, UI_guide_scene_step_010, UI_guide_scene_step_011, UI_guide_scene_step_012, UI_guide_scene_step_013,
    UI_guide_scene_step_014, UI_guide_scene_step_015, UI_guide_scene_step_016, UI_guide_scene_step_017, UI_guide_scene_step_018,
    UI_guide_scene_step_019, UI_guide_scene_step_020, UI_guide_scene_step_021, UI_guide_scene_step_022, UI_guide_scene_step_023,
    UI_guide_scene_step_024, UI_guide_scene_step_025, UI_guide_scene_step_026, UI_guide_scene_step_027, UI_guide_scene_step_028,
    UI_guide_scene_step_029, UI_guide_scene_step_030, UI_guide_scene_step_031, UI_guide_scene_step_032, UI_guide_scene_step_033,
    UI_guide_scene_step_034, UI_guide_scene_step_035, UI_guide_scene_step_036, UI_guide_scene_step_037,

    /// <summary>
    /// NFTHeroFrame is 294, the highest value, so a new member belongs after it as 295. Until then
    /// NameOf finds no name for 295 and returns the digits "295".
    /// </summary>
    NFTHeroBg = 293, NFTHeroFrame,
}
