namespace Tessaroon.Client;

/// <summary>The kinds of plots.</summary>
public enum eBuildingGrid : byte
{
    Stronghold = PlotKinds.Hall,
    Resource = PlotKinds.Resource,
    Storage = PlotKinds.Storage,
    Watchtower = PlotKinds.Watchtower,
    Other = PlotKinds.Other,
}
