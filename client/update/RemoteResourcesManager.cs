namespace Tessaroon.Client;

/// <summary>Knows which assets are optional content, and downloads their bundles when they are first needed.</summary>
public sealed class RemoteResourcesManager : Singleton<RemoteResourcesManager>
{
    /// <summary>Empty for an asset that comes with the game.</summary>
    [Placeholder] public string AssetNameToRemoteFile(string assetName) => "";

    [Placeholder] public string AssetFileToRemoteFileAB(string assetName) => "";

    [Placeholder] public string AssetFileToRemoteRelativeFile(string assetName) => "";

    [Placeholder] public bool IsInLocal(string remoteFile) => false;

    [Placeholder] public bool NeedDownLoad(string relativeAssetName) => false;

    [Placeholder]
    public DownLoadRequest? DownLoadFile(string relativeFile, string assetName, Type assetType, AssetLoadedEvents msg) => null;

    /// <summary>The download of all bundles of one remote file.</summary>
    public sealed class DownLoadRequest
    {
        public string m_relativeFile { get; init; } = "";
        public AssetLoadedEvents m_msg { get; init; }
        public DownloadState m_state { get; set; }
        public bool isDone => m_state is DownloadState.Succeed or DownloadState.Fail;
    }

    [Placeholder] public void ClearData() { }
}
