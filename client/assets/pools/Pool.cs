/*
 * Spawn hands out a waiting instance or builds one from the template, and Unspawn takes it back.
 * Every instance built is in allObject until it is destroyed, those waiting are also in available,
 * and RefCount counts those that are out. When an instance is destroyed, its ObjectID reports that
 * through UnSpawnByDestroy, which may clear the whole pool through PoolManager.
 */
namespace Tessaroon.Client;

/// <summary>The instances of one template, for use again. Each is a wrapper with the template's copy as its only child.</summary>
public sealed partial class Pool
{
    private readonly List<SceneObject> available = [];
    private readonly List<SceneObject> allObject = [];
    private Transform? parent;
    private SceneObject? template;
    private int totalObjCount;

    public Pool() { }

    public Pool(SceneObject? template, int count, int id, string name, Transform? parent)
    {
        this.template = template;
        ID = id;
        m_poolName = name;
        this.parent = parent;
        PrePopulate(count);
    }

    public int ID { get; } = -1;
    public string m_poolName { get; } = "";

    /// <summary>How many instances are out.</summary>
    public int RefCount { get; set; }

    public SceneObject? GetTemplate() => template;

    public void PrePopulate(int count)
    {
        for (var i = 0; i < count && template.IsAlive; i++)
        {
            var wrapper = Build(template);
            // The test looks at the size of this batch, not of the pool: a call for 3 gives all
            // three wrappers an EffectObject, a call for 2 gives none.
            if (count >= 3) wrapper.Add<EffectObject>();
            available.Add(wrapper);
        }
    }

    /// <summary>An instance that was waiting is not switched on; one that has to be made is.</summary>
    public SceneObject? Spawn(Vector2 position, float rotation = 0)
    {
        available.RemoveAll(static each => each.IsDestroyed);
        // Takes the last in the list, the one most recently returned.
        if (available is [.., var instance])
        {
            available.RemoveAt(available.Count - 1);
            instance.Transform.WorldPosition = position;
            instance.Transform.Rotation = rotation;
        }
        else if (template.IsAlive)
        {
            instance = Build(template);
            instance.Transform.WorldPosition = position;
            instance.Transform.Rotation = rotation;
            instance.Transform.Children[0].SceneObject.Active = true;
            instance.Active = true;
        }
        else
        {
            Log.Error($"这个pool 没有资源: {m_poolName}");
            return null;
        }

        RefCount++;
        return instance;
    }

    public void Unspawn(SceneObject? instance)
    {
        if (!instance.IsAlive) return;
        instance.Active = false;
        // Keeps a second return of the same instance from lowering RefCount again: with two out,
        // returning one twice leaves 1, not 0.
        if (available.Contains(instance)) return;
        available.Add(instance);
        RefCount--;
    }

    public void UnSpawnByDestroy(SceneObject? instance)
    {
        // After UnspawnAll has emptied the list, late reports of destroyed instances end here.
        if (instance is null || !allObject.Remove(instance)) return;
        if (!available.Remove(instance)) RefCount--;
        // With none left out the pool goes, even if instances still wait: one out and three
        // waiting, the one destroyed, and all three are destroyed too.
        if (RefCount < 1 || allObject.Count == 0) PoolManager.instance?.ClearOnePool(m_poolName);
    }

    /// <summary>Destroys all instances, those that are out too.</summary>
    public void UnspawnAll()
    {
        // ClearOnePool removes the pool from its dictionary before calling this, so an ObjectID
        // destroyed meanwhile finds no pool and cannot alter the list during the loop.
        foreach (var instance in allObject) instance.Destroy();
        allObject.Clear();
        available.Clear();
        RefCount = 0;
        parent = null;
        template = null;
    }

    /// <summary>
    /// Enters the wrapper in allObject only; PrePopulate then puts it in available, while Spawn
    /// counts it as out.
    /// </summary>
    private SceneObject Build(SceneObject original)
    {
        var wrapper = new SceneObject(original.Name, parent.IsAlive ? parent : null) { Active = false };
        original.Copy(wrapper.Transform);
        wrapper.Add(new ObjectID { ID = ID, PoolName = m_poolName });
        allObject.Add(wrapper);
        totalObjCount++;
        return wrapper;
    }
}
