namespace Tessaroon.Client;

/// <summary>The one entry for loading an asset by path and extension, from bundles or, in development, from the content folder.</summary>
public sealed partial class ResourcesManager : IAssetSource, IDisposable
{
    public static ResourcesManager instance => Singleton<ResourcesManager>.Instance;

    public AsyncObjectQueue theQueue { get; } = new();
    public LoadAssetMode m_mode { get; private set; }
    public ResourcesLoaderBase? m_resLoader { get; private set; }

    /// <summary>Null in development, where nothing is counted or released.</summary>
    public AssetBundleLoader? Bundles => (m_resLoader as ResourcesLoaderAB)?.m_abLoader;

    private ResourcesLoaderBase Loader =>
        m_resLoader ?? throw new InvalidOperationException("No asset can be loaded before the shell has started");

    /// <param name="contentFolder">For <see cref="LoadAssetMode.Editor"/>, in place of the repository's.</param>
    public void Init(LoadAssetMode mode, string innerPath, string outerPath, int maxLoadingCnt, string? contentFolder = null)
    {
        Release();
        m_mode = mode;
        m_resLoader = mode == LoadAssetMode.Editor
            ? new ResourcesLoaderAssetDataBase(contentFolder ?? ContentFolders.Sources ?? innerPath, ContentFolders.Rendered)
            : new ResourcesLoaderAB();
        m_resLoader.Init(innerPath, outerPath, maxLoadingCnt);
        ServeMarkup();
    }

    public void ReloadManifest() => Bundles?.ReloadManifest();

    /// <summary>For Ctrl+R: the development loader reads every file anew. What is shown stays until it is rebuilt.</summary>
    public void ReloadContent()
    {
        if (m_resLoader is not ResourcesLoaderAssetDataBase loader) return;
        loader.Reload();
        ObjectDictionary.IconCache.Clear();
        PoolManager.instance?.ClearRes();
        ServeMarkup();
    }

    public void SetLoadingTaskCnt(int cnt) => m_resLoader?.SetLoadingTaskCnt(cnt);

    /// <summary>For what is optional: asking this way leaves no line in the log.</summary>
    public bool Contains(string path, string ext) => AssetNames.StaysInside(path) && Loader.Contains(path, ext);

    public object? LoadResource(string? path, string ext, Type assetType, AssetLoadedEvents evt = default)
    {
        var asset = Loader.LoadResources(path, ext, assetType, evt);
        if (asset is null) Log.Warn($"{path}{ext} is missing or broken");
        return asset;
    }

    public T? LoadResource<T>(string? path, string ext, AssetLoadedEvents evt = default) where T : class =>
        LoadResource(path, ext, typeof(T), evt) as T;

    /// <summary>Wait for the result with an <see cref="IAsyncObject"/>.</summary>
    public AsyncResourcesLoadResult AsyncLoadResource(
        string? path, string ext, Type assetType, LoadPriority priority, AssetLoadedEvents evt = default) =>
        Loader.AsyncLoadResources(path, ext, assetType, priority, evt);

    public object? GetResourceCache(string relativeFile) => m_resLoader?.GetResourceCache(relativeFile);

    public void UnLoadResource(object? assetObj) => m_resLoader?.UnloadResources(assetObj);

    public void OnUpdate()
    {
        m_resLoader?.OnUpdate();
        theQueue.UpdateWaitResources();
        processors.RemoveAll(static processor => processor.isReady);
    }

    public void Release()
    {
        m_resLoader?.Release();
        m_resLoader = null;
    }

    object? IAssetSource.Load(string path, AssetKind kind) => ((IAssetSource?)m_resLoader)?.Load(path, kind);

    void IDisposable.Dispose() => Release();

    private void ServeMarkup()
    {
        Markup.Pictures = this.Picture;
        Markup.Styles = ViewTheme.Of(this).Styles;
    }
}
