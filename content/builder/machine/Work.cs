using System.Collections.Concurrent;

namespace Tessaroon.Builder;

/// <summary>Spreads work over the cores.</summary>
public static class Work
{
    /// <summary>Hands the items out one by one, since one may take a thousand times as long as the next. All are tried.</summary>
    /// <exception cref="AggregateException">What went wrong with any of them.</exception>
    public static void Each<T>(IEnumerable<T> items, Action<T> work)
    {
        var errors = new ConcurrentQueue<Exception>();
        var options = new ParallelOptions { MaxDegreeOfParallelism = Environment.ProcessorCount };
        Parallel.ForEach(Partitioner.Create(items, EnumerablePartitionerOptions.NoBuffering), options, item =>
        {
            try
            {
                work(item);
            }
            catch (Exception error)
            {
                errors.Enqueue(error);
            }
        });
        if (!errors.IsEmpty) throw new AggregateException(errors);
    }
}
