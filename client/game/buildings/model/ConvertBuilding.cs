namespace Tessaroon.Client;

/// <summary>One thing that a building can be converted into.</summary>
/// <param name="backUpBuildingData">The building that comes back, or null for a new one.</param>
/// <param name="buildingConfig">The row of the result.</param>
public record struct ConvertBuilding(
    HomeBuildingData? backUpBuildingData, ConfBuilding? buildingConfig, ConfConvertBuilding? confConvertBuilding);
