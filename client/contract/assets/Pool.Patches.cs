namespace Tessaroon.Client;

public sealed partial class Pool
{
    public int GetTotalCount() => totalObjCount;

    public List<SceneObject> GetFullList() => allObject;

    public void clearReferenceCount() => RefCount = 0;

    public void MatchPopulation(int count) => PrePopulate(count - totalObjCount);

    /// <summary>Destroys the template too, unless it is a loader's, which would go on handing it out.</summary>
    public void Release2()
    {
        if (template is not null && ResourcesManager.instance.m_resLoader?.m_relativeFileToAsset.ContainsValue(template) != true)
            template.Destroy();
        UnspawnAll();
    }

    /// <summary>Takes back all instances that stand anywhere but under the manager.</summary>
    public void ReparentAll()
    {
        var home = PoolManager.SingleTon.Transform;
        foreach (var instance in allObject.FindAll(each => each.IsAlive && each.Transform.Parent != home))
        {
            Unspawn(instance);
            instance.Transform.SetParent(home, keepWorld: true);
            instance.Transform.Scale = Vector2.One;
        }
    }

    public void HideInHierarchy(Transform transform)
    {
        foreach (var instance in allObject.FindAll(each => each.IsAlive)) instance.Transform.SetParent(transform, keepWorld: true);
    }

    public void Release() => UnspawnAll();
}
