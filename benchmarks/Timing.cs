using System.Diagnostics;

namespace Tessaroon.Benchmarks;

/// <summary>How long one call of some work takes, and how many bytes it allocates on the calling thread.</summary>
public readonly record struct Timing(double Milliseconds, long AllocatedBytes)
{
    // The runtime optimises a method only after 30 calls and a pause of 0.1 s, and does so in two stages.
    private static readonly TimeSpan WarmUp = TimeSpan.FromSeconds(1);

    /// <summary>One call as it comes, without warm-up.</summary>
    public static Timing Once(Action work)
    {
        var bytes = GC.GetAllocatedBytesForCurrentThread();
        var start = Stopwatch.GetTimestamp();
        work();
        return new Timing(Stopwatch.GetElapsedTime(start).TotalMilliseconds, GC.GetAllocatedBytesForCurrentThread() - bytes);
    }

    /// <summary>The median of many calls after a warm-up.</summary>
    public static Timing Median(Action work, int rounds = 31) => SideBySide([work], rounds)[0];

    /// <summary>The median of each contender. They take turns, so that a busy moment of the machine hits all alike.</summary>
    public static Timing[] SideBySide(Action[] contenders, int rounds = 31)
    {
        var start = Stopwatch.GetTimestamp();
        while (Stopwatch.GetElapsedTime(start) < WarmUp * contenders.Length) Array.ForEach(contenders, work => work());

        var samples = Array.ConvertAll(contenders, _ => new Timing[rounds]);
        for (var round = 0; round < rounds; round++)
        {
            for (var contender = 0; contender < contenders.Length; contender++) samples[contender][round] = Once(contenders[contender]);
        }

        return Array.ConvertAll(samples, MedianOf);
    }

    public static Timing MedianOf(IEnumerable<Timing> timings)
    {
        var sorted = timings.OrderBy(timing => timing.Milliseconds).ToArray();
        return sorted[sorted.Length / 2];
    }

    /// <summary>What 99 of 100 stay within. One stumble of the machine does not count, a slow frame that comes again does.</summary>
    public static Timing NinetyNinthOf(IEnumerable<Timing> timings)
    {
        var sorted = timings.OrderBy(timing => timing.Milliseconds).ToArray();
        return sorted[(int)Math.Ceiling(sorted.Length * 0.99) - 1];
    }

    public static Timing LongestOf(IEnumerable<Timing> timings) => timings.MaxBy(timing => timing.Milliseconds);

    public override string ToString() => AllocatedBytes < 10_000
        ? $"{Milliseconds:0.000} ms, {AllocatedBytes} B"
        : $"{Milliseconds:0.000} ms, {AllocatedBytes / 1000:N0} kB";
}
