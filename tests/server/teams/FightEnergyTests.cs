using Tessaroon.Rules;

namespace Tessaroon.Server.Tests;

/// <summary>What quests hear of the energy of a level's fight.</summary>
public sealed class FightEnergyTests
{
    [Theory]
    [InlineData(true, false, 5)]
    [InlineData(false, false, 1)]
    [InlineData(true, true, 0)]
    public void Only_the_energy_that_does_not_come_back_counts_as_spent(bool isWon, bool isForged, int spent)
    {
        var quest = new Quest();
        using var server = new TestServer(options => options with { Features = [quest] });
        var ada = server.LogIn();
        ada.Drain();
        ada.Send(new CSStageLevelBattle { teamId = 1, levelId = 101 });
        var fight = new Fight(FightStarts.Of(GameRows.Shipped, ada.Drain().OfType<SCStageLevelBattle>().Single()));
        var result = FightReport.Of(isWon ? AutoPlayer.PlayToEnd(fight) : fight);
        if (isForged) result.heros[0].endHp++;

        ada.Send(new CSBattleResult { result = result });
        ada.Drain();

        Assert.Equal(spent, quest.Spent);
    }

    private sealed class Quest : IFeature
    {
        public int Spent { get; private set; }

        public void Register(Registry on) =>
            on.Deed<Counted>((_, deed) => Spent += deed.Condition == ConditionIds.SpendEnergy ? deed.Amount : 0);
    }
}
