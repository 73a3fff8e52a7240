namespace Tessaroon.Client;

/// <summary>Offers what a selected building can do.</summary>
public sealed class BuildingOperate(BuildingMgr buildingMgr)
{
    private int selected;

    public void SetOperate(HomeBuilding building)
    {
        buildingMgr.SetBuildingBright(selected, false);
        selected = building.buildingData?.buildingId ?? 0;
        buildingMgr.SetBuildingBright(selected, true);
    }

    public void Dispose() { }
}
