namespace Tessaroon.Client;

/// <summary>Knows the pools of records, to empty them all at once.</summary>
public sealed class ObjPoolGCHolder : Singleton<ObjPoolGCHolder>
{
    private readonly HashSet<IPoolGCInterface> pools = [];

    public void RegPool(IPoolGCInterface pool) => pools.Add(pool);

    public void GC()
    {
        foreach (var pool in pools) pool.gc();
    }
}
