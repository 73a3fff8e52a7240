/*
 * Brings the content of one address into the shared cache. Unless memory has it already, the
 * server is asked: if the length it announces equals that of the stored file, the response is
 * stopped and the stored file is read, otherwise the body is downloaded, stored and listed. Each
 * of these ways, and a final failure too, ends in fillAsset, which converts the bytes, gives the
 * asset or null to the cache and calls back.
 */
using System.Security.Cryptography;
using System.Text;
using Tessaroon.Client;

namespace DownloadFileFromServer;

/// <summary>Brings one address into the <see cref="DownloadCacheFileManager"/>, from the stored file if that still fits.</summary>
public sealed class ReadyAssetContent
{
    private const int downloadErrorTryTimes = 3;
    private const int LargestFile = 16 << 20, LongestSide = 4096;

    private Action<ReadyAssetContent>? onReadAssetFinished;

    public string httpPath { get; private set; } = "";
    public CacheAssetType assetType { get; private set; }

    private static DownloadCacheFileManager Cache => DownloadCacheFileManager.Instance;

    /// <summary>By the whole address: its last part may be the same for many files, and may not be fit for a path.</summary>
    private string StoredName => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(httpPath)));

    private string StoredFile => DownloadCacheFileManager.rootDirName + StoredName;

    public void ReadyAssets(string httpPath, CacheAssetType assetType, Action<ReadyAssetContent>? onReadAssetFinished)
    {
        this.httpPath = httpPath;
        this.assetType = assetType;
        this.onReadAssetFinished = onReadAssetFinished;
        // The listed length counts only if the file exists and its entry is undamaged; otherwise 0
        // forces a full download.
        var isStored = AppPersistentDataPathFileHelper.ExistsFile(StoredFile);
        // An address that has failed counts as in memory too, so it is not asked for again until
        // the cache is cleared.
        if (Cache.IsCacheAssetInMemory(httpPath)) EventHelper.Do(onReadAssetFinished, this);
        else startDownload(isStored && Cache.ItemOf(httpPath)?.FileInfo is { IsDamage: false } entry ? entry.Size : 0, errorTimes: 0);
    }

    /// <param name="checkSize">The length of the stored file; 0 when there is none.</param>
    private void startDownload(long checkSize, int errorTimes)
    {
        // Each try has its own body, so bytes of a broken one never precede the next.
        var body = new MemoryStream();
        var request = new WebRequestContext { RequestData = new() { URL = httpPath }, IsActiveOnReadBytes = true };
        request.OnReadBytes = bytes =>
        {
            body.Write(bytes);
            // Exactly 16 MiB still pass; one byte more is a final failure, without another try.
            if (body.Length > LargestFile) Stop(downloadFileError);
        };
        request.OnStatusChange = _ =>
        {
            switch (request.Status)
            {
                case WebRequestContextStatus.Response when checkSize > 0 && request.Response?.Expected == checkSize:
                    Stop(needNotDownload);
                    break;
                // errorTimes 0 and 1 lead to another request, 2 to the final failure below: three
                // requests in all.
                case WebRequestContextStatus.Error when errorTimes + 1 < downloadErrorTryTimes:
                    startDownload(checkSize, errorTimes + 1);
                    break;
                case WebRequestContextStatus.Error:
                    downloadFileError();
                    break;
                case WebRequestContextStatus.Finished:
                    downloadFileFinished(body.ToArray());
                    break;
            }
        };
        HttpRequestManager.Instance.Request(request);

        void Stop(Action then)
        {
            // Chunks that still arrive after the stop must not report the end twice.
            if (request.Status == WebRequestContextStatus.StopResponse) return;
            HttpRequestManager.Instance.StopResponse(request);
            then();
        }
    }

    private void needNotDownload() => fillAsset(CFileSytem.ReadBinaryFile(AppPersistentDataPathFileHelper.FullPath(StoredFile)));

    private void downloadFileFinished(byte[] bytes)
    {
        var isStored = UpdateFiles.Try(StoredFile, () => AppPersistentDataPathFileHelper.CreateLocalFile(StoredFile, bytes));
        // Listed before it is filled, as the cache ignores an address it does not know. Bytes that
        // could not be stored still serve this run, but the damage mark makes a later one download
        // them again.
        Cache.addCacheFileInfo(createCacheFileInfo(bytes.Length, isDamage: !isStored));
        fillAsset(bytes);
    }

    private void downloadFileError()
    {
        Cache.addCacheFileInfo(createCacheFileInfo(size: 0, isDamage: true));
        fillAsset(null);
    }

    private CacheFileInfo createCacheFileInfo(long size, bool isDamage) =>
        new(Path.GetFileNameWithoutExtension(httpPath), Path.GetExtension(httpPath), StoredName, httpPath, size, isDamage);

    private void fillAsset(byte[]? bytes)
    {
        Cache.fillAsset(httpPath, bytes is null ? null : bytesCaseAsset(bytes));
        EventHelper.Do(onReadAssetFinished, this);
    }

    private object? bytesCaseAsset(byte[] bytes)
    {
        if (assetType != CacheAssetType.Texture2D) return new();
        var name = Path.GetFileNameWithoutExtension(httpPath);
        try
        {
            // Both sides are measured before a sprite is made: 4096 by 4096 passes, 4097 by 10
            // gives a warning and null.
            if (PictureCodec.Measure(name, bytes) is (<= LongestSide, <= LongestSide)) return Sprite.FromEncoded(name, bytes);
            EngineLog.Warning($"{name} is too large for a picture");
        }
        catch (InvalidDataException exception)
        {
            EngineLog.Warning(exception.Message);
        }

        return null;
    }
}
