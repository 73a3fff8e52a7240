using System.Diagnostics.CodeAnalysis;

namespace Tessaroon.Client;

/// <summary>A queue that any thread may use.</summary>
public sealed partial class ThreadSafeQueue<T>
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

    public void Enqueue(T obj)
    {
        lock (syncLock) queue.Enqueue(obj);
    }

    public bool Dequeue([MaybeNullWhen(false)] out T t)
    {
        lock (syncLock) return queue.TryDequeue(out t);
    }
}
