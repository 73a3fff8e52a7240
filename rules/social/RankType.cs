namespace Tessaroon.Rules;

/// <summary>The rankings: the best players, those around the player, and the alliances.</summary>
public enum RankType
{
    GLOBALRANK = 1,
    LOCALRANK = 2,
    ALLIANCERANK = 3,
}
