namespace Tessaroon.Client;

/// <summary>Keeps up to a hundred emptied collections.</summary>
public abstract class CollectionPool<TCollection, TItem> where TCollection : ICollection<TItem>, new()
{
    private const int MaxCount = 100;

    private readonly Stack<TCollection> kept = [];

    public TCollection alloc() => kept.TryPop(out var collection) ? collection : [];

    public void recycle(TCollection collection)
    {
        collection.Clear();
        if (kept.Count < MaxCount) kept.Push(collection);
    }

    public void gc() => kept.Clear();
}
