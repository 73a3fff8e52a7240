using static Tessaroon.Rules.Happening;

namespace Tessaroon.Rules;

// Special skills and battle items. Neither costs a move.
public sealed partial class Fight
{
    /// <summary>Whether the hero's skill is ready and would not be wasted, such as healing is on a team at full health.</summary>
    public bool IsSkillUseful(Fighter hero) => hero.IsReady && heroes.Any(each => Helps(hero.Card.Skill, each));

    private static bool Helps(FightSkill? skill, Fighter hero) => skill is not null && skill.Impacts.Any(impact => impact.Type switch
    {
        ImpactTypes.StandUp => !hero.IsAwake,
        ImpactTypes.Charge => hero.IsAwake && hero.Charge < hero.Card.Mana,
        ImpactTypes.HealOne or ImpactTypes.HealAll => hero.IsAwake && hero.Health < hero.Card.Health,
        ImpactTypes.EndTroubles => hero.IsAwake && hero.Lastings.Exists(lasting => lasting.IsTrouble),

        // A blow is never wasted.
        _ => hero.IsAwake,
    });

    private FightSkill? SkillOfItem(int item) => Start.Items.FirstOrDefault(each => each.Sn == item)?.Skill;

    private void CastSkill(Fighter hero, Fighter? chosen)
    {
        told?.Add(new SkillCast(hero, hero.Card.Skill!.Row));
        hero.HasCast = true;
        AddCharge(hero, -hero.Charge);
        Cast(hero.Card.Skill!, hero, hero.Card.Bonuses, chosen ?? TargetOf(hero), chosenHero: null);
    }

    private void UseItem(int item, Fighter hero)
    {
        itemsUsed[item] = itemsUsed.GetValueOrDefault(item) + 1;
        told?.Add(new ItemSpent(item, hero, ItemsLeft(item)));
        hero.HasCast = false;
        Cast(SkillOfItem(item)!, hero, new Bonuses(), TargetOf(hero), hero);
    }

    private void Cast(FightSkill skill, Fighter caster, Bonuses bonuses, Fighter? chosenFoe, Fighter? chosenHero)
    {
        // Who is weakest is settled first, or a second impact would miss the one whom the first has healed.
        var weakestFirst = heroes.Where(hero => hero.IsAwake).OrderBy(hero => 1000L * hero.Health / hero.Card.Health).ToList();
        foreach (var impact in skill.Impacts)
        {
            if (impact.IsBlow && chosenFoe is not { IsAwake: true }) chosenFoe = TargetOf(caster);
            var reached = impact.IsForFriends
                ? Reached(impact, weakestFirst, chosenHero ?? weakestFirst[0])
                : Reached(impact, [.. waves[^1].Where(foe => foe.IsAwake).OrderBy(foe => foe.Health)], chosenFoe);
            foreach (var target in reached.OrderBy(fighter => fighter.Place))
            {
                if (target.IsAwake != (impact.Type == ImpactTypes.StandUp)) Apply(impact, caster, bonuses, target);
            }
        }

        IEnumerable<Fighter> Reached(FightImpact impact, List<Fighter> side, Fighter? chosen) => impact.Target switch
        {
            SkillTargets.All => side,
            SkillTargets.Three => side.Take(3),
            SkillTargets.TwoWeakest => side.Take(2),
            SkillTargets.Weakest => side.Take(1),
            SkillTargets.Self => [caster],
            _ => chosen is null ? [] : [chosen],
        };
    }

    private void Apply(FightImpact impact, Fighter caster, Bonuses bonuses, Fighter target)
    {
        var ofHealth = Percent(target.Card.Health, impact.Rate);
        switch (impact.Type)
        {
            case var _ when impact.IsBlow:
                Strike(caster, target, Percent(Percent(Force(caster, target, 100), impact.Rate), 100 + bonuses.SkillDamage));
                break;
            case ImpactTypes.HealOne or ImpactTypes.HealAll or ImpactTypes.StandUp:
                Heal(target, Percent(ofHealth, 100 + bonuses.Healing));
                break;
            case ImpactTypes.HealOverTime:
                Last(target, impact, Percent(ofHealth, 100 + bonuses.Healing) / Math.Max(1, impact.Turns));
                break;
            case ImpactTypes.Burn:
                Last(target, impact, Percent(Percent(caster.Card.Attack, impact.Rate), 100 + bonuses.SkillDamage));
                break;
            case ImpactTypes.Shield:
                Last(target, impact, ofHealth);
                break;
            case ImpactTypes.AttackDown or ImpactTypes.DefenceDown or ImpactTypes.TakeBlows:
                Last(target, impact, impact.Rate);
                break;
            case ImpactTypes.MissTurns:
                SetCount(target, target.Count + impact.Rate);
                break;
            case ImpactTypes.Charge:
                AddCharge(target, Percent(Percent(target.Card.Mana, impact.Rate), 100 + target.Card.Bonuses.Mana));
                break;
            case ImpactTypes.LieDownBelow when target.Health < ofHealth && Start.Type != BattleType.Titan:
                Burn(target, target.Health);
                break;
            case ImpactTypes.EndTroubles:
                EndLastings(target, lasting => lasting.IsTrouble);
                break;
        }
    }

    // A second effect of one kind takes the place of the first. The stronger stays, so that nobody undoes what another has done.
    private void Last(Fighter target, FightImpact impact, int amount)
    {
        amount = Math.Max(amount, target.AmountOf(impact.Type));
        target.Lastings.RemoveAll(lasting => lasting.Type == impact.Type);
        target.Lastings.Add(new(impact.Type, amount, impact.Turns));
        TellLastings(target);
    }
}
