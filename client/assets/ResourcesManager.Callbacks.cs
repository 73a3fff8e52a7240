namespace Tessaroon.Client;

public sealed partial class ResourcesManager
{
    private readonly List<AyncLoadProcessor> processors = [];
    private int nextProcessorId = 1;

    /// <summary>Fills the item and calls back in a later frame, also when the asset is at hand or its load fails.</summary>
    /// <param name="owner">Nothing is called once it has ended. By default the object whose method the callback is.</param>
    /// <returns>The id for <see cref="CancelAsyncLoadProcessor"/>.</returns>
    public int AsyncLoadResource(string? relativeFile, string ext, Type assetType, LoadAssetItem loadAssetItem, LoadPriority priority,
        Action<LoadAssetItem>? cb, AssetLoadedEvents evt = default, IOwner? owner = null)
    {
        var processor = new AyncLoadProcessor(nextProcessorId++, loadAssetItem, cb, owner ?? cb?.Target as IOwner);
        processor.WaitforResource(AsyncLoadResource(relativeFile, ext, assetType, priority, evt), theQueue);
        processors.Add(processor);
        return processor.Id;
    }

    private sealed class AyncLoadProcessor(int id, LoadAssetItem item, Action<LoadAssetItem>? callback, IOwner? owner) : IAsyncObject
    {
        public int Id => id;

        public bool Serves(string? fileName, Action<LoadAssetItem>? cb) => !isReady && item.FileName == fileName && callback == cb;

        public override void updateForItem(AsyncLoadResult loadInfo)
        {
            item.RelativeFileName = loadInfo.m_relativeFile;
            Deliver(((AsyncResourcesLoadResult)loadInfo).asset);
        }

        public override void updateForBadResource(AsyncLoadResult loadInfo)
        {
            Log.Error($"async load resources failed {loadInfo.m_relativeFile}");
            Deliver(null);
        }

        private void Deliver(object? asset)
        {
            item.Obj = asset;
            m_isReady = true;
            if (owner is not { IsDestroyed: true }) EventHelper.Do(callback, item);
        }
    }
}
