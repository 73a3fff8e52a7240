/*
 * Receives the messages, questions and requests about crafting through one shared instance. It
 * keeps no state: the message and request methods return without effect, and the two questions get
 * the same answer for any building.
 */
namespace Tessaroon.Client;

/// <summary>What the forges and lodges research and make.</summary>
public sealed class CraftModel : Singleton<CraftModel>
{
    [Placeholder] public void SCBuildingCraft(SCBuildingCraft message) { }

    [Placeholder] public void SCBuildingTimer(SCBuildingTimer message) { }

    [Placeholder] public void SCCraftResearchComplete(SCCraftResearchComplete message) { }

    [Placeholder] public void SCCraftAddItem(SCCraftAddItem message) { }

    [Placeholder] public void SCCraftCancelBuild(SCCraftCancelBuild message) { }

    [Placeholder] public void SetCraftDrawItem(SCCraftDrawItem message) { }

    [Placeholder] public void SCCraftDrawResearchItem(SCCraftDrawResearchItem message) { }

    /// <summary>
    /// The id isn't looked up, so an unknown building gives 0 as well.
    /// </summary>
    [Placeholder] public int GetBuildingSkipCost(int buildingId) => 0;

    [Placeholder] public string GetCraftItemIcon(int buildingId) => "";

    [Placeholder] public void CSCompleteCraft(int buildingId) { }

    [Placeholder] public void CSCraftCollect(int buildingId) { }
}
