namespace Tessaroon.Rules;

/// <summary>Start messages as a server would send them, with a team of any power: for scenes, tests and the balance.</summary>
public static class SampleFights
{
    private const int Elements = 5;
    private const int FirstHero = 10_001, HeroesPerElement = 4;
    private const double RaidRate = 2.5;

    /// <param name="percent">The team's power against what the level asks for.</param>
    public static SCStageLevelBattle Level(IRowSource rows, int levelId, int seed, int percent = 100)
    {
        var level = rows.Get<ConfLevelInfo>(levelId)!;
        var data = rows.Get<ConfLevelData>(level.battleData)!;
        int[][] waves = [data.enemyList1, data.enemyList2, data.enemyList3, data.enemyList4];
        return new()
        {
            result = true,
            battleToken = $"sample-{seed}",
            seed = seed,
            serverSeed = seed + 1,
            info = new() { levelId = levelId, itemAmount = 2, roundInfo = [.. waves.Take(data.battleNum).Select(Round)] },
            battleTeam = Team(rows, int.Parse(level.enemyPower) * percent / 100, seed),
        };

        static DBattleRoundInfo Round(int[] monsters, int index) =>
            new() { wave = index + 1, monsters = [.. monsters.Select(sn => new DBattleMonster { sn = sn })] };
    }

    public static SCPvpBattle Raid(IRowSource rows, int power, int seed, int defendersPercent = 100) => new()
    {
        result = true,
        battleToken = $"sample-{seed}",
        seed = seed,
        enemySkillRate = RaidRate,
        battleTeam = Team(rows, power, seed),
        enermyHeros = Heroes(rows, power * defendersPercent / 100, ~seed),
    };

    public static DBattleTeam Team(IRowSource rows, int power, int seed) => new()
    {
        battleHero = [.. Heroes(rows, power, seed).Select(FighterCards.RecordOf)],
        battleItem = [new() { sn = 3001, count = 3 }, new() { sn = 3002, count = 2 }, new() { sn = 3003, count = 1 }],
    };

    /// <summary>Heroes of different elements, drawn by the seed and raised until their power is about the one asked for.</summary>
    public static List<DMatchHero> Heroes(IRowSource rows, int power, int seed)
    {
        var chance = new Random(seed);

        // A young city has fewer than five heroes.
        var count = Math.Clamp(power / 70, 1, Elements);
        int[] elements = [.. Enumerable.Range(1, Elements)];
        chance.Shuffle(elements);
        List<DMatchHero> team = [];
        foreach (var element in elements.Take(count).Order())
        {
            var share = power / (count - team.Count);
            var nearest = Enumerable.Range(FirstHero + (100 * element), HeroesPerElement)
                .Select(sn => Raised(rows, rows.Get<ConfContractHero>(sn)!, share))
                .OrderBy(each => Math.Abs(each.Power - share) * 20 / Math.Max(1, share))
                .ThenBy(_ => chance.Next())
                .First();
            nearest.Hero.id = element;
            team.Add(new() { hero = nearest.Hero, position = team.Count + 1 });
            power -= nearest.Power;
        }

        return team;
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
