namespace Tessaroon.Client;

/// <summary>What a balloon announces, and so what a tap on it does.</summary>
public enum BalloonType
{
    ResHarvest = 0,
    ResHarvestAnimation = 1,
    WatchtowerHarvest = 2,
    Training = 3,
    Forge = 4,
    Vip = 5,
    ArtifactFurnace = 6,
    Gasonline = 7,
    College = 8,
}
