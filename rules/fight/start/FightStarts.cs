namespace Tessaroon.Rules;

/// <summary>Reads the start of a fight from each of the four messages that begin one. Both ends read the same message.</summary>
public static class FightStarts
{
    public const int TitanMoves = 15;

    /// <summary>The <c>enemySkillRate</c> of heroes who defend. They have no skills and nobody plays them, so they strike harder.</summary>
    public const double DefenderRate = 2.6;

    private const int LargestTeam = 5, LargestWave = 3;

    public static FightStart Of(IRowSource rows, SCStageLevelBattle message)
    {
        var info = message.info ?? new();
        var level = rows.Get<ConfLevelInfo>(info.levelId);
        var waves = info.roundInfo.Select(round => Wave(round.monsters.Select(Monster)));
        return Begin(rows, BattleType.Stage, message.battleToken, message.seed, message.battleTeam, waves) with
        {
            ServerSeed = message.serverSeed,
            FoeAttackPercent = PercentOf(message.enemySkillRate),
            LevelId = info.levelId,
            Battlefield = level?.battlefield ?? 0,
            ColourWeights = level?.elementBoard ?? [],
            Chests = info.itemAmount + info.item1Amount + info.item2Amount + info.heroAmount + info.troopAmount,
            Quote = () => Quoted(info, message.enemySkillRate),
        };

        FighterCard? Monster(DBattleMonster monster) =>
            FighterCards.OfMonster(rows, monster.sn) is { } card ? card with { Stay = monster.roundRemain } : null;
    }

    public static FightStart Of(IRowSource rows, SCPvpBattle message) =>
        Begin(rows, BattleType.Raid, message.battleToken, message.seed, message.battleTeam, Defence(rows, message.enermyHeros))
            .Against(message.enemySkillRate);

    /// <summary>The message names the skill of the war, which helps the attackers. The defenders are as strong as on the map.</summary>
    public static FightStart Of(IRowSource rows, SCLeagueWarBattle message)
    {
        var waves = Defence(rows, message.opponentInfo?.heros ?? []);
        var boost = PassiveSkills.OfWar(rows, message.skillId);
        return Begin(rows, BattleType.War, message.battleToken, message.seed, message.battleTeam, waves, boost)
            .Against(message.enemySkillRate);
    }

    /// <summary>The titan is the monster <c>boss1</c> of its row's level data.</summary>
    public static FightStart Of(IRowSource rows, SCLeagueBossBattle message)
    {
        var boss = rows.Get<ConfAllianceBoss>(message.bossId);
        var titan = FighterCards.OfMonster(rows, rows.Get<ConfLevelData>(boss?.LevelDataId ?? 0)?.boss1 ?? 0);
        if (titan is not null && message.bossHpSpecified) titan = titan with { StartHealth = message.bossHp };
        return Begin(rows, BattleType.Titan, message.battleToken, message.seed, message.battleTeam, [Wave([titan])]) with
        {
            FoeAttackPercent = PercentOf(message.enemySkillRate),
            MoveLimit = TitanMoves,
            Battlefield = boss?.battlefield ?? 0,
            Quote = () => new() { bossId = message.bossId, bossTime = message.bossTime, enemySkillRate = message.enemySkillRate },
        };
    }

    private static FightStart Begin(
        IRowSource rows, BattleType type, string? token, int seed, DBattleTeam? team, IEnumerable<FighterCard[]> waves,
        Bonuses boost = default)
    {
        var heroes = (team?.battleHero ?? []).Where(hero => hero.position is >= 1 and <= LargestTeam).DistinctBy(hero => hero.position);
        var items =
            from item in team?.battleItem ?? []
            let skill = FightSkill.Of(rows, rows.Get<ConfItem>(item.sn)?.skill ?? 0, level: 1)
            where skill is not null && item.count > 0
            select new FightItem(item.sn, item.count, skill);
        FighterCard[] cards = [.. heroes.Select(hero => FighterCards.OfHero(rows, hero, boost)).OfType<FighterCard>()];
        return new(cards, [.. waves.Where(wave => wave.Length > 0)])
        {
            Type = type,
            Token = token ?? "",
            Seed = seed,
            ServerSeed = unchecked(seed + 1),
            Items = [.. items],
        };
    }

    private static FightStart Against(this FightStart start, double enemySkillRate) =>
        start with { FoeAttackPercent = PercentOf(enemySkillRate), Quote = () => new() { enemySkillRate = enemySkillRate } };

    private static FighterCard[] Wave(IEnumerable<FighterCard?> cards) =>
        [.. cards.OfType<FighterCard>().Take(LargestWave).Select((card, index) => card with { Position = index + 1 })];

    // Positions 1 to 3 come first, then 4 and 5. Defenders without health are left out.
    private static IEnumerable<FighterCard[]> Defence(IRowSource rows, List<DMatchHero> defenders) => defenders
        .Select(defender => FighterCards.OfDefender(rows, defender))
        .OfType<FighterCard>()
        .Where(card => card.StartHealth is not <= 0)
        .OrderBy(card => card.Position)
        .GroupBy(card => card.Position > LargestWave)
        .Select(wave => wave.Take(LargestWave).ToArray());

    // An absent rate reads as 0.
    private static int PercentOf(double rate) => rate is > 0 and <= 100 ? (int)Math.Round(rate * 100) : 100;

    private static DBattleResult Quoted(DStageLevelBattle info, double enemySkillRate) => new()
    {
        levelId = info.levelId,
        itemAmount = info.itemAmount,
        item1Amount = info.item1Amount,
        item2Amount = info.item2Amount,
        heroAmount = info.heroAmount,
        troopAmount = info.troopAmount,
        foodReward = info.foodReward,
        ironReward = info.ironReward,
        recruitReward = info.recruitReward,
        diamondReward = info.diamondReward,
        expReward = info.expReward,
        enemySkillRate = enemySkillRate,
    };
}
