namespace Tessaroon.Client;

/// <summary>The buildings of the player's city.</summary>
public sealed class HomeModel : Singleton<HomeModel>
{
    public int StrongholdLevel => 0;

    public bool HasBuilding(int gridId) => false;

    public List<HomeBuildingData> GetBuildings(eBuildingType type) => [];

    public HomeBuildingData? GetMaxLevelBuilding(eBuildingType buildingType) => null;

    public HomeBuildingData? GetUpgradableBuilding(eBuildingType buildingType) => null;

    public int GetBuildingCount(eBuildingType buildingType) => 0;

    public int GetBackupBuildingCount(eBuildingType buildingType) => 0;

    public int GetBuildingMaxCount(eBuildingType buildingType) => 0;

    public void JumpUpgradableBuildingOrGrid2(HomeBuildingData? building, eBuildingGrid gridType) { }
}
