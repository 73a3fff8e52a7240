namespace Tessaroon.Config;

/// <summary>Building types, which are the keys of <see cref="ConfBuildingClass"/>, and the keys built from them.</summary>
public static class BuildingIds
{
    public const int CityHall = 1;
    public const int House = 2;
    public const int Pantry = 3;
    public const int IronStore = 4;
    public const int Forge = 5;
    public const int Farm = 6;
    public const int IronMine = 7;
    public const int TrainingCamp = 8;
    public const int Watchtower = 9;
    public const int AlchemyLab = 10;
    public const int College = 11;
    public const int RailMine = 12;
    public const int DeepMine = 13;
    public const int MillFarm = 14;
    public const int IronVault = 15;
    public const int MarketHall = 16;
    public const int Inn = 17;
    public const int HunterLodge = 18;
    public const int SnoozeHouse = 20;

    /// <summary>The key of <see cref="ConfBuilding"/>; level 0 is the building site.</summary>
    public static int At(int type, int level) => (type * 100) + level;

    public static int Conversion(int from, int to) => (from * 100) + to;
}
