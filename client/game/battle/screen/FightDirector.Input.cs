using static Tessaroon.Client.FightKit;

namespace Tessaroon.Client;

// What taps and drags mean. The fight is ahead of its film, so it knows already what will be allowed when the film is over.
public sealed partial class FightDirector
{
    private const float UntilChosen = float.MaxValue;

    private bool MayTouchBoard => board.IsResting && !pause.IsOpen && !fight.IsOver && !HasEnded;

    private void Wish(FightInput input)
    {
        if (HasEnded || wishes.Contains(input) || !fight.Allows(input)) return;
        if (input.Type == FightInputType.Swap) board.Swap(input.First, input.Second);
        if (input.Type == FightInputType.Tap) board.Arm(input.First);
        if (input.Type == FightInputType.Skill) team.Rest(fight.HeroAt(input.First)!);
        wishes.Enqueue(input);
    }

    private void WishSwap(int from, int to)
    {
        if (!MayTouchBoard) return;
        if (fight.Allows(FightInput.Swap(from, to))) Wish(FightInput.Swap(from, to));
        else board.SwingBack(from, to);
    }

    private void OnCellPressed(int cell)
    {
        ChooseItem(0);
        if (MayTouchBoard) board.Press(cell);
    }

    private void OnCellTapped(int cell)
    {
        if (!MayTouchBoard) return;
        var tap = FightInput.Tap(cell);
        var first = board.Chosen ?? cell;
        if (fight.Allows(FightInput.Swap(first, cell))) WishSwap(first, cell);
        else if (fight.Allows(tap)) Wish(tap);
        else if (Cells.AreNeighbours(first, cell)) board.SwingBack(first, cell);
        else board.Chosen = board.Chosen == cell ? null : cell;
    }

    private void OnFighterTapped(Fighter fighter)
    {
        if (fighter.IsHero)
        {
            OnHeroTapped(fighter);
            return;
        }

        // Aiming shows nothing but its ring, so it need not wait for the film.
        var input = FightInput.Target(fight.Target == fighter ? 0 : fighter.Place);
        if (HasEnded || !fight.Foes.Contains(fighter) || !fight.Play(input, Milliseconds)) return;
        arena.Aim(fight.Target);
        Manager.OnPlayed(input);

        // A second tap would take the choice back.
        Pointer.EndRun();
    }

    private static string WhatItDoes(FightSkill skill, FighterCard? caster = null) => string.Join(
        " ", SkillTexts.ForHero(SkillTexts.EffectsOf(skill.Row), caster?.Record?.skillLevel ?? 1, caster?.Attack));

    private void OnHeroTapped(Fighter hero)
    {
        if (fight.IsOver || HasEnded) return;
        if (items.Chosen != 0) GiveItem(hero);
        else if (fight.IsSkillUseful(hero)) Wish(FightInput.Skill(hero.Place));
        else if (TakesInput && hero.Card.Skill is { } skill)
            top.ShowNote(GameText.Of(hero.IsReady ? "fight_nobody_needs" : skill.Row.name), WhatItDoes(skill, hero.Card));
    }

    private void GiveItem(Fighter hero)
    {
        var input = FightInput.Item(items.Chosen, hero.Place);
        if (!fight.Allows(input))
        {
            top.ShowNote(GameText.Of("fight_choose_hero"), GameText.Of("fight_not_for_hero"), UntilChosen);
            return;
        }

        Wish(input);
        ChooseItem(0);
    }

    private void OnItemTapped(int item)
    {
        if (fight.IsOver || HasEnded) return;
        if (item == items.Chosen) ChooseItem(0);
        else if (fight.Heroes.Any(hero => Helps(item, hero))) ChooseItem(item);
        else top.ShowNote(GameText.Of("fight_nobody_needs"), WhatItDoes(item));
    }

    private void ChooseItem(int item)
    {
        if (item == items.Chosen) return;
        items.Chosen = item;
        team.Offer(item == 0 ? null : hero => Helps(item, hero));
        if (item == 0) top.HideNote();
        else top.ShowNote(GameText.Of("fight_choose_hero"), WhatItDoes(item), UntilChosen);

        // A second tap would take the choice back, or cast the skill of the hero who was given the item.
        Pointer.EndRun();
    }

    private string WhatItDoes(int item) => WhatItDoes(fight.Start.Items.First(each => each.Sn == item).Skill);

    private bool Helps(int item, Fighter hero) => fight.Allows(FightInput.Item(item, hero.Place));
}
