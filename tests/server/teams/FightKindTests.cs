namespace Tessaroon.Server.Tests;

/// <summary>What a feature that brings its own kind of fight can count on.</summary>
public sealed class FightKindTests() : ServerTest(new PillowFights())
{
    private const int Stake = 7, Returned = 100;

    [Theory]
    [InlineData(14, true)]
    [InlineData(15, false)]
    public void A_fight_that_is_left_for_a_quarter_of_an_hour_is_settled_once_as_lost_without_damage(int minutes, bool counts)
    {
        var result = FightReport.Of(AutoPlayer.PlayToEnd(new Fight(FightStarts.Of(GameRows.Shipped, Begin()))));

        Server.Restart(pause: TimeSpan.FromMinutes(minutes));
        LogInAgain();
        var answer = Ask<SCBattleResult>(new CSBattleResult { result = result });
        Server.Wait(TimeSpan.FromHours(1));

        Assert.Equal((counts, counts, counts), (answer.result, answer.win, answer.damge > 0));
        Assert.Equal(counts ? 0 : (int)FightRefusal.Overdue, answer.errorCode);
        Assert.Equal(Stake, LogInAgain().Human.ore);
    }

    [Fact]
    public void Of_the_false_reports_of_a_day_only_the_first_gives_the_stake_back()
    {
        Assert.Equal([FightRefusal.NotTrue, FightRefusal.NotTrueAgain, FightRefusal.NotTrueAgain], ReportFalsely(times: 3));
        Assert.Equal(Returned + 2 * Stake, LogInAgain().Human.ore);

        Server.Wait(TimeSpan.FromDays(1));
        Assert.Equal([FightRefusal.NotTrue, FightRefusal.NotTrueAgain], ReportFalsely(times: 2));
    }

    private FightRefusal[] ReportFalsely(int times) =>
    [
        .. Enumerable.Range(0, times).Select(_ =>
        {
            var result = FightReport.Of(AutoPlayer.PlayToEnd(new Fight(FightStarts.Of(GameRows.Shipped, Begin()))));
            result.heros[0].endHp++;
            var answer = Ask<SCBattleResult>(new CSBattleResult { result = result });
            Assert.False(answer.result || answer.win);
            return (FightRefusal)answer.errorCode;
        }),
    ];

    private SCStageLevelBattle Begin()
    {
        Server.Command("pillows ada");
        return Ada.Drain().OfType<SCStageLevelBattle>().Single();
    }

    private sealed record Terms(int Ore);

    private sealed class PillowFights : FightKind<SCStageLevelBattle, Terms>, IFeature
    {
        public override BattleType Type => (BattleType)99;

        public void Register(Registry on)
        {
            on.Fight(this);
            on.Command("pillows", "", "", (player, _) => player.BeginFight(new Terms(Stake), (token, seed) => new SCStageLevelBattle
            {
                result = true,
                battleToken = token,
                seed = seed,
                battleTeam = player.TeamForFight(player.DefenceTeam()),
                info = player.DescribeFight(player.LevelToFight(101)),
            }));
        }

        protected override FightStart Read(SCStageLevelBattle start) => FightStarts.Of(GameRows.Shipped, start);

        protected override void Settle(Player player, Terms terms, Fight fight, SCBattleResult answer)
        {
            player.Give(ResourceIds.Ore, terms.Ore);
            answer.damge = (int)fight.Damage;
        }

        protected override void GiveBack(Player player, Terms terms) => player.Give(ResourceIds.Ore, Returned);
    }
}
