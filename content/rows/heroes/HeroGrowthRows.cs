/*
 * Writes the price of each level and each ascent for 1 to 5 stars. Ranks and level caps come from
 * HeroGrade, so its table decides how many rows there are. Level builds the rows within a rank,
 * and Ascent the step from one rank to the next.
 */
namespace Tessaroon.Rows;

/// <summary>What each level and each ascent of a hero takes.</summary>
internal sealed class HeroGrowthRows : RowSet
{
    /// <summary>
    /// Indexed by the rank being left, minus one. Three entries are enough for four ranks, as
    /// nobody ascends from the last.
    /// </summary>
    private static readonly (int Runes, int BreadPerStar)[] Ascents = [(5, 100), (25, 800), (50, 5000)];

    protected override void Write()
    {
        for (var stars = 1; stars <= 5; stars++)
        {
            var ranks = HeroGrade.Of(stars).Ranks;
            for (var rank = 1; rank <= ranks; rank++)
            {
                for (var level = 1; level <= HeroGrade.LevelCap(rank); level++) Add(Level(stars, rank, level));

                // The last rank gets no ascent; the others get one per element, as the runes
                // differ.
                foreach (var element in rank < ranks ? ElementIds.All : []) Add(Ascent(element, stars, rank));
            }
        }
    }

    private static ConfHeroUpLevel Level(int stars, int rank, int level)
    {
        // Counts the levels of the earlier ranks as well: rank 3, level 4 gives 5 * 3 * 2 + 4 =
        // 34, after 10 and 20 levels. The formula relies on LevelCap being 10 * rank.
        var total = (5 * rank * (rank - 1)) + level;
        // At the cap upgradeExp is 0, as only an ascent leads further. With 1 star at rank 1,
        // level 1, the total is 1: upgradeExp is 4 * 4 = 16, cardFood 15 and supplyExp 41.
        return new ConfHeroUpLevel
        {
            sn = HeroIds.Level(stars, rank, level),
            star = stars,
            title = rank,
            level = level,
            upgradeExp = level == HeroGrade.LevelCap(rank) ? 0 : (3 + stars) * (total + 3),
            cardFood = 10 + (5 * total) + (total * total / 4),
            supplyExp = (20 << stars) + ((3 + stars) * total * total / 4),
            colorAdd = 50,
        };
    }

    /// <summary>
    /// With 3 stars at rank 2 this asks for level 20, 25 runes and 800 * 3 = 2400 bread, and
    /// teamCostAdd is 5 + 2 = 7.
    /// </summary>
    private static ConfHeroUpgrade Ascent(int element, int stars, int rank) => new()
    {
        sn = HeroIds.Ascent(element, stars, rank, HeroGrade.LevelCap(rank)),
        relation = element,
        star = stars,
        title = rank,
        upgradeLevel = HeroGrade.LevelCap(rank),
        teamCostAdd = HeroGrade.Of(stars).TeamCost + rank,
        upgradeFood = Ascents[rank - 1].BreadPerStar * stars,
        material = [ItemIds.Rune(element)],
        costNum = [Ascents[rank - 1].Runes],
    };
}
