namespace Tessaroon.Client;

/// <summary>One request for an asset from a bundle. It follows the load of that bundle, which all such requests share.</summary>
public sealed class ASyncLoadFromABResult : AsyncResourcesLoadResult
{
    public string m_abRelativeFile { get; init; } = "";

    /// <summary>Null until the load of the bundle is asked for, which is after the download if one is needed.</summary>
    public AsyncLoadAssetResult? m_result { get; internal set; }

    internal RemoteResourcesManager.DownLoadRequest? Download { get; set; }
}
