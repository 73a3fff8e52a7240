namespace Tessaroon.Client;

/// <summary>Knows which assets are optional content, and downloads their bundles when they are first needed.</summary>
public sealed partial class RemoteResourcesManager : Singleton<RemoteResourcesManager>
{
    private static readonly HostValues Values = new();

    private RemoteFileList list = new();
    private Dictionary<string, FileLists.Entry> _localRemoteABFileToMd5 = [];

    /// <summary>The list has been read, and <see cref="DownLoadWork"/> can begin.</summary>
    public static Action? OnClientStartDownLoad { get => Values.Get<Action?>(null); set => Values.Set(value); }

    private static CPathManager Paths => CPathManager.Instance;

    /// <summary>Null for an asset that comes with the game.</summary>
    public string? AssetNameToRemoteFile(string assetName) => list._relativeFileToRemoteFile.GetValueOrDefault(assetName);

    /// <summary>The name of the bundle that holds the asset.</summary>
    public string? AssetFileToRemoteFileAB(string assetFile) => AssetNameToRemoteFile(assetFile) is { } remote && remote.Contains('.')
        ? AssetFileToRemoteRelativeFile(assetFile) + GlobalConstants.abSuffix
        : AssetNameToRemoteFile(assetFile);

    public string? AssetFileToRemoteRelativeFile(string assetFile) =>
        AssetNameToRemoteFile(assetFile) is { } remote && remote.LastIndexOf('.') is >= 0 and var dot
            ? remote[..dot]
            : AssetNameToRemoteFile(assetFile);

    public bool IsInLocal(string remoteFile) =>
        list._remoteFileToDepABs.TryGetValue(remoteFile, out var bundles) && Array.TrueForAll(bundles, SingleRemoteAbFileIsInLocal);

    public bool NeedDownLoad(string relativeAssetName) => AssetNameToRemoteFile(relativeAssetName) is { } remote && !IsInLocal(remote);

    public bool SingleRemoteAbFileIsInLocal(string remoteFile) => _localRemoteABFileToMd5.ContainsKey(remoteFile);

    /// <summary>Forgets both lists until the update has run again. Requests and downloads go on.</summary>
    public void ClearData()
    {
        list = new();
        _localRemoteABFileToMd5 = [];
    }
}
