namespace Tessaroon.Client;

/// <summary>Answers in the server's place while the tutorial runs.</summary>
public sealed class GuideOfflineManager : Singleton<GuideOfflineManager>
{
    [Placeholder] public static SCHumanUpdate GetSCHumanUpdate(int sn) => new() { human = new() };

    /// <summary>The tutorial's class lasts two seconds.</summary>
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

    [Placeholder] public static SCMissionComplete GetSCMissionComplete(int missionSn) => new() { missionSn = missionSn };
    [Placeholder] public static SCMissionUpdate GetCompleteSCMissionUpdate(int missionSn) => new();
    [Placeholder] public void CreateBuilding(int confid, int gridID) { }

    private static int ItemInWork(int buildingId) =>
        ConfCraftFormula.Get(CraftModel.Instance.GetBuildingCraft(buildingId)?.buildId ?? 0)?.craftItem ?? 0;
}
