/*
 * Lists windows to open, each paired with a function that makes its data. RoundBenchmark walks the
 * list from top to bottom in each of its rounds and calls the function just as it shows the
 * window. The table itself is built once, but the properties above it ask the client's models anew
 * at each read, so a later round sees what the player owns by then. Those models must be filled
 * first: the entries for mail and for the player's own alliance rely on the login, the wait for a
 * letter and the joining that come before the first round.
 */
using msg;
using Tessaroon.Client;
using Tessaroon.Config;
using Tessaroon.Rules;
using Id = Tessaroon.Client.WindowType;

namespace Tessaroon.Benchmarks;

/// <summary>
/// The windows that a player of day 30 can open, with what their doors hand over. Not among them: the way in, the platform's store,
/// films, and a few questions and results that follow from others.
/// </summary>
internal static class WindowVisits
{
    /// <summary>
    /// The hero with the highest FightNum, the first of them if several tie. The result windows
    /// read this twice, for before and after, and so show the same hero on both sides. The
    /// exclamation mark checks nothing: without heroes this is null.
    /// </summary>
    private static HeroData Hero => HeroModel.Instance.All.MaxBy(hero => hero.FightNum)!;
    /// <summary>
    /// The player needs at least one troop. Without one the index fails when a window's data is
    /// made, not when the table is built. The level-up result gets the same troop as before and
    /// after.
    /// </summary>
    private static TroopData Troop => TroopModel.Instance.All[0];
    /// <summary>
    /// Fetches the artifacts again at each read, so the level-up result, which names this twice,
    /// asks the model twice. It needs at least one artifact.
    /// </summary>
    private static ArtifactData Artifact => ArtifactModel.Instance.GetArtifactDatas()[0];
    /// <summary>
    /// The highest farm, looked up at each read. The upgrade entry reads it three times, for type,
    /// config and id; these belong together because nothing changes the city between the reads.
    /// </summary>
    private static HomeBuildingData Farm => Building(eBuildingType.Farm);
    /// <summary>
    /// The training window and the one that appoints a hero to train both take their building id
    /// from here, so they concern the same camp.
    /// </summary>
    private static HomeBuildingData Camp => Building(eBuildingType.TrainingCamp);
    /// <summary>
    /// Supplies both the id and the level of the crafting window, so the two must come from the
    /// same building.
    /// </summary>
    private static HomeBuildingData Forge => Building(eBuildingType.Forge);
    /// <summary>
    /// Read when a window opens, so it follows the player's progress between rounds. The level and
    /// team windows go on to its CurLevelInfo and need that to be there as well; the chapter box
    /// takes the chapter itself.
    /// </summary>
    private static ChapterInfo Chapter => WorldMapModel.Instance.CurChapterInfo!;
    /// <summary>
    /// Only the id is handed over, and the windows for using and adding an item get the same one.
    /// The bag must hold something, or the index fails.
    /// </summary>
    private static int Item => ItemModel.Instance.GetAllValues()[0].ID;
    /// <summary>
    /// These do not come from the player's models, so the three reward windows can open without
    /// anything having been won.
    /// </summary>
    private static List<DBonus> Rewards => MadeUpRewards.Chest;

    /// <summary>What a window is given. The data is made when it is opened.</summary>
    public static readonly (int Window, Func<object?> Data)[] All =
    [
        // Account and settings.
        Plain(Id.Window_SetNameAndHead), Plain(Id.Window_GameSetting), Plain(Id.Window_LanguageList), Plain(Id.Window_ColorBlindness),
        Plain(Id.Window_TwiceNotarizeForFaceBook), Plain(Id.Window_SwitchAccount), Plain(Id.Window_GiftCode),
        Plain(Id.Window_RecentActivity),
        With(Id.Window_SetHead, () => new Window_SetHeadScript.Param()),
        With(Id.Window_ChangeName, () => new Window_ChangeNameScript.Param("Mayor")),
        Plain(Id.Window_Rate),

        // Questions, bag and rewards.
        With(Id.Window_TwiceNotarize, () => new Window_TwiceNotarizeScript.Param("reconnect_title_network", "reconnect_title_network")),
        With(Id.Window_TwiceTokenConfirm, () => new Window_TwiceTokenConfirmScript.Param(NeedGemNum: 50)),
        With(Id.Window_TwiceTokenConfirm1,
            () => new Window_TwiceTokenConfirm1Script.Param("Finish?", "It is nearly done.", NeedGemNum: 50)),
        With(Id.Window_RedTwiceNotarize, () => new Window_RedTwiceNotarizeScript.Param("log_out_guest", "log_out_guest")),
        With(Id.Window_TwiceResourceLimitEnough, () => new Window_TwiceResourceLimitEnoughScript.Param()),
        With(Id.Window_FunctionOpenTip,
            () => new Window_FunctionOpenTip.Param("log_out_guest", "log_out_guest", "mail_main_panel_btn_001")),
        With(Window_RewardScript.WindowId, () => new Window_RewardScript.Param(Rewards)),
        With(Id.Window_SummonBoxGetReward, () => new Window_SummonBoxGetReward.Param((int)FromType.FROM_GIFT, null, null, Rewards, null)),
        Plain(Id.WINDOW_BAG),
        With(Id.Window_BagUseItem1, () => new Window_BagUseItem1Script.Param(Item)),
        With(Id.Window_BagUseItem2, () => new Window_BagUseItem2Script.Param(Title: "Full", Info: "The store is full.")),
        With(Id.Window_BagUseItem3, () => new Window_BagUseItem3Script.Param(Item)),
        With(Id.Window_AddItem, () => new Window_AddItemScript.Param(Item)),

        // City and workshops.
        With(Id.Window_ConstrustList, () => new Window_ConstrustListScript.Param(Farm.gridType)),
        With(Id.Window_BuildingUpGrade, () => new Window_BuildingUpGradeScript.Param(Farm.buildingType, Farm.config, Farm.buildingId)),
        With(Id.Window_BuildingInfo, () => new Window_BuildingInfoScript.Param(Farm.buildingType, Farm.config, Farm.buildingId)),
        With(Id.Window_BuildingConvert, () => new Window_BuildingConvertScript.Param(Farm)),
        With(Id.Window_BuildQueueNotEnough, () => new Window_BuildQueueNotEnoughScript.Param(50, Farm.buildingId)),
        Plain(Id.Window_WatchTower),
        With(Id.Window_BuildCraft, () => new Window_BuildCraftScript.Param(Forge.buildingId, Forge.level)),
        With(Id.Window_BuildCraftDone, () => new Window_BuildCraftDone.Param(ConfCraftFormula.Get(4)!.craftItem, 5)),
        With(Id.Window_BuildCraftResearchDone, () => 8),
        With(Id.Window_BuildTrain, () => new Window_BuildTrainScript.Param(Camp.buildingId, Camp.level)),
        With(Id.Window_BuildTrainResearchDone, () => 3),
        With(Id.Window_HeroAppointTrainNFT, () => new Window_HeroAppointTrainNFT.Param(Camp.buildingId, OpenHeroInfoType.None)),
        Plain(Id.Window_RewardVideoShow),

        // Heroes.
        With(Id.WINDOW_HEROLIST, () => new Window_HeroList.Param(OnClickHeroType.ShowInfo, ShowType.Hero)),
        With(Id.WINDOW_HEROINFO, () => new Window_HeroInfoScript.Param(Hero, OpenHeroInfoType.FromHeroList)),
        With(Id.WINDOW_HEROLEVELUP, () => new Window_HeroLevelUpScript.Param(Hero, OpenHeroInfoType.FromHeroList)),
        With(Id.Window_HeroAscended, () => new Window_HeroAscendedScript.Param(Hero)),
        With(Id.Window_HeroLevelUpResult, () => new Window_HeroLevelUpResult.Param(Hero, Hero)),
        With(Id.Window_HeroAscendResult, () => new Window_HeroAscendResultScript.Param(Hero, 1, Hero)),
        With(Id.Window_ExtenHeroBag, () => new Window_ExtenHeroBagScript.Param(84, 89)),
        With(Id.Window_Talent, () => new Window_Talent.Param(Hero)),
        Plain(Id.Window_HeroBreakUp), Plain(Id.Window_HeroDispatch), Plain(Id.Window_HeroDispatchTaskLevel),
        With(Id.Window_HeroDispatchDetail, () => DispatchModel.Instance.TaskList[0]),

        // Troops and artifacts.
        Plain(Id.Window_TroopList),
        With(Id.Window_TroopInfo, () => new Window_TroopInfoScript.Param(Troop, OpenTroopInfoType.FromBag)),
        With(Id.Window_TroopLevelUp, () => new Window_TroopLevelUpScript.Param(Troop)),
        With(Id.Window_TroopLevelUpResult, () => new Window_TroopLevelUpResultScript.Param(Troop, Troop)),
        Plain(Id.Window_ArtifactInventory),
        With(Id.Window_ArtifactInfo, () => new Window_ArtifactInfoScript.Param(ArtifactInfoType.AIT_One, Artifact)),
        With(Id.Window_ArtifactLevelUp, () => new Window_ArtifactLevelUpScript.Param(Artifact)),
        With(Id.Window_ArtifactEvolve, () => new Window_ArtifactEvolveScript.Param(Artifact)),
        With(Id.Window_ArtifactLevelUpResult, () => new Window_ArtifactLevelUpResultScript.Param(Artifact, Artifact, [])),

        // Campaign, fights and raids.
        With(Id.Window_LevelInfo, () => new Window_LevelInfoScript.Param(Chapter.CurLevelInfo!.Id)),
        With(Id.Window_ChapterBox, () => new Window_ChapterBoxScript.Param(Chapter, false)),
        With(Id.Window_ChapterBoxGetReward,
            () => new Window_ChapterBoxGetRewardScript.Param(FromType.FROM_STAGE_LEVEL, DDropInfo: Rewards)),
        Plain(Id.Window_ChapterMission), Plain(Id.Window_NewChapterOpen),
        With(Id.Window_OutOfPveEnergy, () => new Window_OutOfPveEnergyScript.Param(EnergyType.PveEnergy)),
        With(Id.Window_EditTeam, () => EditTeamParamMain.OfLevel(Chapter.CurLevelInfo!.Id)),
        With(Id.WINDOW_RAIDSREADYTOBATTLE, () => new Window_RaidReadyToBattleScript.Param(OpenRaidReadyToBattleType.FromWatchTower)),
        Plain(Id.Window_EnemyRaid), Plain(Id.Window_RaidBoxReward),

        // Alliance.
        Plain(Id.Window_Alliance), Plain(Id.Window_AllianceOption), Plain(Id.Window_AllianceJurisdictionExplain),
        Plain(Id.Window_AllianceNotice),
        With(Id.Window_AllianceInfo, () => new Window_AllianceInfoScript.Param(AllianceModel.Instance.MyAllianceInfo.Id)),
        With(Id.Window_AllianceTwiceNotarize, () => new Window_AllianceTwiceNotarizeScript.Param("log_out_guest", "log_out_guest")),
        Plain(Id.Window_AllianceTitanHunt), Plain(Id.Window_AllianceTitanDamageList), Plain(Id.Window_AllianceTitanAtkNumList),
        Plain(Id.Window_TitanReward), Plain(Id.Window_AllianceWarAttackInfo), Plain(Id.Window_AllianceWarDescription),

        // Shop and season pass.
        With(Id.Window_Shop, () => new Window_ShopScript.Param(OpenShopType.Gems)),
        With(Id.Window_BuyResItem,
            () => new Window_BuyResItemScript.Param(IconType.Token, "icon_resource_food", "Bread", "Fresh", 10, 20, 5)),
        With(Id.Window_GetAward, () => new Window_GetAwardScript.Param("Bought", IconType.Token, "icon_resource_food", "20")),
        Plain(Id.Window_GetDiamond), Plain(Id.Window_BuyVip), Plain(Id.Window_VipPast), Plain(Id.Window_VipRenew),
        Plain(Id.Window_RechargeError),
        Plain(Id.Window_BattlePass), Plain(Id.Window_BattlePassGift),
        With(Id.Window_BattlePassOpen, () => new Window_BattlePassOpenScript.Param("A new season", "It has begun.")),

        // Chat, mail, missions and tarot.
        Plain(Id.Window_Chat), Plain(Id.Window_ChatBlockList), Plain(Id.Window_ChatRule), Plain(Id.Window_ChatRoomList),
        With(Id.WINDOW_PLAYERINFO, () => new Window_RaidPlayerInfo.Param(3)),
        With(Id.Window_Rank, () => new Window_RankScript.Param(RankType.GLOBALRANK)),
        Plain(Id.Window_Email),
        With(Id.Window_NormalEmail, () => new Window_NormalEmailScript.Param(EmailModel.Instance.totalEmailDatas[0])),
        With(Id.Window_Friend, () => new Window_Friend.Param(Window_Friend.Prompt)),
        Plain(Id.Window_Mission), Plain(Window_SignIn.WindowId), Plain(Window_SignInPop.WindowId),
        Plain(Id.Window_TarotSelect), Plain(Id.Window_TarotDrawCard), Plain(Id.Window_TarotRewardsRecord),
    ];

    /// <summary>
    /// The exclamation mark only quiets the compiler. If the city lacks such a building, an entry
    /// that reads a member, such as Farm.gridType, throws while its data is made, whereas the
    /// convert entry would pass the null on to its window.
    /// </summary>
    private static HomeBuildingData Building(eBuildingType type) => HomeModel.Instance.GetMaxLevelBuilding(type)!;

    /// <summary>
    /// For a window that needs no data. The visitor calls the function without a check, so there
    /// must be one even here: Plain(Id.Window_Email) gives the window's id with a function that
    /// returns null.
    /// </summary>
    private static (int Window, Func<object?> Data) Plain(int window) => (window, () => null);

    /// <summary>
    /// Stores the function without calling it. That matters because the table is filled when it is
    /// first used, and an entry evaluated then would keep one hero or building for all rounds. A
    /// plain number works too: the 8 of Window_BuildCraftResearchDone is boxed as an object. The
    /// parameter's type promises data that is not null, which sets these entries apart from those
    /// of Plain.
    /// </summary>
    private static (int Window, Func<object?> Data) With(int window, Func<object> data) => (window, data);
}
