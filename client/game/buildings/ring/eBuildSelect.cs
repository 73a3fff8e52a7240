namespace Tessaroon.Client;

/// <summary>
/// What the ring around a building can offer. The numbers only give the order, the highest on the left; patches know them, so a new option
/// takes a free one at its place.
/// </summary>
public enum eBuildSelect
{
    None = 0,
    Info = 10,

    /// <summary>Into a better kind.</summary>
    Convert1 = 20,

    /// <summary>Back into the plain kind.</summary>
    Convert2 = 21,
    Upgrade = 30,
    BuildingSpeedUp = 40,

    /// <summary>Of what a workshop is making.</summary>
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
