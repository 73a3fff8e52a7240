namespace Tessaroon.Client;

/// <summary>Answers in the server's place while the tutorial runs, and keeps the tutorial's fights, which the server sends ahead.</summary>
public sealed partial class GuideOfflineManager : Singleton<GuideOfflineManager>, ISessionState
{
    private const int OwnBuilder = 1, UsualGems = 2, UsualProgress = 2;

    /// <summary>Null until the server has sent them.</summary>
    public List<DStageLevelBattle>? battleList { get; set; }

    public List<SCBattleResult>? battleResultList { get; set; }

    private static int Now => PlayerInfoModel.Instance.CurrentTimestamp;

    /// <summary>No amount changes by it; the next step brings them.</summary>
    public static SCHumanUpdate GetSCHumanUpdate(int guideId) => new() { human = new() };

    /// <summary>In the tutorial a training lasts two seconds.</summary>
    public static SCBuildingTimer GetSCBuildingTimer(int buildingId, int trainId) =>
        new() { id = buildingId, type = BatchTime.BatchTimer, buildId = trainId, leftTime = 2000 };

    public static SCBuildingTimer GetSCCraftBuildingTimer(int buildingId, int craftId) => new()
    {
        id = buildingId,
        type = BatchTime.BatchTimer,
        buildId = craftId,
        leftTime = (ConfCraftFormula.Get(craftId)?.produceCostTime ?? 0) * 1000L,
    };

    public static SCCraftAddItem GetSCCraftAddItem(int buildingId) =>
        new() { buildingId = buildingId, itemId = ItemInWork(buildingId), itemCount = 1 };

    public static SCCraftDrawItem GetSCCraftDrawItem(int buildingId) =>
        new() { success = true, buildingId = buildingId, itemId = ItemInWork(buildingId), num = 1 };

    public static SCMissionComplete GetSCMissionComplete(int missionSn)
    {
        var gems = ConfNewDropTemplate.Get(ConfTask.Get(missionSn)?.dropID ?? 0)?.Gem ?? UsualGems;
        return new() { missionSn = missionSn, dropInfo = [new() { type = (int)RootType.RESOURCE, amountType = 1, amount = gems }] };
    }

    /// <summary>Removes the mission and adds the next one with some progress.</summary>
    public static SCMissionUpdate GetCompleteSCMissionUpdate(int missionSn) =>
        new() { del = [missionSn], add = [new() { missionSn = missionSn + 1, progress = UsualProgress }] };

    public static void RecoverInitGuideData(int nowId) => AskForBattles();

    public static void UpgradeBuilding(int confid, int buildingId)
    {
        var end = Now + (ConfBuilding.Get(confid)?.upgradeTime ?? 0);
        UpdateFreeQueue(OwnBuilder, buildingId, eBuildingState.Upgrade, end, 0);
        HoldBackEnd();
        HomeModel.Instance.SetBuildingTime(BuildQueueModel.Instance.GetQueue(eBuildQueueType.Free));
        SCBuildingHandler.SCUpgradeBuildingResultSucceed(buildingId);
    }

    public static void UpdateFreeQueue(int queueId, int buildingId, eBuildingState state, int endTime, int lifeTime) =>
        GuideDataManager.UpdateFreeQueue(queueId, buildingId, state, endTime, lifeTime);

    /// <summary>The building goes up before the player's eyes. The step that follows finishes it.</summary>
    public void CreateBuilding(int confID, int gridID)
    {
        var home = HomeModel.Instance;
        GuideDataManager.CreateBuilding(confID, gridID, home.GetBuildings().Max(building => building.buildingId) + 1);
        HoldBackEnd();

        // The builder was sent before the building had its record, so the record gets its time now.
        home.SetBuildingTime(BuildQueueModel.Instance.GetQueue(eBuildQueueType.Free));
        GuideManager.Instance.Next();
    }

    /// <summary>Null while the fights have not arrived. Then they are asked for once more.</summary>
    public SCStageLevelBattle? GetSCStageLevelBattle(int teamId, int levelId)
    {
        if (battleList is null) return Missing<SCStageLevelBattle>();
        return new() { result = true, teamId = teamId, info = battleList.FindLast(battle => battle.levelId == levelId) };
    }

    /// <inheritdoc cref="GetSCStageLevelBattle"/>
    public SCBattleResult? GetSCBattleResult(int levelId) =>
        battleResultList is null ? Missing<SCBattleResult>() : battleResultList.Find(result => result.targetId == levelId);

    public void OnSessionEnded()
    {
        battleList = null;
        battleResultList = null;
    }

    private static void AskForBattles() => Net.Send(new CSNewPlayerBattle(), true);

    private static T? Missing<T>() where T : class
    {
        Log.Warn("关卡战斗数据为空,获取关卡战斗数据");
        AskForBattles();
        return null;
    }

    /// <summary>Holds back the message that ends the work, until the player taps "Free" or a step needs the building.</summary>
    private static void HoldBackEnd()
    {
        GuideMsgIntercept.Clear();
        GuideMsgIntercept.msgList.Add(new(MsgDef.SCRemoveBuildingWorker, new SCRemoveBuildingWorker { ids = [OwnBuilder] }));
    }

    private static int ItemInWork(int buildingId) =>
        ConfCraftFormula.Get(CraftModel.Instance.GetBuildingCraft(buildingId)?.buildId ?? 0)?.craftItem ?? 0;
}
