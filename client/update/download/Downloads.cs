/*
 * Forwards the shell's calls to two singletons and keeps no state of its own: Update drives the
 * one-at-a-time queue of DownloadManager, and the other members go to RemoteResourcesManager.
 */
using System.Collections;

namespace Tessaroon.Client;

/// <summary>Serves the shell with the download queue and the content that is fetched on demand.</summary>
internal sealed class Downloads : IDownloads
{
    public event Action? OnClientStartDownLoad
    {
        add => RemoteResourcesManager.OnClientStartDownLoad += value;
        remove => RemoteResourcesManager.OnClientStartDownLoad -= value;
    }

    public bool enableAutoDownLoad { set => Remote.enableAutoDownLoad = value; }

    private static RemoteResourcesManager Remote => RemoteResourcesManager.Instance;

    /// <summary>
    /// Does nothing while no manager exists; otherwise each call moves the queue one step.
    /// </summary>
    public void Update() => DownloadManager.Existing?.Update();

    public void InitFileList(string address, string version) => Remote.InitFileList(address, version);

    public void ReadLocalFileList(string address) => Remote.ReadLocalFileList(address);

    public IEnumerator DownLoadWork() => Remote.DownLoadWork();
}
