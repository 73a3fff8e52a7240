namespace Tessaroon.Client;

/// <summary>What the forges and lodges research and make.</summary>
public sealed class CraftModel : Singleton<CraftModel>
{
    public void SCBuildingCraft(SCBuildingCraft message) { }

    public void SCBuildingTimer(SCBuildingTimer message) { }

    public void SCCraftResearchComplete(SCCraftResearchComplete message) { }

    public void SCCraftAddItem(SCCraftAddItem message) { }

    public void SCCraftCancelBuild(SCCraftCancelBuild message) { }

    public void SetCraftDrawItem(SCCraftDrawItem message) { }

    public void SCCraftDrawResearchItem(SCCraftDrawResearchItem message) { }

    public int GetBuildingSkipCost(int buildingId) => 0;

    public string GetCraftItemIcon(int buildingId) => "";

    public void CSCompleteCraft(int buildingId) { }

    public void CSCraftCollect(int buildingId) { }
}
