namespace Tessaroon.Client;

/// <summary>Speeds to try out in place of those of the tables, in map units a second.</summary>
public sealed class HomeRoleParam : Component
{
    public float birdMoveSpeed = 30, dragonMoveSpeed = 25, personMoveSpeed = 12;
}
