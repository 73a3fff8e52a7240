/*
 * Checks how HeroFormula turns rank, level, talents and passive skills into shown stats, power,
 * team cost and battle bonuses. The plain cases read the shipped rows, while the talent cases read
 * WithTalents, where a few hand-made rows replace the shipped talent tables. Brunna at rank 1 and
 * level 1 (attack 92, defence 69, health 565, power 178) is the base from which the talent cases
 * start.
 */
using msg;

namespace Tessaroon.Rules.Tests;

public class HeroFormulaTests
{
    private const int FlatAttack = 1, AttackRate = 2, TinyRate = 3, Gift = 4, LowerGift = 5, LateHealth = 6;

    private static readonly ConfContractHero Brunna = GameRows.Shipped.Get<ConfContractHero>(HeroIds.Brunna)!;

    /// <summary>
    /// Each grid cell has the number of its talent, so a test's list of cells doubles as a list of
    /// talents. Only LateHealth asks for level 5.
    /// </summary>
    private static readonly GameRows WithTalents = new(
    [
        .. GameRows.Shipped.All.Where(row => row is not (ConfTalent or ConfTalentGrid or ConfTalentClassRelation)),
        new ConfTalentClassRelation { sn = 204, powerRate = 1.5f },
        new ConfTalent { sn = FlatAttack, statType = TalentStats.Attack, statValue = 10, power = 11 },
        new ConfTalent { sn = AttackRate, statType = TalentStats.AttackRate, statValue = 5050 },
        new ConfTalent { sn = TinyRate, statType = TalentStats.HealthRate, statValue = 99 },
        new ConfTalent { sn = Gift, passiveSkillId = 61002, passiveSkillLevel = 4, statType = TalentStats.Attack, statValue = 999 },
        new ConfTalent { sn = LowerGift, passiveSkillId = 61002, passiveSkillLevel = 2 },
        new ConfTalent { sn = LateHealth, statType = TalentStats.Health, statValue = 80, power = 20 },
        .. Enumerable.Range(1, 6).Select(sn => new ConfTalentGrid { sn = sn, relatedTalentId = sn, reqLevel = sn == LateHealth ? 5 : 0 }),
    ]);

    /// <summary>
    /// The level starts again with each rank but the stats climb on: attack is 125 at rank 1, level
    /// 10 and 129 at rank 2, level 1. The cost follows the rank alone.
    /// </summary>
    [Theory]
    [InlineData(1, 1, 92, 69, 565, 178, 7)]
    [InlineData(1, 10, 125, 94, 768, 224, 7)]
    [InlineData(2, 1, 129, 97, 791, 230, 8)]
    [InlineData(4, 40, 458, 346, 2802, 689, 10)]
    public void Stats_power_and_cost_follow_the_level_over_all_ranks(
        int rank, int level, int attack, int defence, int health, int power, int cost)
    {
        var hero = HeroFormula.NewRecord(Brunna, rank, level, skillLevel: 1);

        Assert.Equal(new(attack, defence, health), HeroFormula.Shown(GameRows.Shipped, hero, Brunna));
        Assert.Equal(power, HeroFormula.Power(GameRows.Shipped, hero, Brunna));
        Assert.Equal(cost, HeroFormula.TeamCost(GameRows.Shipped, Brunna, rank));
    }

    [Theory]
    [InlineData(3, 100, 80, 1000, 230)]
    [InlineData(1, 1, 1, 1, 5)]
    [InlineData(6, 1, 1, 1, 5)]
    public void Power_counts_stars_and_the_levels_of_passive_skills(int stars, int attack, int defence, int health, int power)
    {
        var hero = new DContractHero { skillLevel = 1, passiveSkills = { new DHeroPassiveSkill { level = 2 } } };
        Assert.Equal(power, HeroFormula.Power(hero, new() { star = stars }, new(attack, defence, health)));
    }

    /// <summary>
    /// Rates are hundredths of a percent, cut to whole percents: 5050 lifts 92 by 50% to 138 and 10
    /// points make it 148, while 99 adds nothing. Cell 404 has no row and changes nothing.
    /// LateHealth rests at level 1, yet its power of 20 times the class rate of 1.5 takes 178 to
    /// 208.
    /// </summary>
    [Theory]
    [InlineData(148, 565, 214, FlatAttack, AttackRate)]
    [InlineData(92, 565, 178, TinyRate, Gift, 404)]
    [InlineData(92, 565, 208, LateHealth)]
    public void Talents_add_points_after_whole_percents_and_keep_their_power_while_they_rest(
        int attack, int health, int power, params int[] cells)
    {
        var hero = HeroFormula.NewRecord(Brunna, 1, 1, 1);
        hero.talents.AddRange(cells);

        Assert.Equal(new(attack, 69, health), HeroFormula.Shown(WithTalents, hero, Brunna));
        Assert.Equal(power, HeroFormula.Power(WithTalents, hero, Brunna));
    }

    /// <summary>
    /// Gifts of one skill do not add up: level 2 gives 8, and levels 4 and 2 together give 12.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(8, LowerGift)]
    [InlineData(12, Gift, LowerGift)]
    public void A_class_gift_works_at_the_highest_level_that_a_talent_gives(int passDefence, params int[] cells)
    {
        var fighter = new DBattleHero { rank = 1, level = 1 };
        fighter.talentsList.AddRange(cells);
        // All bonuses are compared, so the 999 attack points in the row of Gift must not appear
        // either.
        Assert.Equal(new() { PassDefence = passDefence }, HeroFormula.OwnBonuses(WithTalents, fighter, Brunna));
    }

    [Fact]
    public void The_points_of_an_artifact_grow_with_the_percents_of_a_troop()
    {
        // (100 + 20) raised by 10% is 132, and the talent's 5 points come last, outside the
        // percents.
        var bonuses = new Bonuses { Points = new(Attack: 20) } + new Bonuses { Percent = new(Attack: 10), TalentPoints = new(Attack: 5) };
        Assert.Equal(new(137, 50, 500), bonuses.Raise(new(100, 50, 500)));
    }
}
