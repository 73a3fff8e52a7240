namespace Tessaroon.Client;

public sealed partial class ResourcesManager
{
    public bool CheckResourceCache(string relativeFile) => GetResourceCache(relativeFile) is not null;

    /// <summary>Says that the caller is done with a result. Results are not used again, so nothing depends on it.</summary>
    public void RecycleLoader(AsyncLoadResult? result) { }

    public void UnloadResourceByName(string name) => m_resLoader?.UnloadBundleByName(name);

    public void AddEventListener(AssetLoadedEvents key, AssetsEventDispatcher.AssetLoadEvent cb) =>
        Loader.EventDispatcher.addEventListener(key, cb);

    public void RemoveEventListener(AssetLoadedEvents key, AssetsEventDispatcher.AssetLoadEvent cb) =>
        m_resLoader?.EventDispatcher.removeEventListener(key, cb);

    public void CancelAsyncLoadProcessor(int id) => processors.Find(processor => processor.Id == id)?.CancelAllWaitResources();

    public AsyncResourcesLoadResult AsyncLoadResource<T>(
        string? path, string ext, LoadPriority priority, AssetLoadedEvents evt = default) =>
        AsyncLoadResource(path, ext, typeof(T), priority, evt);

    public int AsyncLoadResource<T>(string? path, string ext, LoadAssetItem loadAssetItem, LoadPriority priority,
        Action<LoadAssetItem>? cb, AssetLoadedEvents evt = default) =>
        AsyncLoadResource(path, ext, typeof(T), loadAssetItem, priority, cb, evt);

    public int AsyncLoadResource<T>(string? relativeFile, string ext, LoadPriority priority, string fileName4CB,
        Action<string, object?>? cb, AssetLoadedEvents evt = default) =>
        AsyncLoadResource(relativeFile, ext, typeof(T), new(), priority, item => cb?.Invoke(fileName4CB, item.Obj), evt,
            cb?.Target as IOwner);

    internal void CancelCallback(string? fileName, Action<LoadAssetItem>? cb) =>
        processors.FindLast(processor => processor.Serves(fileName, cb))?.CancelAllWaitResources();
}
