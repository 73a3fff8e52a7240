namespace Tessaroon.Server;

/// <summary>Something was collected from a farm, a mine, an inn or the watchtower.</summary>
public sealed record Collected(int BuildingType) : IDeed;
