namespace Tessaroon.Rules;

/// <summary>One thing that the player, or Auto, does. Places and positions count from 1.</summary>
public readonly record struct FightInput(FightInputType Type, int First, int Second = 0)
{
    public static FightInput Swap(int from, int to) => new(FightInputType.Swap, from, to);

    public static FightInput Tap(int cell) => new(FightInputType.Tap, cell);

    /// <param name="place">The sleepwalker that it is meant for; 0 leaves that to the hero.</param>
    public static FightInput Skill(int position, int place = 0) => new(FightInputType.Skill, position, place);

    public static FightInput Item(int item, int position) => new(FightInputType.Item, item, position);

    /// <param name="place">0 leaves the choice to the heroes again.</param>
    public static FightInput Target(int place) => new(FightInputType.Target, place);

    /// <summary>The input of a reported event; null if it has the wrong number of parameters.</summary>
    public static FightInput? Of(DBattleResultEvent reported) => ((FightInputType)reported.eventType, reported.msgParams) switch
    {
        (var type and (FightInputType.Tap or FightInputType.Target), [var only]) => new(type, only),
        (var type and (FightInputType.Swap or FightInputType.Skill or FightInputType.Item), [var a, var b]) => new(type, a, b),
        _ => null,
    };

    public DBattleResultEvent ToEvent(int move, int milliseconds) => new()
    {
        round = move,
        eventType = (int)Type,
        eventTime = milliseconds,
        msgParams = Type is FightInputType.Tap or FightInputType.Target ? [First] : [First, Second],
    };
}
