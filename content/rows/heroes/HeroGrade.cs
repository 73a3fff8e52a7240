/*
 * Gives the base numbers for 1 to 5 stars, which HeroRows multiplies by class factors and
 * HeroGrowthRows uses for ranks and costs.
 */
namespace Tessaroon.Rows;

/// <summary>What all heroes of one number of stars share, before their class bends it.</summary>
internal sealed record HeroGrade(int Ranks, int TeamCost, int SkillPercent, HeroStats Start, HeroStats Growth)
{
    /// <summary>
    /// The position is the number of stars minus one, so the order matters.
    /// </summary>
    private static readonly HeroGrade[] ByStars =
    [
        new(Ranks: 2, TeamCost: 2, SkillPercent: 80, new(48, 36, 290), new(1.9m, 1.4m, 11.6m)),
        new(Ranks: 2, TeamCost: 3, SkillPercent: 90, new(60, 45, 370), new(2.4m, 1.8m, 14.8m)),
        new(Ranks: 3, TeamCost: 5, SkillPercent: 100, new(76, 57, 455), new(3.0m, 2.3m, 18.2m)),
        new(Ranks: 4, TeamCost: 7, SkillPercent: 110, new(92, 69, 565), new(3.7m, 2.8m, 22.6m)),
        new(Ranks: 4, TeamCost: 9, SkillPercent: 125, new(112, 84, 690), new(4.5m, 3.4m, 27.6m)),
    ];

    /// <summary>
    /// Throws for stars below 1 or above 5.
    /// </summary>
    public static HeroGrade Of(int stars) => ByStars[stars - 1];

    /// <summary>
    /// Ranks 1 to 4 end at levels 10, 20, 30 and 40.
    /// </summary>
    public static int LevelCap(int rank) => 10 * rank;
}
