namespace Tessaroon.Client;

/// <summary>Updates the asset bundles from the content server.</summary>
public sealed class ResourcesUpdateManager : HotUpdateManagerBase<ResourcesUpdateManager>
{
    public override string UpdateToLocalFileListPath => Paths.updateInnerFileList;
    public override string RemoteFileListUrl => $"{RemoteRoot}/assets/{Paths.innerFileList}";

    private static CPathManager Paths => CPathManager.Instance;

    private string RemoteRoot => $"{DownloadServer}{GlobalConstants.ClientVersion}/{Paths.assetRootDir}";

    public override string DownloadUrl(string fileName) => $"{RemoteRoot}/{Checked(fileName)}";

    public override string GetPersistentPath(string fileName) => $"{Paths.outerResourcesPath}/{Checked(fileName)}";

    /// <summary>The manifest is in no list and is fetched by every run.</summary>
    protected override void UpdateFile()
    {
        downloadList.Add(Paths.assetbundlesManifest);
        base.UpdateFile();
    }

    /// <summary>The manifest has no sum to go by: the old one stays until the new one reads well.</summary>
    protected override bool IsSound(string fileName, string path)
    {
        if (fileName != Paths.assetbundlesManifest) return base.IsSound(fileName, path);
        using var container = AssetContainer.Open(Paths.outerResourcesPath, Path.GetFileName(path));
        return container?.Load(AssetNames.ManifestAsset, AssetKind.Manifest, ResourcesManager.instance) is AssetManifest;
    }

    private static string Checked(string fileName) =>
        AssetNames.StaysInside(fileName) ? fileName : throw new InvalidDataException($"\"{fileName}\" leaves the folder of the bundles");
}
