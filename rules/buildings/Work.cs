namespace Tessaroon.Rules;

/// <summary>One job for a builder: what it costs, how long it takes, and the gems that skip all of it.</summary>
public readonly record struct Work(int Resource, int Cost, int Seconds, int SkipCost)
{
    /// <summary>The step from a row to the next. From level 0 that is the construction.</summary>
    public static Work ToGrow(ConfBuilding row) => new(row.upgradeResource, row.upgradeCost, row.upgradeTime, row.skipCost);

    /// <param name="bringsBack">The result is a building that was put aside, not a new one.</param>
    public static Work ToConvert(ConfConvertBuilding row, bool bringsBack) => bringsBack
        ? new(row.convertResource2, row.convertCost2, row.convertTime2, row.skipCost)
        : new(row.convertResource, row.convertCost, row.convertTime, row.skipCost);

    /// <summary>The price of skipping falls with the time left, down to one gem.</summary>
    public int GemsToFinish(long secondsLeft) =>
        Seconds < 1 ? 1 : (int)Math.Max(1, (SkipCost * Math.Min(secondsLeft, Seconds) + Seconds - 1) / Seconds);
}
