using LoadStage = Tessaroon.Client.AsyncLoadAssetResult.LoadStage;

namespace Tessaroon.Client;

/// <summary>Opens bundles with their dependencies, the downloaded copy before the packaged one, and loads assets from them.</summary>
public sealed partial class AssetBundleLoader : IOwner
{
    private readonly ResourcesLoaderBase owner;
    private readonly AsyncLoaderUpdater updater;
    private readonly Dictionary<string, Lazy<AssetBundleLoadInfo?>> reading = [];
    private string outerPath = "", innerPath = "";
    private AssetManifest? manifest;

    // One that was downloaded may list bundles that did not come with the game.
    private bool hasPackagedManifest;

    /// <param name="owner">Where a template finds the pictures and other templates that it names.</param>
    internal AssetBundleLoader(ResourcesLoaderBase owner)
    {
        this.owner = owner;
        updater = new()
        {
            doLoad = load => Start((AsyncLoadAssetResult)load),
            updateLoadRet = load => HasEnded((AsyncLoadAssetResult)load),
        };
    }

    public Dictionary<string, AssetBundleLoadInfo> RelativeFileToInfo { get; } = [];
    public Dictionary<object, AssetBundleLoadInfo> AssetToInfo { get; } = [];
    public bool IsDestroyed { get; private set; }

    /// <summary>There is a downloaded manifest that cannot be read; the packaged one takes its place.</summary>
    public bool HasDamagedManifest { get; private set; }

    public void Init(string outerPath, string innerPath, int maxProcessing)
    {
        this.outerPath = outerPath;
        this.innerPath = innerPath;
        SetLoadingTaskCnt(maxProcessing);
        ReloadManifest();
    }

    public void SetLoadingTaskCnt(int cnt) => updater.maxLoadingCnt = cnt;

    public void ReloadManifest()
    {
        manifest = ReadManifest(outerPath);
        HasDamagedManifest = manifest is null && File.Exists($"{outerPath}/{AssetNames.ManifestContainer}");
        hasPackagedManifest = manifest is null;
        manifest ??= ReadManifest(innerPath);
        if (manifest is not null) return;

        Host.ReportDamage($"{innerPath}/{AssetNames.ManifestContainer}");
        Log.Error($"{innerPath}/{AssetNames.ManifestContainer}: No manifest; bundles open without dependencies");
    }

    public IReadOnlyList<string> getDependsBundlesName(string name) => manifest?.DependenciesOf(name) ?? [];

    public AssetBundleLoadInfo? GetFromCache(string relativeFile) => RelativeFileToInfo.GetValueOrDefault(relativeFile);

    public bool Contains(string name) => IsListed(name) || File.Exists($"{outerPath}/{name}") || File.Exists($"{innerPath}/{name}");

    public object? LoadAsset(string relativeFile, string assetName, Type type)
    {
        if (Open(DoFont.FilterFont(relativeFile)) is not { } bundle) return null;
        var kind = AssetBundleLoadUtility.KindOf(assetName, type);
        var asset = bundle.m_ab.Load(assetName, kind, owner);
        if (asset is null && bundle.IsDownloaded && PackagedCopyWith(assetName, bundle.m_relativeFile) is { } packaged)
        {
            bundle.FallBackOn(packaged);
            asset = packaged.Load(assetName, kind, owner);
        }

        if (asset is null) return null;
        bundle.m_assets[assetName] = asset;
        AssetToInfo[asset] = bundle;
        bundle.WaitsForUnload |= asset is SceneObject or SoundClip;
        bundle.IdleSeconds = 0;
        return asset;
    }

    /// <summary>All requests for one bundle share one result while it runs. Null for a bundle that the font filter takes away.</summary>
    public AsyncLoadAssetResult? LoadAssetAsync(string relativeFile, string assetName, Type type, LoadPriority eLoadPriority)
    {
        if (DoFont.FilterFont(relativeFile) is not { Length: > 0 } name) return null;
        var running = (AsyncLoadAssetResult?)updater.GetLoadingLoadInfo(name);
        var load = running ?? new() { m_relativeFile = name, m_loadPriority = eLoadPriority };
        load.Wanted.TryAdd(assetName, new(type));
        if (running is not null) return load;
        var isAtHand = GetFromCache(name)?.m_assets.ContainsKey(assetName) == true && HasEnded(load);
        if (!isAtHand) updater.insertWait(load);
        return load;
    }

    /// <summary>Results are not pooled, so a share that is handed back needs nothing.</summary>
    [Uncalled]
    public void recycleLoadRet(AsyncLoadAssetResult? result) { }

    public void OnUpdate()
    {
        updater.OnUpdate();
        SweepWhenDue();
    }

    private AssetContainer? PackagedCopyWith(string assetName, string name) =>
        AssetContainer.Open(innerPath, name) is { } packaged && packaged.Names.Contains(AssetNames.Normalise(assetName)) ? packaged : null;

    private bool IsListed(string name) => manifest?.Containers.Contains(name) ?? false;

    private AssetManifest? ReadManifest(string folder)
    {
        using var container = AssetContainer.Open(folder, AssetNames.ManifestContainer);
        return (AssetManifest?)container?.Load(AssetNames.ManifestAsset, AssetKind.Manifest, owner);
    }

    private AssetBundleLoadInfo? Open(string name) => name == "" || IsDestroyed ? null : GetFromCache(name) ?? Enter(name, Reading(name).Value);

    /// <summary>The one reading of a bundle's file, by whichever thread asks for its value first.</summary>
    private Lazy<AssetBundleLoadInfo?> Reading(string name) =>
        reading.TryGetValue(name, out var begun) ? begun : reading[name] = new(() => Read(name));

    /// <summary>Any thread may call it.</summary>
    private AssetBundleLoadInfo? Read(string name) =>
        AssetContainer.Open(outerPath, name) is { } downloaded ? new(this, name, downloaded, isDownloaded: true)
        : AssetContainer.Open(innerPath, name) is { } packaged ? new(this, name, packaged, isDownloaded: false)
        : null;

    private AssetBundleLoadInfo? Enter(string name, AssetBundleLoadInfo? bundle)
    {
        reading.Remove(name);
        if (bundle is null)
        {
            // Callers may ask for a bundle that does not exist. Only one that the manifest lists has to be there.
            if (!IsListed(name)) return null;
            if (hasPackagedManifest || File.Exists($"{innerPath}/{name}")) Host.ReportDamage($"{innerPath}/{name}");
            Log.Error($"{name}: The manifest lists it, but it is missing or broken");
            return null;
        }

        RelativeFileToInfo[name] = bundle;
        bundle.m_depsBundles.AddRange(getDependsBundlesName(name).Select(DoFont.FilterFont));
        foreach (var dependency in bundle.m_depsBundles) Open(dependency);
        return bundle;
    }

    private bool Start(AsyncLoadAssetResult load)
    {
        var name = load.m_relativeFile;
        load.m_loadStage = GetFromCache(name) is null ? LoadStage.LoadingAssetBundle : LoadStage.LoadingAsset;
        if (load.m_loadStage == LoadStage.LoadingAsset) return true;

        // Its dependencies open with it, and some are large.
        var files = getDependsBundlesName(name).Select(DoFont.FilterFont).Where(file => GetFromCache(file) is null).Prepend(name)
            .Select(Reading).ToList();
        MainThread.Work(this, name, () => files.ConvertAll(file => file.Value)[0], bundle =>
        {
            // A synchronous load may have opened it meanwhile.
            if ((GetFromCache(name) ?? Enter(name, bundle)) is null) load.m_state = LoadState.e_invalid;
            else load.m_loadStage = LoadStage.LoadingAsset;
        });
        return true;
    }

    private bool HasEnded(AsyncLoadAssetResult load)
    {
        if (load.m_loadStage == LoadStage.LoadingAssetBundle) return load.isDone;
        var ready = true;
        foreach (var (name, wanted) in load.Wanted)
        {
            wanted.Asset ??= LoadAsset(load.m_relativeFile, name, wanted.Type);
            ready &= load.m_loadPriority == LoadPriority.eLow || AssetPictures.AreReady(wanted.Asset);
        }

        if (ready) load.m_state = LoadState.e_loaded;
        return ready;
    }
}
