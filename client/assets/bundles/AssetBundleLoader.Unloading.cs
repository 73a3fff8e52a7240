namespace Tessaroon.Client;

public sealed partial class AssetBundleLoader
{
    /// <summary>Short beside <see cref="SyncAsset.DeadTime"/>, and long beside the half frame that a sweep can take.</summary>
    private const float SecondsBetweenSweeps = 2;

    /// <summary>Collected at most once a frame for all bundles, as that takes a walk over the whole stage.</summary>
    private readonly HashSet<Sprite> onStage = [];

    private float sinceSweep;

    /// <summary>Lets go of one hold on the asset's bundle. The template of a pool stays while the pool has instances out.</summary>
    public void UnloadAsset(object? assetObj, bool unloadAB = false)
    {
        if (assetObj is null || !AssetToInfo.TryGetValue(assetObj, out var bundle)) return;
        if (PoolManager.instance?.PoolOf(assetObj) is { } pool)
        {
            if (pool.RefCount > 0) return;
            Log.Warn($"from 粒子中卸载：{pool.m_poolName}");
            PoolManager.instance.ClearOnePool(pool.m_poolName);
        }
        UnloadBundleByName(bundle.m_relativeFile);
    }

    public void UnloadBundleByName(string name)
    {
        if (GetFromCache(name) is not { } bundle) return;
        bundle.RefCount--;
        CloseIfUnused(bundle);
    }

    internal void Release()
    {
        IsDestroyed = true;
        foreach (var bundle in RelativeFileToInfo.Values) bundle.Destroy();
        RelativeFileToInfo.Clear();
    }

    internal void Forget(object asset)
    {
        AssetToInfo.Remove(asset);
        SyncAsset.RemoveFromDic(asset);
        foreach (var (file, cached) in owner.m_relativeFileToAsset)
            if (cached == asset) owner.m_relativeFileToAsset.Remove(file);
    }

    /// <summary>Releases the templates whose last instance is long gone, and the pictures that nothing holds or shows.</summary>
    private void SweepWhenDue()
    {
        onStage.Clear();
        sinceSweep += Time.UnscaledDelta;
        if (sinceSweep < SecondsBetweenSweeps) return;
        Sweep(sinceSweep);
        sinceSweep = 0;
    }

    private void Sweep(float seconds)
    {
        foreach (var (template, parkedFor) in SyncAsset.ReadyToUnload)
        {
            SyncAsset.ReadyToUnload[template] = parkedFor + seconds;
            if (parkedFor < SyncAsset.DeadTime || PoolManager.instance?.PoolOf(template) is not null) continue;
            SyncAsset.RemoveFromDic(template);
            UnloadAsset(template);
        }

        foreach (var bundle in RelativeFileToInfo.Values)
        {
            bundle.m_ab.Rest();
            bundle.IdleSeconds = bundle.WaitsForUnload || IsHeld(bundle) ? 0 : bundle.IdleSeconds + seconds;
            if (bundle.IdleSeconds < SyncAsset.DeadTime) continue;

            // A bundle that is still in use waits anew. All of them wait until the same moment, when one search of the stage serves them all.
            bundle.IdleSeconds = Time.Unscaled % SyncAsset.DeadTime;
            CloseIfUnused(bundle);
        }
    }

    private bool IsHeld(AssetBundleLoadInfo bundle)
    {
        if (bundle.RefCount > 0) return true;
        foreach (var other in RelativeFileToInfo.Values)
            if (other.m_depsBundles.Contains(bundle.m_relativeFile)) return true;
        foreach (var part in SyncAsset.GetIgnoreBundles())
            if (bundle.m_relativeFile.Contains(part)) return true;
        return false;
    }

    /// <summary>A bundle that has to stay is looked at again by the sweeps.</summary>
    private void CloseIfUnused(AssetBundleLoadInfo bundle)
    {
        bundle.WaitsForUnload = false;
        if (IsHeld(bundle) || bundle.m_ab.Sprites.Any(sprite => sprite.IsShown || IsOnStage(sprite))) return;
        bundle.Destroy();
        RelativeFileToInfo.Remove(bundle.m_relativeFile);
        foreach (var name in bundle.m_depsBundles)
            if (GetFromCache(name) is { } dependency) CloseIfUnused(dependency);
    }

    private bool IsOnStage(Sprite sprite)
    {
        if (onStage.Count == 0) AssetPictures.CollectFromStage(onStage);
        return onStage.Contains(sprite);
    }
}
