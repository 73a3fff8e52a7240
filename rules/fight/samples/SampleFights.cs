namespace Tessaroon.Rules;

/// <summary>Start messages as a server would send them, with a team of any power: for scenes, tests and the balance.</summary>
public static class SampleFights
{
    /// <param name="percent">The team's power against what the level asks for.</param>
    public static SCStageLevelBattle Level(IRowSource rows, int levelId, int seed, int percent = 100)
    {
        var level = rows.Get<ConfLevelInfo>(levelId)!;
        var data = rows.Get<ConfLevelData>(level.battleData)!;
        return new()
        {
            result = true,
            battleToken = $"sample-{seed}",
            seed = seed,
            serverSeed = seed + 1,
            info = new() { levelId = levelId, itemAmount = 2, roundInfo = LevelWaves.Of(data) },
            battleTeam = Team(rows, int.Parse(level.enemyPower) * percent / 100, seed),
        };
    }

    public static SCPvpBattle Raid(IRowSource rows, int power, int seed, int defendersPercent = 100) => new()
    {
        result = true,
        battleToken = $"sample-{seed}",
        seed = seed,
        enemySkillRate = FightStarts.DefenderRate,
        battleTeam = Team(rows, power, seed),
        enermyHeros = SampleHeroes.Of(rows, power * defendersPercent / 100, ~seed),
    };

    public static DBattleTeam Team(IRowSource rows, int power, int seed) => new()
    {
        battleHero = [.. SampleHeroes.Of(rows, power, seed).Select(FighterCards.RecordOf)],
        battleItem =
        [
            new() { sn = ItemIds.SmallSip, count = 3 }, new() { sn = ItemIds.BigSip, count = 2 }, new() { sn = ItemIds.MoonTea, count = 1 },
        ],
    };
}
