/*
 * Plays the city's work on the device by changing the home model and the free build queue
 * directly. Construction starts in StartWork, which fills the queue and then lets the home model
 * take its time from it; IdleBuilder undoes both. Training goes another way: OnTrainFree makes up
 * the server's answers and feeds them to the training model and the building handler in the order
 * of a real training. Queue and buildings are shared state, so a change to one usually needs the
 * other to follow.
 */
namespace Tessaroon.Client;

// Building, upgrading, training and fighting without the server.
public sealed partial class GuideDataManager
{
    private const int OwnBuilder = 1;

    private static HomeModel Home => HomeModel.Instance;

    private static BuildQueueData FreeQueue => BuildQueueModel.Instance.GetQueue(eBuildQueueType.Free);

    private static int Now => PlayerInfoModel.Instance.CurrentTimestamp;

    public static void CreateBuilding(int confID, int gridID, int instanceId)
    {
        var building = AddCommonBuildingData(instanceId, confID, gridID, (int)eBuildingState.Construct);
        // The work starts before the home model has the new record. GuideOfflineManager therefore
        // sets the building's time once more after this method returns.
        StartWork(confID, instanceId, eBuildingState.Construct);
        SCBuildingHandler.OnSCBuyBuildingSuccess(instanceId);
        Home.SetBuilding(building);
        FitOut(building);
    }

    /// <summary>Puts the building on its next level.</summary>
    public static ConfBuilding? OnBuidlingUpgrade(int buildingId, eBuildingState state)
    {
        // The next level is the config row whose sn is one higher, so the levels of a building
        // need consecutive numbers: 1004 is followed by 1005. Null means that the building, its
        // config or a next row is missing, and then nothing has changed.
        if (Home.GetBuildingByBId(buildingId) is not { config: { } before } building) return null;
        if (ConfBuilding.Get(before.sn + 1) is not { } next) return null;
        building.buildingType = (eBuildingType)next.buildingClass;
        building.config = next;
        building.level = next.level;
        building.State = state;
        NotificationManager.Instance.NotifyImmediate(ApplicationCMD.SET_BUILDING, building);
        if (building.buildingType == eBuildingType.Stronghold) HomeGridLockModel.Instance.SetUnlockArea(next.level);
        return next;
    }

    public static void UpdateFreeQueue(int queueId, int buildingId, eBuildingState state, int endTime, int lifeTime)
    {
        var queue = FreeQueue;
        queue.queueId = queueId;
        queue.buildingId = buildingId;
        queue.queueState = state;
        queue.endTime = endTime;
        queue.lifeTime = lifeTime;
    }

    /// <summary>Stops the builder's work, whatever it was.</summary>
    internal static void IdleBuilder()
    {
        // The id is read first because the next call sets the queue's building to 0.
        var building = FreeQueue.buildingId;
        UpdateFreeQueue(OwnBuilder, 0, eBuildingState.Idle, -1, 0);
        if (Home.GetBuildingByBId(building) is not { } busy) return;
        busy.State = eBuildingState.Idle;
        busy.timerEndTime = 0;
        BuildingTipModel.Instance.SetBuildingTime(busy);
        NotificationManager.Instance.NotifyImmediate(ApplicationCMD.SET_BUILDING, busy);
    }

    public static void SetBuildingRes(int gridId, int resAmount)
    {
        if (Home.GetBuildingByGId(gridId) is { } building) building.SetResource(resAmount);
        else Log.Warn($"<color=red>homeBuildingData is null ! gridId:{gridId}</color>");
    }

    /// <summary>Ends a training at once and hands out what came of it.</summary>
    /// <param name="expItemSn">An experience item, or a hero.</param>
    public void OnTrainFree(int buildingId, int expItemSn, int num)
    {
        TrainModel.Instance.SCTrainAddHero(GetSCTrainAddHero(buildingId, expItemSn));
        // The timer is built for the first formula and its time is then set to 0, so the training
        // counts as run out before its result is drawn.
        var timer = GetSCBuildingTimer(buildingId, FirstFormula);
        timer.leftTime = 0;
        SCBuildingHandler.SCBuildingTimerSucceed(timer);
        var drawn = GetSCTrainDrawHero(buildingId, expItemSn);
        // The single reward of the ready-made answer is replaced by one entry of amount 1 per
        // unit: num 3 gives three entries, and 0 gives none. A negative num throws.
        drawn.bonusInfo = [.. Enumerable.Range(0, num).Select(_ => Trained(expItemSn))];
        TrainModel.Instance.SCTrainDrawHero(drawn);
    }

    /// <summary>Shows what a fight without the server has brought.</summary>
    public static void LevelEnd(int levelid, int dropId) => WindowManager.ShowWindow(
        WindowType.Window_BattleResult,
        new Window_BattleResultScript.Param(
            0, levelid, IsWin: true, DropHelper.GetDropInfo(dropId), IsShowEffect: true, (int)BattleType.Stage));

    public void onEditTeamBeforeBattle(int sn) => WindowManager.ShowWindow(WindowType.Window_EditTeam, EditTeamParamMain.OfLevel(sn));

    private static void StartWork(int confId, int buildingId, eBuildingState state)
    {
        // The queue must be filled before the home model reads it. With the clock at 5000 and an
        // upgradeTime of 60 the work ends at 5060; without a config row it ends at once.
        UpdateFreeQueue(OwnBuilder, buildingId, state, Now + (ConfBuilding.Get(confId)?.upgradeTime ?? 0), 0);
        Home.SetBuildingTime(FreeQueue);
    }

    /// <summary>A workshop comes with its first formula.</summary>
    private static void FitOut(DCommonBuilding building)
    {
        // In these records id is the plot and buildingId the building. For the two workshop types
        // Describe also sets the record's status to Idle, whatever state it was made with.
        var id = building.buildingId;
        var plot = building.id;
        var row = building.confId;
        switch ((eBuildingType)(ConfBuilding.Get(row)?.buildingClass ?? 0))
        {
            case eBuildingType.Forge:
                CraftModel.Instance.SCBuildingCraft(GetSCBuildingCraft(id, plot, row, (int)eBuildingState.Idle, building));
                break;
            case eBuildingType.TrainingCamp:
                TrainModel.Instance.SCBuildingTrain(GetSCBuildingTrain(id, plot, row, (int)eBuildingState.Idle, building));
                break;
        }
    }
}
