namespace Tessaroon.Client;

/// <summary>Owns the pools of scene objects by name, and is the parent of their waiting instances.</summary>
public sealed class PoolManager : Component
{
    private readonly Dictionary<string, Pool> pools = [];
    private int currentId;

    public static PoolManager? instance { get; private set; }

    public static PoolManager SingleTon => instance ?? new SceneObject("_PoolManager").Add<PoolManager>();

    /// <summary>Makes the pool, or builds that many more instances in the one that has this name.</summary>
    public Pool AddPool(string name, SceneObject? template, int count, Transform? parent)
    {
        if (!pools.TryGetValue(name, out var pool)) return pools[name] = new(template, count, currentId++, name, parent);
        pool.PrePopulate(count);
        return pool;
    }

    public SceneObject? Spawn(string name, SceneObject? template, Vector2 position, float rotation, int count) =>
        (pools.GetValueOrDefault(name) ?? AddPool(name, template, count, Transform)).Spawn(position, rotation);

    [Uncalled]
    public void UnSpawn(float delay, SceneObject? obj, bool force = false) => CallLater(delay, () => UnSpawnObject(obj, force));

    /// <param name="force">Also clears the pool, if this was the last instance that was out.</param>
    public void UnSpawnObject(SceneObject? obj, bool force = false)
    {
        if (obj?.Get<ObjectID>() is not { } id || PoolOf(id) is not { } pool) return;
        pool.Unspawn(obj);
        if (!force) return;
        if (pool.RefCount < 1) ClearOnePool(pool.m_poolName);
        else Log.Error($"不能删除pool:{pool.m_poolName}  RefCount: {pool.RefCount}");
    }

    public bool IsHasPool(string name) => pools.ContainsKey(name);

    public void ClearOnePool(string name)
    {
        if (pools.Remove(name, out var pool)) pool.UnspawnAll();
    }

    public void ClearRes()
    {
        foreach (var name in pools.Keys) ClearOnePool(name);
    }

    /// <summary>The named pools stay, with all their instances taken back.</summary>
    [Uncalled]
    public void ClearResExceptNames(IReadOnlyCollection<string> names)
    {
        foreach (var (name, pool) in pools.ToArray())
        {
            pool.ReparentAll();
            if (!names.Contains(name)) ClearOnePool(name);
        }
    }

    [Uncalled]
    public void PullBackToPoolManagerParentTransform(string name) => pools.GetValueOrDefault(name)?.ReparentAll();

    internal Pool? PoolOf(ObjectID id) => pools.TryGetValue(id.PoolName, out var pool) && pool.ID == id.ID ? pool : null;

    internal Pool? PoolOf(object template) => pools.Values.FirstOrDefault(pool => pool.GetTemplate() == template);

    protected override void OnAwake() => instance ??= this;

    protected override void OnDestroy()
    {
        if (instance == this) instance = null;
    }
}
