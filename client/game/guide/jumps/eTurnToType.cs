namespace Tessaroon.Client;

/// <summary>Where the Go button of a chapter mission leads.</summary>
public enum eTurnToType
{
    GridType = 1,
    BuildingType = 2,
    BuildingTypeOrGridType = 3,
    OpenWindow = 4,
    OpenAlliance = 5,
    GotoLevel = 6,
    PointMainUIBtn = 7,
    UpgradeHero = 8,
    GoMap = 9,
}
