using System.Collections;

namespace Tessaroon.Client;

/// <summary>What the shell asks of the download queue and of the content that is fetched on demand.</summary>
public interface IDownloads
{
    /// <summary>The list of optional content is ready.</summary>
    event Action? OnClientStartDownLoad;

    bool enableAutoDownLoad { set; }

    /// <summary>Advances the running download or starts the next.</summary>
    void Update();

    void InitFileList(string address, string version);

    void ReadLocalFileList(string address);

    /// <summary>The routine that fetches the optional content.</summary>
    IEnumerator DownLoadWork();
}
