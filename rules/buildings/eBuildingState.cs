namespace Tessaroon.Rules;

/// <summary>The work that a building or a builder is doing: their <c>status</c> in messages.</summary>
public enum eBuildingState : byte
{
    Idle = 0,
    Construct = 1,
    Upgrade = 2,
    Convert = 3,
}
