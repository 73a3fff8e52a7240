using System.Collections;

namespace Tessaroon.Client;

/// <summary>Serves the shell with the download queue. The game has no content that is fetched on demand.</summary>
internal sealed class Downloads : IDownloads
{
    public event Action? OnClientStartDownLoad { add { } remove { } }

    public bool enableAutoDownLoad { get; set; }

    public void Update() => DownloadManager.Existing?.Update();
    [Placeholder] public void InitFileList(string address, string version) { }
    [Placeholder] public void ReadLocalFileList(string address) { }
    [Placeholder] public IEnumerator DownLoadWork() => Array.Empty<object>().GetEnumerator();
}
