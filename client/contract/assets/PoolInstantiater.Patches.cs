namespace Tessaroon.Client;

public sealed partial class PoolInstantiater
{
    public static SceneObject? Spawn(bool pooled, string name, SceneObject? template, Vector2 position, float rotation, int count)
    {
        if (pooled) return Pools.Spawn(name, template, position, rotation, count);
        if (template?.Copy() is not { } copy) return null;
        copy.Transform.WorldPosition = position;
        copy.Transform.Rotation = rotation;
        return copy;
    }

    public static void AddPoolEff(string name, int count, bool isUI) => Stock(name, count, () => LoadEffect(name, isUI), EmptyEffect);

    public static void AddPoolSkeletonObj(string name, int count) => Stock(name, count, () => LoadFigure(name), SceneObject.OffStage);

    private static void Stock(string name, int count, Func<SceneObject?> load, Func<string, SceneObject> makeEmpty)
    {
        var isKnown = Pools.IsHasPool(name);
        var template = isKnown ? null : load();
        if (!isKnown && template is null)
        {
            Log.Warn($"<color=red>Resource Not Find !!  </color>{name}");
            template = makeEmpty(name);
        }
        Pools.AddPool(name, template, count, Pools.Transform);
    }

    public static Pool New(SceneObject template, int count) => Pools.AddPool(template.Name, template, count, null);

    public static void UnSpawn(bool pooled, SceneObject? obj, float delay, bool force = false) => Pools.UnSpawn(delay, obj, force);
}
