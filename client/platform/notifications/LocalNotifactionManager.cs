/*
 * Plans notifications through the SDK for when stores are full, and training or crafting is done.
 * SetLocalNotifation works out the seconds left for each case and gives them to Plan, which skips
 * what is already due and remembers the id of what it schedules. Clear withdraws the
 * notifications, while the end of a session only forgets the ids.
 */
namespace Tessaroon.Client;

/// <summary>Plans the notifications for the moments at which the city needs its player, who is leaving the game.</summary>
public sealed class LocalNotifactionManager : Singleton<LocalNotifactionManager>, ISessionState
{
    private const int FarmsFull = 2001, MinesFull = 2002, TowerFull = 2003, HeroesTrained = 3001, ItemsCrafted = 3002;

    private readonly List<int> localNotifyIDs = [];

    private static HomeModel City => HomeModel.Instance;

    public void SetLocalNotifation()
    {
        // The setting is checked only here; the public methods called below plan without asking
        // for it.
        if (!PlayerModel.Instance.PushSetting) return;

        SetFarmFull();
        SetIronFull();
        SetTowerFull();
        SetTrainAndCraft();
    }

    /// <summary>
    /// Hides the Clear that is inherited, so a call through the base type does not run this one.
    /// </summary>
    public new void Clear()
    {
        if (PlayerModel.Instance.PushSetting)
        {
            localNotifyIDs.ForEach(SDKManager.Instance.CancelLocalPushOnce);
            localNotifyIDs.Clear();
        }

        // Runs with PushSetting off as well, so that what was planned before the player turned it
        // off is withdrawn too.
        SDKManager.Instance.CancelAllLocalPushOnce();
        Log.Info("CancelAllLocalPushOnce");
    }

    public void SetFarmFull() => Plan(
        FarmsFull, "notificationInfo_fram_full", UntilFull(ResourceIds.Bread), "SetFarmFull  remainTime=== ");

    public void SetIronFull() => Plan(
        MinesFull, "notificationInfo_iron_full", UntilFull(ResourceIds.Iron), "SetIronFull  remainTime=== ");

    public void SetTowerFull() => Plan(
        TowerFull, "notificationInfo_tower_full", (int)WatchtowerModel.Instance.ResourceFullRemainTime, "SetTowerFull  remainTime=== ");

    public void SetTrainAndCraft()
    {
        Plan(HeroesTrained, "notificationInfo_train_hero_done", UntilDone(eBuildingType.TrainingCamp), "trainRemainTime === ");
        Plan(ItemsCrafted, "notificationInfo_battle_item_done", UntilDone(eBuildingType.Forge), "craftRemainTime === ");
    }

    public void OnSessionEnded() => localNotifyIDs.Clear();

    /// <summary>
    /// The slowest building counts: with 600 and 1500 seconds left the result is 1500. Without a
    /// building it is 0, which Plan skips.
    /// </summary>
    private static int UntilFull(int resource) => (int)City.GetBuildings()
        .Where(building => building.Harvest == resource).Select(building => building.ResourceFullRemainTime).DefaultIfEmpty().Max();

    /// <summary>
    /// The latest end counts: 5000 at the time 4400 gives 600. With no countdown running the end is
    /// 0 and the result falls below zero, which Plan skips.
    /// </summary>
    private static int UntilDone(eBuildingType type)
    {
        var ends = City.GetBuildings(type)
            .Select(building => BuildingTipModel.Instance.IsCountDown(building.buildingId, out var timer) ? timer.endTime : 0);
        return ends.DefaultIfEmpty().Max() - PlayerInfoModel.Instance.CurrentTimestamp;
    }

    private void Plan(int id, string textKey, int seconds, string logLine)
    {
        if (seconds < 1) return;

        localNotifyIDs.Add(id);
        // The id decides the kind: 2001 to 2003 lie below HeroesTrained and count as resources, so
        // a new id must be chosen on the right side of 3001.
        var kind = id < HeroesTrained ? SDKConstants.NOTIFY_RESOURCE : SDKConstants.NOTIFY_NORMAL;
        SDKManager.Instance.LocalPushOnce(id, kind, "", GameText.Of(textKey), seconds);
        Log.Info(logLine + seconds);
    }
}
