namespace Tessaroon.Client;

/// <summary>Loads single assets, all at once. It can be cancelled, and filled and started again after <see cref="ReInit"/>.</summary>
public sealed class ProgressItem_LoadAssetsAsync2 : ProgressItemBase
{
    private readonly List<(string Name, AssetType Type)> tasks = [];
    private readonly List<int> loadingIds = [];
    private DownloadTally? downloads;
    private int loadCount;

    public List<string> failedFileNames { get; } = [];

    /// <summary>Hears how many of how many assets have been downloaded.</summary>
    public Action<int, int>? OnDownloadProgress { get; set; }

    public void AddLoadTask(string fileName, AssetType assetType)
    {
        if (!tasks.Contains((fileName, assetType))) tasks.Add((fileName, assetType));
    }

    public void CancelLoad()
    {
        loadingIds.ForEach(ResourcesManager.instance.CancelAsyncLoadProcessor);
        loadingIds.Clear();
    }

    public void ReInit()
    {
        if (loadingIds.Count > 0) Log.Warn($"cancel loading {loadingIds.Count}");
        dispose();
        tasks.Clear();
        Status = ProgressItemStatus.Init;
    }

    /// <summary>The item holds no asset, so there is none to release.</summary>
    public void UnloadAssets(bool forceClear = false) { }

    protected override void start()
    {
        failedFileNames.Clear();
        foreach (var (name, type) in tasks)
        {
            if (AssetManager.Instance.HasAssetItem(name, type)) loadCount++;
            else loadingIds.Add(AssetManager.Instance.LoadOneAssetItemAsync<object>(name, type, OneFinished));
        }

        Log.Info($"{loadCount} / {tasks.Count} to load");
        downloads = new(tasks, OnDownloadProgress);
        setProgress(tasks.Count == 0 ? ProgressMaxValue : (float)loadCount / tasks.Count);
    }

    protected override void dispose()
    {
        loadCount = 0;
        Progress = 0;
        CancelLoad();
    }

    private void OneFinished(LoadAssetItem item)
    {
        downloads?.Count(item);
        if (item.Obj is null)
        {
            Log.Error($"handleOnLoadOneFinished obj == null {item.FileName}");
            failedFileNames.Add(item.FileName);
        }

        if (++loadCount == tasks.Count)
        {
            Log.Info($"load finished~~~~ fail count {failedFileNames.Count}");
            loadingIds.Clear();
        }
        setProgress((float)loadCount / tasks.Count);
    }
}
