/*
 * Adds filling, peeking, clearing and copying to the queue. Peek, Clear and CopyToArray each hold
 * syncLock, but a sequence of calls is not one atomic step.
 */
namespace Tessaroon.Client;

public sealed partial class ThreadSafeQueue<T>
{
    public static ThreadSafeQueue<T> InitFromArray(IEnumerable<T>? initValues)
    {
        var filled = new ThreadSafeQueue<T>();
        // A null source gives an empty queue.
        foreach (var value in initValues ?? []) filled.Enqueue(value);
        return filled;
    }

    /// <exception cref="InvalidOperationException">The queue is empty.</exception>
    public T Peek()
    {
        lock (syncLock) return queue.Peek();
    }

    public void Clear()
    {
        lock (syncLock) queue.Clear();
    }

    public T[] CopyToArray()
    {
        lock (syncLock) return [.. queue];
    }
}
