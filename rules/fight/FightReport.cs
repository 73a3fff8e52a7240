namespace Tessaroon.Rules;

/// <summary>Writes a fight down as the result that goes to the server.</summary>
public static class FightReport
{
    /// <summary>A fight that is not over counts as left: lost, and not complete.</summary>
    /// <param name="milliseconds">How long it took.</param>
    public static DBattleResult Of(Fight fight, int milliseconds = 0)
    {
        var result = fight.Start.Quote();
        result.battleType = (int)fight.Start.Type;
        result.token = fight.Start.Token;
        result.seed = fight.Start.Seed;
        result.serverSeed = fight.Start.ServerSeed;
        result.isComplete = fight.IsOver;
        result.isWin = fight.IsWon;
        result.useTime = milliseconds;
        result.highestCombo = fight.HighestCombo;
        result.waves = [.. fight.Waves.Select((foes, index) => Wave(index + 1, foes, fight.EventsByWave[index]))];
        result.heros = [.. fight.Heroes.Select(Hero)];
        result.items = [.. fight.ItemsUsed.Select(used => new DBattleResultItem { sn = used.Key, amount = used.Value })];
        if (fight is { Start.Type: BattleType.Titan, Foes: [var titan] })
        {
            result.bossStartHp = titan.StartHealth;
            result.bossEndHp = titan.Health;
            result.bossDamage = titan.StartHealth - titan.Health;
        }

        return result;
    }

    private static DBattleResultWave Wave(int number, IReadOnlyList<Fighter> foes, List<DBattleResultEvent> events) => new()
    {
        wave = number,
        useTime = events.Count == 0 ? 0 : unchecked(events[^1].eventTime - events[0].eventTime),
        events = [.. events],
        monsters = [.. foes.Select(Monster)],
    };

    private static DBattleResultMonster Monster(Fighter foe) => new()
    {
        id = foe.Card.Sn,
        position = foe.Card.Position,
        startHp = foe.StartHealth,
        endHp = foe.Health,
        totalHurt = foe.StartHealth - foe.Health,
        remainRound = foe.Stay,
    };

    private static DBattleResultHero Hero(Fighter hero)
    {
        var record = hero.Card.Record ?? new();
        return new()
        {
            id = record.heroId,
            sn = hero.Card.Sn,
            skillLevel = record.skillLevel,
            rank = record.rank,
            level = record.level,
            soldierSn = record.soldierSn,
            soldierLevel = record.soldierLevel,
            position = hero.Place,
            endHp = hero.Health,
        };
    }
}
