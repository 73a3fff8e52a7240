namespace Tessaroon.Client;

/// <summary>The two sides of a war, as the player sees them.</summary>
public enum CampType
{
    None = 0,
    Own = 1,
    Enemy = 2,
}
