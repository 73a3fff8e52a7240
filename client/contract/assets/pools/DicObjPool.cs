namespace Tessaroon.Client;

/// <summary>Keeps a limited number of records for each key; the oldest is handed out first.</summary>
public class DicObjPool<T> : IPoolGCInterface where T : notnull
{
    private readonly Dictionary<T, Queue<IPoolObj<T>>> kept = [];
    private readonly int maxCnt;

    public DicObjPool(int maxCnt)
    {
        this.maxCnt = maxCnt;
        ObjPoolGCHolder.Instance.RegPool(this);
    }

    public IPoolObj<T>? alloc(T key) => kept.TryGetValue(key, out var records) && records.TryDequeue(out var record) ? record : null;

    public void recycle(IPoolObj<T> record)
    {
        record.reset();
        var key = record.key();
        if (!Accepts(key)) return;
        if (!kept.TryGetValue(key, out var records)) kept[key] = records = [];
        if (records.Count < maxCnt) records.Enqueue(record);
    }

    public void gc() => kept.Clear();

    protected virtual bool Accepts(T key) => true;
}
