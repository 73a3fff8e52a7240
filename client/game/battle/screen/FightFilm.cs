using System.Collections;
using static Tessaroon.Client.FightKit;
using static Tessaroon.Rules.Happening;

namespace Tessaroon.Client;

/// <summary>
/// Shows what a fight has answered. The board runs through its chain without waiting, and the arena follows it: each hero strikes when
/// the tokens of his step have reached him.
/// </summary>
internal sealed partial class FightFilm(
    FightDirector director, BoardView board, Arena arena, TeamRow team, ItemRow items, FightTop top, MatchEffectManager effects)
{
    private readonly Dictionary<Cleared, float> arrivals = new(ReferenceEqualityComparer.Instance);

    private Fighter? caster;
    private bool isBoardDone;

    private Fight Fight => director.Fight;

    public IEnumerator ShowOpening()
    {
        top.ShowPlace();
        team.ShowReadiness();
        arena.EnterHeroes();
        EnterWave(Fight.Waves.Count, Fight.Foes);
        yield return board.Deal(Fight.Board.ToArray());
    }

    public IEnumerator Show(List<Happening> happenings)
    {
        caster = null;
        isBoardDone = false;
        arrivals.Clear();
        effects.StartNumbersAnew();
        director.StartRoutine(ShowBoard(happenings));
        foreach (var (index, happening) in happenings.Index())
        {
            if (happening is FoesTurn) yield return BeginFoesTurn(happenings.Skip(index).Any(later => later is Struck));
            else if (ShowInArena(happening) is { } steps) yield return steps;
        }

        yield return Wait.Until(() => isBoardDone);
        board.IsShaded = false;
        arena.Aim(Fight.Target);
    }

    public void ShowEnding()
    {
        var isLost = !Fight.Heroes.Any(hero => hero.IsAwake);
        team.Rest();
        top.HideNote();
        top.HideWave();
        top.ShowTurn(null, Gold);
        var whyLost = isLost ? "fight_lost" : "fight_out_of_moves";
        top.ShowBanner(GameText.Of(Fight.IsWon ? "fight_won" : whyLost), seconds: 1.6f);
        board.IsShaded = true;
        SoundManager.Instance.StopMusic();
        (isLost ? FightSound.Defeat : FightSound.Victory).Play();
        if (!Fight.IsWon) return;
        arena.Cheer();
        effects.Confetti(top.BannerPoint);
    }

    private IEnumerator ShowBoard(List<Happening> happenings)
    {
        var isMove = happenings.Exists(happening => happening is Cleared);
        if (isMove) top.ShowMoves(Fight.Moves);
        foreach (var happening in happenings)
        {
            if (happening is Dealt dealt)
            {
                top.ShowNote(GameText.Of("fight_no_move"), GameText.Of("fight_turn_over"), seconds: 2);
                yield return board.TurnOver(dealt.Tiles);
            }
            else if (happening is Cleared cleared)
            {
                yield return board.Burst(cleared.Clearing, cleared.Step);
                arrivals[cleared] = Time.Now + SendUp(cleared.Clearing);
                yield return board.Refill(cleared.Clearing);
            }
        }

        if (isMove) board.Release();
        isBoardDone = true;
    }

    // Answers how long it takes until the first token has reached a hero.
    private float SendUp(Clearing clearing)
    {
        var soonest = float.MaxValue;
        var sent = 0;
        foreach (var cell in clearing.Cells)
        {
            var tile = clearing.Before[cell];
            if (Board.IsColour(tile)) soonest = Math.Min(soonest, effects.Raise(tile, board.PointOf(cell), team.BarFor((int)tile, sent++)));
        }

        return soonest == float.MaxValue ? 0 : soonest;
    }

    private IEnumerator BeginFoesTurn(bool doesAnybodyStrike)
    {
        yield return Wait.Until(() => isBoardDone);
        if (!doesAnybodyStrike) yield break;
        board.IsShaded = true;
        top.ShowTurn("fight_their_turn", Red);
        yield return Wait.Until(() => arena.IsCalm);
    }

    private void EnterWave(int number, IReadOnlyList<Fighter> foes)
    {
        arena.EnterFoes(foes);
        top.ShowWave(number, foes.FirstOrDefault(foe => foe.Card.Looks.IsBoss));
    }
}
