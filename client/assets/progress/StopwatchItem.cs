/*
 * Compares a stopwatch with a budget in milliseconds, given directly or looked up by
 * StopwatchUseType. A loop works until CheckTimeOver answers true, waits for the next frame and
 * calls ResetAndStart.
 */
using System.Diagnostics;

namespace Tessaroon.Client;

/// <summary>Tells when the milliseconds that some work may take in one frame are used up.</summary>
public sealed class StopwatchItem(long checkTime, bool start)
{
    public const long OneFrame = 24, TwoThirdOfTheFrame = 16, HalfTheFrame = 12, OneThirdOfTheFrame = 8, OneFiveOfTheFrame = 4;

    /// <summary>
    /// The value of a StopwatchUseType is the index here, so both must keep the same order.
    /// </summary>
    private static readonly long[] Budgets = [OneFrame, TwoThirdOfTheFrame, HalfTheFrame, OneThirdOfTheFrame, OneFiveOfTheFrame];

    private readonly Stopwatch stopwatch = start ? Stopwatch.StartNew() : new();

    public StopwatchItem(StopwatchUseType useType, bool start) : this(BudgetOf(useType), start) { }

    public long ElapsedMilliseconds => stopwatch.ElapsedMilliseconds;

    /// <summary>
    /// A stopped stopwatch is never over its time, however much it has measured.
    /// </summary>
    public bool CheckTimeOver() => stopwatch.IsRunning && ElapsedMilliseconds >= checkTime;

    [Uncalled]
    public void Start() => stopwatch.Start();

    [Uncalled]
    public void Stop() => stopwatch.Stop();

    [Uncalled]
    public void Reset() => stopwatch.Reset();

    public void ResetAndStart() => stopwatch.Restart();

    private static long BudgetOf(StopwatchUseType useType)
    {
        if (Enum.IsDefined(useType)) return Budgets[(int)useType];
        EventHelper.DoException($"未找到使用类型:{(int)useType}");
        // Should DoException return, this budget is never reached in practice.
        return long.MaxValue;
    }
}
