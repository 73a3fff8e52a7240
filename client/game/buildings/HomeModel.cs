namespace Tessaroon.Client;

/// <summary>The buildings of the player's city.</summary>
public sealed class HomeModel : Singleton<HomeModel>
{
    public int StrongholdLevel => 0;

    public bool HasBuilding(int gridId) => false;

    public List<HomeBuildingData> GetBuildings(eBuildingType type) => [];
}
