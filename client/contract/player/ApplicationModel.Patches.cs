/*
 * Turns switch values and test flags into yes-or-no properties that the game can ask for.
 */
using static Tessaroon.Client.SwitchConstants;

namespace Tessaroon.Client;

public sealed partial class ApplicationModel
{
    /// <summary>
    /// The class name is needed, as the bare name would mean this property itself.
    /// </summary>
    public bool BEGINNER_GUIDE_SPECIAL_CONTROL => IsOne(SwitchConstants.BEGINNER_GUIDE_SPECIAL_CONTROL);
    public bool FamilySwitch => IsZero(FAMILY_SYSTEM_CLOSE);

    public bool YearHeroSummonClose => IsZero(YEAR_HERO_SUMMON_CLOSE);
    public bool OfflineGuideSwitch => IsZero(OFFLINE_GUIDE_CLOSE);

    public bool NewBattleItemSwitch => TitanExtDropSwitch;

    public bool IsCustomGiftOpen => IsZero(custom_package_special_control);
    /// <summary>
    /// The answer of the A/B test goes first; the switch counts only when that answer is null.
    /// </summary>
    public bool WorldEnterEffectSwitch => AbTestSays("worldEffect") ?? IsZero(WORLD_ENTER_EFFECT_SPECIAL_CONTROL);

    public bool OpenSignIn => IsOne(SEVEN_DAILY_OPEN_SWITCH);
    public bool OpenNewbieQuest => OpenNewbieQuest_AB && IsOne(BEGINNER_QUEST_OPEN);

    public bool OpenNewbieQuest_AB => isNewbieQuestAb_CanShow;
}
