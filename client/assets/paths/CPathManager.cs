namespace Tessaroon.Client;

/// <summary>Where files lie: "inner" is what came with the game, "outer" what the content update has downloaded.</summary>
public sealed class CPathManager : Singleton<CPathManager>
{
    public const string Platform = "android";

    public string persistentDataPath { get; } = Host.Current.DataFolder;
    public string innerRootDir { get; } = Host.Current.PackagedFolder;
    public string outerRootDir => $"{persistentDataPath}/{Platform}";
    public string innerResourcesPath => $"{innerRootDir}/{AssetNames.ContainerFolder}";
    public string outerResourcesPath => $"{outerRootDir}/assetbundles";
    public string assetRootDir { get; } = $"{Platform}/assetbundles";
    public string addFileList { get; } = "filelist_add.xml";
    public string localFileList => $"{outerRootDir}/local_filelist.xml";
    public string assetbundlesManifest { get; } = AssetNames.ManifestContainer;
    public string innerFileList { get; } = "filelist_inner.xml";
    public string configFileList { get; } = "filelist_config.xml";
    public string updateInnerFileList => $"{outerRootDir}/filelist_update_inner.xml";
    public string updateConfigFileList => $"{outerRootDir}/filelist_update_config.xml";
    public string remoteConfigRootDir { get; } = "exceldata";
    public string configSaveDir { get; } = "exceldata";

    /// <summary>Tells the roots in the log. They come from the host, so they are right before this call too.</summary>
    public void InitPath(string? outterRootDir = null) => Log.Info($"OuterPath {outerResourcesPath}, innerPath {innerResourcesPath}");
}
