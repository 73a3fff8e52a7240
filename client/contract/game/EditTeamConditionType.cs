namespace Tessaroon.Client;

/// <summary>What a special team limits the stars of.</summary>
public enum EditTeamConditionType : byte
{
    Hero = 3,
    Troop = 6,
    Item = 9,
    Artifact = 15,
}
