using Tessaroon.Rules;

namespace Tessaroon.Server.Tests;

/// <summary>What a feature that brings its own kind of fight can count on.</summary>
public sealed class FightKindTests : IDisposable
{
    private const int Stake = 7;

    private readonly TestServer server = new(options => options with { Features = [new PillowFights()] });

    [Theory]
    [InlineData(14, true)]
    [InlineData(15, false)]
    public void A_fight_that_is_left_for_a_quarter_of_an_hour_is_settled_once_as_lost_without_damage(int minutes, bool counts)
    {
        var ada = server.LogIn();
        server.Command("pillows ada");
        var start = ada.Drain().OfType<SCStageLevelBattle>().Single();
        var result = FightReport.Of(AutoPlayer.PlayToEnd(new Fight(FightStarts.Of(GameRows.Shipped, start))));

        server.Restart(pause: TimeSpan.FromMinutes(minutes));
        ada = server.LogIn();
        ada.Drain();
        ada.Send(new CSBattleResult { result = result });
        var answer = ada.Drain().OfType<SCBattleResult>().Single();
        server.Wait(TimeSpan.FromHours(1));

        Assert.Equal((true, counts, counts), (answer.result, answer.win, answer.damge > 0));
        Assert.Equal(Stake, server.LogIn().Human.ore);
    }

    public void Dispose() => server.Dispose();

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
