namespace Tessaroon.Rules;

/// <summary>Makes up a team as a player of that power would have it: heroes of different elements, later with gear.</summary>
public static class SampleHeroes
{
    private const int Elements = 5, HeroesPerElement = 4, WeakestHero = 66;
    private const int FirstHero = 10_001, BestTroop = 30_003, TroopStars = 3, TopTroopLevel = 20;

    // From this power of one position on, half of what is added comes from troop and artifact.
    private const int GearFrom = 450;

    private static readonly int[] Artifacts = [40_102, 40_201, 40_302, 40_402, 40_502];

    /// <summary>The seed draws who is in it. Its power is within a few percent of the one asked for.</summary>
    public static List<DMatchHero> Of(IRowSource rows, int power, int seed)
    {
        var chance = new Random(seed);
        int[] elements = [.. Enumerable.Range(1, Elements)];
        chance.Shuffle(elements);

        // A young city has fewer than five heroes.
        var count = Math.Clamp(power / WeakestHero, 1, Elements);
        List<DMatchHero> team = [];
        foreach (var element in elements.Take(count).Order())
        {
            var placed = new DMatchHero { position = team.Count + 1 };
            var share = power / (count - team.Count);
            var ofGear = share > GearFrom ? Equip(rows, placed, element, (share - GearFrom) / 2) : 0;
            var (hero, ofHero) = Enumerable.Range(FirstHero + (100 * element), HeroesPerElement)
                .Select(sn => rows.Get<ConfContractHero>(sn)!)
                .Where(row => ofGear == 0 || row.star >= TroopStars)
                .Select(row => Raised(rows, row, share - ofGear))
                .MinBy(each => (Math.Abs(each.Power + ofGear - share) * 20 / Math.Max(1, share), chance.Next()));
            hero.id = element;
            placed.hero = hero;
            team.Add(placed);
            power -= ofHero + ofGear;
        }

        return team;
    }

    // Answers the power that it has added.
    private static int Equip(IRowSource rows, DMatchHero placed, int element, int power)
    {
        placed.troopSn = BestTroop + (100 * element);
        placed.troopLevel = Math.Clamp(power / 12, 1, TopTroopLevel);
        var ofTroop = ArmyGrowth.TroopPower(TroopStars, placed.troopLevel);
        var kind = rows.Get<ConfArtifacts>(Artifacts[element - 1])!;
        var level = Enumerable.Range(1, kind.maxLevel).LastOrDefault(each => ofTroop + PowerAt(each) <= power);
        if (level == 0) return ofTroop;
        placed.equipmentSn = kind.sn;
        placed.equipmentLevel = level;
        placed.equipmentRank = RankAt(level);
        return ofTroop + PowerAt(level);

        int RankAt(int level) => kind.maxEvolve * level / kind.maxLevel;

        int PowerAt(int level) => ArtifactStats.Power(kind, level, RankAt(level));
    }

    private static (DContractHero Hero, int Power) Raised(IRowSource rows, ConfContractHero row, int power)
    {
        var hero = HeroFormula.NewRecord(row, row.title, level: 1, skillLevel: 1);
        while (PowerNow() < power)
        {
            if (hero.level < HeroFormula.LevelCap(row, hero.rank)) hero.level++;
            else if (hero.rank < row.maxTitle) hero = HeroFormula.NewRecord(row, hero.rank + 1, level: 1, hero.skillLevel + 1);
            else break;
        }

        return (hero, PowerNow());

        int PowerNow() => HeroFormula.Power(hero, row, HeroFormula.Plain(hero, row, hero.rank, hero.level));
    }
}
