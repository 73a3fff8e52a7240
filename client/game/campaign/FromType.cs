namespace Tessaroon.Client;

/// <summary>Where a granted reward came from.</summary>
public enum FromType
{
    FROM_PVP_BOX = 0,
    FROM_STAGE_LEVEL = 1,
    FROM_GIFT = 2,
    FROM_DIAMOND_GIFT_BAG = 3,
    FROM_REWARD_VIDEO = 4,
    FROM_RESOLVE_HERO = 5,
    FROM_ALLIANCEWAR = 6,
    FROM_REWARD_VIDEO_WATCH_TOWER = 7,
    FROM_TAROT = 8,
    FROM_SevenDaily = 9,
    FROM_RESET_HERO_TALENT = 10,
    FROM_CHAPTER_MISSION = 11,
    FROM_USE_CODE_GIFT = 12,
    From_Exp_Item_Product = 13,
}
