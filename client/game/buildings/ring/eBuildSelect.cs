namespace Tessaroon.Client;

/// <summary>What the ring around a building can offer. Higher values stand further left.</summary>
public enum eBuildSelect
{
    None = 0,
    Info = 10,
    Convert1 = 20,
    Convert2 = 21,
    Upgrade = 30,
    BuildingSpeedUp = 40,
    FunctionSpeedUp = 50,
    Collect = 60,
    Train = 70,
    Forge = 80,
    Watchtower = 90,
    Troops = 100,
    TalentBreakUp = 110,
    Talent = 120,
    ArtifactFurnace = 130,
    ArtifactInventory = 140,
    HeroDispatch = 160,
    HeroAppoint = 170,
    ZombieIncubate = 180,
}
