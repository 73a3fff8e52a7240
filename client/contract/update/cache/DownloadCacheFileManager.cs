using System.Text.Json;
using Tessaroon.Client;

namespace DownloadFileFromServer;

/// <summary>A cache of files by their address. A stored file is fetched again only when the server announces another length.</summary>
public sealed class DownloadCacheFileManager : Singleton<DownloadCacheFileManager>, IDisposable
{
    public const string rootDirName = "DownloadFileFromServer/";
    public const string cacheFileListFilePath = rootDirName + "CacheFileList.txt";

    private const float waitSaveTime = 5;

    private readonly OrderedDictionary<string, CacheFileItem> cacheFileItemDictionary = [];
    private CoolTimeInfo? cti;

    public DownloadCacheFileManager() => EventHelper.Do(init);

    /// <summary>Calls back once, when each address has its asset or has failed.</summary>
    public void ReadyAssets(string[] httpPaths, CacheAssetType[] cacheAssetType, Action? onReadyAssetsFinished)
    {
        var missing = httpPaths.Length;
        if (missing == 0) EventHelper.Do(onReadyAssetsFinished);
        foreach (var (address, type) in httpPaths.Zip(cacheAssetType))
        {
            new ReadyAssetContent().ReadyAssets(address, type, _ =>
            {
                if (--missing == 0) EventHelper.Do(onReadyAssetsFinished);
            });
        }
    }

    public bool IsCacheAssetInMemory(string httpPath) => ItemOf(httpPath) is { IsFillAsset: true };

    public T? GetCacheAsset<T>(string httpPath) where T : class => (T?)ItemOf(httpPath)?.TargetObj;

    /// <summary>The files stay. Pictures are freed as soon as nothing shows them.</summary>
    public void ClearCacheAssets()
    {
        foreach (var item in cacheFileItemDictionary.Values)
        {
            (item.TargetObj as Sprite)?.Retire();
            item.TargetObj = null;
            item.IsFillAsset = false;
        }
    }

    public void ClearCacheFile()
    {
        ClearCacheAssets();
        cacheFileItemDictionary.Clear();
        AppPersistentDataPathFileHelper.DeleteDir(rootDirName, recursive: true);
    }

    /// <summary>A save that is still waiting is done now.</summary>
    public void Dispose()
    {
        if (cti is not null) handleOnSaveCacheFileInfoList();
    }

    internal CacheFileItem? ItemOf(string httpPath) => cacheFileItemDictionary.GetValueOrDefault(httpPath);

    /// <summary>The entry moves to the end of the list. All changes of the next few seconds are saved together.</summary>
    internal void addCacheFileInfo(CacheFileInfo cacheFileInfo)
    {
        cacheFileItemDictionary.Remove(cacheFileInfo.DownloadHttp);
        cacheFileItemDictionary.Add(cacheFileInfo.DownloadHttp, new(cacheFileInfo));
        cti ??= CoolTimeManager.Instance.AddCoolTimeEvent(waitSaveTime, handleOnSaveCacheFileInfoList, this);
    }

    internal void fillAsset(string httpPath, object? asset)
    {
        if (ItemOf(httpPath) is not { } item) return;
        item.TargetObj = asset;
        item.IsFillAsset = true;
    }

    private void init()
    {
        if (AppPersistentDataPathFileHelper.GetLocalFile(cacheFileListFilePath) is not { } json) return;
        foreach (var entry in JsonSerializer.Deserialize<CacheFileInfo[]>(json) ?? [])
            cacheFileItemDictionary.TryAdd(entry.DownloadHttp, new(entry));
    }

    private void handleOnSaveCacheFileInfoList()
    {
        cti = null;
        var json = JsonSerializer.SerializeToUtf8Bytes(cacheFileItemDictionary.Values.Select(item => item.FileInfo));
        UpdateFiles.Try(cacheFileListFilePath, () => AppPersistentDataPathFileHelper.CreateLocalFile(cacheFileListFilePath, json));
    }
}
