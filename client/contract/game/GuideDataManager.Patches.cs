namespace Tessaroon.Client;

public sealed partial class GuideDataManager
{
    /// <param name="confId">The row that the building has now.</param>
    public static void UpgradeBuilding(int confId, int buildingId)
    {
        StartWork(confId, buildingId, eBuildingState.Upgrade);
        SoundManager.Instance.PlaySound(CitySounds.WorkStarts);
    }
}
