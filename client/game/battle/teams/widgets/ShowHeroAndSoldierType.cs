namespace Tessaroon.Client;

/// <summary>What a place of a team shows.</summary>
public enum ShowHeroAndSoldierType
{
    ShowHero = 0,
    ShowTroop = 1,
    ShowArtifact = 2,
    Both = 3,
}
