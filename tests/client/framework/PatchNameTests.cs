using System.Reflection;

namespace Tessaroon.Client.Tests;

/// <summary>Patches find these by name. The game calls many of them never, or under another name, so nothing else would miss them.</summary>
public sealed class PatchNameTests
{
    private static readonly Dictionary<Type, string> Names = new()
    {
        [typeof(PersistentRootScript)] = "Init",
        [typeof(AssetBundleLoader)] = "recycleLoadRet",
        [typeof(AssetBundleLoadUtility)] = "FixShaders",
        [typeof(ItemTipsScript)] = "HideTipChildUI",
        [typeof(SoundManager)] = "SoundType VOICE_CD_TIME",
        [typeof(UIFaceManager)] = "chatOpening m_chatAvailable",
        [typeof(BlackTransitionsManager)] = "StartBlackTime StartBlackDuration",
        [typeof(WidgetHelper)] = "AddChild SetGameActive RefreshItemList",
        [typeof(Net)] = "Send",
        [typeof(NewChatNet)] = "Send",
        [typeof(NetManager)] = "Send Connect ReConnect",
        [typeof(NewChatNetManager)] = "Send Connect ReConnect",
        [typeof(Window_GmScript.HotDownloadScript)] = "OnConfrim",
        [typeof(GotoUtil)] = "GetBuildingIdOrGridId GotoAlliance GotoMap",
        [typeof(BuildingMgr)] = "MainCamera MoveToPosCallback",
        [typeof(BuildingClickLogic)] = "Dispose",
        [typeof(Window_RateScript)] = "UpdateData",
        [typeof(Window_BuildCraftConsume)] = "CloseShopCallback InitData",
        [typeof(Window_BuildCraftResearchDone)] = "InitData",
        [typeof(Window_CraftCostConsumeTip)] = "InitData",
        [typeof(Window_BuildCraftDone)] = "InitData",
        [typeof(CraftModel)] = "GetBuildingResearchSkipCost GetBuildingCraftSkipCost",
        [typeof(CraftData)] = "SetTokenDict RefreshCraftTokenData RefreshItemInfo",
        [typeof(BuildCraftItemScript)] = "OnResearch OnCraft OnCraftingFree",
        [typeof(TrainModel)] = "GetNeedTime",
        [typeof(TrainData)] = "ItemData",
        [typeof(Window_TroopLevelUpScript)] = "addbuff IsMax",
        [typeof(HomeRole)] = "CreateRole",
        [typeof(HomePerson)] = "CreatePerson",
        [typeof(HomeMonster)] = "CreateMonster",
        [typeof(HomeZombie)] = "Createzombie",
        [typeof(HomeZombieMgr)] = "SetRailVisible",
        [typeof(HomeRoleSign)] = "ReloadZombie OnClose",
        [typeof(HomeZombieSign)] = "ReloadZombie OnClose",
        [typeof(HomeBirdFlockLogic)] = "CreateBirdFlock",
        [typeof(HomeDragon)] = "CreateDragon",
        [typeof(Window_HeroBreakUp)] = "ChangeCostFoodNum ChangeCostIronNum RefreshTokenUI ClickHero BreakUpSort",
        [typeof(HeroBreakUpItem)] = "ChangeItemNum",
        [typeof(Window_HeroDispatch)] = "TryToGuide",
        [typeof(DispatchTaskKey)] =
            "task_detail_exp_title task_detail_exp_description task_detail_level_title task_detail_force_key task_detail_reward_title "
            + "task_detail_btn_send task_detail_btn_onekey task_detail_hero_list_title task_list_btn_refresh task_list_title "
            + "task_item_button_reward task_item_button_dispatch task_level_up_title task_level_up_subtitle task_get_reward_title "
            + "task_get_reward_subtitle",
        [typeof(Window_TalentReset)] = "ClickItemReset",
        [typeof(Window_HeroInfoScript)] = "onHandleHeroClassTip onHandleHeroFamilyTip",
        [typeof(HeroModel)] = "OpenWindowShopNFT",
        [typeof(AllianceApplyItemScript)] = "GetAllianceApplyItem",
        [typeof(AllianceInfoScript)] = "InfoType",
        [typeof(AllianceMemberListScript)] = "MemberListType",
        [typeof(ChapterMissionItemScript)] = "GetChapterMissionItem",
        [typeof(ActivityModel)] =
            "SetTarotConf SetTarotInfo SetTarotLastSelect SetTodayCalendarGift "
            + "GetSelectRewardTime SetSelectRewardTime GetLastDiamondTime SetLastDiamondTime",
        [typeof(GiftType)] = "BattlePassGift",
        [typeof(EmailModel)] = "UpDateData",
    };

    [Fact]
    public void What_patches_know_by_name_is_still_there()
    {
        var missing =
            from each in Names
            from name in each.Value.Split(' ')
            where !Has(each.Key, name)
            select $"{each.Key.Name}.{name}";
        Assert.Empty(missing);
    }

    private static bool Has(Type? type, string name)
    {
        const BindingFlags Declared =
            BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static | BindingFlags.DeclaredOnly;
        return type is not null && (type.GetMember(name, Declared).Length > 0 || Has(type.BaseType, name));
    }
}
