namespace Tessaroon.Client;

/// <summary>The work that a building or a builder is doing.</summary>
public enum eBuildingState : byte
{
    Idle, Construct, Upgrade, Convert,
}
