namespace Tessaroon.Client;

/// <summary>Decides what a tap or a long press on a plot or building does, and lets two buildings change places.</summary>
public sealed class BuildingClickLogic : IOwner
{
    private readonly BuildingMgr buildingMgr;

    /// <summary>The building that is being moved.</summary>
    private int? relocateBuildingId;

    public BuildingClickLogic(BuildingMgr buildingMgr)
    {
        this.buildingMgr = buildingMgr;
        NotificationManager.Instance.Add(ApplicationCMD.START_RELOCATE, StartRelocate);
        NotificationManager.Instance.Add(ApplicationCMD.CANCLE_RELOCATE, CancelRelocate);
        NotificationManager.Instance.Add(ApplicationCMD.RELOCATE_SUCESS, RelocateSucess);
        NotificationManager.Instance.Listen<int>(ApplicationCMD.CONVERT_SUCESS_DEL, EndIfMoved);
    }

    /// <summary>True once it is disposed, which also ends its subscriptions.</summary>
    public bool IsDestroyed { get => field || buildingMgr.IsDestroyed; private set; }

    /// <summary>In these steps the tutorial points at a building, and a plot beside it must not get in the way.</summary>
    private static bool GuideHoldsPlots => GuideManager.Instance is { IsGuide: true, Id: GuideSteps.SummonHero or GuideSteps.HeroInCharge };

    public void ClickGrid(HomeGrid grid)
    {
        if (HomeGridMonsterModel.Instance.IsZombieGrid(grid.gridId))
        {
            Log.Info("格子上面有僵尸");
            return;
        }

        if (!HomeGridLockModel.Instance.IsUnlockGrid(grid.gridId)) return;
        if (HomeModel.Instance.GetBuildingByGId(grid.gridId) is { } record)
        {
            ClickBuilding(record);
        }
        else if (relocateBuildingId is null && !GuideHoldsPlots)
        {
            SoundManager.Instance.PlaySound(CitySounds.Tap);
            var plot = new Window_ConstrustListScript.Param { eBuildingGrid = grid.gridType, BuildingId = grid.gridId };
            WindowManager.ShowWindow(WindowType.Window_ConstrustList, plot);
        }
    }

    public void ClickBuilding(HomeBuilding building)
    {
        if (building.buildingData is { } record) ClickBuilding(record);
    }

    public void ClickBuilding(HomeBuildingData record)
    {
        if (record.config is null || !record.CheckBuildingTypeOpen())
        {
            TipManager.Instance.ShowErrorTip("function_delay_open");
        }
        else if (relocateBuildingId is { } moved)
        {
            if (record.IsRelocate && record.buildingId != moved) HomeModel.Instance.CSBuildingRelocate(moved, record.buildingId);
        }
        else
        {
            SoundManager.Instance.PlaySound(CitySounds.Tap);
            var talents = TalentModel.Instance;
            if (record.buildingType == eBuildingType.College && (talents.TalentCloseTip() || talents.TalentLockTip())) return;
            buildingMgr.LookBuild(record, false);
        }
    }

    public void LongPressBuilding(HomeBuilding building)
    {
        if (relocateBuildingId is not null || building.buildingData is not { IsRelocate: true } record) return;

        SoundManager.Instance.PlaySound(CitySounds.Tap);
        StartRelocate(record);
    }

    public void StartRelocate(object? value) => EventValue.Unpack<HomeBuildingData>(ApplicationCMD.START_RELOCATE, value, Choose);

    public void CancelRelocate()
    {
        relocateBuildingId = null;
        buildingMgr.EndRelocate();
    }

    /// <param name="value">Both buildings. One that the game does not know is null.</param>
    public void RelocateSucess(object? value)
    {
        CancelRelocate();
        if (value is object?[] and [var from, var target]) buildingMgr.RelocateSucess(from as HomeBuildingData, target as HomeBuildingData);
    }

    public void Dispose() => IsDestroyed = true;

    /// <summary>A conversion has taken the building away.</summary>
    private void EndIfMoved(int buildingId)
    {
        if (buildingId == relocateBuildingId) WindowManager.HideWindow(WindowType.Window_BuildingRelocate);
    }

    private void Choose(HomeBuildingData record)
    {
        WindowManager.ShowWindow(WindowType.Window_BuildingRelocate);
        relocateBuildingId = record.buildingId;
        buildingMgr.StartRelocate(record.buildingId);
    }
}
