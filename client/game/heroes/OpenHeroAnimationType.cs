namespace Tessaroon.Client;

/// <summary>Which kind of growth a film shows.</summary>
public enum OpenHeroAnimationType
{
    HeroLevelUp = 0,
    HeroAscended = 1,
}
