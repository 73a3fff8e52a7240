namespace Tessaroon.Client;

/// <summary>Sits on every template from a bundle, and so on each of its instances, which holds the bundle while it lives.</summary>
public sealed class SyncAsset : Component
{
    /// <summary>The seconds for which an unused template or icon set is kept.</summary>
    public const float DeadTime = 10;

    private AssetBundleLoadInfo? held;

    /// <summary>Templates whose last instance is gone, with the seconds since. Each still holds its bundle once.</summary>
    public static Dictionary<object, float> ReadyToUnload => Singleton<State>.Instance.Parked;

    public string m_assetName { get; set; } = "";
    public object? m_asset { get; private set; }
    public int m_Ref { get; private set; }
    public bool isMaked { get; private set; }

    /// <summary>Counts on the bundle alone, not on its dependencies.</summary>
    public bool isDoneDependceRef { get; set; }

    public static void MakeSyncAsset(object? obj, string? name)
    {
        if (obj is not SceneObject template || string.IsNullOrEmpty(name) || ResourcesManager.instance.Bundles is null) return;
        if (template.Get<SyncAsset>() is null) template.Add<SyncAsset>().m_assetName = name.ToLowerInvariant();
    }

    /// <summary>A bundle with one of these in its name is never closed.</summary>
    public static List<string> GetIgnoreBundles() => Singleton<State>.Instance.Ignored;

    public static void AddToDic(object asset) => ReadyToUnload.TryAdd(asset, 0);

    public static void RemoveFromDic(object asset) => ReadyToUnload.Remove(asset);

    public void doRefWithoutDependence(bool isAdd, bool addToDic)
    {
        if (FindBundle() is not { } bundle) return;
        if (isAdd) doRefWithoutDependenceForPreInit(isAdd, addToDic);
        else if (bundle.RefCount <= 1 && addToDic) AddToDic(m_asset!);
        m_Ref = bundle.RefCount;
    }

    public void doRefWithoutDependenceForPreInit(bool isAdd, bool addToDic)
    {
        if (FindBundle() is not { } bundle) return;
        m_Ref = bundle.RefCountWithoutDependenceCount += isAdd ? 1 : -1;
        if (m_Ref > 0) RemoveFromDic(m_asset!);
        else if (addToDic) AddToDic(m_asset!);
    }

    protected override void OnEnable()
    {
        if (held is not null) return;
        held = FindBundle();
        if (held is null) return;
        isMaked = !isDoneDependceRef;
        if (isDoneDependceRef) doRefWithoutDependence(isAdd: true, addToDic: false);
        else if (!ReadyToUnload.Remove(m_asset!)) held.RefCount++;
        m_Ref = held.RefCount;
    }

    protected override void OnDestroy()
    {
        if (held is null || held.m_ab.IsDestroyed) return;

        // The last instance leaves its hold to the parked template, which the next instance takes over.
        if (held.RefCount <= 1) AddToDic(m_asset!);
        else held.RefCount--;
        m_Ref = held.RefCount;
    }

    private AssetBundleLoadInfo? FindBundle()
    {
        if (Singleton<ResourcesManager>.Existing is not { Bundles: { } bundles } manager) return null;
        m_asset = manager.GetResourceCache(m_assetName);
        return m_asset is null ? null : bundles.AssetToInfo.GetValueOrDefault(m_asset);
    }

    private sealed class State
    {
        public Dictionary<object, float> Parked { get; } = [];
        public List<string> Ignored { get; } = ["static_worldmap"];
    }
}
