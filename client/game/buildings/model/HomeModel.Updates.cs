using System.Text.Json;

namespace Tessaroon.Client;

public sealed partial class HomeModel
{
    private static NotificationManager Bus => NotificationManager.Instance;

    /// <param name="buildingLevel">A level other than the row's, for the tutorial.</param>
    public HomeBuildingData SetBuilding(DCommonBuilding data, int buildingLevel = -1)
    {
        var building = Store(buildingDict, data);
        grid_buildingDict[data.id] = data.buildingId;
        if (buildingLevel != -1) building.level = buildingLevel;
        if (building.buildingType == eBuildingType.Stronghold) StrongholdData = building;
        SDKManager.Instance.SubmitData(SDKConstants.EVENT_CASTLE_LEVELUP, "", "", "", "");
        if (serverPushState != eServerPushState.None) Bus.Notify(ApplicationCMD.SET_BUILDING, building);
        return building;
    }

    public void SetBackupBuilding(DCommonBuilding data) => Store(backupBuildingDict, data);

    /// <summary>Applies what a builder does to its building, and announces the end of the work.</summary>
    public void SetBuildingTime(BuildQueueData queueData)
    {
        if (GetBuildingByBId(queueData.buildingId) is not { } building) return;
        var converts = queueData.queueState == eBuildingState.Convert;
        var secondsLeft = queueData.endTime - Now;
        building.State = queueData.queueState;
        building.timerEndTime = queueData.endTime;
        SetHomeBuildingData(building.buildingId, converts ? queueData.targetBuildingId : 0);
        building.timerTotalTime = converts ? building.Conversion?.Seconds ?? secondsLeft : building.config?.upgradeTime ?? secondsLeft;
        BuildingTipModel.Instance.SetBuildingTime(building);

        // At once, so that scaffolding comes and goes in the same frame as the builder.
        Bus.NotifyImmediate(ApplicationCMD.SET_BUILDING, building);
        if (building.State != eBuildingState.Idle || secondsLeft > 0) return;
        queueData.buildingId = 0;
        AnnounceEndOfWork(building);
    }

    public void SetHomeBuildingData(int id, int targetBuildingId) => GetBuildingByBId(id)?.targetBuildingId = targetBuildingId;

    public void SetResourceBuilding(int buildingId, int collect) => GetBuildingByBId(buildingId)?.SetResource(collect);

    public void SetBuildingAppoint(int buildingId, long heroId)
    {
        GetBuildingByBId(buildingId)?.heroId = heroId;
        CountFreeHeroes();
    }

    /// <summary>The badge on buildings without a hero: how many could be put in charge.</summary>
    public void CountFreeHeroes()
    {
        if (HeroModel.Instance.Length is > 0 and var heroes)
            RedDotManager.Instance.SetPoint(RedDotType.HeroAppointment, heroes - buildingDict.Values.Count(each => each.heroId > 0));
    }

    public void SCBuildingCurrencyChanged(SCBuildingCurrencyChanged message)
    {
        var building = GetBuildingByBId(message.buildingId);
        if (building is { buildingType: eBuildingType.Watchtower })
        {
            WatchtowerModel.Instance.SCBuildingCurrencyChanged(message);
        }
        else if (building is not null)
        {
            building.SetResource(int.CreateSaturating(message.remain));
            CheckResourceFullTip((eHarvestType)message.currencyId, message.remain > 0);
        }

        Bus.Notify(ApplicationCMD.On_Refrsh_Appoint_Board);
    }

    public void SCBuildingRelocate(SCBuildingRelocate message)
    {
        if (!message.success)
        {
            Log.Error("建筑换位失败");
            return;
        }

        SoundManager.Instance.PlaySound(CitySounds.Done);
        var (from, to) = (GetBuildingByBId(message.fromBuildingId), GetBuildingByBId(message.toBuildingId));
        if (from is not null && to is not null)
        {
            (from.gridId, to.gridId) = (to.gridId, from.gridId);
            grid_buildingDict[from.gridId] = from.buildingId;
            grid_buildingDict[to.gridId] = to.buildingId;
        }

        // At once, or a quick second tap would ask for the same swap again.
        Bus.NotifyImmediate(ApplicationCMD.RELOCATE_SUCESS, from, to);
    }

    public void SCBackupBuildingInit(SCBackupBuildingInit message) => message.building.ForEach(SetBackupBuilding);

    public void SCBackupBuildingUpdate(SCBackupBuildingUpdate message)
    {
        if (message.modBackup is { } changed) SetBackupBuilding(changed);
        if (message.addBackup is { } putAside) SetBackupBuilding(putAside);
        if (message.delBackup > 0) backupBuildingDict.Remove(message.delBackup);
        if (message.del > 0)
        {
            if (operateBuildingData?.buildingId == message.del) WindowManager.HideWindow(WindowType.Window_BuildingOperate);
            buildingDict.Remove(message.del);
            Bus.NotifyImmediate(ApplicationCMD.CONVERT_SUCESS_DEL, message.del);
        }

        if (message.add is { } added) Bus.Notify(ApplicationCMD.CONVERT_SUCESS_ADD, SetBuilding(added).buildingId);
    }

    public void SCConvertBuildingResult(SCConvertBuildingResult message)
    {
        Log.Info($"#zero# {JsonSerializer.Serialize(new { message.ret, message.buildingId, message.convertConfId })}");
        if (message.ret == 0) WindowManager.HideWindow(WindowType.Window_BuildingConvert);
    }

    private static int Now => PlayerInfoModel.Instance.CurrentTimestamp;

    private static HomeBuildingData Store(Dictionary<int, HomeBuildingData> store, DCommonBuilding data)
    {
        if (!store.TryGetValue(data.buildingId, out var building)) store[data.buildingId] = building = new();
        building.SetBuilding(data);
        return building;
    }

    private void AnnounceEndOfWork(HomeBuildingData building)
    {
        WorkEndedAt = Time.Unscaled;
        Bus.Notify(ApplicationCMD.BUILDING_UP_LV, building.buildingId);
        if (building is { buildingType: eBuildingType.Watchtower, level: 1 }) Bus.Notify(ApplicationCMD.CheckMainUIFunctionBtnOpen);
        if (building.buildingType == eBuildingType.Stronghold)
            DataCollectionManager.Instance.BuildingUpgradeDataCollection(building.level - 1, building.level);
        if (building == operateBuildingData && WindowManager.IsOpen(WindowType.Window_BuildingOperate))
            WindowManager.HideWindow(WindowType.Window_BuildingOperate);
        Bus.Notify(ApplicationCMD.REFRESH_TOKEN);
    }
}
