namespace Tessaroon.Client;

/// <summary>A named cache of objects for use again. It owns at most one more than <see cref="MaxCount"/>.</summary>
public sealed class CacheItem<T>(string name, int maxCount) where T : class
{
    private readonly Queue<T> inPool = [];
    private readonly HashSet<T> outPool = [];

    public Action<string>? OnError { get; set; }

    /// <summary>Receives the objects that the cache gives up.</summary>
    public Action<T[]>? OnNeedDestoryItems { get; set; }

    public string Name => name;
    public int MaxCount => maxCount;
    public int CacheCount { get; private set; }
    public int InPoolCount => inPool.Count;
    public int OutPoolCount => outPool.Count;

    public void AddCache(params T[] items)
    {
        var taken = Math.Clamp(MaxCount + 1 - CacheCount, 0, items.Length);
        foreach (var item in items[..taken].Except(inPool).ToArray()) inPool.Enqueue(item);
        CacheCount += taken;
        if (taken < items.Length) EventHelper.Do(OnNeedDestoryItems, items[taken..]);
    }

    /// <summary>Gives up the waiting objects first, then those that are out.</summary>
    public void RemoveCache(int count)
    {
        var given = inPool.Concat(outPool).Take(count).ToArray();
        foreach (var item in given)
            if (!inPool.TryDequeue(out _)) outPool.Remove(item);
        CacheCount -= given.Length;
        EventHelper.Do(OnNeedDestoryItems, given);
    }

    public T? OutCache()
    {
        if (inPool.TryDequeue(out var item)) outPool.Add(item);
        return item;
    }

    public void InCache(T item)
    {
        if (outPool.Remove(item)) inPool.Enqueue(item);
        else EventHelper.Do(OnError, $"对象池:{Name} 放回了不是池内对象");
    }

    public T[] GetOutPoolObjects() => [.. outPool];
}
