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
}
