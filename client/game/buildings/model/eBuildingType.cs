namespace Tessaroon.Client;

/// <summary>What a building is for.</summary>
public enum eBuildingType
{
    None = 0,
    Stronghold = BuildingIds.CityHall,
    House = BuildingIds.House,
    FoodStorage = BuildingIds.Pantry,
    IronStorage = BuildingIds.IronStore,
    Forge = BuildingIds.Forge,
    Farm = BuildingIds.Farm,
    Mine = BuildingIds.IronMine,
    TrainingCamp = BuildingIds.TrainingCamp,
    Watchtower = BuildingIds.Watchtower,
    Magic = BuildingIds.AlchemyLab,
    College = BuildingIds.College,
    ArtifactFurnace = BuildingIds.RailMine,
    AdvancedMine = BuildingIds.DeepMine,
    AdvancedFarm = BuildingIds.MillFarm,
    AdvancedIronStorage = BuildingIds.IronVault,
    AdvancedFoodStorage = BuildingIds.MarketHall,
    AdvancedHouse = BuildingIds.Inn,
    HunterLodge = BuildingIds.HunterLodge,
    BattleResearchLab = BuildingIds.SnoozeHouse,
}
