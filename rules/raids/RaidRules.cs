namespace Tessaroon.Rules;

/// <summary>What both ends know of raids.</summary>
public static class RaidRules
{
    /// <summary>Won raids that fill the raid box.</summary>
    public const int WinsForBox = 5;

    /// <summary>The <c>enemySkillRate</c> of heroes who defend. They have no skills and nobody plays them, so they strike harder.</summary>
    public const double DefenderRate = 2.6;
}
