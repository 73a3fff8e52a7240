namespace Tessaroon.Client;

/// <summary>The energy that a window offers to refill. PvpEnergy is the raid flags, BTEnergy the tower's keys, TitanEnergy the horns.</summary>
public enum EnergyType
{
    PveEnergy = 0,
    PvpEnergy = 1,
    MineEnergy = 2,
    BTEnergy = 3,
    TitanEnergy = 4,
}
