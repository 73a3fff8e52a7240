using static Tessaroon.Rules.Happening;

namespace Tessaroon.Rules;

// Who strikes whom, and how hard.
public sealed partial class Fight
{
    private const int ChargePerToken = 100;
    private const int CriticalPercent = 150;

    private static int Less(int percent) => Math.Clamp(100 - percent, 0, 100);

    // Attack against defence, before tokens, skills and elements.
    private static long Force(Fighter striker, Fighter target, int attackPercent)
    {
        long attack = Percent(Percent(striker.Card.Attack, attackPercent), Less(striker.AmountOf(ImpactTypes.AttackDown)));
        long defence = Percent(target.Card.Defence, Less(target.AmountOf(ImpactTypes.DefenceDown)));
        defence = Percent(defence, Less(striker.Card.Bonuses.PassDefence));
        return attack * attack / Math.Max(1, attack + defence);
    }

    private void StrikeWith(Clearing clearing, int step)
    {
        foreach (var hero in heroes)
        {
            var tokens = hero.IsAwake ? clearing.CountOf((Tile)hero.Card.Element) : 0;
            if (tokens == 0) continue;
            AddCharge(hero, Percent(ChargePerToken * tokens, 100 + hero.Card.Bonuses.Mana));
            if (tokens > 1 && TargetOf(hero) is { } foe)
            {
                var blow = Percent(Percent(Force(hero, foe, 100), 50 * (tokens - 1)), 90 + (10 * step));
                Strike(hero, foe, blow);
            }
        }
    }

    // The one the player tapped; else the one the hero is strong against; among equals the one with least health.
    private Fighter? TargetOf(Fighter hero)
    {
        if (Target is { IsAwake: true }) return Target;
        Fighter? best = null;
        foreach (var foe in waves[^1])
        {
            if (foe.IsAwake && (best is null || Rank(foe).CompareTo(Rank(best)) < 0)) best = foe;
        }

        return best;

        (bool, int) Rank(Fighter foe) => (hero.Card.PercentAgainst(foe.Card) <= 100, foe.Health);
    }

    private void Strike(Fighter striker, Fighter target, int blow)
    {
        var element = striker.Card.PercentAgainst(target.Card);
        var critical = striker.Card.Bonuses.Critical;
        var isCritical = critical > 0 && foeDice.Below(100) < critical;
        blow = Percent(Percent(blow, element), isCritical ? CriticalPercent : 100);
        blow = Percent(Percent(blow, Less(target.Card.Bonuses.LessDamage)), Less(target.AmountOf(ImpactTypes.TakeBlows)));
        blow = Math.Max(1, blow);

        var shield = target.Find(ImpactTypes.Shield);
        var shielded = Math.Min(blow, shield?.Amount ?? 0);
        shield?.Amount -= shielded;
        target.Health = Math.Max(0, target.Health - (blow - shielded));
        told?.Add(new Struck(striker, target, blow, shielded, target.Health, element, isCritical));
        EndLastings(target, lasting => lasting is { Type: ImpactTypes.Shield, Amount: 0 });
        LieDownIfSpent(target);
    }

    private void LieDownIfSpent(Fighter fighter)
    {
        if (fighter.Health > 0) return;
        EndLastings(fighter, _ => true);
        AddCharge(fighter, -fighter.Charge);
    }

    private void AddCharge(Fighter hero, int amount)
    {
        var charge = (int)Math.Min(hero.Card.Mana, (long)hero.Charge + amount);
        if (charge == hero.Charge) return;
        hero.Charge = charge;
        told?.Add(new Charged(hero, charge));
    }

    private void Heal(Fighter hero, int amount)
    {
        amount = Math.Min(Math.Max(1, amount), hero.Card.Health - hero.Health);
        hero.Health += amount;
        told?.Add(new Healed(hero, amount, hero.Health));
    }
}
