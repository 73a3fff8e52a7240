namespace Tessaroon.Client;

/// <summary>What a building offers in its present state, and where each offer leads.</summary>
public static class RingOptions
{
    public static List<eBuildSelect> Of(HomeBuildingData record)
    {
        if (record.IsBusy)
        {
            return record is { buildingType: eBuildingType.Watchtower, State: eBuildingState.Upgrade }
                ? [eBuildSelect.Watchtower, eBuildSelect.Info, eBuildSelect.BuildingSpeedUp]
                : [eBuildSelect.Info, eBuildSelect.BuildingSpeedUp];
        }

        List<eBuildSelect> options = [eBuildSelect.Info, .. OfItsTrade(record)];
        if (HomeBuilding.PostOf(record) is not null && HeroModel.Instance.Length > 0) options.Add(eBuildSelect.HeroAppoint);
        var isInUse = BuildingTipModel.Instance.IsInUse(record.buildingId);
        var isWorkshop = record.buildingType
            is eBuildingType.Forge or eBuildingType.HunterLodge or eBuildingType.TrainingCamp or eBuildingType.ArtifactFurnace;
        if (isWorkshop && BuildingTipModel.Instance.IsBusyFunction(record.buildingId)) options.Add(eBuildSelect.FunctionSpeedUp);
        if (!(isWorkshop && isInUse) && HomeModel.Instance.IsShowUpgrade(record)) options.Add(eBuildSelect.Upgrade);
        if (!isInUse && record.confBuildingClass is { buildingRank: 1 or 2 } kind && HomeModel.Instance.IsShowConvert(record))
            options.Add(kind.buildingRank == 1 ? eBuildSelect.Convert1 : eBuildSelect.Convert2);
        return options;
    }

    /// <summary>What the sign of an idle workshop names. Of the College's trades that is the learning of talents.</summary>
    public static eBuildSelect? OfItsSign(HomeBuildingData record) => OfItsTrade(record) switch
    {
        [var trade] => trade,
        _ when record.buildingType == eBuildingType.College => eBuildSelect.Talent,
        _ => null,
    };

    public static int? WindowOf(eBuildSelect option) => option switch
    {
        eBuildSelect.Info => WindowType.Window_BuildingInfo,
        eBuildSelect.Convert1 or eBuildSelect.Convert2 => WindowType.Window_BuildingConvert,
        eBuildSelect.Upgrade => WindowType.Window_BuildingUpGrade,
        eBuildSelect.Train => WindowType.Window_BuildTrain,
        eBuildSelect.Forge => WindowType.Window_BuildCraft,
        eBuildSelect.Watchtower => WindowType.Window_WatchTower,
        eBuildSelect.Troops => WindowType.Window_TroopList,
        eBuildSelect.TalentBreakUp => WindowType.Window_HeroBreakUp,
        eBuildSelect.ArtifactInventory => WindowType.Window_ArtifactInventory,
        eBuildSelect.HeroDispatch => WindowType.Window_HeroDispatch,
        eBuildSelect.Talent or eBuildSelect.ZombieIncubate => WindowType.WINDOW_HEROLIST,
        _ => null,
    };

    private static eBuildSelect[] OfItsTrade(HomeBuildingData record) => record.buildingType switch
    {
        eBuildingType.Forge or eBuildingType.HunterLodge => [eBuildSelect.Forge],
        eBuildingType.TrainingCamp => [eBuildSelect.Train],
        eBuildingType.Watchtower => [eBuildSelect.Watchtower],
        eBuildingType.Magic => [eBuildSelect.Troops],
        eBuildingType.College when ApplicationModel.Instance.Is_HeroDispatch_Open =>
            [eBuildSelect.TalentBreakUp, eBuildSelect.Talent, eBuildSelect.HeroDispatch],
        eBuildingType.College => [eBuildSelect.TalentBreakUp, eBuildSelect.Talent],
        eBuildingType.ArtifactFurnace => [eBuildSelect.ArtifactInventory],
        eBuildingType.BattleResearchLab => [eBuildSelect.ZombieIncubate],
        _ => record is { IsResBuilding: true, IsShowCollectBtn: true } ? [eBuildSelect.Collect] : [],
    };
}
