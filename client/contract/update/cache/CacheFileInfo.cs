namespace DownloadFileFromServer;

/// <summary>One entry of the cache's list file.</summary>
/// <param name="FilePath">The name of the stored file.</param>
/// <param name="DownloadHttp">The address, which is the key.</param>
public sealed record CacheFileInfo(string FileName, string ExtensionName, string FilePath, string DownloadHttp, long Size, bool IsDamage);
