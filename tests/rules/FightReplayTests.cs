using msg;
using Tessaroon.Protocol;

namespace Tessaroon.Rules.Tests;

public class FightReplayTests
{
    private static readonly Dictionary<string, Action<DBattleResult>> Forgeries = new()
    {
        ["a win"] = result => result.isWin = result.isComplete = true,
        ["health"] = result => result.heros[0].endHp++,
        ["a sleepwalker's health"] = result => result.waves[0].monsters[0].endHp--,
        ["an item less"] = result => result.items.Clear(),
        ["an amount"] = result => result.foodReward = 1_000_000,
        ["a level"] = result => result.levelId++,
        ["a seed"] = result => result.seed++,
        ["damage"] = result => result.bossDamage = 5,
        ["no token"] = result => result.token = null!,
        ["a swap across the board"] = result => result.waves[0].events[1].msgParams = [0, 34],
        ["a cell far outside"] = result => result.waves[0].events[1].msgParams = [int.MaxValue, int.MinValue],
        ["no parameters"] = result => result.waves[0].events[1].msgParams.Clear(),
        ["an unknown input"] = result => result.waves[0].events[1].eventType = 9,
        ["a skill without charge"] = result => result.waves[0].events.Insert(0, FightInput.Skill(1).ToEvent(1, 0)),
        ["a potion too many"] = result => result.waves[0].events.Insert(0, FightInput.Item(ItemIds.MoonTea, 2).ToEvent(1, 0)),
        ["a million events"] = result => result.waves[0].events.AddRange(Enumerable.Repeat(FightInput.Target(1).ToEvent(1, 0), 1_000_000)),
        ["no waves"] = result => result.waves.Clear(),
    };

    public static TheoryData<string> ForgeryNames => [.. Forgeries.Keys];

    private static GameRows Rows => GameRows.Shipped;

    [Theory]
    [MemberData(nameof(ForgeryNames))]
    public void A_forged_result_is_refused(string forgery)
    {
        var start = FightStarts.Of(Rows, SampleFights.Level(Rows, 110, seed: 7));
        var fight = new Fight(start);
        fight.Play(FightInput.Item(ItemIds.MoonTea, 1));
        while (fight.Moves < 3) fight.Play(AutoPlayer.Next(fight));
        var result = OverTheWire(FightReport.Of(fight, 9000));
        Assert.False(FightReplay.Judge(start, result)!.IsOver);

        Forgeries[forgery](result);
        Assert.Null(FightReplay.Judge(start, result));
    }

    [Fact]
    public void Any_play_gives_the_same_end_when_it_is_played_again()
    {
        var levels = Rows.Of<ConfLevelInfo>();
        for (var seed = 0; seed < 300; seed++)
        {
            var chance = new Random(seed);
            var start = FightStarts.Of(Rows, SampleFights.Level(Rows, levels[chance.Next(levels.Count)].sn, seed, chance.Next(50, 110)));
            var fight = new Fight(start);
            while (!fight.IsOver)
            {
                var type = (FightInputType)chance.Next(1, 6);
                var first = type == FightInputType.Item ? chance.Next(3001, 3006) : chance.Next(type < FightInputType.Skill ? 35 : 6);
                var second = type == FightInputType.Swap ? first + (chance.Next(2) == 0 ? 1 : 7) : chance.Next(6);
                fight.Play(new(type, first, second), chance.Next());
            }

            var replayed = FightReplay.Judge(start, OverTheWire(FightReport.Of(fight, seed)));
            Assert.Equal((fight.IsWon, fight.Damage, fight.Moves), (replayed!.IsWon, replayed.Damage, replayed.Moves));
        }
    }

    [Fact]
    public void Heroes_defend_in_two_waves_with_the_health_that_they_have_left()
    {
        var raid = SampleFights.Raid(Rows, power: 900, seed: 3);
        raid.enermyHeros[0].hp = 0;
        raid.enermyHeros[1].hp = 17;
        raid.enemySkillRate = 1.5;
        var start = FightStarts.Of(Rows, raid);
        Assert.Equal([[2, 3], [4, 5]], start.Waves.Select(wave => wave.Select(card => card.Position).ToArray()));
        Assert.Equal((17, 4, 150), (new Fight(start).Foes[0].Health, start.ServerSeed, start.FoeAttackPercent));
    }

    [Theory]
    [InlineData(1, 1.0, 1.0, 30)]
    [InlineData(2, 1.2, 1.0, 0)]
    [InlineData(3, 1.0, 1.2, 0)]
    public void The_skill_of_a_war_helps_those_who_attack(int number, double attack, double health, int charge)
    {
        var plain = War(skill: 0);
        var skilled = War(SkillIds.OfWar(number));

        var (before, after) = (plain.Heroes[0], skilled.Heroes[0]);
        Assert.Equal(attack, (double)after.Attack / before.Attack, precision: 1);
        Assert.Equal(health, (double)after.Health / before.Health, precision: 1);
        Assert.Equal(before.Mana * charge / 100, new Fight(skilled).Heroes[0].Charge);
        Assert.Equal(plain.Waves[0].Select(card => (card.Attack, card.Health)), skilled.Waves[0].Select(card => (card.Attack, card.Health)));

        static FightStart War(int skill) => FightStarts.Of(Rows, new SCLeagueWarBattle
        {
            skillId = skill,
            battleTeam = SampleFights.Team(Rows, power: 500, seed: 3),
            opponentInfo = new() { heros = SampleHeroes.Of(Rows, power: 500, seed: 4) },
        });
    }

    [Fact]
    public void A_titan_fight_ends_after_its_moves_and_reports_the_damage()
    {
        var titan = FightSetup.Foe(1_000_000) with { StartHealth = 900_000 };
        var start = new FightStart([FightSetup.Hero()], [[titan]]) { Type = BattleType.Titan, MoveLimit = FightStarts.TitanMoves };
        var fight = AutoPlayer.PlayToEnd(new(start));
        var result = FightReport.Of(fight);
        Assert.Equal((15, true, false), (fight.Moves, result.isComplete, result.isWin));
        Assert.Equal(900_000 - fight.Foes[0].Health, result.bossDamage);
        Assert.Equal(result.bossDamage, FightReplay.Judge(start, result)!.Damage);
    }

    private static DBattleResult OverTheWire(DBattleResult result) => MessageCodec.Read<DBattleResult>(MessageCodec.Write(result));
}
