/*
 * Works out at construction which paths need a download, then strikes each off as its load result
 * comes in, so its reports run from 0 up to a total fixed at the start.
 */
namespace Tessaroon.Client;

/// <summary>Counts how many of the assets that must be downloaded first have arrived.</summary>
internal sealed class DownloadTally
{
    private readonly HashSet<string> missing;
    private readonly Action<int, int>? report;
    private readonly int total;

    public DownloadTally(IEnumerable<(string Name, AssetType Type)> assets, Action<int, int>? report)
    {
        var paths = assets.Select(asset => AssetPathManager.GetAssetRelativePath(asset.Type, asset.Name));
        missing = [.. paths.Where(RemoteResourcesManager.Instance.NeedDownLoad)];
        total = missing.Count;
        this.report = report;
        EventHelper.Do(report, 0, total);
    }

    public void Count(LoadAssetItem item)
    {
        // Remove answers false for an asset that needed no download or was already counted, so
        // neither is reported.
        if (missing.Remove(AssetPathManager.GetAssetRelativePath(item.AssetType, item.FileName)))
            EventHelper.Do(report, total - missing.Count, total);
    }
}
