using static Tessaroon.Config.GameConstants;

namespace Tessaroon.Rows;

/// <summary>The values of the named constants. Those that are left out keep their built-in ones.</summary>
internal sealed class ConstantRows : RowSet
{
    public const int ArtifactHall = 6;

    private const int Hour = 3600;
    private const int Day = 24 * Hour;
    private const int Open = 1;

    protected override void Write()
    {
        Account();
        Alliance();
        Passes();
        City();
        Heroes();
        Campaign();
    }

    private void Account()
    {
        Set(Silent_Download_time, 5);
        Set(PING_IP_A, "127.0.0.1");
        Set(PLAYER_NAME_CHARACTER_NUMBER, 2, 14);
        Set(PLAYER_NAME_CHANGE_COST, 100);
        Set(RENAME_TURN_TO_WEB_HTTP, $"{StartRows.Site}/rename");
        Set(TESSAROON_WEB_ADDRESS_NAME, StartRows.Site);
        Set(SIGN_FACEBOOK_REWARD_NUMBER, 50);
        Set(TAROT_HELP_ID, 15);
        Set(CHAT_CHARACTER_NUMBER, 120);
        Set(INVITE_REWARD_LEVEL_REQUEST, 5);
        Set(BE_INVITED_LEVEL_LIMIT, InviteRows.CodesEndAt);

        // No level is this low, so the prompt to invite friends never pops up by itself.
        Set(INVITE_FRIENDS_PANEL_FUCTION_LEVEL, 0);
        Set(INVITE_FRIENDS_PANEL_FUCTION_APPER_TIME, Day);
        Set(SIGNIN7_HERO, HeroIds.Aldo);
        Set(SIGNIN7_ITEM, [.. SignInRows.Luggage.Select(each => each.Item)]);
        Set(SIGNIN7_ITEMNUMBER, [.. SignInRows.Luggage.Select(each => each.Count)]);
    }

    private void Alliance()
    {
        Set(RECELL_LEADER_NEED_INACTIVE_TIME, 7 * Day * 1000);
        Set(RECELL_LEADER_NEED_JOIN_TIME, Day * 1000);
        Set(ALLIANCE_NAME_CHARACTER_NUMBER, 3, 14);
        Set(ALLIANCE_DESCRIPTION_CHARACTER_NUMBER, 0, 100);
        Set(ALLIANCE_LABELS_SELECTED_MAX_NUMBER, 3);
        Set(ALLIANCE_CUP_SECTION, 0, 3000);
        Set(ALLIANCE_CUP_SECTION_UNIT, 100);
        Set(ALLIANCE_NOTICE_CHARACTER_NUMBER, 200);
        Set(ALLIANCE_CREATE_COST, 40);
        Set(ALLIANCE_WAR_NEED_HUMAN_LEVEL, 12);
        Set(ALLIANCE_WAR_NEED_WAR_SCORE, 0);
        Set(ALLIANCE_WAR_CHEST_MAX_NUMBER, 100);
        Set(ALLIANCE_WAR_CHEST_ADD_NUMBER, 30, 10, 20);
        Set(INIT_TOKEN_ALLIANCE_BOSS_PRE, 3);

        // Titans of six stars and more add a rune, and the stronger the titan, the rarer the sleepwalker.
        var titanDrops = Enumerable.Range(1, 10)
            .Select(stars => $"{(stars > 5 ? ItemIds.Rune(stars - 5) : 0)},{SleepwalkerIds.Snuffle + (stars / 2)}");
        Set(TITAN_SERUM_DROP_LIST, string.Join(';', titanDrops));
    }

    private void Passes()
    {
        Set(SWITCH_OF_SHOP, Open);
        Set(SWITCH_OF_VIPVIEW, Open);
        Set(VIP_MAX_TIME, 365);
        Set(VIP_GET_REWARD_TIME, Day);
        Set(VIP_INVALID_TIME, 3 * Day);
        Set(VIP_INVALIDED_TIME, 3 * Day);
        Set(VIP_PAY_NOTICE_TIME, 3 * Day);
        Set(BATTLEPASS_FEATURE_OPEN_LEVEL, 5);
        Set(BATTLEPASS_ICON_APPEAR_LEVEL, 5);
    }

    private void City()
    {
        Set(INIT_FOOD_LIMIT, 1000);
        Set(INIT_IRON_LIMIT, 1000);
        Set(INIT_PEOPLE_LIMIT, 50);
        Set(WATCHTOWER_COLLECT_RES_TIME, Hour);
        Set(AD_WATCHER_BOX_COUNT, 5);
        Set(PLANE_ANI_STAYTIME, 20);
        Set(PLANE_ANI_OUTTIME, 40);
        Set(CITY_BIRDS_FLYING_SPEED, 110);
        Set(CITY_BIRDS_FIRST_APPEAR_TIME, 12);
        Set(CITY_BIRDS_INTERVAL_TIME, 50);
        Set(CITY_DRAGON_FLYING_SPEED, 160);
        Set(CITY_DRAGON_FIRST_APPEAR_TIME, 40);
        Set(CITY_DRAGON_INTERVAL_TIME, 120);
    }

    private void Heroes()
    {
        Set(ARTIFACT_NEED_CASTLE_LEVEL, ArtifactHall);
        Set(COLOR_BASIC_WEIGHT_NUM, 20, 20, 20, 20, 20);
        Set(NFT_HERO_MF_VALUE, 1, 2, 3, 4, 5);
        Set(NFT_HERO_MF_VALUE_MAX, 1000);
        Set(MAX_BREED_AMOUNT, 5);
        Set(PASSIVE_SKILL_LEVEL_UP_EXP_TOKEN, 10);
        Set(DISPATCH_REFRESH_COST, 10);
        Set(SWITCH_OF_TALENT, Open);
        Set(TALENT_UNLOCK_CASTLE_LEVEL, 5);
        Set(TALENT_RESET_QORB_RETURN_PROPORTION, 10_000);
    }

    private void Campaign()
    {
        Set(INIT_TOKEN_PVP_PRE, 5);
        Set(TOWER_ENERGY_MAX_NUM, 10);
        Set(S1_CHAPTER_SUM, Place.All.Count);
        Set(S1_COMPLETE_LEVELID, LevelIds.Of(Place.All.Count, LevelIds.BossStage));
        Set(S2_COMPLETE_LEVELID, LevelIds.Of(36, LevelIds.BossStage));
        Set(S3_COMPLETE_LEVELID, LevelIds.Of(48, LevelIds.BossStage));
        Set(CHAPTER_SERUM_DROP_LIST, [.. Enumerable.Range(1, 30).Select(Chapter.ZestAt)]);
        Set(ADD_TEAM_NAME_CHARACTER, 12);
        Set(ADD_TEAM_NAME_CHARACTER_LEFT, 5);
        Set(FREE_HEROS_PVE_EFFECTIVE_REWARDS, 5);
        Set(FREE_HEROS_PVP_EFFECTIVE_REWARDS, 5);
        Set(LEVEL_FIRST_PASS_AD_BONUS_PARAM, 2);
    }

    private void Set(IConstant constant, params int[] numbers) => Set(constant, string.Join(',', numbers));

    private void Set(IConstant constant, string value) => Add(new ConfConstants(constant.Key, value));
}
