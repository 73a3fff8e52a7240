namespace Tessaroon.Client;

public sealed partial class AssetBundleLoader
{
    private const float SecondsBetweenSweeps = 1;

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
        CloseIfUnused(bundle, new(AssetPictures.OnStage));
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

    /// <summary>Releases the templates whose last instance is long gone, and the pictures that nothing has shown for as long.</summary>
    private void SweepWhenDue()
    {
        sinceSweep += Time.UnscaledDelta;
        if (sinceSweep < SecondsBetweenSweeps) return;
        Sweep(sinceSweep);
        sinceSweep = 0;
    }

    private void Sweep(float seconds)
    {
        foreach (var template in SyncAsset.ReadyToUnload.Keys.ToArray())
        {
            if (!SyncAsset.ReadyToUnload.TryGetValue(template, out var parkedFor)) continue;
            SyncAsset.ReadyToUnload[template] = parkedFor + seconds;
            if (parkedFor < SyncAsset.DeadTime || PoolManager.instance?.PoolOf(template) is not null) continue;
            SyncAsset.RemoveFromDic(template);
            UnloadAsset(template);
        }

        var onStage = new Lazy<HashSet<Sprite>>(AssetPictures.OnStage);
        foreach (var bundle in RelativeFileToInfo.Values.ToArray())
        {
            bundle.IdleSeconds = bundle.WaitsForUnload || IsHeld(bundle) || IsShown(bundle) ? 0 : bundle.IdleSeconds + seconds;
            if (bundle.IdleSeconds < SyncAsset.DeadTime) continue;
            bundle.IdleSeconds = 0;
            CloseIfUnused(bundle, onStage);
        }
    }

    private static bool IsShown(AssetBundleLoadInfo bundle) => bundle.m_ab.Sprites.Any(sprite => sprite.IsShown);

    private bool IsHeld(AssetBundleLoadInfo bundle) => bundle.RefCount > 0
        || RelativeFileToInfo.Values.Any(other => other.m_depsBundles.Contains(bundle.m_relativeFile))
        || SyncAsset.GetIgnoreBundles().Exists(bundle.m_relativeFile.Contains);

    /// <summary>A bundle that has to stay is looked at again by the sweeps.</summary>
    private void CloseIfUnused(AssetBundleLoadInfo bundle, Lazy<HashSet<Sprite>> onStage)
    {
        bundle.WaitsForUnload = false;
        if (IsHeld(bundle) || IsShown(bundle) || bundle.m_ab.Sprites.Any(sprite => onStage.Value.Contains(sprite))) return;
        bundle.Destroy();
        RelativeFileToInfo.Remove(bundle.m_relativeFile);
        foreach (var name in bundle.m_depsBundles)
            if (GetFromCache(name) is { } dependency) CloseIfUnused(dependency, onStage);
    }
}
