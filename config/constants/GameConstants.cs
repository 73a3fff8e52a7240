/*
 * Turns rows of the constants table into typed values that the rest of the program reads by name.
 * Each field initializer hands a ValueForm parser and a built-in value to Required or Optional,
 * which take the field's own name as the table key. Building the fields does not touch the table;
 * a lookup and parse happen when Value is read, and the result is kept until the row changes. An
 * absent row or malformed text yields the built-in value. All walks the same fields by reflection,
 * so a new public field joins it without being registered.
 */
using System.Reflection;
using System.Runtime.CompilerServices;
using static Tessaroon.Config.ValueForm;

namespace Tessaroon.Config;

/// <summary>The named constants, each under its key: <c>GameConstants.CHAT_CHARACTER_NUMBER.Value</c>. Times are seconds.</summary>
public static class GameConstants
{
    // Content update and loading screen
    /// <summary>Seconds. While it is absent, each downloader keeps its own time-out and tries.</summary>
    public static readonly Constant<float> Single_Download_Overtime = Optional(Positive(Float), 10f);

    /// <summary>Tries of one download, the first included. There is always one, also with 0.</summary>
    public static readonly Constant<int> Single_Download_retrytime = Optional(Int, 3);

    /// <summary>
    /// Positive runs Float first and then refuses 0 and below, so "0" raises a FormatException,
    /// which Constant catches, logs and answers with 5.
    /// </summary>
    public static readonly Constant<float> Silent_Download_time = Required(Positive(Float), 5f);
    public static readonly Constant<IReadOnlyList<string>> LOADING_TIPS_1 =
        Optional(ListOf(Text), ["building_more_desc_001", "battle_tips_relation", "ui_tips_content_TeamCost"]);

    // Account and profile
    public static readonly Constant<(int Min, int Max)> PLAYER_NAME_CHARACTER_NUMBER = Required(Bounds, (2, 14));
    /// <summary>
    /// Int allows a sign and surrounding blanks but no decimal point: " 100 " is 100, while "100.0"
    /// is malformed. It checks form, not range.
    /// </summary>
    public static readonly Constant<int> PLAYER_NAME_CHANGE_COST = Required(Int, 100);
    /// <summary>
    /// Only an absolute address passes the form; a bare host name or an ftp address is logged as
    /// malformed.
    /// </summary>
    public static readonly Constant<string> RENAME_TURN_TO_WEB_HTTP = Required(WebAddress, "");
    public static readonly Constant<string> TESSAROON_WEB_ADDRESS_NAME = Required(WebAddress, "");
    /// <summary>
    /// Stays a string. Text accepts whatever the row holds, so "50" is used only when the row is
    /// absent.
    /// </summary>
    public static readonly Constant<string> SIGN_FACEBOOK_REWARD_NUMBER = Required(Text, "50");
    public static readonly Constant<int> VERIFY_CODE_INTERVAL_TIME = Optional(Int, 30);
    /// <summary>
    /// The built-in text carries a {0} slot for the user id. WebAddress checks the text with the
    /// slot still unfilled.
    /// </summary>
    public static readonly Constant<string> ZOMBIE_TEST_QUEST_URL = Optional(WebAddress, "https://tessaroon.example/survey?uid={0}");

    // Chat, mail and invitations
    public static readonly Constant<int> CHAT_CHARACTER_NUMBER = Required(Int, 120);
    public static readonly Constant<int> INVITE_OPEN_LEVEL = Optional(Int, 1);
    /// <summary>
    /// A row changes this value only; Invitations.GuestLevel is a separate compile-time constant
    /// that is also 5.
    /// </summary>
    public static readonly Constant<int> BE_INVITED_LEVEL_LIMIT = Optional(Int, 5);
    public static readonly Constant<string> INVITE_REWARD_LEVEL_REQUEST = Required(Text, "5");
    public static readonly Constant<int> INVITE_FRIENDS_PANEL_FUCTION_LEVEL = Required(Int, 0);
    public static readonly Constant<int> INVITE_FRIENDS_PANEL_FUCTION_APPER_TIME = Required(Int, 86_400);

    /// <summary>Milliseconds.</summary>
    public static readonly Constant<int> RECELL_LEADER_NEED_INACTIVE_TIME = Required(Int, 604_800_000);

    /// <summary>Milliseconds.</summary>
    public static readonly Constant<int> RECELL_LEADER_NEED_JOIN_TIME = Required(Int, 86_400_000);

    // Alliance, war and titan hunt
    public static readonly Constant<(int Min, int Max)> ALLIANCE_NAME_CHARACTER_NUMBER = Required(Bounds, (3, 14));
    /// <summary>
    /// Written as "0,100". Equal bounds pass and parts after the second are ignored, but "100,0" or
    /// a lone "100" is malformed and gives the built-in pair.
    /// </summary>
    public static readonly Constant<(int Min, int Max)> ALLIANCE_DESCRIPTION_CHARACTER_NUMBER = Required(Bounds, (0, 100));
    public static readonly Constant<int> ALLIANCE_LABELS_SELECTED_MAX_NUMBER = Required(Int, 3);
    public static readonly Constant<(int Min, int Max)> ALLIANCE_CUP_SECTION = Required(Bounds, (0, 3000));
    /// <summary>
    /// Positive keeps 0 away from code that divides by this unit. With the built-in section of 0 to
    /// 3000, a unit of 100 makes 30 steps.
    /// </summary>
    public static readonly Constant<int> ALLIANCE_CUP_SECTION_UNIT = Required(Positive(Int), 100);
    public static readonly Constant<int> ALLIANCE_NOTICE_CHARACTER_NUMBER = Required(Int, 200);
    public static readonly Constant<int> ALLIANCE_CREATE_COST = Optional(Int, 0);
    public static readonly Constant<int> ALLIANCE_WAR_NEED_HUMAN_LEVEL = Required(Int, 5);
    public static readonly Constant<int> ALLIANCE_WAR_NEED_WAR_SCORE = Required(Int, 0);
    public static readonly Constant<int> ALLIANCE_WAR_CHEST_MAX_NUMBER = Optional(Int, 0);

    /// <summary>The tip texts take the three figures in the order first, third, second.</summary>
    public static readonly Constant<IReadOnlyList<int>> ALLIANCE_WAR_CHEST_ADD_NUMBER = Required(ListOf(Int, least: 3), [10, 20, 30]);

    /// <summary>One group for each row of the reward list; a group's second id is a zombie, the others are items.</summary>
    public static readonly Constant<IReadOnlyList<IReadOnlyList<int>>> TITAN_SERUM_DROP_LIST =
        Required(ListOf(ListOf(Int), separator: ';'), []);

    // Shop, VIP and season pass
    /// <summary>Days.</summary>
    public static readonly Constant<int> VIP_MAX_TIME = Required(Int, 365);

    /// <summary>
    /// One day. Positive refuses 0 here, whereas the plain Long of the next three constants lets it
    /// through.
    /// </summary>
    public static readonly Constant<long> VIP_GET_REWARD_TIME = Required(Positive(Long), 86_400L);
    /// <summary>
    /// Three days, 3 × 86,400.
    /// </summary>
    public static readonly Constant<long> VIP_INVALID_TIME = Required(Long, 259_200L);
    public static readonly Constant<long> VIP_INVALIDED_TIME = Required(Long, 259_200L);
    public static readonly Constant<long> VIP_PAY_NOTICE_TIME = Required(Long, 604_800L);
    public static readonly Constant<int> BATTLEPASS_FEATURE_OPEN_LEVEL = Optional(Int, 0);
    public static readonly Constant<int> BATTLEPASS_ICON_APPEAR_LEVEL = Optional(Int, 0);
    public static readonly Constant<int> BATTLEPASS_ICON_APPEAR_BEFORE_SECS = Optional(Int, 0);

    // Player state and rewards
    public static readonly Constant<long> INIT_FOOD_LIMIT = Required(Long, 1000L);
    public static readonly Constant<long> INIT_IRON_LIMIT = Required(Long, 1000L);
    public static readonly Constant<long> INIT_PEOPLE_LIMIT = Required(Long, 100L);
    public static readonly Constant<int> INIT_TOKEN_PVP_PRE = Required(Int, 10);
    public static readonly Constant<int> INIT_TOKEN_ALLIANCE_BOSS_PRE = Required(Int, 5);
    public static readonly Constant<int> TOWER_ENERGY_MAX_NUM = Optional(Int, 10);
    public static readonly Constant<long> NEW_PLAYER_NO_AD_NEED_TIME = Optional(Long, 259_200L);
    public static readonly Constant<int> NEW_PLAYER_NO_AD_NEED_LEVEL = Optional(Int, 10);
    /// <summary>
    /// FloatDigits takes digits and a decimal point only: "0.5" fits, but "-0.5", " 0.5" and "5e-1"
    /// are malformed. Zero is accepted.
    /// </summary>
    public static readonly Constant<float> DROP_ITEM_TIME_3_STAR = Optional(FloatDigits, 0.5f);
    public static readonly Constant<float> DROP_ITEM_TIME_4_STAR = Optional(FloatDigits, 0.5f);
    public static readonly Constant<float> DROP_ITEM_TIME_5_STAR = Optional(FloatDigits, 0.5f);
    public static readonly Constant<float> DROP_ITEM_TIME_NORMAL = Optional(FloatDigits, 0.5f);

    // Home city
    public static readonly Constant<int> WATCHTOWER_COLLECT_RES_TIME = Required(Positive(Int), 3600);
    /// <summary>
    /// Whole seconds above 0; "2.5" does not parse as a long and gives 20.
    /// </summary>
    public static readonly Constant<long> PLANE_ANI_STAYTIME = Required(Positive(Long), 20L);
    public static readonly Constant<long> PLANE_ANI_OUTTIME = Required(Positive(Long), 40L);
    /// <summary>
    /// Float treats a comma as a thousands separator, never as a decimal mark: "1,200" is 1200 and
    /// "1,5" is 15.
    /// </summary>
    public static readonly Constant<float> CITY_BIRDS_FLYING_SPEED = Required(Positive(Float), 200f);
    /// <summary>
    /// Plain Float, so 0 is allowed for a first appearance at once, unlike the speed and the
    /// interval, which must be above 0.
    /// </summary>
    public static readonly Constant<float> CITY_BIRDS_FIRST_APPEAR_TIME = Required(Float, 20f);
    public static readonly Constant<float> CITY_BIRDS_INTERVAL_TIME = Required(Positive(Float), 60f);
    public static readonly Constant<float> CITY_DRAGON_FLYING_SPEED = Required(Positive(Float), 300f);
    public static readonly Constant<float> CITY_DRAGON_FIRST_APPEAR_TIME = Required(Float, 40f);
    public static readonly Constant<float> CITY_DRAGON_INTERVAL_TIME = Required(Positive(Float), 120f);

    // Heroes, artifacts and training
    /// <summary>Without it, artifacts stay closed.</summary>
    public static readonly Constant<int> ARTIFACT_NEED_CASTLE_LEVEL = Optional(Int, int.MaxValue);

    /// <summary>
    /// The built-in weights add up to 100. A row needs only one part to be accepted, so check Count
    /// before indexing; one bad part, as in "20,x", rejects the whole row.
    /// </summary>
    public static readonly Constant<IReadOnlyList<int>> COLOR_BASIC_WEIGHT_NUM = Required(ListOf(Int), [20, 20, 20, 20, 20]);
    /// <summary>
    /// The text is split at commas before Float sees it, so "1,000" becomes the two values 1 and 0.
    /// </summary>
    public static readonly Constant<IReadOnlyList<float>> NFT_HERO_MF_VALUE = Required(ListOf(Float), [1f, 2f, 3f, 4f, 5f]);
    public static readonly Constant<float> NFT_HERO_MF_VALUE_MAX = Required(Float, 1000f);
    public static readonly Constant<int> MAX_BREED_AMOUNT = Required(Int, 5);
    public static readonly Constant<int> PASSIVE_SKILL_LEVEL_UP_EXP_TOKEN = Required(Positive(Int), 10);
    /// <summary>
    /// "10.0" reads as 10. "10.5" overflows and "-10" has a wrong format; both are caught and give
    /// the built-in 10.
    /// </summary>
    public static readonly Constant<int> DISPATCH_REFRESH_COST = Required(IntDigits, 10);
    public static readonly Constant<int> TALENT_UNLOCK_CASTLE_LEVEL = Required(Int, 1);

    /// <summary>In ten-thousandths.</summary>
    public static readonly Constant<float> TALENT_RESET_QORB_RETURN_PROPORTION = Required(Float, 5000f);

    // Campaign and battle
    public static readonly Constant<int> S1_CHAPTER_SUM = Optional(Int, 23);
    public static readonly Constant<int> S1_COMPLETE_LEVELID = Optional(Int, 0);
    public static readonly Constant<int> S2_COMPLETE_LEVELID = Optional(Int, 0);
    public static readonly Constant<int> S3_COMPLETE_LEVELID = Optional(Int, 0);
    public static readonly Constant<int> S4_COMPLETE_LEVELID = Optional(Int, 0);
    /// <summary>
    /// The empty list comes only from the built-in value: an empty text splits into one empty part,
    /// which Int refuses, so such a row is logged as malformed.
    /// </summary>
    public static readonly Constant<IReadOnlyList<int>> CHAPTER_SERUM_DROP_LIST = Optional(ListOf(Int), []);
    public static readonly Constant<int> ADD_TEAM_NAME_CHARACTER = Required(Int, 12);
    public static readonly Constant<int> ADD_TEAM_NAME_CHARACTER_LEFT = Required(Int, 5);
    public static readonly Constant<int> FREE_HEROS_PVE_EFFECTIVE_REWARDS = Required(Int, 5);
    public static readonly Constant<int> FREE_HEROS_PVP_EFFECTIVE_REWARDS = Required(Int, 5);
    public static readonly Constant<float> LEVEL_FIRST_PASS_AD_BONUS_PARAM = Optional(Float, 2f);

    // Ads, help and connection
    public static readonly Constant<int> AD_MOPUB_TIMEOUT = Optional(Positive(Int), 45);
    public static readonly Constant<int> AD_MOPUB_RETRY_INTE = Optional(Positive(Int), 5);
    /// <summary>
    /// A float although it counts: "20.5" is accepted and kept as it is, so a reader that needs a
    /// whole number must round.
    /// </summary>
    public static readonly Constant<float> AD_WATCHER_BOX_COUNT = Optional(Positive(FloatDigits), 20f);
    public static readonly Constant<string> COMMON_HELP_ID = Optional(Text, "14");
    public static readonly Constant<string> TAROT_HELP_ID = Optional(Text, "14");
    public static readonly Constant<int> BATTLE_KEEP_ALIVE_SECONDS = Optional(Positive(Int), 60);
    public static readonly Constant<string> PING_IP_A = Optional(Text, "");

    // Windows that can be closed for everybody; true is open
    public static readonly Constant<bool> SWITCH_OF_SHOP = Required(Switch, true);
    /// <summary>
    /// Switch compares the exact text and never throws, so "false", "00" and " 0" all leave the
    /// window open.
    /// </summary>
    public static readonly Constant<bool> SWITCH_OF_VIPVIEW = Required(Switch, true);
    public static readonly Constant<bool> SWITCH_OF_TALENT = Required(Switch, true);

    // Seven-day sign-in
    public static readonly Constant<int> SIGNIN7_HERO = Required(Int, 0);
    public static readonly Constant<IReadOnlyList<int>> SIGNIN7_ITEM = Required(ListOf(Int), []);
    /// <summary>
    /// Parsed independently of SIGNIN7_ITEM, so the two lists may differ in length: "7,8" beside
    /// "5" gives two entries and one.
    /// </summary>
    public static readonly Constant<IReadOnlyList<int>> SIGNIN7_ITEMNUMBER = Required(ListOf(Int), []);

    /// <summary>
    /// Reflection runs again at each enumeration. Every public static field must hold an IConstant,
    /// because the cast throws for others, a public const included; properties and the private
    /// helpers below are not fields and stay out.
    /// </summary>
    public static IEnumerable<IConstant> All =>
        typeof(GameConstants).GetFields(BindingFlags.Public | BindingFlags.Static).Select(each => (IConstant)each.GetValue(null)!);

    /// <summary>
    /// In a field initializer the compiler fills key with the field's name, so renaming a field
    /// makes it look up another row. Call this directly from the initializer: through a further
    /// helper, key would become that helper's name. A missing row is logged as an error when the
    /// value is read.
    /// </summary>
    private static Constant<T> Required<T>(Func<string, T> form, T fallback, [CallerMemberName] string key = "") =>
        new(key, isRequired: true, form, fallback);

    /// <summary>
    /// A missing row gives the fallback silently, though malformed text is still logged. The
    /// fallback never passes through form, here or in Required, so it may be a value that no row
    /// could produce, such as an empty list of numbers.
    /// </summary>
    private static Constant<T> Optional<T>(Func<string, T> form, T fallback, [CallerMemberName] string key = "") =>
        new(key, isRequired: false, form, fallback);
}
