using Tessaroon.Art;
using Tessaroon.Config;
using Tessaroon.Rows;

namespace Tessaroon.Content.Tests;

public class HeroRowTests
{
    private static readonly GameRows Rows = GameRows.Shipped;

    [Fact]
    public void Composed_keys_join_their_digits_as_readers_do() =>
        Assert.Equal([32_005, 241_030, 24_105], [HeroIds.Level(3, 2, 5), HeroIds.Ascent(2, 4, 1, 30), HeroIds.Ascent(2, 4, 1, 5)]);

    [Fact]
    public void A_hero_has_the_element_and_stars_of_its_drawing()
    {
        var rows = Rows.Of<ConfContractHero>().Where(hero => !HeroIds.IsForShow(hero.sn))
            .Select(hero => (Rows.Get<ConfKey>(hero.name)!.English, Rows.Get<ConfRelation>(hero.relation)!.heroCardRelation, hero.star));

        Assert.Equal(Heroes.All.Select(hero => (hero.Name, hero.Element.ToString(), hero.Quality)).Order(), rows.Order());
    }

    [Fact]
    public void Every_level_of_a_special_skill_has_a_value_and_is_stronger_than_the_last()
    {
        foreach (var hero in Rows.Of<ConfContractHero>())
        {
            var skill = Rows.Get<ConfSkill>(hero.specialSkill)!;
            var impacts = skill.impactEnemy.Concat(skill.impactFriend).Select(sn => Rows.Get<ConfImpact>(sn)!).ToList();

            Assert.NotEmpty(impacts);
            Assert.All(impacts, impact => Assert.True(impact.num is [0] && impact.rate.Length == hero.skillMaxLv && impact.rate[0] > 0));
            Assert.All(impacts, impact => Assert.Equal(impact.rate.Order(), impact.rate));
            var levels = Enumerable.Range(0, hero.skillMaxLv).Select(level => impacts.Sum(impact => impact.rate[level]));
            Assert.Equal(hero.skillMaxLv, levels.Distinct().Count());
        }
    }

    [Fact]
    public void Class_and_stars_give_a_hero_its_numbers()
    {
        var brunna = Rows.Get<ConfImpact>(601_011)!;
        var pia = Rows.Get<ConfContractHero>(HeroIds.Pia)!;

        Assert.Equal((231, 392), (brunna.rate[0], brunna.rate[^1]));
        Assert.Equal((75, 36, 351, 71, 3f), (pia.atkMax, pia.defenceMax, pia.hpMax, pia.atkMin, pia.atkUpLvMax));
    }
}
