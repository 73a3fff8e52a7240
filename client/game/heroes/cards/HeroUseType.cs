namespace Tessaroon.Client;

/// <summary>Whether a hero may serve as material for an evolution.</summary>
public enum HeroUseType
{
    NONE = 0,
    HERO_EVOLUTION_UNUSE = 1,
}
