namespace Tessaroon.Client;

/// <summary>The one store of the player's buildings, and of those that conversions have put aside.</summary>
public sealed partial class HomeModel : Singleton<HomeModel>, ISessionState
{
    public eServerPushState serverPushState;
    public bool forceConvertAccwiz;

    private readonly Dictionary<int, HomeBuildingData> buildingDict = [], backupBuildingDict = [];
    private readonly Dictionary<int, int> grid_buildingDict = [];

    /// <summary>How far the server has come with the buildings of a login.</summary>
    public enum eServerPushState
    {
        None, Start, End,
    }

    public HomeBuildingData? StrongholdData
    {
        get;
        set
        {
            field = value;
            if (value is not null) HomeGridLockModel.Instance.SetUnlockArea(value.level);
        }
    }

    /// <summary>The building whose ring is open.</summary>
    public HomeBuildingData? operateBuildingData { get; set; }

    public int StrongholdLevel => StrongholdData?.level ?? 1;

    /// <summary>The unscaled time at which work on a building last ended.</summary>
    internal float WorkEndedAt { get; private set; }

    public List<HomeBuildingData> GetBuildings() => [.. buildingDict.Values];

    public List<HomeBuildingData> GetBuildings(eBuildingType buildingType) => [.. OfType(buildingDict, buildingType)];

    public HomeBuildingData? GetBuildingByBId(int id) => buildingDict.GetValueOrDefault(id);

    public HomeBuildingData? GetBuildingByGId(int gridId) => GetBuildingByBId(grid_buildingDict.GetValueOrDefault(gridId));

    public bool HasBuilding(int gridId) => grid_buildingDict.ContainsKey(gridId);

    public HomeBuildingData? GetBackupBuildingByBId(int id) => backupBuildingDict.GetValueOrDefault(id);

    public int GetBuildingCount(eBuildingType buildingType) => OfType(buildingDict, buildingType).Count();

    public int GetBackupBuildingCount(eBuildingType buildingType) => OfType(backupBuildingDict, buildingType).Count();

    public HomeBuildingData? GetMaxLevelBuilding(eBuildingType buildingType) =>
        buildingType == eBuildingType.Stronghold ? StrongholdData : OfType(buildingDict, buildingType).MaxBy(building => building.level);

    /// <summary>The first that the City Hall lets grow, busy or not.</summary>
    public HomeBuildingData? GetUpgradableBuilding(eBuildingType buildingType) => buildingType == eBuildingType.Stronghold
        ? StrongholdData
        : OfType(buildingDict, buildingType).FirstOrDefault(building =>
            building.config is { } row && Requirements.ToUpgrade(row, StrongholdLevel, int.MaxValue) == Obstacle.None);

    public bool IsHeroAppointed(long heroId) => buildingDict.Values.Any(building => building.heroId == heroId);

    /// <summary>What all stores together add to the player's limit of a resource.</summary>
    public long RoomFor(int resource)
    {
        var room = 0L;
        foreach (var building in buildingDict.Values) room += building.config is { } row ? Storage.RoomIn(row, resource) : 0;
        return room;
    }

    /// <summary>Leads to the building, or without one to a free plot of that kind.</summary>
    public void JumpUpgradableBuildingOrGrid2(HomeBuildingData? buildingData, eBuildingGrid gridType)
    {
        if (buildingData is not null) JumpManager.Instance.Jump(eJumpType.HomeBuilding, [buildingData.buildingId]);
        else GotoUtil.GoToGrid(gridType, glides: true);
    }

    public new void Clear()
    {
        fullTips.Clear();
        buildingDict.Clear();
        backupBuildingDict.Clear();
        grid_buildingDict.Clear();
        StrongholdData = null;
        operateBuildingData = null;
        forceConvertAccwiz = false;
        WorkEndedAt = 0;
        serverPushState = eServerPushState.None;
        WatchtowerModel.Instance.Clear();
    }

    public void OnSessionEnded() => Clear();

    private static IEnumerable<HomeBuildingData> OfType(Dictionary<int, HomeBuildingData> store, eBuildingType type) =>
        store.Values.Where(building => building.buildingType == type);
}
