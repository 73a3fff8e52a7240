namespace DownloadFileFromServer;

/// <summary>What a cached file becomes. Any other value gives a plain object.</summary>
public enum CacheAssetType
{
    Texture2D = 0,
}
