namespace Tessaroon.Client;

/// <summary>What the next level of a building brings and needs.</summary>
public sealed class Window_BuildingUpGradeScript
{
    /// <summary>The building and its row.</summary>
    public record struct Param(eBuildingType eBuildingType = default, ConfBuilding? ConfBuilding = null, int BuildingID = 0);
}
