namespace Tessaroon.Client;

/// <summary>The kinds of plots.</summary>
public enum eBuildingGrid : byte
{
    Stronghold, Resource, Storage, Watchtower, Other,
}
