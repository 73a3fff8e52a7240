/*
 * Raises a hero's level by using up other heroes, or his rank by using up items. Train and Ascend
 * each serve a plain request and an exchange; the two differ only in the pay delegate, which is
 * player.Pay or player.PayWithGems. Lesson and HeroFormula supply the numbers, while this class
 * applies them to the hero, takes the price and reports the result.
 */
namespace Tessaroon.Server;

/// <summary>Heroes train with helpers who then leave, and ascend with runes. Either takes gems for missing bread if asked to.</summary>
internal sealed class HeroGrowthFeature : IFeature
{
    private static GameRows Rows => GameRows.Shipped;

    public void Register(Registry on)
    {
        on.Request<CSCHeroUpgradeLevel>(
            (player, request) => Train(player, request.heroId, request.itemIds, player.Pay),
            refused: _ => new SCCHeroUpgradeLevel { result = false });
        // The first value is the hero who learns, and the rest are his helpers.
        on.Exchange(ExchangeKind.TrainHero, (player, values) => Train(player, values.Long(0), [.. values.All.Skip(1)], player.PayWithGems));
        on.Request<CSCHeroUpgradeRank>(
            (player, request) => Ascend(player, request.heroId, player.Pay), refused: _ => new SCCHeroUpgradeRank { result = false });
        on.Exchange(ExchangeKind.AscendHero, (player, values) => Ascend(player, values.Long(0), player.PayWithGems));
    }

    private static void Train(Player player, long heroId, List<long> helperIds, Action<int, long> pay)
    {
        var hero = player.Hero(heroId);
        Refusal.Unless(helperIds.Count is > 0 and <= Lesson.MostHelpers);
        Refusal.Unless(!helperIds.Contains(heroId), GrowthRefusals.OwnHelper);
        Refusal.Unless(Lesson.CanTeach(hero.Describe(), hero.Row), GrowthRefusals.NothingToLearn);
        // The helpers are read while they are still in the roster; after TakeHeroes, player.Hero
        // would refuse their ids.
        var lesson = Lesson.Of(Rows, hero.Describe(), helperIds.ConvertAll(id => player.Hero(id).Describe()));
        hero.Level = lesson.Gain.Level;
        hero.Exp = lesson.Gain.Exp;
        if (player.Dice.Next(100) < lesson.SkillChance) hero.SkillLevel++;

        // The answer goes first: the client compares it with the hero whom it still has.
        player.Push(new SCCHeroUpgradeLevel { result = true, upgradeHero = hero.Describe() });
        // This also refuses a helper who is named twice or has any duty.
        player.TakeHeroes(helperIds);
        player.Report(hero);
        pay(ResourceIds.Bread, lesson.Bread);
        player.Did(new HeroFed(hero.Id, hero.TotalLevel, lesson.Gain.Levels));
    }

    private static void Ascend(Player player, long heroId, Action<int, long> pay)
    {
        var hero = player.Hero(heroId);
        // At the top rank no row is looked up, so the null check below covers both that and a
        // missing row.
        var step = hero.Rank < hero.Row.maxTitle ? HeroFormula.AscentRow(Rows, hero.Row, hero.Rank) : null;
        Refusal.Unless(step is not null, GrowthRefusals.TopRank);
        Refusal.Unless(hero.Level >= step.upgradeLevel, GrowthRefusals.BelowCap);
        // Items and counts are matched by position: the first material goes with the first
        // costNum.
        foreach (var (item, count) in step.material.Zip(step.costNum))
        {
            player.TakeItem(item, count);
        }

        pay(ResourceIds.Bread, step.upgradeFood);
        hero.Rank++;
        // Levels count within a rank, so the new rank begins at 1 with no experience.
        hero.Level = 1;
        hero.Exp = 0;
        hero.SkillLevel = Lesson.SkillAfterAscent(hero.SkillLevel, hero.Row);
        player.Report(hero);
        player.Push(new SCCHeroUpgradeRank { result = true, heroId = hero.Id });
        player.Did(new HeroAscended(hero.Id, hero.Rank));
    }
}
