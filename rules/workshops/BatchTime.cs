namespace Tessaroon.Rules;

/// <summary>A batch is made unit by unit, so the seconds that it has left tell its size and the price of hurrying it.</summary>
public static class BatchTime
{
    /// <summary>What a workshop holds at most, finished and unfinished together.</summary>
    public const int MostUnits = 999;

    /// <summary>The <c>type</c> of a workshop's timer message.</summary>
    public const int ResearchTimer = 1, BatchTimer = 2;

    /// <summary>The unfinished units, the one in hand among them.</summary>
    public static int UnitsIn(int secondsLeft, int unitSeconds) => secondsLeft < 1 ? 0 : ((secondsLeft - 1) / Math.Max(1, unitSeconds)) + 1;

    /// <summary>The seconds left of the unit in hand; a whole unit if none are left at all.</summary>
    public static int LeftOfUnit(int secondsLeft, int unitSeconds) => secondsLeft % unitSeconds is > 0 and var rest ? rest : unitSeconds;

    /// <summary>The share of the time that is left, of the price of all units, rounded up.</summary>
    public static int SkipCost(int count, int skipCost, int remainTime, int allTime) =>
        remainTime < 1 || allTime < 1 ? 0 : (int)MathF.Ceiling((float)remainTime / allTime * (count * skipCost));

    public static int GemsToFinish(int secondsLeft, int unitSeconds, int skipCost)
    {
        var units = UnitsIn(secondsLeft, unitSeconds);
        return SkipCost(units, skipCost, secondsLeft, units * unitSeconds);
    }
}
