/*
 * Turns the server's switch texts into yes or no answers and one number for the rest of the
 * client. Each property looks its switch up at every read, so a changed list shows at the next
 * read without any event. Whether "0" or "1" means true depends on the helper that the property
 * uses.
 */
using static Tessaroon.Client.SwitchConstants;

namespace Tessaroon.Client;

// The names do not tell which way a switch reads. Those that ask for "0" are on until the server's list has come.
public sealed partial class ApplicationModel
{
    /// <summary>
    /// The limit used when the switch holds no positive whole number.
    /// </summary>
    private const int HighestStronghold = 24;

    public bool TeamShopSwitch => IsZero(BUY_TEAM_SHOP_CLOSE);
    public bool TeamAddSwitch => IsZero(BUY_TEAM_TEAM_CLOSE);
    public bool ConvertSwitch => IsZero(BUILDING_CONVERT_SPECIAL_CONTROL);
    public bool ExchangeNewBuildingSwitch => IsZero(HIDE_EXCHANGE_BY_NEW_BUILDING_SPECIAL_CONTROL);
    public bool HunterHouseSwitch => IsZero(HUNTER_HOUSE_SPECIAL_CONTROL);
    public bool TitanExtDropSwitch => IsZero(TITAN_EXT_DROP_CLOSE);
    public bool ColorBlindnessClose => IsZero(COLOR_BLINDNESS_CLOSE);
    public bool UseCodeGiftSwitch => IsZero(GIFTCODE_FUNC_SPECIAL_CONTROL);
    public bool ChapterMissionSwitch => IsZero(CHAPTER_SPECIAL_CONTROL);
    public bool OpenPellmoraAd => IsZero(watch_advertisement_special_control);

    /// <summary>
    /// The class name is needed because the property has the constant's own name and would
    /// otherwise refer to itself.
    /// </summary>
    public bool S3_STAGE_CLOSE => IsOne(SwitchConstants.S3_STAGE_CLOSE);
    public bool CloseMaxPveEnergy => IsOne(MAX_PVEENERGY_CLOSE_SWITCH);
    public bool SUPPORT_CLOSE => IsOne(SwitchConstants.SUPPORT_CLOSE);
    public bool POP_INVITE_CLOSE => IsOne(SwitchConstants.POP_INVITE_CLOSE);
    public bool LEAGUE_WAR_CLOSE => IsOne(SwitchConstants.LEAGUE_WAR_CLOSE);
    public bool LEAGUE_WAR_CHEST_CLOSE => IsOne(SwitchConstants.LEAGUE_WAR_CHEST_CLOSE);
    public bool Login_Broadcast_Close => IsOne(top_player_login_broadcast_close);
    /// <summary>
    /// Turned round: only "1" closes it, and any other value leaves it open.
    /// </summary>
    public bool Is_HeroDispatch_Open => !IsOne(HERO_DISPATCH_CLOSE);

    /// <summary>
    /// Depends on GlobalConstants alone, not on the server's list.
    /// </summary>
    public bool IsGuestLoginOpen => GlobalConstants.IsAudit;

    /// <summary>
    /// "30" gives 30, while "0", "-5" or a text that is no number gives 24.
    /// </summary>
    public int StrongholdLevelLimit =>
        int.TryParse(GetSwitch(STRONGHOLD_LEVEL_LIMIT), out var limit) && limit > 0 ? limit : HighestStronghold;
}
