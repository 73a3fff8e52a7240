/*
 * Checks the workshop's costs and the training odds. Costs are worked out from small hand-made
 * rows, while the odds are tested twice: once by exact weights, then by rolling many heroes from
 * the shipped rows and comparing how often each grade and element comes.
 */
namespace Tessaroon.Rules.Tests;

public sealed class WorkshopRuleTests
{
    private static GameRows Rows => GameRows.Shipped;

    /// <summary>
    /// The price is secondsLeft / unit * skipCost, rounded up only at the end: 90 / 120 * 50 is
    /// 37.5 and costs 38. Started units are not charged in full, so 100 seconds cost 17 and not 20.
    /// </summary>
    [Theory]
    [InlineData(90, 120, 50, 38)]
    [InlineData(150, 60, 10, 25)]
    [InlineData(100, 60, 10, 17)]
    [InlineData(120, 60, 10, 20)]
    [InlineData(1, 900, 4, 1)]
    [InlineData(0, 60, 10, 0)]
    public void Hurrying_costs_the_share_that_is_left(int secondsLeft, int unit, int skipCost, int gems) =>
        Assert.Equal(gems, BatchTime.GemsToFinish(secondsLeft, unit, skipCost));

    /// <summary>
    /// A discount of 2500 takes a quarter off 1000. Saving all 100 seconds still leaves 1.
    /// </summary>
    [Theory]
    [InlineData(30, 2500, 70, 750)]
    [InlineData(100, 0, 1, 1000)]
    public void A_teacher_saves_bread_and_time_but_never_all_of_a_unit_nor_any_research(int saved, int discount, int seconds, int bread)
    {
        var row = new ConfTrainningFormula
        {
            produceCostTime = 100, researchCostTime = 100, produce1Resource = 2, produce1ResourceNum = 1000,
        };
        var formula = WorkshopFormula.Of(row, new() { saveSecond = saved, costFood = discount });
        Assert.Equal((seconds, 100), (formula.Seconds, formula.Research.Seconds));
        Assert.Equal([new(2, bread)], formula.Resources);
    }

    [Fact]
    public void A_teacher_raises_the_grades_that_the_class_brings_and_no_others()
    {
        // The teacher's -5 is not taken off and his 40 cannot open a grade of weight 0. That
        // leaves 60, 40 and 20 of 120.
        var odds = Odds(new() { starWeught = [60, 30, 10, 0] }, new() { starWeight = [-5, 10, 10, 40] });
        Assert.Equal([50, 33.33, 16.67, 0], Enumerable.Range(1, 4).Select(stars => Math.Round(100 * odds.OfStars(stars), 2)));
    }

    [Theory]
    [InlineData(1, 12)]
    [InlineData(3, 0)]
    [InlineData(4, 54)]
    public void What_is_rolled_comes_as_often_as_the_odds_say(int formula, int teacher)
    {
        const int Rolls = 40_000;
        var odds = Odds(Rows.Get<ConfTrainningFormula>(formula)!, Rows.Get<ConfHeroFunction>(teacher));
        // A fixed seed keeps the rolls the same from run to run.
        var dice = new Random(7);
        var heroes = Enumerable.Range(0, Rolls).Select(_ => odds.Roll(dice)).ToList();

        Assert.DoesNotContain(heroes, hero => HeroIds.IsForShow(hero.sn));
        for (var each = 1; each <= 5; each++)
        {
            Check(odds.OfStars(each), heroes.Count(hero => hero.star == each));
            Check(odds.OfElement(each), heroes.Count(hero => hero.relation == each));
        }

        // Allows four standard deviations, such as 400 around 20,000 for a chance of one half. A
        // chance of 0 allows no hit at all.
        static void Check(double chance, int count) => Assert.Equal(chance * Rolls, count, 4 * Math.Sqrt(Rolls * chance * (1 - chance)));
    }

    private static TrainingOdds Odds(ConfTrainningFormula formula, ConfHeroFunction? teacher) =>
        new(formula, teacher, Rows.ValueOf(GameConstants.COLOR_BASIC_WEIGHT_NUM), Rows.Of<ConfContractHero>());
}
