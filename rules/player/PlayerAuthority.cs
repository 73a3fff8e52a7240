namespace Tessaroon.Rules;

/// <summary>The things that a sub-account or a studio account may be allowed.</summary>
public static class PlayerAuthority
{
    public const int PVE_DAILY_WEEKLY_WORLD = 1;
    public const int PVE_MONTH_TOWER = 2;
    public const int PVP_RAID = 3;
    public const int PVE_TITAN = 4;
    public const int HERO_LEVELUP = 5;
    public const int BUILDING_LEVELUP = 6;
    public const int ITEM_PRODUCE = 7;
    public const int ZOMBIE_BREAKUP = 8;
    public const int HERO_UPGREADE = 9;
    public const int HERO_SKILL_LEVELUP = 10;
    public const int Market_Buy = 11;
    public const int SHOP_BUY = 13;
    public const int ZombieHatch = 14;

    /// <summary>To found, join, leave or edit an alliance.</summary>
    public const int ALLIANCE_CHANGE = 10001;
    public const int NICKNAME_AVATAR_CHANGE = 10002;
    public const int CHAT = 10003;
    public const int FRIEND_INVITE = 10004;
    public const int MAIL_DELETE = 10005;
    public const int BUILDING_BUY = 10006;
    public const int Market_Sell = 10010;
    public const int STUDIO_CREATE_ALLIANCE = 20001;
    public const int STUDIO_ASCENDE_HERO = 20002;
    public const int STUDIO_DISPOSE_ZOMBIE = 20003;
    public const int STUDIO_LEVELUP_PASSIVESKILL = 30001;
    public const int STUDIO_INCUBATE = 30002;
    public const int STUDIO_USE_SERUM_BUY_FIGHTER = 30003;
    public const int STUDIO_MERGE_NFT_MATERIAL = 30004;
    public const int STUDIO_BUY_EXPBAG = 30005;
    public const int Studio_Levelup_Talent = 30006;
    public const int Studio_Market = 30008;
}
