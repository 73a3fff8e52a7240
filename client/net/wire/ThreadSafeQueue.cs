using System.Diagnostics.CodeAnalysis;

namespace Tessaroon.Client;

/// <summary>A queue that any thread may use.</summary>
public sealed class ThreadSafeQueue<T>
{
    private readonly Lock syncLock = new();
    private readonly Queue<T> queue = [];

    public int Count
    {
        get
        {
            lock (syncLock) return queue.Count;
        }
    }

    public static ThreadSafeQueue<T> InitFromArray(IEnumerable<T>? initValues)
    {
        var filled = new ThreadSafeQueue<T>();
        foreach (var value in initValues ?? []) filled.Enqueue(value);
        return filled;
    }

    public void Enqueue(T obj)
    {
        lock (syncLock) queue.Enqueue(obj);
    }

    public bool Dequeue([MaybeNullWhen(false)] out T t)
    {
        lock (syncLock) return queue.TryDequeue(out t);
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
