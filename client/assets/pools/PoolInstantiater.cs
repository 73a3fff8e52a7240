namespace Tessaroon.Client;

/// <summary>Hands out pooled effects and figures by name. One whose template is missing is an empty object.</summary>
public sealed partial class PoolInstantiater : Singleton<PoolInstantiater>
{
    private static PoolManager Pools => PoolManager.SingleTon;

    public static void UnSpawn(bool pooled, SceneObject? obj, string? poolName = null, bool force = false)
    {
        if (pooled) PoolManager.instance?.UnSpawnObject(obj, force);
        else obj?.Active = false;
    }

    /// <param name="audoVisible">The effect goes back by itself when it has run out; otherwise it stays until it is given back.</param>
    /// <param name="assets">Receives the template if this call loads it, for the caller to unload.</param>
    public static SceneObject? GetPoolObject(string? name, Vector2 position, bool isUI, bool isShow = true, int count = 1,
        bool audoVisible = true, int order = -1, List<object>? assets = null)
    {
        if (name is null or "" or "-1") return null;
        var template = Pools.IsHasPool(name) ? null : LoadEffect(name, isUI) ?? EmptyEffect(name);
        if (template is not null) assets?.Add(template);
        if (Pools.Spawn(name, template, position, 0, count) is not { } effect) return null;
        if (audoVisible)
        {
            effect.GetOrAdd<EffectObject>().setParticleSystemSortingLayerByActor(order);
            effect.Active = isShow;
        }
        else
        {
            effect.Get<EffectObject>()?.DestroyNow();
        }
        return effect;
    }

    public static SceneObject? GetPoolSkeletonObject(string? name, Vector2 position, bool isShow = true, int order = -1, int count = 1)
    {
        if (name is null or "" or "-1") return null;
        var template = Pools.IsHasPool(name) ? null : LoadFigure(name) ?? SceneObject.OffStage(name);
        if (Pools.Spawn(name, template, position, 0, count) is not { } figure) return null;
        figure.Active = isShow;
        figure.GetOrAdd<SkeletonObject>().setParticleSystemSortingLayerByActor(order);
        return figure;
    }

    private static SceneObject? LoadEffect(string name, bool isUI) =>
        AssetManager.Instance.LoadOneAssetItem<SceneObject>(name, isUI ? AssetType.ParticleForUI : AssetType.ParticleForBattle);

    private static SceneObject? LoadFigure(string name) => AssetManager.Instance.LoadOneAssetItem<SceneObject>(name, AssetType.Skeleton);

    private static SceneObject EmptyEffect(string name) => SceneObject.OffStage(name).Add<EffectObject>().SceneObject;
}
