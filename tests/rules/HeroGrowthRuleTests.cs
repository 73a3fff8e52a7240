/*
 * Checks the rules by which heroes grow and are sent out: lessons, talent grid, farewells, and the
 * picking and grading of dispatch teams. Each test feeds shipped rows, or fresh records that
 * Record makes from them, straight into a rule and compares the result, so no server takes part.
 * The expected numbers therefore depend on the shipped tables and change with them.
 */
using msg;
using Tessaroon.Rules.HeroDispatch;
using static Tessaroon.Config.HeroIds;

namespace Tessaroon.Rules.Tests;

public sealed class HeroGrowthRuleTests
{
    private static GameRows Rows => GameRows.Shipped;

    // Brunna has 4 stars and Odo 1, both Fire; Maud has 1 and is Nature. Brunna's first levels take 28, 35, 42 and 49.
    [Theory]
    [InlineData(1, 1, 1, new[] { Maud }, 41, 2, 13, 1, 15)]
    [InlineData(1, 1, 1, new[] { Odo }, 61, 2, 33, 2, 15)]
    [InlineData(1, 1, 1, new[] { Odo, Odo }, 122, 4, 17, 4, 30)]
    [InlineData(1, 9, 1, new[] { Brunna }, 84, 10, 0, 25, 75)]
    [InlineData(1, 10, 1, new[] { Brunna, Brunna, Brunna, Brunna, Brunna }, 0, 10, 0, 100, 425)]
    [InlineData(4, 40, 4, new[] { Odo, Maud }, 0, 40, 0, 15, 6020)]
    [InlineData(1, 1, 8, new[] { Maud }, 41, 2, 13, 0, 15)]
    public void A_lesson_walks_through_the_levels_up_to_the_cap(
        int rank, int level, int skill, int[] helpers, int gained, int reached, int exp, int chance, int bread)
    {
        // Maud's 41 points pay the 28 of level 1 and leave 13. Odo shares Brunna's element and
        // brings half as much again, cut to 61 for each helper, so two bring 122: less 28, 35 and
        // 42 that is level 4 with 17 left. At level 9 the gain is cut to the 84 that reach the
        // cap. Five Brunnas at 25 each stop at a chance of 100, and skill level 8 leaves no
        // chance.
        var lesson = Lesson.Of(Rows, Record(Brunna, rank, level, skill), Array.ConvertAll(helpers, sn => Record(sn, 1, 1, 1)));
        Assert.Equal(
            (gained, reached, exp, chance, bread), (lesson.Exp, lesson.Gain.Level, lesson.Gain.Exp, lesson.SkillChance, lesson.Bread));
    }

    /// <summary>
    /// Cell 2022 opens with 2010 but closes once its neighbour 2021 is learned. Either neighbour
    /// opens 2030, while 2041 stays shut because nothing from the row of 2030 is learned.
    /// </summary>
    [Theory]
    [InlineData(2010, new int[0], true)]
    [InlineData(2010, new[] { 2010 }, false)]
    [InlineData(2021, new int[0], false)]
    [InlineData(2022, new[] { 2010 }, true)]
    [InlineData(2022, new[] { 2010, 2021 }, false)]
    [InlineData(2030, new[] { 2010, 2021 }, true)]
    [InlineData(2030, new[] { 2010, 2022 }, true)]
    [InlineData(2041, new[] { 2010, 2022 }, false)]
    public void A_talent_needs_one_of_the_row_above_and_none_of_its_own(int cell, int[] learned, bool isLearnable) =>
        Assert.Equal(isLearnable, TalentState.Of(Rows.Get<ConfTalentGrid>(cell)!, learned).IsLearnable);

    [Theory]
    [InlineData(1, 8)]
    [InlineData(9, 8)]
    [InlineData(14, 16)]
    public void A_higher_college_gets_more_handbooks_from_a_farewell(int college, int books)
    {
        var terms = CollegeGoods.FarewellOf(Rows, [Row(Brunna), Row(Brunna)], college);
        // Assert.Single also demands that two farewells are merged into one kind of handbook.
        Assert.Equal((1600, 1600, books), (terms.Bread, terms.Iron, Assert.Single(terms.Books).Value));
    }

    /// <summary>
    /// Two wishes of the same type need two heroes, but Brunna alone meets both Relation 1 and Star
    /// 4, and Maud merely fills the other place. Two Brunnas are one character and cannot share a
    /// team. A wish that cannot be met gives an empty team, not a partial one.
    /// </summary>
    [Theory]
    [InlineData("Star 3, Star 3", new[] { Brunna, Odo, Maud }, new int[0])]
    [InlineData("Star 1, Star 4", new[] { Odo, Brunna }, new[] { Brunna, Odo })]
    [InlineData("Star 4, Star 4", new[] { Brunna, Brunna, Odo }, new int[0])]
    [InlineData("Relation 2", new[] { Odo, Maud, Brunna }, new[] { Brunna, Maud })]
    [InlineData("Relation 1, Star 4", new[] { Maud, Brunna }, new[] { Brunna, Maud })]
    [InlineData("Rank 2", new[] { Maud, Brunna }, new int[0])]
    [InlineData("", new[] { Odo, Maud, Brunna }, new[] { Brunna, Odo })]
    public void The_quick_pick_finds_two_characters_who_share_out_the_wishes(string wishes, int[] owned, int[] team)
    {
        var conditions = wishes.Split(", ", StringSplitOptions.RemoveEmptyEntries).Select(wish => wish.Split(' '))
            .Select(words => new Condition(Enum.Parse<DispatchConditionType>(words[0]), int.Parse(words[1]))).ToList();
        // The index tells two runners with the same row apart.
        var heroes = owned.Select((sn, index) => new Runner(index, Row(sn), Rank: 1));
        // The order of the team counts too, not just its members.
        Assert.Equal(team, Staffing.Pick(conditions, heroes, places: 2).Select(hero => hero.Row.sn));
    }

    /// <summary>
    /// A threshold is reached at its exact value, 200 here, and power beyond the last one keeps the
    /// last grade.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(199, 0)]
    [InlineData(200, 1)]
    [InlineData(9000, 2)]
    public void Power_earns_the_grade_of_the_last_threshold_that_it_reaches(int power, int bracket) =>
        Assert.Equal(bracket, Staffing.Bracket(Rows.Get<ConfDispatchTask>(11)!, power));

    private static ConfContractHero Row(int sn) => Rows.Get<ConfContractHero>(sn)!;

    private static DContractHero Record(int sn, int rank, int level, int skill) => HeroFormula.NewRecord(Row(sn), rank, level, skill);
}
