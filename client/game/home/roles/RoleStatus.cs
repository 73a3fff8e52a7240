namespace Tessaroon.Client;

/// <summary>What a hero who was placed in the city is doing.</summary>
public enum RoleStatus
{
    Idle = 1,
    Walk = 2,
}
