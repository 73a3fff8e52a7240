namespace Tessaroon.Client;

/// <summary>What both loaders do. A relative file is a path below "assets/" without extension, in any letter case.</summary>
public abstract class ResourcesLoaderBase : IAssetSource
{
    /// <summary>What is loaded, by its relative file in lower case.</summary>
    public Dictionary<string, object> m_relativeFileToAsset { get; } = [];

    public AssetsEventDispatcher EventDispatcher { get; } = new();

    public abstract void Init(string innerPath, string outerPath, int maxLoadingCnt);

    /// <summary>Whether the content is meant to have this asset, be it loaded or not.</summary>
    public abstract bool Contains(string relativeFile, string ext);

    /// <param name="assetType">With <see cref="object"/>, the extension tells what it is.</param>
    public object? LoadResources(string? relativeFile, string ext, Type assetType, AssetLoadedEvents evt = default)
    {
        if (!Accepts(relativeFile, "sync")) return null;
        var asset = Load(relativeFile!.ToLowerInvariant(), ext, assetType, evt);
        AssetPictures.MakeReadyToShow(asset);
        return asset;
    }

    [Uncalled]
    public T? LoadResources<T>(string? relativeFile, string ext, AssetLoadedEvents evt = default) where T : class =>
        LoadResources(relativeFile, ext, typeof(T), evt) as T;

    public AsyncResourcesLoadResult AsyncLoadResources(
        string? relativeFile, string ext, Type assetType, LoadPriority priority, AssetLoadedEvents evt = default) =>
        Accepts(relativeFile, "async") ? LoadAsync(relativeFile!.ToLowerInvariant(), ext, assetType, priority, evt) : new();

    [Uncalled]
    public AsyncResourcesLoadResult AsyncLoadResources<T>(
        string? relativeFile, string ext, LoadPriority priority, AssetLoadedEvents evt = default) =>
        AsyncLoadResources(relativeFile, ext, typeof(T), priority, evt);

    public object? GetResourceCache(string relativeFile) => m_relativeFileToAsset.GetValueOrDefault(relativeFile.ToLowerInvariant());

    public bool CheckResourceCache(string relativeFile) => GetResourceCache(relativeFile) is not null;

    public abstract void UnloadResources(object? assetObj);

    public virtual void UnloadBundleByName(string name) { }

    public virtual void SetLoadingTaskCnt(int cnt) { }

    public abstract void OnUpdate();

    public abstract void Release();

    object? IAssetSource.Load(string path, AssetKind kind) =>
        AssetNames.StaysInside(path) ? Load(AssetNames.Normalise(path), kind.Extension, kind.Type, AssetLoadedEvents.none) : null;

    protected abstract object? Load(string relativeFile, string ext, Type assetType, AssetLoadedEvents evt);

    protected abstract AsyncResourcesLoadResult LoadAsync(
        string relativeFile, string ext, Type assetType, LoadPriority priority, AssetLoadedEvents evt);

    protected object? Remember(string relativeFile, object? asset)
    {
        // A figure's data and its template share one relative file, and the instances must find the template.
        if (asset is SceneObject) m_relativeFileToAsset[relativeFile] = asset;
        else if (asset is not null) m_relativeFileToAsset.TryAdd(relativeFile, asset);
        SyncAsset.MakeSyncAsset(asset, relativeFile);
        return asset;
    }

    private static bool Accepts(string? relativeFile, string way)
    {
        if (string.IsNullOrEmpty(relativeFile)) Log.Error($"{way} load res by null path");
        else if (!AssetNames.StaysInside(relativeFile)) Log.Error($"{relativeFile}: The name leaves its folder");
        else return true;
        return false;
    }
}
