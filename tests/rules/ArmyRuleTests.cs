namespace Tessaroon.Rules.Tests;

public sealed class ArmyRuleTests
{
    private static GameRows Rows => GameRows.Shipped;

    [Theory]
    [InlineData(1, 99, 9, 1, 99, false)]
    [InlineData(1, 100, 9, 2, 0, false)]
    [InlineData(1, 310, 9, 3, 10, false)]
    [InlineData(1, 9000, 2, 2, 199, true)]
    [InlineData(1, 9000, 9, 4, 0, true)]
    [InlineData(3, 50, 2, 3, 50, true)]
    public void Experience_climbs_level_by_level_and_stops_at_the_cap(int level, int exp, int cap, int reached, int left, bool isCapped)
    {
        var gain = LevelGain.Of(level, exp, cap, at => at < 4 ? 100 * at : 0);

        Assert.Equal((reached, left, isCapped, reached - level), (gain.Level, gain.Exp, gain.IsCapped, gain.Levels));
    }

    [Theory]
    [InlineData(4, 1, 117)]
    [InlineData(0, 0, 100)]
    [InlineData(99, 9, 203)]
    public void Each_gain_of_power_is_cut_by_itself_and_ends_at_its_top(int level, int rank, int power)
    {
        var kind = new ConfArtifacts { power = 100, powerUpLv = 2.5f, maxLevel = 30, powerUpEvolve = 10.5f, maxEvolve = 3 };

        Assert.Equal(power, ArtifactStats.Power(kind, level, rank));
    }

    [Theory]
    [InlineData(0, 2, 33)]
    [InlineData(0, 1, 36)]
    [InlineData(1, 1, 110)]
    public void Material_teaches_more_if_it_is_made_for_it_or_of_the_same_element(int exp, int element, int worth)
    {
        var level = new ConfArtifactsUpLevel { supplyExp = 33, supplyExp2 = 100, colorAdd = 10 };

        Assert.Equal(worth, ArmyGrowth.ArtifactWorth(new() { exp = exp, relation = element }, level, new() { relation = 1 }));
    }

    [Fact]
    public void A_fighter_has_the_percents_of_his_troop_and_the_points_and_woken_skills_of_his_artifact()
    {
        var hero = new msg.DBattleHero
        {
            soldierSn = TroopIds.Of(ElementIds.Fire, 3), soldierLevel = 12,
            equipmentSn = ArtifactIds.EmberHammer, equipmentLevel = 7, equipmentRank = 3,
        };

        Assert.Equal(
            new Bonuses { Points = new(25, 19, 160), Percent = new(Attack: 12 + 5 + 12), Mana = 6, SkillDamage = 8 },
            ArmyBonuses.Of(Rows, hero));
        Assert.Equal(new Bonuses { Percent = new(1, 1, 1) }, ArmyBonuses.Of(Rows, new() { soldierSn = ElementIds.Dark, soldierLevel = 1 }));
    }

    [Fact]
    public void Every_rank_of_every_artifact_does_something_in_a_fight()
    {
        foreach (var kind in Rows.Of<ConfArtifacts>())
        {
            var byRank = Enumerable.Range(0, kind.maxEvolve + 1).Select(rank => ArmyBonuses.OfArtifact(Rows, kind.sn, level: 1, rank));
            Assert.Equal(kind.maxEvolve + 1, byRank.Distinct().Count());
            Assert.Equal(kind.maxEvolve, ArtifactStats.SkillIds(kind).Count());
        }
    }

    [Fact]
    public void Every_artifact_but_those_for_learning_suits_some_hero()
    {
        var heroes = Rows.Of<ConfContractHero>().Where(hero => !HeroIds.IsForShow(hero.sn)).ToList();
        Assert.All(
            Rows.Of<ConfArtifacts>().Where(kind => kind.use != 0),
            kind => Assert.Contains(heroes, hero => TeamRules.CanCarry(hero, kind)));
    }
}
