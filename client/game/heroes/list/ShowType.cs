namespace Tessaroon.Client;

/// <summary>The pages of the hero list.</summary>
public enum ShowType
{
    None = 0,
    Hero = 1,
    Zombie = 2,
    Exp = 3,
}
