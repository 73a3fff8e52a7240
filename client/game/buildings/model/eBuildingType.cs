namespace Tessaroon.Client;

/// <summary>What a building is for.</summary>
public enum eBuildingType
{
    None = 0,
    Stronghold = 1,
    House = 2,
    FoodStorage = 3,
    IronStorage = 4,
    Forge = 5,
    Farm = 6,
    Mine = 7,
    TrainingCamp = 8,
    Watchtower = 9,
    Magic = 10,
    College = 11,
    ArtifactFurnace = 12,
    AdvancedMine = 13,
    AdvancedFarm = 14,
    AdvancedIronStorage = 15,
    AdvancedFoodStorage = 16,
    AdvancedHouse = 17,
    HunterLodge = 18,
    BattleResearchLab = 20,
}
