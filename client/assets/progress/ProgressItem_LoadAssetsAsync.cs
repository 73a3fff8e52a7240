/*
 * Groups the distinct assets by type and hands AssetManager one group at a time. Each finished
 * load comes back to OneFinished, which counts it and asks for the next group once the started
 * loads are all in. The item finishes through its progress reaching 1.
 */
namespace Tessaroon.Client;

/// <summary>Loads assets, one type after the other. A failed load counts as done and is noted in <see cref="failedFileNames"/>.</summary>
public sealed class ProgressItem_LoadAssetsAsync : ProgressItemBase
{
    private readonly Queue<IGrouping<AssetType, string>> groups;
    private readonly DownloadTally downloads;
    private readonly int sumCount;
    private int startedCount, loadCount;

    /// <param name="onDownloadProgress">Hears how many of how many assets have been downloaded.</param>
    public ProgressItem_LoadAssetsAsync(NeedLoadAssetsItem[]? items, Action<int, int>? onDownloadProgress = null)
    {
        var assets = (items ?? [])
            .SelectMany(item => item.FileNames.Select(name => (Name: name, Type: item.AssetType)))
            .Distinct()
            .ToList();
        groups = new(assets.GroupBy(asset => asset.Type, asset => asset.Name));
        sumCount = assets.Count;
        downloads = new(assets, onDownloadProgress);
    }

    public List<string> failedFileNames { get; } = [];

    protected override void start() => LoadNextGroup();

    private void LoadNextGroup()
    {
        if (!IsRunning) return;
        // Without assets the first call finds no group and finishes the item here, so OneFinished
        // never divides by a sumCount of 0.
        if (groups.TryDequeue(out var group))
            startedCount += AssetManager.Instance.LoadAssetItemsAsync([.. group], group.Key, OneFinished, LoadPriority.eLow).Length;
        else setProgress(ProgressMaxValue);
    }

    private void OneFinished(LoadAssetItem item)
    {
        if (!IsRunning) return;
        downloads.Count(item);
        if (item.Obj is null)
        {
            failedFileNames.Add(item.FileName);
            Log.Error($"handleOnLoadOneError========{item.FileName}");
        }

        // The third of 4 assets gives 3 / 4 = 0.75. The fourth gives 1, which finishes the item,
        // so LoadNextGroup then returns at its first check.
        setProgress((float)++loadCount / sumCount);
        if (loadCount == startedCount) LoadNextGroup();
    }
}
