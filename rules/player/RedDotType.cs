namespace Tessaroon.Rules;

/// <summary>The keys under which the badges count.</summary>
public static class RedDotType
{
    public const int Task = 101;
    public const int Bag = 201;
    public const int Troops = 202;
    public const int BattleItem = 203;
    public const int Materials = 204;
    public const int Ascension = 2041;
    public const int Crafting = 2042;
    public const int General = 205;
    public const int Utility = 206;
    public const int Emblems = 207;
    public const int HeadAvatars = 208;
    public const int HeadBackgrounds = 209;
    public const int HeadPins = 210;
    public const int Advance = 211;
    public const int Artifacts = 212;
    public const int HeroListAll = 301;
    public const int Zombie = 311;
    public const int ExpItem = 331;
    public const int HeroToggle = 341;
    public const int Email = 401;
    public const int Summon = 501;
    public const int Alliance = 601;
    public const int AllianceChat = 602;
    public const int AllianceMeeageChat = 603;
    public const int AllianceWar = 604;
    public const int ShopGiftBag = 701;
    public const int ShopGiftBagButton = 702;
    public const int Quests = 801;
    public const int QuestsVureRev = 802;
    public const int QuestsMineLog = 803;
    public const int QuestsMapVureRev = 804;
    public const int BattlePass = 901;
    public const int BattlePass_Challengs = 902;
    public const int BattlePass_Rewards = 903;
    public const int ChapterMission = 1001;
    public const int HeroAppointment = 1201;
    public const int RaidSeasonReward = 1301;
    public const int SignIn = 1401;
}
