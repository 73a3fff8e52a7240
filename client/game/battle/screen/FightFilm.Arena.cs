using System.Collections;
using static Tessaroon.Client.FightKit;
using static Tessaroon.Rules.Happening;

namespace Tessaroon.Client;

// Each happening in the arena. Most return at once; the film waits only where the eye has to follow something.
internal sealed partial class FightFilm
{
    private IEnumerator? ShowInArena(Happening happening)
    {
        switch (happening)
        {
            case Cleared cleared: return AwaitTokens(cleared);
            case SkillCast cast: return ShowSkill(cast);
            case ItemSpent spent: return ShowItem(spent);
            case Struck blow: return caster is null ? ShowLeap(blow) : ShowSpell(blow);
            case Burnt burnt: return ShowBurn(burnt);
            case WaveBegan wave: return ShowWave(wave);
            case Healed healed:
                ShowHealing(healed);
                break;
            case Charged charged:
                team.ShowCharge(charged.Hero, charged.Charge);
                break;
            case Affected affected:
                arena[affected.Fighter].Gauge.ShowLastings(affected.Impacts);
                break;
            case CountSet left:
                arena[left.Foe].Gauge.ShowCount(left.Count);
                break;
            case WanderedOff gone:
                arena[gone.Foe].WanderOff();
                break;
        }

        return null;
    }

    private IEnumerator AwaitTokens(Cleared cleared)
    {
        yield return Wait.Until(() => arrivals.TryGetValue(cleared, out var arrival) && Time.Now >= arrival);
    }

    private IEnumerator ShowSkill(SkillCast cast)
    {
        caster = cast.Hero;
        FightSound.Spell.Play();
        team.ShowCharge(caster, 0);
        top.ShowCutIn(caster.Card, GameText.Of(cast.Skill.name));
        arena[caster].Conjure();
        effects.Stars(arena[caster].Chest);
        yield return Wait.Seconds(0.42f);
    }

    private IEnumerator ShowItem(ItemSpent spent)
    {
        const float flight = 0.35f;
        var (picture, from) = items.Take(spent.Item, spent.Left);
        FightSound.Swap.Play();
        effects.Throw(picture, from, arena[spent.Hero].Chest, flight);
        yield return Wait.Seconds(flight);
    }

    private IEnumerator ShowLeap(Struck blow)
    {
        var striker = arena[blow.Striker];
        var target = arena[blow.Target];
        if (!blow.Striker.IsHero) yield return Wait.Seconds(striker.WindUp());
        yield return Wait.Seconds(striker.LeapAt(target));
        var isHard = blow.IsCritical || blow.ElementPercent > 100 || blow.Striker.Card.Looks.IsBoss;
        effects.showBingzhongzhuangji(target.Chest);
        (isHard ? FightSound.HardHit : FightSound.Hit).Play();
        if (isHard) arena.Shake(blow.Striker.Card.Looks.IsBoss ? 14 : 7);
        Land(blow);
        yield return Wait.Seconds(blow.Striker.IsHero ? 0.04f : 0.16f);
    }

    private IEnumerator ShowSpell(Struck blow)
    {
        effects.Spell(blow.Striker.Card.Element, arena[blow.Target].Feet);
        yield return Wait.Seconds(0.14f);
        FightSound.HardHit.Play();
        arena.Shake(10);
        Land(blow);
    }

    private IEnumerator ShowBurn(Burnt burnt)
    {
        // Only what burns on from move to move is fire. A skill that sends somebody to bed looks like its caster's others.
        effects.Spell(caster?.Card.Element ?? (int)Tile.Ember, arena[burnt.Target].Feet, size: 0.6f);
        effects.Number(burnt.Target, arena[burnt.Target].Head, NumHelper.ToNumberString(burnt.Damage), "", Red, size: 0.8f);
        FightSound.Hit.Play();
        Hurt(burnt.Target, burnt.Health);
        yield return Wait.Seconds(0.2f);
    }

    private void Land(Struck blow)
    {
        var (word, colour, size) = blow switch
        {
            { IsCritical: true } => ("fight_critical", Gold, 1.25f),
            { Target.IsHero: true } => (null, Red, 0.85f),
            { ElementPercent: > 100 } => ("fight_strong", Gold, 1.1f),
            { ElementPercent: < 100 } => ("fight_weak", Colour.Parse("#C9CEDC"), 0.75f),
            _ => ((string?)null, Colour.White, 0.9f),
        };
        var amount = NumHelper.ToNumberString(blow.Damage - blow.Shielded);
        effects.Number(blow.Target, arena[blow.Target].Head, amount, GameText.Of(word), colour, size);
        Hurt(blow.Target, blow.Health);
    }

    private void Hurt(Fighter fighter, int health)
    {
        var view = arena[fighter];
        view.Gauge.ShowHealth(health);
        view.Flinch();
        top.ShowHealth(fighter, health);
        if (health > 0) return;

        view.LieDown();
        FightSound.LieDown.Play();
        if (fighter.IsHero) team.ShowAwake(fighter, false);
        else top.CountFallen(view.Chest, effects);
    }

    private void ShowHealing(Healed healed)
    {
        if (healed.Amount == 0) return;
        var view = arena[healed.Hero];
        view.StandUp();
        view.Gauge.ShowHealth(healed.Health);
        team.ShowAwake(healed.Hero, true);
        effects.Heal(view.HomeFeet);
        effects.Number(healed.Hero, view.HomeHead, $"+{NumHelper.ToNumberString(healed.Amount)}", "", Green, size: 0.75f);

        // When five heroes are healed at once, one sound is enough.
        SoundManager.Instance.PlaySound((int)FightSound.Heal, SoundPlayType.Rest);
    }

    private IEnumerator ShowWave(WaveBegan wave)
    {
        board.IsShaded = false;
        yield return Wait.Seconds(0.55f);
        FightSound.Wave.Play();
        EnterWave(wave.Number, wave.Foes);
        var boss = wave.Foes.FirstOrDefault(foe => foe.Card.Looks.IsBoss);
        var count = Fight.Start.Waves.Count;
        var banner = boss?.Card.Looks.Name ?? (wave.Number == count ? "fight_last_wave" : "fight_wave");
        top.ShowBanner(GameText.Of(banner, wave.Number, count), 0.9f);
        yield return Wait.Seconds(0.6f);
    }
}
