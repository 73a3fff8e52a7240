/*
 * Finds buildings and grids that the player can use and jumps to them.
 * CheckJumpUpgradableBuildingOrGrid tells whether there is a target for the jump of the same name,
 * and SkipToConvertFoge picks a forge by itself. IsUnoccupied is the test that both forge searches
 * share.
 */
namespace Tessaroon.Client;

public sealed partial class HomeModel
{
    /// <summary>
    /// Numbers outside 1 to 18 become None instead of an enum value without a name.
    /// </summary>
    public static eBuildingType GetBuildingType(int type) => type is >= 1 and <= 18 ? (eBuildingType)type : eBuildingType.None;

    /// <summary>The first forge that has nothing to do and nothing to hand out.</summary>
    public HomeBuildingData? HasConvrtBuilding() => OfType(buildingDict, eBuildingType.Forge).FirstOrDefault(IsUnoccupied);

    public bool CheckJumpUpgradableBuildingOrGrid(eBuildingType buildingType, eBuildingGrid gridType) =>
        GetUpgradableBuilding(buildingType) is not null || HomeGridLockModel.Instance.GetCanBuildGrid(gridType) > 0;

    public void JumpUpgradableBuildingOrGrid(eBuildingType buildingType, eBuildingGrid gridType) =>
        JumpUpgradableBuildingOrGrid2(GetUpgradableBuilding(buildingType), gridType);

    public void SkipToConvertFoge()
    {
        // Without a forge the method ends before the flag is set.
        if (GetBuildings(eBuildingType.Forge) is not [var first, ..] forges) return;
        forceConvertAccwiz = true;
        // An unoccupied forge of level 5 or more is preferred. If there is none, the first forge
        // is taken, whatever its level or state.
        var forge = forges.Find(each => each.level >= 5 && IsUnoccupied(each)) ?? first;
        JumpManager.Instance.Jump(eJumpType.HomeBuilding, [forge.buildingId]);
    }

    private static bool IsUnoccupied(HomeBuildingData building) =>
        !building.IsBusy && !BuildingTipModel.Instance.IsInUse(building.buildingId);
}
