namespace Tessaroon.Client;

/// <summary>Answers in the server's place while the tutorial runs, and keeps the tutorial's fights, which the server sends ahead.</summary>
public sealed class GuideOfflineManager : Singleton<GuideOfflineManager>, ISessionState
{
    private const int OwnBuilder = 1, UsualGems = 2, UsualProgress = 2;

    private readonly bool isOfflineGuide = true;

    /// <summary>Null until the server has sent them.</summary>
    public List<DStageLevelBattle>? battleList { get; set; }

    public List<SCBattleResult>? battleResultList { get; set; }

    public bool IsOfflineGuide => isOfflineGuide;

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

    public static SCTrainAddHero GetSCTrainAddHero(int buildingId) => new() { buildingId = buildingId };

    public static SCTrainDrawHero GetSCTrainDrawHero(int buildingId) => new() { success = true, buildingId = buildingId };

    public static SCMissionComplete GetSCMissionComplete(int missionSn)
    {
        var gems = ConfNewDropTemplate.Get(ConfTask.Get(missionSn)?.dropID ?? 0)?.Gem ?? UsualGems;
        return new() { missionSn = missionSn, dropInfo = [new() { type = (int)RootType.RESOURCE, amountType = 1, amount = gems }] };
    }

    /// <summary>Removes the mission and adds the next one with some progress.</summary>
    public static SCMissionUpdate GetCompleteSCMissionUpdate(int missionSn) =>
        new() { del = [missionSn], add = [new() { missionSn = missionSn + 1, progress = UsualProgress }] };

    public static SCMissionUpdate GetSCMissionUpdate(int missionSn) => GuideDataManager.GetSCMissionUpdate(missionSn);

    public static SCBuildingTrain GetSCBuildingTrain(int buildingId, int gridId, int confID, int status) =>
        GuideDataManager.GetSCBuildingTrain(buildingId, gridId, confID, status, new());

    public static SCBuildingCraft GetSCBuildingCraft(int buildingId, int gridId, int confID, int status) =>
        GuideDataManager.GetSCBuildingCraft(buildingId, gridId, confID, status, new());

    /// <summary>Without stats, unlike that of <see cref="GuideDataManager"/>.</summary>
    public static DContractHero CreateDHero(long heroInstanceId, int confId) =>
        new() { confId = confId, id = heroInstanceId, isNew = true, level = 1, rank = 1, skillLevel = 1 };

    public static void RecoverInitGuideData(int nowId) => AskForBattles();

    /// <summary>Does nothing. <see cref="GuideDataManager"/> has an operation of the same name, which does it.</summary>
    public static void RecoverMapLevelGuideData() { }

    public static void OnNext() => RecoverData(ConfGuideClient.Get(GuideManager.Instance.Id));

    public static void RecoverData(ConfGuideClient? row)
    {
        if (row is not null) SCAccountHandler.OnSCHumanUpdate(GetSCHumanUpdate(row.sn));
    }

    public static void GetSaveNameAndAvatar(out string name, out string avatarSn) =>
        GuideDataManager.GetSaveNameAndAvatar(out name, out avatarSn);

    public static void SetNameAndAvatar(string name, string avatarSn) => GuideDataManager.SetNameAndAvatar(name, avatarSn);

    public static void AddBuildingData(int buildingId, int confid, int gridID, int state) => NotificationManager.Instance.Notify(
        ApplicationCMD.SET_BUILDING,
        HomeModel.Instance.SetBuilding(GuideDataManager.AddCommonBuildingData(buildingId, confid, gridID, state)));

    public static void UpgradeBuilding(int confid, int buildingId)
    {
        var end = Now + (ConfBuilding.Get(confid)?.upgradeTime ?? 0);
        UpdateFreeQueue(OwnBuilder, buildingId, eBuildingState.Upgrade, end, 0);
        HoldBackEnd();
        HomeModel.Instance.SetBuildingTime(BuildQueueModel.Instance.GetQueue(eBuildQueueType.Free));
        SCBuildingHandler.SCUpgradeBuildingResultSucceed(buildingId);
    }

    public static ConfBuilding? OnBuidlingUpgrade(int buildingId, eBuildingState state) =>
        GuideDataManager.OnBuidlingUpgrade(buildingId, state);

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

    public void OnGuideComplete() => GuideDataManager.SendComplete();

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
