namespace Tessaroon.Server.Tests;

/// <summary>How much energy a fight counts for in quests.</summary>
public sealed class FightEnergyTests() : ServerTest(new Quest())
{
    [Theory]
    [InlineData(true, false, 5)]
    [InlineData(false, false, 1)]
    [InlineData(true, true, 0)]
    public void Only_the_energy_that_does_not_come_back_counts_as_spent(bool isWon, bool isForged, int spent)
    {
        var start = Ask<SCStageLevelBattle>(new CSStageLevelBattle { teamId = 1, levelId = 101 });
        var fight = new Fight(FightStarts.Of(GameRows.Shipped, start));
        var result = FightReport.Of(isWon ? AutoPlayer.PlayToEnd(fight) : fight);
        if (isForged) result.heros[0].endHp++;

        Ask(new CSBattleResult { result = result });

        Assert.Equal(spent, Server.Feature<Quest>().Spent);
    }

    private sealed class Quest : IFeature
    {
        public int Spent { get; private set; }

        public void Register(Registry on) =>
            on.Deed<Counted>((_, deed) => Spent += deed.Condition == ConditionIds.SpendEnergy ? deed.Amount : 0);
    }
}
