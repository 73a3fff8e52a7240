using System.Diagnostics;
using Tessaroon.Config;

namespace Tessaroon.Benchmarks;

/// <summary>The first load of all tables as the start does it, on other threads. It takes a process of its own, in which no code is warm.</summary>
internal static class TableLoad
{
    public static Figure[] Measure(TableSource files, double millisecondsLimit, double holdLimit)
    {
        ConfigUtil.OpenPackaged = files;
        GC.Collect();
        var longestHold = TimeSpan.Zero;
        var atOnce = Timing.Once(() => longestHold = Load());
        return
        [
            Figure.Within($"first load of {ConfFact.Tables.Sum(table => table.Rows.Count):N0} rows in 207 tables", atOnce, millisecondsLimit),
            Figure.Within("  the longest that it holds up the main thread", new(longestHold.TotalMilliseconds, 0), holdLimit),
        ];
    }

    /// <returns>The longest time in which the calling thread, which only waits, got nothing done.</returns>
    private static TimeSpan Load()
    {
        var readings = ConfFact.Tables.Select(table => Task.Run(table.ReadFiles)).ToArray();
        var longest = TimeSpan.Zero;
        for (var last = Stopwatch.GetTimestamp(); !Array.TrueForAll(readings, reading => reading.IsCompleted);)
        {
            var now = Stopwatch.GetTimestamp();
            var held = Stopwatch.GetElapsedTime(last, now);
            if (held > longest) longest = held;
            last = now;
        }

        Array.ForEach(readings, reading => reading.Result());
        return longest;
    }
}
