namespace DownloadFileFromServer;

/// <summary>What is in memory of one address.</summary>
public sealed class CacheFileItem(CacheFileInfo fileInfo)
{
    public CacheFileInfo FileInfo => fileInfo;

    /// <summary>The address has been dealt with in this run, also if that brought nothing.</summary>
    public bool IsFillAsset { get; internal set; }

    public object? TargetObj { get; internal set; }
}
