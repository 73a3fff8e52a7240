namespace Tessaroon.Rules;

/// <summary>Plays a fight as a sensible player would, with the same inputs as a finger. It drinks no potions.</summary>
public static class AutoPlayer
{
    private const int HealBelowPercent = 85;

    /// <summary>A skill that is ready, else the best move.</summary>
    public static FightInput Next(Fight fight)
    {
        foreach (var hero in fight.Heroes)
        {
            if (hero.IsReady && (!hero.Card.Skill!.IsHealing || NeedsHealing(fight))) return FightInput.Skill(hero.Place);
        }

        return BestMove(fight);
    }

    /// <summary>A Cross, else a Line, else the best swap.</summary>
    public static FightInput BestMove(Fight fight)
    {
        if (fight.Board.Holding(Tile.Cross) is { IsEmpty: false } crosses) return FightInput.Tap(crosses.First);
        if (fight.Board.Holding(Tile.Line) is { IsEmpty: false } lines) return FightInput.Tap(lines.First);
        return BestSwap(fight);
    }

    public static Fight PlayToEnd(Fight fight)
    {
        while (!fight.IsOver) fight.Play(Next(fight));
        return fight;
    }

    // The one that clears most; among those one that lets heroes strike; then the lowest on the board, which stirs up most.
    private static FightInput BestSwap(Fight fight)
    {
        var (from, to, lines) = fight.Board.Swaps().MaxBy(swap => (swap.Lines.Count, Strikers(swap.From, swap.To, swap.Lines)));

        // It starts at the token that makes the line, as a hand would.
        return lines.Has(to) ? FightInput.Swap(from, to) : FightInput.Swap(to, from);

        int Strikers(int a, int b, Cells cleared)
        {
            var count = 0;
            if (cleared.Has(a)) count += AwakeOf(b);
            if (cleared.Has(b)) count += AwakeOf(a);
            return count;
        }

        int AwakeOf(int cell) => fight.Heroes.Count(hero => hero.IsAwake && hero.Card.Element == (int)fight.Board[cell]);
    }

    private static bool NeedsHealing(Fight fight)
    {
        var awake = fight.Heroes.Where(hero => hero.IsAwake).ToList();
        return 100 * awake.Sum(hero => (long)hero.Health) <= HealBelowPercent * awake.Sum(hero => (long)hero.Card.Health);
    }
}
