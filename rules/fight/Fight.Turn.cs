using static Tessaroon.Rules.Happening;

namespace Tessaroon.Rules;

// What follows the player's part of a move: lasting effects, the sleepwalkers' blows, and those who wander off.
public sealed partial class Fight
{
    private const int CountAfterBlow = 3;
    private const int FirstAngryMove = 40;

    private void FinishMove()
    {
        told?.Add(new FoesTurn());
        foreach (var hero in heroes) Tick(hero);
        foreach (var foe in waves[^1]) Tick(foe);
        foreach (var foe in waves[^1])
        {
            if (foe.IsAwake) SetCount(foe, foe.Count - 1);
        }

        foreach (var foe in waves[^1])
        {
            if (foe.IsAwake && foe.Count <= 0) StrikeBack(foe);
        }

        // An effect on its last turn has still met the blows of this move.
        foreach (var hero in heroes) EndLastings(hero, lasting => lasting.IsOver);
        foreach (var foe in waves[^1])
        {
            EndLastings(foe, lasting => lasting.IsOver);
            if (!foe.IsAwake || foe.Stay <= 0 || --foe.Stay > 0) continue;
            foe.HasWanderedOff = true;
            told?.Add(new WanderedOff(foe));
        }
    }

    private void Tick(Fighter fighter)
    {
        fighter.HasCast = false;
        if (!fighter.IsAwake) return;
        foreach (var lasting in fighter.Lastings) lasting.Turns--;
        if (fighter.Find(ImpactTypes.HealOverTime) is { } healing && fighter.Health < fighter.Card.Health) Heal(fighter, healing.Amount);
        if (fighter.Find(ImpactTypes.Burn) is { } burning) Burn(fighter, Math.Max(1, burning.Amount));
    }

    private void Burn(Fighter fighter, int damage)
    {
        fighter.Health = Math.Max(0, fighter.Health - damage);
        told?.Add(new Burnt(fighter, damage, fighter.Health));
        LieDownIfSpent(fighter);
    }

    private void SetCount(Fighter foe, int count)
    {
        foe.Count = count;
        told?.Add(new CountSet(foe, count));
    }

    private void StrikeBack(Fighter foe)
    {
        if (HeroToStrike() is not { } hero) return;
        var anger = 100 + (10 * Math.Max(0, Moves - FirstAngryMove + 1));
        hero.Find(ImpactTypes.TakeBlows)?.IsWaiting = false;
        Strike(foe, hero, Percent(Force(foe, hero, Start.FoeAttackPercent), anger));
        SetCount(foe, CountAfterBlow);
    }

    private Fighter? HeroToStrike()
    {
        var lots = 0;
        foreach (var hero in heroes)
        {
            if (hero.IsAwake && hero.Find(ImpactTypes.TakeBlows) is not null) return hero;
            lots += Lots(hero);
        }

        if (lots == 0) return null;
        var roll = foeDice.Below(lots);
        foreach (var hero in heroes)
        {
            roll -= Lots(hero);
            if (roll < 0) return hero;
        }

        return null;

        static int Lots(Fighter hero)
        {
            if (!hero.IsAwake) return 0;
            return hero.Card.IsGuard ? 2 : 1;
        }
    }

    private void EndLastings(Fighter fighter, Predicate<Lasting> ends)
    {
        if (fighter.Lastings.RemoveAll(ends) > 0) TellLastings(fighter);
    }

    private void TellLastings(Fighter fighter) => told?.Add(new Affected(fighter, [.. fighter.Lastings.Select(lasting => lasting.Type)]));
}
