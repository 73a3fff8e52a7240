namespace Tessaroon.Client;

/// <summary>The countdown bars of one building: that of a builder's work, and that of its own trade.</summary>
public sealed class BuildingTimeMgr(Transform mTransform)
{
    private const float Above = 0.5f;

    public HomeBuildingData? buildingData;

    private BuildingTime? buildingTime, functionTime;

    public static BuildingTime? CreateCommonTime()
    {
        var container = LayerManager.GetLayerContainer(LayerType.ScreenLayer).SceneObject.Find("ScreenContainer/BuildingTimeContainer");
        var template = AssetManager.Instance.LoadOneAssetItem<SceneObject>(GameUINames.BuildingTime, AssetType.GameUI);
        return container is null || template is null ? null : new(template.Copy(container.Transform));
    }

    public static void DestroyCommonTime(ref BuildingTime? time)
    {
        time?.Dispose();
        time = null;
    }

    /// <summary>Shows or removes the builder's bar, and tells which.</summary>
    public bool CheckBuilding()
    {
        if (buildingData is { IsBusy: true } && buildingTime is not null && GuideManager.Instance.IsGuide)
        {
            // The work may last until the guide ends it, so the bar stays even when its time is over.
            buildingTime.SetTime();
            return true;
        }

        if (buildingData is not { IsBusy: true } record || record.timerEndTime < PlayerInfoModel.Instance.CurrentTimestamp
            || BuildingTipModel.Instance.GetBuildingTimeData(record.buildingId) is not { } countdown)
        {
            DestroyCommonTime(ref buildingTime);
            return false;
        }

        DestroyCommonTime(ref functionTime);
        buildingTime ??= CreateCommonTime();
        buildingTime?.SetBuildQueue();
        buildingTime?.SetData(countdown, mTransform, 0, Above);
        return true;
    }

    public void CheckTraining(int bId) => CheckFunction(bId);

    public void CheckForge(int bId) => CheckFunction(bId);

    public void CheckArtifactFurnace(int bId) => CheckFunction(bId);

    public void CheckBattleResearchLab(int bId)
    {
        ZombieModel.Instance.ShowNextWaking(bId);
        CheckFunction(bId);
    }

    public void Dispose()
    {
        buildingData = null;
        DestroyCommonTime(ref buildingTime);
        DestroyCommonTime(ref functionTime);
    }

    /// <summary>What is ready matters more than what comes next, and a small building has no room for both.</summary>
    private void CheckFunction(int id)
    {
        if (BuildingTipModel.Instance.IsCountDown(id, out var countdown) && !BuildingTipModel.Instance.IsBalloon(id))
            (functionTime ??= CreateCommonTime())?.SetData(countdown, mTransform, 0, Above);
        else
            DestroyCommonTime(ref functionTime);
    }
}
