namespace Tessaroon.Client;

/// <summary>What a building is and does.</summary>
public sealed class Window_BuildingInfoScript
{
    /// <summary>The building and its row.</summary>
    public record struct Param(eBuildingType eBuildingType = default, ConfBuilding? ConfBuilding = null, int BuildingID = 0);
}
