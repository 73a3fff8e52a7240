namespace Tessaroon.Client;

/// <summary>Keeps a limited number of records; the last one returned is handed out first.</summary>
public sealed class StackObjPool : IPoolGCInterface
{
    private readonly Stack<INoKeyPoolObj> kept = [];
    private readonly int maxCount;

    public StackObjPool(int size)
    {
        maxCount = size;
        ObjPoolGCHolder.Instance.RegPool(this);
    }

    public INoKeyPoolObj? alloc() => kept.TryPop(out var record) ? record : null;

    public void recycle(INoKeyPoolObj record)
    {
        record.reset();
        if (kept.Count < maxCount) kept.Push(record);
    }

    public void gc() => kept.Clear();
}
