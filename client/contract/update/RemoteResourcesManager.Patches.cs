namespace Tessaroon.Client;

public sealed partial class RemoteResourcesManager
{
    /// <summary>Null for an asset that is not listed or is here already.</summary>
    public DownLoadRequest? DownLoadFile(string relativeFile, string ext, Type assetType)
    {
        relativeFile = relativeFile.ToLowerInvariant();
        var assetName = AssetBundleLoadUtility.RelativeFileToAssetName(relativeFile, ext);
        return NeedDownLoad(assetName) ? DownLoadFile(relativeFile, assetName, assetType, AssetLoadedEvents.none) : null;
    }

    /// <summary>The routine ends when the bundles that are waited for are done.</summary>
    public void Release() => exit = true;

    public bool IsHDResource(string relativeFile) =>
        AssetNameToRemoteFile(relativeFile) is { } remote && list._hdResRemoteFile.Contains(remote);

    public bool IsAddResource(string relativeFile) => AssetNameToRemoteFile(relativeFile) is not null && !IsHDResource(relativeFile);
}
