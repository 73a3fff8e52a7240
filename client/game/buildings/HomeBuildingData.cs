namespace Tessaroon.Client;

/// <summary>One building of the player.</summary>
public sealed class HomeBuildingData
{
    public long heroId;
    public ConfBuilding? ConfBuilding { get; set; }
}
