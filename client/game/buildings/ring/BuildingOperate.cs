namespace Tessaroon.Client;

/// <summary>Selects a building: opens its ring, carries out what the player picks there, and ends the selection with the ring.</summary>
public sealed class BuildingOperate(BuildingMgr buildingMgr)
{
    private HomeBuilding? building;

    private static HomeModel Home => HomeModel.Instance;

    /// <summary>The camera takes a moment to arrive, in which the player may have opened something else.</summary>
    private static bool IsCovered =>
        WindowManager.CurrentWindow is >= 0 and not WindowType.Window_BuildingOperate && !GuideManager.Instance.IsGuide;

    public void SetOperate(HomeBuilding building)
    {
        if (building.buildingData is not { gridType: not eBuildingGrid.Other } record || IsCovered) return;
        this.building = building;

        // An open ring is only handed the new building, and does not close for the old one.
        if (Home.operateBuildingData is { } before) EndOperate(before);
        var ring = new Window_BuildingOperate.Param(RingOptions.Of(record), OnClickAction, EndOperate, building.mTransform, record);
        WindowManager.ShowWindow(WindowType.Window_BuildingOperate, ring);
        Home.operateBuildingData = record;
        Home.forceConvertAccwiz = false;
        buildingMgr.SetBuildingBright(record.buildingId, true);
    }

    public void OnClickAction(eBuildSelect type)
    {
        if (building?.buildingData is not { } record) return;
        if (type == eBuildSelect.Upgrade && PlayerAuthorityModel.Instance.NoAuthority(PlayerAuthority.BUILDING_LEVELUP)) return;
        if (type == eBuildSelect.BuildingSpeedUp)
        {
            if (!GuideMsgIntercept.CheckReleaseMsg())
                BuildQueueModel.Instance.JumpCDTwiceNotariz(record.JumpCDGem, record.buildingId, record.timerEndTime);
            return;
        }

        Perform(type, record);
        var isGuided = type
            is eBuildSelect.Convert1 or eBuildSelect.Convert2 or eBuildSelect.Upgrade or eBuildSelect.Train or eBuildSelect.Forge;
        if (isGuided && GuideManager.Instance.IsGuide) GuideManager.Instance.Next();
        if (WindowManager.IsOpen(WindowType.Window_BuildingOperate)) WindowManager.HideWindow(WindowType.Window_BuildingOperate);
    }

    public void EndOperate(HomeBuildingData record)
    {
        Home.operateBuildingData = null;
        buildingMgr.SetBuildingBright(record.buildingId, false);
    }

    public void Dispose()
    {
        building = null;

        // Also a ring that is still loading, which would open over the next screen.
        WindowManager.HideWindow(WindowType.Window_BuildingOperate);
    }

    internal static void Perform(eBuildSelect type, HomeBuildingData record)
    {
        switch (type, record.buildingType)
        {
            case (eBuildSelect.Collect, _):
                Home.CSCollectBuilding(record);
                break;
            case (eBuildSelect.FunctionSpeedUp, eBuildingType.Forge or eBuildingType.HunterLodge):
                CraftModel.Instance.CSCompleteCraft(record.buildingId);
                break;
            case (eBuildSelect.FunctionSpeedUp, eBuildingType.TrainingCamp):
                TrainModel.Instance.CSCompleteTrain(record.buildingId);
                break;
            case (eBuildSelect.Talent, _):
                HeroModel.OpenHeroList(OnClickHeroType.ShowTalent, ShowType.Hero);
                break;
            case (eBuildSelect.ZombieIncubate, _):
                HeroModel.OpenWindowIncubate();
                break;
            case (eBuildSelect.HeroAppoint, _) when HomeBuilding.PostOf(record) is { } post:
                HomeBuilding.OpenWindowAppointTrainNFT(record, post);
                break;
            default:
                if (RingOptions.WindowOf(type) is { } window) WindowManager.ShowWindow(window, DataFor(type, record));
                break;
        }
    }

    private static object? DataFor(eBuildSelect type, HomeBuildingData record) => type switch
    {
        eBuildSelect.Info => new Window_BuildingInfoScript.Param(record.buildingType, record.config, record.buildingId),
        eBuildSelect.Upgrade => new Window_BuildingUpGradeScript.Param(record.buildingType, record.config, record.buildingId),
        eBuildSelect.Convert1 or eBuildSelect.Convert2 => new Window_BuildingConvertScript.Param { BuildingData = record },
        eBuildSelect.Train => new Window_BuildTrainScript.Param { BuildingID = record.buildingId, BuildingLevel = record.level },
        eBuildSelect.Forge => new Window_BuildCraftScript.Param { BuildingID = record.buildingId, BuildingLevel = record.level },
        _ => null,
    };
}
