namespace Tessaroon.Client;

/// <summary>The balloons over one building.</summary>
public sealed class BuildingBalloonMgr
{
    public HomeBuildingData? buildingData;

    public BuildingBalloonMgr(Transform transform) { }

    public void CheckHarvest() { }

    public void CheckTrain(int bId) { }

    public void CheckForge(int bId) { }

    public void CheckArtifactFurnace(int bId) { }

    public void CheckWatchtower() { }

    public void CheckMagic() { }

    public void SetHarvestAnimation(int value) { }

    public void Dispose() { }
}
