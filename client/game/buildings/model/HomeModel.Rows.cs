namespace Tessaroon.Client;

public sealed partial class HomeModel
{
    private ConfStrongholdLimit? HallLimits => ConfStrongholdLimit.Get(StrongholdLevel);

    /// <summary>Tells the teams which level of the rail mine sends how many of them.</summary>
    public void InitConfig()
    {
        var mines = ConfBuilding.array.Where(row => row.buildingClass == (int)eBuildingType.ArtifactFurnace);
        foreach (var levels in mines.GroupBy(row => row.maxMinWarParty, row => row.level))
            EditTeamNewModel.Instance.VureRevTeamCountToArtifactFurnaceLevel[levels.Key] = levels.Min();
    }

    public int GetBuildingMaxCount(eBuildingType buildingType) => Requirements.Allowed(HallLimits, (int)buildingType);

    public int GetMaxLevelBuildingMaxCount(eBuildingType buildingType) =>
        Requirements.Allowed(ConfStrongholdLimit.Get(ConfStrongholdLimit.array.Count), (int)buildingType);

    /// <summary>The row that a new building of the type starts from.</summary>
    public ConfBuilding? GetFirstConfig(eBuildingType type) =>
        ConfBuilding.array.Where(row => row.buildingClass == (int)type).MinBy(row => row.level);

    /// <summary>The first rows of all types that may stand on that kind of plot.</summary>
    public List<ConfBuilding> GetConfigByGridType(eBuildingGrid gridType) =>
    [
        .. from row in ConfBuilding.array
           where ConfBuildingClass.Get(row.buildingClass)?.build == (int)gridType
           group row by row.buildingClass into levels
           select levels.MinBy(level => level.level),
    ];

    public ConfConvertBuilding? GetConfConvertBuilding(eBuildingType buildingType, int convertList) =>
        ConversionsOf(buildingType).FirstOrDefault(row => row.convertList == convertList);

    /// <summary>For each conversion of the type: the stored buildings that can come back, then a new one if one more is allowed.</summary>
    public List<ConvertBuilding> GetConvertBuildings(eBuildingType buildingType, int buildingRank)
    {
        List<ConvertBuilding> options = [];
        foreach (var row in ConversionsOf(buildingType))
        {
            var target = (eBuildingType)row.convertList;
            options.AddRange(
                from building in OfType(backupBuildingDict, target)
                where !building.IsBusy && building.level >= row.convertNeedLevel2
                select new ConvertBuilding(building, building.config, row));
            if (Requirements.AllowsNew(row, buildingRank, HallLimits, GetBackupBuildingCount(target) + GetBuildingCount(target)))
                options.Add(new(null, GetFirstConfig(target), row));
        }

        return options;
    }

    /// <summary>Whether the server's switches let this type be converted at all.</summary>
    public static bool MayConvert(eBuildingType type) => type is eBuildingType.Forge or eBuildingType.ArtifactFurnace
        ? ApplicationModel.Instance.ConvertSwitch
        : ApplicationModel.Instance.ExchangeNewBuildingSwitch;

    public bool IsShowConvert(HomeBuildingData buildingData)
    {
        if (!MayConvert(buildingData.buildingType)) return false;
        return GetConvertBuildings(buildingData.buildingType, buildingData.confBuildingClass?.buildingRank ?? 0).Exists(option =>
            Requirements.ToConvert(option.confConvertBuilding!, buildingData.level, StrongholdLevel) == Obstacle.None);
    }

    /// <summary>Whether there is a next level at all, whatever the City Hall says.</summary>
    public bool IsShowUpgrade(HomeBuildingData buildingData) => UpgradeObstacle(buildingData) != Obstacle.TopLevel;

    public Obstacle UpgradeObstacle(HomeBuildingData buildingData) => buildingData.config is { } row
        ? Requirements.ToUpgrade(row, StrongholdLevel, ApplicationModel.Instance.StrongholdLevelLimit)
        : Obstacle.TopLevel;

    private static IEnumerable<ConfConvertBuilding> ConversionsOf(eBuildingType type) =>
        ConfConvertBuilding.array.Where(row => row.buildingClass == (int)type);
}
