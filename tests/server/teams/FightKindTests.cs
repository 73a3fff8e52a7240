namespace Tessaroon.Server.Tests;

/// <summary>What a feature that brings its own kind of fight can count on.</summary>
public sealed class FightKindTests() : ServerTest(new PillowFights())
{
    private const int Stake = 7;

    [Theory]
    [InlineData(14, true)]
    [InlineData(15, false)]
    public void A_fight_that_is_left_for_a_quarter_of_an_hour_is_settled_once_as_lost_without_damage(int minutes, bool counts)
    {
        Server.Command("pillows ada");
        var start = Ada.Drain().OfType<SCStageLevelBattle>().Single();
        var result = FightReport.Of(AutoPlayer.PlayToEnd(new Fight(FightStarts.Of(GameRows.Shipped, start))));

        Server.Restart(pause: TimeSpan.FromMinutes(minutes));
        LogInAgain();
        var answer = Ask<SCBattleResult>(new CSBattleResult { result = result });
        Server.Wait(TimeSpan.FromHours(1));

        Assert.Equal((true, counts, counts), (answer.result, answer.win, answer.damge > 0));
        Assert.Equal(Stake, LogInAgain().Human.ore);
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

        protected override void GiveBack(Player player, Terms terms) => throw new InvalidOperationException("The result is true.");
    }
}
