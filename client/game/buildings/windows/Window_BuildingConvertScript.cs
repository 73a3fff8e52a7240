namespace Tessaroon.Client;

/// <summary>What a building can be turned into.</summary>
public sealed class Window_BuildingConvertScript
{
    /// <summary>The building.</summary>
    public record struct Param(HomeBuildingData? BuildingData = null);
}
